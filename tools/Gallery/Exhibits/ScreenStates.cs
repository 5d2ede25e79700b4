namespace Gallery;

/// <summary>What has happened in the game before a screen is shown, so that there is something to see on it.</summary>
static class ScreenStates
{
    /// <summary>Screens that need a run behind them.</summary>
    public static readonly HashSet<string> InRun =
        ["IngameUI", "PauseUI", "GameoverUI", "SaveMePopup", "HeadStartPopup", "ScoreBoosterPopup", "HelmetPopup",
            "LevelUp_TaskPopup", "UnlockNewScreenPopup"];

    static readonly Dictionary<string, Action> states = new()
    {
        ["IngameUI"] = Run,
        ["SaveMePopup"] = static () => SaveMeManager.numberOfViewInCurrentRun = 1,
        ["FrontUI"] = static () =>
        {
            var player = PlayerInfo.Instance;
            player.tutorialStep = TutorialStep.Taught;
            player.amountOfLevel = 12;
            player.amountOfExp = 160;
            player.highestScore = 128450;
            // the lesson about bonds would lead away
            player.EntanglementIsAlreadyTeached = true;
        },
        ["GameoverUI"] = static () =>
        {
            var run = GameStats.Instance;
            var player = PlayerInfo.Instance;
            run.score = 128450;
            run.coins = 1284;
            run.duration = 240;
            player.highestScore = 131300;
            player.tutorialStep = TutorialStep.Taught;
            player.numberOfRuns = 12;
            Groups.Honour(121300);
            FindLetters(2);
        },
        ["HornorRankPopup"] = static () => Groups.Honour(128450),
        ["HornorRewardPopup"] = static () => Groups.Rewarded(171200),
        ["PlayerInfo"] = static () =>
        {
            for (var level = 1; level <= 5; level++)
                PlayerInfo.Instance.AddMedal(level);
        },
        ["Box_Open"] = static () =>
        {
            GameStats.Instance.chestPickups = 0b11111;
            ShopManager.Instance.chestType = ChestType.Gold;
        },
        ["LevelUp_TaskPopup"] = static () =>
        {
            var player = PlayerInfo.Instance;
            player.amountOfLevel = 15;
            player.amountOfExp = 120;
            TasksManager.Instance.PlayerDidThis(TaskTarget.Jump, 4);
            player.ResetLevelUpTask();
            TasksManager.Instance.PlayerDidThis(TaskTarget.Jump, 5);
            TasksManager.Instance.PlayerDidThis(TaskTarget.EarnCoin, 100);
        },
        ["Task_popup"] = static () =>
        {
            var track = new TrackController();
            World.Current.Add(new Node("Track") { track });
            foreach (var city in (string[])["Paris", "Bangkok", "NewYork", "Candy"])
                track.AddCity(city, City.Parse(World.Current.Catalog.Bytes("City/" + city)!));
            TasksManager.Instance.PlayerDidThis(TaskTarget.Jump, 1200);
            TasksManager.Instance.PlayerDidThis(TaskTarget.EarnCoin, 60);
            TasksManager.Instance.PlayerDidThis(TaskTarget.Roll, 180);
            PlayerInfo.Instance.SetCurrentAchivementReward(6);
        },
        ["LevelUpPopup"] = static () => PlayerInfo.Instance.amountOfLevel = 15,
        ["UnlockNewScreenPopup"] = static () => PlayerInfo.Instance.forceNextCityOrder = 1,
        ["PlayerLevelPopup"] = static () => Game.PopClickBtnPos = new(-.45f, .88f, 0),
        ["CelebrationPopup"] = static () => PlayerInfo.Instance.Grant(Characters.CharacterType.princess, 0),
        ["GetFreeRewardPopup"] = static () =>
            FreeRewardManager.SetAwards(
                null, (RewardType.coins, 1500), (RewardType.meb, 2), (RewardType.scorebooster, 4), (RewardType.keys, 5)),
        ["RedeemPopup"] = static () =>
            RecodeManager.Instance.RecodeListener(
                """{"status":200,"data":[{"goods_id":"1","goods_num":"1500"},{"goods_id":"2","goods_num":"10"}]}"""),
        ["RoleVideoUnlockPopup"] = static () =>
        {
            PlayerInfo.Instance.CollectSymbol(Characters.CharacterType.lee, 6);
            RoleVideoUnlockPopup.Open(Characters.CharacterType.lee);
        },
        ["TryCharacterPopup"] = static () => TryCharacterSystem.Instance.Tried = Characters.CharacterType.yutani,
        ["EmailPopup"] = Letters.Write,
        ["Email_information_Popup"] = static () =>
        {
            Letters.Write();
            EmailManager.Instance.currentEmail = EmailManager.Instance.All[0];
        },
        ["SettingsPopup"] = LogIn,
        ["DailyRewardsPopup"] = LogIn,
        ["LettersCollectionPopup"] = static () => FindLetters(3),
        ["CharSpecialsPopup"] = static () =>
        {
            World.Current.Clock.UtcNow = Season.At(World.Current.Clock.UtcNow).Start.AddDays(1.4);
            var now = World.Current.Clock.UtcNow;
            PlayerInfo.Instance.firstInstallDate = now.AddDays(-20);
        },
        ["OffersUI_shop"] = static () => PlayerInfo.Instance.amountOfDaibi = 6400,
        ["SeasoRoleOrBoardPopup"] = static () =>
        {
            OffersDatas.Instance.A_prop = RewardType.bp_role;
            OffersDatas.Instance.A_characterType = Characters.CharacterType.circusLions;
        },
        ["InDayGiftPopup"] = static () => InDayGiftManager.Instance.Read(
            $$"""{"start_date":"2020-01-01","end_date":"{{World.Current.Clock.UtcNow.AddDays(4):yyyy-MM-dd}}"}"""),
        ["OffersPropPopup"] = static () =>
        {
            OffersDatas.Instance.FreshOffersPoolTime();
            OffersDatas.Instance.B_prop = 3;
        },
        ["UpgradesUI_shop"] = static () =>
        {
            (PropType, int)[] bought =
                [(PropType.coinmagnet, 3), (PropType.supershoes, 2), (PropType.flypack, 5), (PropType.scorebooster, 1)];
            foreach (var (type, steps) in bought)
                for (var i = 0; i < steps; i++)
                    PlayerInfo.Instance.IncreasePowerupTier(type);
        },
        ["BuyPopup"] = static () => ShopManager.Instance.SetShopType(
            new(Strings.Get(LanguageKey.ListTitle_label_04), "icon/key", 10, new(InAppData.DataType.Coin, 3000), static () => { })),
        ["NotEnoughCurencyPopup"] = static () => InAppManager.Instance.SetupNativePopup(60000, false, InAppData.DataType.Coin),
        ["NotEnoughEventCoinsPopup"] = static () => InAppManager.Instance.SetupNativePopup(8000, false, InAppData.DataType.charge),
    };

