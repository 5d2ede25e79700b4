namespace Tests;

public sealed class FreeViewTests
{
    /// <summary>All that the window shows is paid, as often as there are cheers left; it opens from the gifts of the day.</summary>
    [Fact]
    public void ACheerPaysWhatTheWindowShows()
    {
        const string popup = "WatchVideoPopup";
        var platform = new ScriptedPlatform { Answers = { ["hasRewardedAd"] = true } };
        using var game = new Interface(platform);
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
        Assert.True(game.Tap(popup, "Cheer"));
        game.World.Run(1.5f);
        game.World.Random = new Dice([0, 4, 0]);
        for (var i = 0; i < 2; i++)
            VantuSdkListener.Instance.Hear("onAdRewardUser", "1|default|18");
        Assert.Equal((coins + 304, 10, 0), (player.amountOfCoins, CollectUpgradeManager.Instance["007"], player.watchFreeVideoTime));
        Assert.True(player.amountOfExp + 1000 * player.amountOfLevel > exp || player.amountOfKeys > 10);
        game.Settle();
        ((GetFreeRewardPopup)game.Of("GetFreeRewardPopup")).GetBtnOnClick();
        game.World.Run(4);
        Assert.Equal("VideoShopPopup", game.Screens.GetCurrentPopupName());
        Assert.DoesNotContain(game.Of("VideoShopPopup").Node.AllBelow<HitBox>(), static box => box.Node.Name == "More");
    }
}
