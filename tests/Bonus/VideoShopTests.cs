namespace Tests;

/// <summary>Gifts of the day: each takes its cheers, pays once, and opens the next.</summary>
public sealed class VideoShopTests
{
    const string Popup = "VideoShopPopup";

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>A whole day by its buttons, with the window closed after every cheer; the next one begins before his eyes.</summary>
    [Theory]
    [InlineData(false, "coins 400,,keys 4,,,Sliver,,,leeSymbol 2,coins 300,keys 1,helmet 1")]
    [InlineData(true, "coins 400,,keys 4,,,Sliver,,,keys 2,coins 300,keys 1,helmet 1")]
    public void ADayOfCheersPaysEachGiftOnce(bool hasAllOfLee, string gifts)
    {
        var platform = new ScriptedPlatform { Answers = { ["hasRewardedAd"] = true } };
        using var game = new Interface(platform);
        ChestsData.LoadFile();
        for (var outfit = 0; hasAllOfLee && outfit <= 2; outfit++)
            Player.Grant(Characters.CharacterType.lee, outfit);
        Player.tutorialStep = TutorialStep.Taught;
        Player.tutorialCompleted = true;
        _ = new Asked(); // no mission ends meanwhile
        game.Screens.SwitchScreen("FrontUI");
        game.Settle();
        Leave();
        Open();
        Assert.False(Cheer());
        Assert.True(game.Tap(Popup, "Open"));
        game.Settle();
        Assert.Equal((ChestType.Normal, true), (ShopManager.Instance.chestType, game.Screens.PopupContains("Box_Open")));
        Leave();

        List<string> won = [];
        for (var cheer = 0; cheer < 12; cheer++)
        {
            Open();
            var purse = new Purse();
            Assert.True(Cheer());
            won.Add(game.Screens.PopupContains("Box_Open") ? $"{ShopManager.Instance.chestType}" : purse.Gained);
            Leave();
        }
        Assert.Equal(gifts, string.Join(',', won));

        // midnight finds him here
        Open();
        game.World.Clock.UtcNow = game.World.Clock.UtcNow.Date.AddDays(1);
        game.Settle();
        Assert.False(Cheer());
        Assert.True(game.Tap(Popup, "Open"));

        // and so does a cheer for which he has asked before
        Leave();
        Open();
        game.World.Clock.UtcNow = game.World.Clock.UtcNow.Date.AddDays(1).AddSeconds(-1);
        var coins = Player.amountOfCoins;
        Assert.True(Cheer());
        Assert.Equal(coins + 400, Player.amountOfCoins);

        void Open()
        {
            game.Screens.PushPopup(Popup);
            game.Settle();
        }

        void Leave()
        {
            game.Screens.CloseAllPopups();
            game.World.Run(2);
            while (game.Screens.isShowingPopup)
            {
                (game.Of("GetFreeRewardPopup") as GetFreeRewardPopup)?.GetBtnOnClick();
                game.Screens.CloseAllPopups();
                game.World.Run(3);
            }
        }

        bool Cheer()
        {
            if (!game.Of(Popup).Node.AllBelow<HitBox>().Exists(static box => box.Node.Name == "Cheer"))
                return false;
            Assert.True(game.Tap(Popup, "Cheer"));
            game.World.Run(1.5f);
            VantuSdkListener.Instance.Hear("onAdRewardUser", "1|default|30");
            VantuSdkListener.Instance.Hear("onAdRewardUser", "1|default|30");
            VantuSdkListener.Instance.Hear("onAdClosed", "2|default|30");
            game.Settle();
            return true;
        }
    }
}
