/*
 * Checks how UIScreenController orders its popups: which one shows, which are covered, and which
 * wait in the queue. The first test replays short scripts through Do and compares game.Shown after
 * the last step. The others drive the controller directly for cases with taps, errors or events.
 * Closing takes time, so Settle stands wherever a popup has to be gone before the next step, and
 * is missing where the overlap itself is tested.
 */
namespace Tests;

public sealed class PopupListTests
{
    const string Letter = "EmailPopup";
    const string Wheel = "LotteryPopup";
    const string Season = "BattlePassPopup";

    /// <summary>
    /// The first text is a script: a comma ends a deed and lets the screens settle, while &amp;
    /// joins deeds that follow each other at once. The second lists what shows by name, with a star
    /// on the one that hears.
    /// </summary>
    [Theory]
    // pushed popups cover, queued ones wait; only the top one hears
    [InlineData("push EmailPopup, push LotteryPopup", "EmailPopup FrontUI LotteryPopup*")]
    [InlineData("push EmailPopup, push LotteryPopup, close", "EmailPopup* FrontUI")]
    [InlineData("queue EmailPopup, queue LotteryPopup", "EmailPopup* FrontUI")]
    [InlineData("queue EmailPopup, queue LotteryPopup, queue BragPopup, close", "FrontUI LotteryPopup*")]
    [InlineData("queue EmailPopup, queue LotteryPopup, next BragPopup, close", "BragPopup* FrontUI")]
    [InlineData("queue EmailPopup, close", "FrontUI*")]
    [InlineData("close", "FrontUI*")]
    // by name, also from below and from the queue
    [InlineData("push EmailPopup, push LotteryPopup, close EmailPopup", "FrontUI LotteryPopup*")]
    [InlineData("queue EmailPopup, queue LotteryPopup, close LotteryPopup, close", "FrontUI*")]
    [InlineData("queue EmailPopup, close BattlePassPopup", "EmailPopup* FrontUI")]
    [InlineData("push GetFreeRewardPopup, close", "FrontUI GetFreeRewardPopup*")]
    [InlineData("push GetFreeRewardPopup, close GetFreeRewardPopup", "FrontUI*")]
    [InlineData("push EmailPopup, push LotteryPopup, queue BragPopup, except LotteryPopup", "FrontUI LotteryPopup*")]
    [InlineData("push EmailPopup, push LotteryPopup, queue BragPopup, down to EmailPopup", "BragPopup* FrontUI")]
    // shown again on its way out, it stays
    [InlineData("push EmailPopup, close & push EmailPopup", "EmailPopup* FrontUI")]
    [InlineData("queue EmailPopup, close & queue EmailPopup", "EmailPopup* FrontUI")]
    public void OnlyThePopupOnTopHears(string deeds, string shown)
    {
        using var game = new Interface();
        game.Screens.SwitchScreen("FrontUI");
        foreach (var deed in deeds.Split(", "))
        {
            // For "close & push EmailPopup" the push comes while the popup is still closing, as no
            // Settle lies between the two.
            foreach (var quick in deed.Split(" & "))
                Do(game.Screens, quick.Split(' '));
            game.Settle();
        }
        Assert.Equal(shown, game.Shown);
    }

    static void Do(UIScreenController screens, string[] deed)
    {
        // The first word picks the method and the last is its argument. A lone "close" is both, so
        // its arm takes the word and ignores it. The arm with the length check must come before
        // that one, or "close EmailPopup" would close whatever is on top.
        Action<string> act = deed[0] switch
        {
            "push" => screens.PushPopup,
            "queue" => screens.QueuePopup,
            "next" => screens.QueuePopupRightAfterCurrentActivePopup,
            "except" => screens.CloseAllPopupsEX,
            "down" => screens.CloseActivePopups,
            _ when deed.Length > 1 => screens.ClosePopupplus,
            _ => _ => screens.ClosePopup(),
        };
        act(deed[^1]);
    }

    [Fact]
    public void ADoubleTapClosesOnePopup()
    {
        using var game = new Interface();
        game.Screens.PushPopup(Letter);
        game.Screens.PushPopup(Wheel);
        game.Settle();

        Assert.True(game.Tap(Wheel, "Close"));
        // The popup is still on its way out, but no longer takes a tap; otherwise the second one
        // could close the letter below.
        Assert.False(game.Tap(Wheel, "Close"));
        game.Settle();
        Assert.Equal(Letter + "*", game.Shown);
    }

    [Fact]
    public void ANameWithoutAPopupKeepsNoOtherFromShowing()
    {
        using var game = new Interface();
        game.Screens.QueuePopup(Letter);
        game.Screens.QueuePopup("Nothing");
        game.Screens.QueuePopup(Wheel);
        // Closes the letter, so that the queue has to get past the unknown name to reach the
        // wheel.
        game.Screens.ClosePopup();
        game.Settle();
        Assert.Equal(Wheel + "*", game.Shown);

        Assert.Single(game.World.Log.Errors);
        game.World.Log.Errors.Clear();
    }

    [Fact]
    public void AFaultInAPopupCostsThatPopupAlone()
    {
        using var game = new Interface();
        game.Screens.SwitchScreen("FrontUI");
        // Preloading creates the popup without showing it, so that its find can be replaced before
        // the queue opens it.
        game.Screens.PreloadUI("PackPopup", true);
        ((PackPopup)game.Of("PackPopup")).find = static () => throw new InvalidDataException("No such pack.");
        game.Screens.QueuePopup("PackPopup");
        game.Screens.QueuePopup(Letter);
        game.Settle();
        Assert.Equal("EmailPopup* FrontUI", game.Shown);

        Assert.Contains("No such pack.", Assert.Single(game.World.Log.Errors));
        game.World.Log.Errors.Clear();
    }

    [Fact]
    public void PopupsThatWereSetAsideComeBack()
    {
        using var game = new Interface();
        List<string> told = [];
        game.Screens.OnPopupClosed += told.Add;
        game.Screens.OnLastPopupClosed += () => told.Add("last");
        foreach (var popup in (string[])[Letter, Wheel, Season])
            game.Screens.QueuePopup(popup);
        // Must be set before the popup closes, or the wheel would show at once instead of being
        // put aside with the season.
        game.Screens.doSaveAndDelayRemainingPopups = true;
        game.Screens.ClosePopup();
        game.Settle();
        Assert.False(game.Screens.isShowingPopup);

        game.Screens.RequeueDelayedPopups();
        // Popups that were set aside raise no closing event of their own, yet the letter counts as
        // the last one closed.
        Assert.Equal([Letter, "last"], told);
        Assert.True(game.Screens.PopupContains(Season));
    }
}
