namespace Tests;

public sealed class ScreenStackTests
{
    [Fact]
    public void AScreenComesWhenTheOneBeforeHasLeft()
    {
        using var game = new Interface();
        Assert.Null(game.Screens.GetTopScreenName());
        foreach (var screen in (string[])["FrontUI", "CharacterScreen", "HelmScreen", "CharacterScreen"])
        {
            game.Screens.SwitchScreen(screen);
            game.Settle();
            Assert.Equal((screen + "*", screen), (game.Shown, game.Screens.GetTopScreenName()));
        }

        // the first visit to the characters is forgotten
        game.Screens.BackToPrevious();
        game.Settle();
        Assert.Equal("HelmScreen*", game.Shown);
        game.Screens.BackToPrevious();
        game.Settle();
        Assert.Equal("FrontUI*", game.Shown);
    }

    [Fact]
    public void OfTwoQuickWishesTheLastCounts()
    {
        using var game = new Interface();
        game.Screens.SwitchScreen("FrontUI");
        game.Settle();
        game.Screens.SwitchScreen("HelmScreen");
        game.Screens.SwitchScreen("CharacterScreen");
        game.Settle();
        Assert.Equal("CharacterScreen*", game.Shown);

        game.Screens.SwitchScreen("HelmScreen");
        game.Screens.SwitchScreen("CharacterScreen");
        game.Settle();
        Assert.Equal("CharacterScreen*", game.Shown);
    }

    [Fact]
    public void WhatHappensWhileAScreenLeavesCountsForTheNext()
    {
        using var game = new Interface();
        game.Screens.SwitchScreen("FrontUI");
        game.Screens.SwitchScreen("HelmScreen");
        game.Settle();
        game.Screens.SwitchScreen("CharacterScreen");
        game.Screens.PushPopup("EmailPopup");
        game.Settle();
        Assert.Equal("CharacterScreen EmailPopup*", game.Shown);
        game.Screens.ClosePopup();
        game.Settle();
        Assert.Equal("CharacterScreen*", game.Shown);

        game.Screens.SwitchScreen("EventScreen");
        game.Screens.BackToPrevious();
        game.Settle();
        Assert.Equal("HelmScreen*", game.Shown);
    }

    [Fact]
    public void AFaultInTheMenuDoesNotKeepThePlayerFromIt()
    {
        using var game = new Interface();
        game.Screens.PreloadUI("FrontUI", false);
        ((MainScreen)game.Of("FrontUI")).eventHelp = null!;
        game.Screens.SwitchScreen("FrontUI");
        game.Settle();
        Assert.Equal("FrontUI*", game.Shown);
        Assert.Single(game.World.Log.Errors);
        game.World.Log.Errors.Clear();
    }

    [Fact]
    public void AScreenThatDoesNotExistLeavesTheOldOne()
    {
        using var game = new Interface();
        game.Screens.SwitchScreen("FrontUI");
        game.Screens.SwitchScreen("Nowhere");
        game.Settle();
        Assert.Equal("FrontUI*", game.Shown);
        Assert.Single(game.World.Log.Errors);
        game.World.Log.Errors.Clear();
    }

    [Fact]
    public void AShopOpenedAfterARunLeadsBackThere()
    {
        using var game = new Interface();
        game.Screens.SwitchScreen("GameoverUI");
        game.World.Run(2);
        Assert.True(game.Tap("GameoverUI", "Upgrades"));
        game.Settle();
        Assert.True(game.Tap("UpgradesUI_shop", "Back"));
        Assert.False(game.Tap("GameoverUI", "Home"));
        game.Settle();
        Assert.Equal("GameoverUI*", game.Shown);
    }

    /// <summary>One look is enough for this run; the next one may bring what was missing.</summary>
    [Fact]
    public void TheHintAtUpgradesComesBackWithTheNextRun()
    {
        using var game = new Interface();
        PlayerInfo.Instance.amountOfLevel = 20;
        PlayerInfo.Instance.amountOfCoins = 100_000;
        for (var run = 0; run < 2; run++)
        {
            game.Screens.SwitchScreen("GameoverUI");
            game.World.Run(3);
            var hint = ((GameOverScreen)game.Of("GameoverUI")).UpgradeRedPointTip;
            Assert.True(hint.Active);
            Assert.True(game.Tap("GameoverUI", "Upgrades"));
            game.Settle();
            Assert.True(game.Tap("UpgradesUI_shop", "Back"));
            game.Settle();
            Assert.False(hint.Active);
            game.Screens.SwitchScreen("FrontUI");
            game.Settle();
            game.Screens.CloseAllPopups();
            game.Settle();
        }
    }
}