    public static void Prepare(string screen)
    {
        var player = PlayerInfo.Instance;
        player.amountOfLevel = 12;
        // the news of the day were told already
        player.gameOverFullAdDate = World.Current.Clock.UtcNow.Date;
        Prefs.Set("ShowActivityDailyPopup", 2);
        Prefs.Set("lastAutoShowWatchVideoPopupPlayerLevel", 12);
        player.amountOfCoins = 48250;
        player.amountOfKeys = 36;
        player.tutorialCompleted = true;
        player.tutorialStep = TutorialStep.Taught;
        if (player.GetUpgradeAmount(PropType.headstart2000) == 0)
        {
            player.IncreaseUpgradeAmount(PropType.headstart2000, 2);
            player.IncreaseUpgradeAmount(PropType.scorebooster, 5);
        }
        if (Pack.All.FirstOrDefault(pack => pack.Popup == screen) is { } offer)
            Begin(offer.Campaign);
        states.GetValueOrDefault(screen)?.Invoke();
    }

    /// <summary>The server knows the player.</summary>
    public static void LogIn()
    {
        Prefs.Set("Network_PlayerName_", "Robin");
        World.Current.RunUntil(static () => ServerManager.Instance.CanUploadPlayerName(), 10);
    }

    /// <summary>A campaign that ends in some days.</summary>
    public static void Begin(string title)
    {
        var now = World.Current.Clock.UtcNow;
        CollectUpgradeManager.Instance.packs.Add(
            new() { title = title, cgId = 1, startPackTime = now.AddDays(-1), endPackTime = now.AddDays(2.6) });
        PlayerInfo.Instance.nextBlackFive = true;
    }

    /// <summary>The third word in a row.</summary>
    static void FindLetters(int count)
    {
        var word = DailyWordsData.Instance;
        word.current_dayRewardID = 2;
        for (var i = 0; i < count; i++)
            word.PickedupLetter(word.GetNewDailyLetter());
    }

    static void Run()
    {
        var run = GameStats.Instance;
        run.coins = 326;
        run.chestPickups = 1;
        foreach (var powerup in (PropType[])[PropType.coinmagnet, PropType.doubleMultiplier, PropType.supershoes])
            run.RegisterPowerup(powerup).timeLeft *= .7f;
        UISliderInController.Instance.OnTaskCompleted("Pick up super shoes");
    }
}
