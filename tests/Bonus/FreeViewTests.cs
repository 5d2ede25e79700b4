namespace Tests;

public sealed class FreeViewTests
{
    /// <summary>All that the window shows is paid, as often as there are cheers left; it opens from the gifts of the day.</summary>
    [Fact]
    public void ACheerPaysWhatTheWindowShows()
    {
        const string popup = "WatchVideoPopup";
        using var game = new Interface();
        ChestsData.LoadFile();
        LevelExpManager.LoadFile();
        var player = PlayerInfo.Instance;
        player.watchFreeVideoTime = 1;
        player.tutorialStep = TutorialStep.Taught;
        game.Screens.SwitchScreen("FrontUI");
        game.Settle();
        Campaign.Begin("007");
        Assert.True(game.Tap("FrontUI", "Gifts"));
        game.Settle();
        game.World.Random = new Dice([0]);
        Assert.True(game.Tap("VideoShopPopup", "More"));
        game.Settle();
        var coins = player.amountOfCoins;
        var exp = player.amountOfExp + 1000 * player.amountOfLevel;
        game.World.Random = new Dice([0, 0, 4, 0]); // the first one says how soon somebody comes
        game.TapForCheer(popup, "Cheer");
        Assert.Equal((coins + 304, 10, 0), (player.amountOfCoins, CollectUpgradeManager.Instance["007"], player.watchFreeVideoTime));
        Assert.True(player.amountOfExp + 1000 * player.amountOfLevel > exp || player.amountOfKeys > 10);
        ((GetFreeRewardPopup)game.Of("GetFreeRewardPopup")).GetBtnOnClick();
        game.World.Run(4);
        Assert.Equal("VideoShopPopup", game.Screens.GetCurrentPopupName());
        Assert.DoesNotContain(game.Of("VideoShopPopup").Node.AllBelow<HitBox>(), static box => box.Node.Name == "More");
    }
}
