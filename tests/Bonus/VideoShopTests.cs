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
        using var game = new Interface();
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
        var others = Others();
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
            var counted = Counted();
            Assert.True(Cheer());
            Assert.True(cheer > 8 || counted != Counted());
            won.Add(game.Screens.PopupContains("Box_Open") ? $"{ShopManager.Instance.chestType}" : purse.Gained);
            Leave();
        }
        Assert.Equal(gifts, string.Join(',', won));

        // midnight finds him here
        Open();
        Assert.Equal(others - 4, Others());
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

        // what the gifts say, such as "1 / 3"
        string Counted() =>
            string.Concat(game.Of(Popup).Node.AllBelow<Label>().Select(static one => one.Text).Where(static text => text.Contains('/')));

        // other cheers that are left today
        int Others() => int.Parse(Interface.Button(Popup, "More").AllBelow<Label>().Last().Text);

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
            if (!game.Has(Popup, "Cheer"))
                return false;
            game.TapForCheer(Popup, "Cheer");
            return true;
        }
    }
}
