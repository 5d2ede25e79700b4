/*
 * Opens pages that have a bubble with an explanation and checks what makes it go: a tap on its
 * opener, a press elsewhere, a key, or the closing of its page. Tap and Open let the game settle,
 * so IsSeen judges a bubble that has stopped moving.
 */
namespace Tests;

public sealed class BubbleTests
{
    [Theory]
    [InlineData("BondSystemPopup", "Tip", "Help")]
    [InlineData("DailyTaskPopup", "How", "BestToday")]
    [InlineData("DailyChallengePopup", "How", "Help")]
    [InlineData("BattlePassPopup", "Info", "Rules")]
    public void WhatExplainsSomethingGoesWithTheNextPressAndWithItsPage(string page, string name, string opener)
    {
        using var game = new Interface();
        PlayerInfo.Instance.amountOfLevel = 9;
        Prefs.Set("dailyFirstShowHowToPlay", 0);
        game.BeginSeason();
        Open();

        Tap();
        Assert.True(IsSeen());
        Tap(); // the release of that very press does not bring it back
        Assert.False(IsSeen());
        Tap();
        Assert.True(IsSeen());
        // The button is still held down here, so the bubble has to go with the press and not with
        // the release. The release follows before the next tap.
        game.World.Pointer.Set(new(2, 2), true);
        game.Settle();
        Assert.False(IsSeen());
        game.World.Pointer.Set(new(2, 2), false);
        game.Settle();
        Tap();
        Keys.Press(Key.Right);
        game.Settle();
        Assert.False(IsSeen());
        Tap();
        Assert.True(IsSeen());
        // Closes the page while the bubble is out: it must not be there when the page is opened
        // again.
        game.Screens.CloseAllPopups();
        game.Settle();
        Open();
        Assert.False(IsSeen());

        void Open()
        {
            game.Screens.PushPopup(page);
            game.World.Run(4);
        }

        void Tap()
        {
            Assert.True(game.Tap(page, opener));
            game.Settle();
        }

        // A hidden bubble can still be in the tree, so its size tells whether it is seen.
        bool IsSeen() => game.Of(page).Node.AllBelow<Bubble>().Exists(bubble => bubble.Node.Name == name && bubble.Node.LocalScale.X > .9f);
    }
}
