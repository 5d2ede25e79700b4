/*
 * Turns the wheel with fixed numbers and checks that the prize on top is the one in the purse,
 * that the motion is smooth, and that the buttons offer the right way to pay. Open shows the
 * window for a given screen of origin. Spin makes one free turn, collects the prize and returns
 * the text on it, leaving the window ready for another. The motion and the choice by weight are
 * also tested alone, through WheelSpin and WheelSurfPopup.Get.
 */
namespace Tests;

/// <summary>The wheel of fortune stops at what it has paid.</summary>
public sealed class WheelTests
{
    const string Popup = "LotteryPopup";

    static PlayerInfo Player => PlayerInfo.Instance;

    static Interface Open(ScreenUI from = ScreenUI.FrontUI)
    {
        var game = new Interface();
        ChestsData.LoadFile();
        // Marks the special first turn after a run as used, so the prize depends on the dice
        // alone. The test of that turn deletes the mark again.
        Prefs.Set("NewPlayerFirstClickGameoverLottery", 1);
        // The origin is static and outlives a game, so it is set each time, and before the window
        // opens.
        WheelSurfPopup.screenUI = from;
        game.Screens.PushPopup(Popup);
        game.Settle();
        return game;
    }

    /// <summary>Each prize by the first number that draws it, at both ends of its part; then once more from where it stands.</summary>
    [Theory]
    [InlineData(0, "coins 150")]
    [InlineData(35, "keys 1")]
    [InlineData(51, "coins 400")]
    [InlineData(67, "scorebooster 1")]
    [InlineData(77, "leeSymbol 1")]
    [InlineData(87, "headstart2000 1")]
    [InlineData(96, "keys 5")]
    [InlineData(98, "coins 1500")]
    public void ThePrizeBelowThePointerIsThePaidOne(int drawn, string paid)
    {
        // Before is the number of an earlier turn, or -1 for none. The wheel then starts from
        // another place and must still stop at the right prize.
        foreach (var before in (int[])[-1, 0, 60, 98])
            foreach (var end in (int[])[0, -1])
            {
                using var game = Open();
                _ = new Asked(); // no mission ends meanwhile
                if (before >= 0)
                    Spin(game, before, -1);
                // Made after the earlier turn, so that only the second prize is counted.
                var purse = new Purse();
                // The wheel may write thousands with a comma: "1,500" becomes "1500" and can be
                // compared with the amount in "coins 1500".
                var shown = Spin(game, drawn, end).Replace(",", "");
                Assert.Equal((paid, shown), (purse.Gained, paid.Split(' ')[1]));
            }
    }

    /// <summary>What stands upright on top when the wheel has stopped.</summary>
    static string Spin(Interface game, int drawn, int end)
    {
        // Five hours are more than the four between free turns, so the Free button is there
        // however often Spin is called. The short run lets the window notice.
        game.World.Clock.UtcNow += TimeSpan.FromHours(5);
        game.World.Run(.5f);
        // The first number chooses the prize, the second the place within its part: 0 for one end,
        // -1 for the other.
        game.World.Random = new Dice([drawn, end]);
        Assert.True(game.Tap(Popup, "Free"));
        Assert.False(game.Screens.GoBack());
        Assert.True(game.World.RunUntil(() => game.Screens.GetCurrentPopupName() == "GetFreeRewardPopup", 9));
        // The pointer is at the top, so the prize with the greatest height is the one won. It must
        // also stand in the middle, even when the turn was drawn to the end of its part.
        var won = game.Of(Popup).Node.AllBelow<RewardUI>().MaxBy(static prize => prize.Node.Position.Y)!.Node;
        Assert.True(Math.Abs(won.Position.X) < .1f, $"the pointer is beside it: {won.Position.X}");
        game.Settle();
        ((GetFreeRewardPopup)game.Of("GetFreeRewardPopup")).GetBtnOnClick();
        Assert.True(game.World.RunUntil(() => game.Shown == Popup + "*", 9));
        return won.AllBelow<Label>()[0].Text;
    }

    /// <summary>Seen so many times a second, it runs without a leap, never back, and stands still where it should.</summary>
    [Theory]
    [InlineData(30)]
    [InlineData(59.94f)]
    [InlineData(144)]
    public void TheSpeedOfTheScreenChangesNothing(float pictures)
    {
        // The ways include a fraction and several full turns, since the end must be met exactly
        // for each.
        foreach (var way in (float[])[1784, 2000.5f, 2520])
        {
            var spin = new WheelSpin(way, 720, 720, 240);
            var last = 0f;
            var time = 0f;
            while (last < way)
            {
                time += 1 / pictures;
                var now = spin.TurnedAt(time);
                // No step may go back or exceed the top speed of 720 a second: at 30 pictures that
                // is 24 a step, plus a little for rounding.
                Assert.InRange(now - last, 0, 720 / pictures + .01f);
                last = now;
            }
            // The loop ends once the way is reached or passed, so this is what notices a wheel
            // that runs too far.
            Assert.Equal(way, last);
        }
    }

