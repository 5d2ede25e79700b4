/*
 * Drives the calendar of daily gifts by moving the server's date by hand, while the popups are
 * opened, tapped and closed as a player would. Asked tells how far the two missions about daily
 * gifts have come; the coins or a Purse tell what was paid. A date has to be set before the popup
 * is opened, for without one there is no gift to take.
 */
using Gift = Laneway.DailyLandingAward.DailyLandingRewardType;

namespace Tests;

public sealed class DailyLandingPopupTests
{
    [Fact]
    public void TheGiftOfTheDayIsPaidAtOnceAndOnce()
    {
        using var game = new Interface();
        var player = PlayerInfo.Instance;
        var coins = PlayerInfo.Instance.amountOfCoins;
        var asked = new Asked(TaskType.DailyQuests, TaskType.DailyQuestInRow);
        ServerDate.Set(game.World.Clock.UtcNow);
        game.Screens.QueuePopup("DailyRewardsPopup");
        game.Settle();
        var today = game.Of("DailyRewardsPopup").Node.AllBelow<Sprite>().Single(static sprite => sprite.Name == "day/today").Node;
        // The last label in the cell of today holds the amount. It is read from the screen and
        // compared as text, so what is paid must be what was shown.
        var gift = today.AllBelow<Label>()[^1].Text;
        Assert.True(game.Tap("DailyRewardsPopup", "Get"));
        Assert.Equal(gift, (player.amountOfCoins - coins).Grouped()); // whoever leaves now has it
        game.World.Run(6);
        Assert.Equal(("", gift), (game.Shown, (player.amountOfCoins - coins).Grouped())); // one tap is enough
        Assert.Equal([1, 1], asked.Progress);

        // who is it that comes last?
        game.Screens.QueuePopup("DailyRewardsPopup");
        game.Settle();
        // Of the cells that are named like this just one can be tapped, and Single fails if there
        // are more or none.
        var cell = game.Of("DailyRewardsPopup").Node.AllBelow<HitBox>()
            .Single(static box => box is { Enabled: true, Node.Name: "day/great" or "day" });
        Assert.True(game.World.Pointer.Tap(cell.Node));
        game.Settle();
        Assert.StartsWith("Daily gifts to go:\u00a05.", ((DailyLandingTipPopup)game.Of("DailyLandingTipPopup")).titleLbl.Text);
        Assert.True(game.Tap("DailyLandingTipPopup", "Close"));
        game.Settle();
        Assert.True(game.Tap("DailyRewardsPopup", "Close"));
        game.Settle();

        // From here on no date is known.
        ServerDate.Set(null);
        game.Screens.QueuePopup("DailyRewardsPopup");
        game.Settle();
        Assert.True(game.Tap("DailyRewardsPopup", "Close")); // without a date there is nothing to take, but a way out
    }

    /// <summary>The calendar has no other way out than to take the gift: whoever leaves it standing finds the same one.</summary>
    [Fact]
    public void ACalendarThatIsOpenAtMidnightPaysWhatItShows()
    {
        using var game = new Interface();
        var player = PlayerInfo.Instance;
        var day = game.World.Clock.UtcNow;
        Gift[] kinds = [Gift.Coins, Gift.Keys, Gift.ScoreBooster, Gift.HeadSprint, Gift.Coins, Gift.Keys, Gift.Keys];
        // Each gift is 8 of its kind, so the sums below tell how many were paid: 32 coins are four
        // gifts.
        DailyLandingAward[] week = [.. kinds.Select(static kind => new DailyLandingAward { type = kind, Amount = 8 })];
        // The first list serves the first seven days and ends with a character; the second one
        // serves the days after.
        DailyLandingAwards.Take([.. week[..^1], new() { type = Gift.Character, characterType = Characters.CharacterType.clown }], week);
        var asked = new Asked(TaskType.DailyQuests, TaskType.DailyQuestInRow, TaskType.HaveCharacters);
        var purse = new Purse();
        for (var visit = 0; visit < 12; visit++, day = day.AddDays(1))
        {
            ServerDate.Set(day);
            // Pays the gift without a tap in the calendar. Whatever popup follows is closed before
            // the next day comes.
            player.ReceiveDailyLandingPayout(1, null);
            game.Settle();
            game.Screens.CloseAllPopups();
            game.Settle();
        }
        ServerDate.Set(day);
        game.Screens.QueuePopup("DailyRewardsPopup");
        game.Settle();
        // Midnight passes between the opening and the tap.
        ServerDate.Set(day.AddDays(1));
        Assert.True(game.Tap("DailyRewardsPopup", "Get"));
        // Thirteen gifts: the first week brings coins, keys, scorebooster, headstart, coins, keys
        // and the clown, the next six days the same without him. That makes coins and keys four
        // times 8 each, the other two twice 8.
        Assert.Equal("coins 32, keys 32, headstart2000 16, scorebooster 16", purse.Gained);
        Assert.Equal([13, 13, 1], asked.Progress);

        // who stays away begins anew
        ServerDate.Set(day.AddDays(5));
        // Opening the missions is what brings the row up to date. The gap sets only the gifts in a
        // row back to 0; the total of 13 and the character stay.
        game.Screens.PushPopup("Task_popup");
        Assert.Equal([13, 0, 1], asked.Progress);
    }

    [Theory]
    [InlineData("Cancel", "")]
    [InlineData("OK", "DailyRewardsPopup")]
    public void AGiftWhoseDateIsLostCanWait(string answer, string popup)
    {
        using var game = new Interface();
        ServerDate.Set(game.World.Clock.UtcNow);
        game.Screens.QueuePopup("DailyRewardsPopup");
        game.Settle();
        // The date goes after the calendar has opened, so "Get" meets a gift that was shown but
        // can no longer be dated.
        ServerDate.Set(null);
        Assert.True(game.Tap("DailyRewardsPopup", "Get"));
        game.Settle();
        Assert.True(game.Tap("NoNetworkGetPopup", answer));
        game.World.Run(2);
        // The payout is still due whichever button is tapped: "Cancel" leaves no popup open, "OK"
        // leads back to the calendar.
        Assert.Equal((popup, true), (game.Screens.GetCurrentPopupName(), PlayerInfo.Instance.DailyLandingPayOut));
    }
}