    /// <summary>
    /// A number belongs to the first prize whose running sum is not below it. With 10, 20 and 70,
    /// the numbers 0 to 10 are the first prize, 11 to 30 the second and 31 to 100 the third. As 0
    /// is drawn too, the first has one number more than its weight, even at weight 0.
    /// </summary>
    [Theory]
    [InlineData(new[] { 10f, 20, 70 }, "11 20 70")]
    [InlineData(new[] { 0f, 5 }, "1 5")]
    [InlineData(new[] { 1f, 1.5f }, "2 1")]
    public void EveryNumberUpToTheSumDrawsOnePrize(float[] weights, string wins)
    {
        using var world = new World();
        var count = new int[weights.Length];
        for (var drawn = 0; drawn <= (int)weights.Sum(); drawn++)
        {
            world.Random = new Dice([drawn]);
            count[WheelSurfPopup.Get(weights)]++;
        }
        Assert.Equal(wins, string.Join(' ', count));
    }

    /// <summary>Free every four hours, then twice a day for a cheer, always for 500 coins.</summary>
    [Fact]
    public void TheButtonSaysHowATurnIsPaid()
    {
        using var game = Open();
        // A fixed morning hour, so that the four hours added later stay within the same day and
        // bring no new cheers.
        game.World.Clock.UtcNow = new(2026, 5, 4, 10, 0, 0);
        game.World.Run(.5f);
        Assert.Equal("Free", Ways());
        Assert.True(game.Tap(Popup, "Free"));
        Reopen();
        // The wait starts at four hours, and the few seconds spent on reopening have already run
        // off.
        Assert.Contains(game.Of(Popup).Node.AllBelow<Label>(), static label => label.Text.StartsWith("03:59:5"));
        for (var cheer = 0; cheer < 2; cheer++)
        {
            Assert.Equal("Cheer Pay", Ways());
            var purse = new Purse();
            game.TapForCheer(Popup, "Cheer");
            Assert.NotEqual("", purse.Gained);
            Reopen();
        }
        Assert.Equal("Pay", Ways());

        // One coin too few opens the other window on top and takes nothing.
        Player.amountOfCoins = 499;
        Assert.True(game.Tap(Popup, "Pay"));
        game.Settle();
        Assert.Equal(("LotteryPopup NotEnoughCurencyPopup*", 499), (game.Shown, Player.amountOfCoins));
        game.Screens.ClosePopupplus("NotEnoughCurencyPopup");
        game.Settle();
        Player.amountOfCoins = 500;
        // 35 draws a key. A prize in coins would spoil the check that exactly 500 were taken.
        game.World.Random = new Dice([35]);
        Assert.True(game.Tap(Popup, "Pay"));
        Assert.Equal(0, Player.amountOfCoins);
        game.Screens.CloseAllPopups();
        game.Settle();

        game.World.Clock.UtcNow += TimeSpan.FromHours(4);
        Reopen();
        Assert.Equal("Free", Ways());

        void Reopen()
        {
            game.Screens.CloseAllPopups();
            game.Settle();
            game.Screens.PushPopup(Popup);
            game.Settle();
        }

        string Ways() =>
            string.Join(' ', game.Of(Popup).Node.AllBelow<HitBox>().Select(static box => box.Node.Name)
                .Where(static name => name is "Free" or "Cheer" or "Pay"));
    }

    /// <summary>After a run two turns for cheers, the first one a good one; then the wheel goes by itself.</summary>
    [Fact]
    public void AfterARunThereAreTwoTurns()
    {
        using var game = Open(ScreenUI.GameOverUI);
        // Open has set this mark; without it the first turn counts as the good one, which must pay
        // 1500 coins.
        Prefs.Delete("NewPlayerFirstClickGameoverLottery");
        var coins = Player.amountOfCoins;
        for (var turn = 1; turn <= 2; turn++)
        {
            game.TapForCheer(Popup, "Cheer");
            if (turn == 1)
                Assert.Equal(coins + 1500, Player.amountOfCoins);
            game.World.Run(8);
            ((GetFreeRewardPopup)game.Of("GetFreeRewardPopup")).GetBtnOnClick();
            game.World.Run(3);
            // After the first turn the window stays for another, after the second nothing is shown
            // any more.
            Assert.Equal(turn == 1 ? Popup + "*" : "", game.Shown);
        }
        // Leaving also puts the origin back to the front screen, so that the next opening is an
        // ordinary one. Both turns count for the day and for the achievement.
        Assert.Equal((ScreenUI.FrontUI, 2), (WheelSurfPopup.screenUI, Player.lotteryWatchViewRemainCount));
        var achievement = Array.FindIndex(Achievements.achievementArray, static tier => tier.type == TaskType.LotteryDrawCount);
        Assert.Equal(2, Player.achievementProgress[achievement]);
    }
}
