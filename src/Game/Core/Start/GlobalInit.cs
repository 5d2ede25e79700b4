using Service;

namespace Laneway;

/// <summary>Wakes before everything else and makes the game ready to load.</summary>
public sealed partial class GlobalInit : Component
{
    /// <summary>For trying one city out: only <see cref="cityScenename"/> is loaded.</summary>
    public bool debug;
    public string cityScenename = "";
    public string[] citiesScenename = [];
    public Strings.DocumentFormat documentFormat;

    /// <summary>Plays as if there were no network.</summary>
    public bool noNetWork;

    /// <summary>Leads requests to another version of the servers.</summary>
    public string teststring = "";

    /// <summary>The last request was answered.</summary>
    public bool internetReachability;

    double lastTime;

    /// <summary>Room that a screen keeps at its top for a camera: a computer has none.</summary>
    public const float notch = 0;

    /// <summary>Without a network the game goes on; nothing waits for a better one.</summary>
    public bool IsNetGood => true;

    /// <summary>1 or 2 where a screen shall offer to connect again; rewards here do not need it.</summary>
    public int ShowNoNetWorkGetPopup => 0;

    /// <summary>What the season of the game lets players win, on the ladder of stages and with the pass.</summary>
    public Characters.CharacterType SuperRunCharReward => Season.Current.Prizes.ladderRunner;
    public Characters.CharacterType BattlePassCharReward => Season.Current.Prizes.passRunner;
    public Helmets.HelmType SuperRunHelmReward => Season.Current.Prizes.ladderBoard;
    public Helmets.HelmType BattlePassHelmReward => Season.Current.Prizes.passBoard;

    public bool CheckNetwork => !noNetWork && (Device.Online || internetReachability);
    public IEnumerable<string> Cities => debug ? [cityScenename] : citiesScenename;
    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>Those whom the menu presents: the runners of the season, as no others can be won now.</summary>
    public Characters.CharacterType[] CharBtuGotype => [BattlePassCharReward, SuperRunCharReward];

    // The profile is made for the tables: it must not be touched before they are there.
    protected override void Wake()
    {
        Scenes.Keep(Node);
        VantuSdk.Instance.Init();
        VantuSdk.Instance.SetBxId("old");
        ServiceStart.Begin();
        World.Globals["_CharColor"] = 1;
        LoadTables();
        // the profile may bring newer preferences: nobody reads one before
        _ = Player;
        Strings.documentFormat = documentFormat;
        Strings.Language = SelectLanguage();
        VantuApp.Instance.Statistics2("app_game_startup", 1, null);
        World.Volume = Settings.optionSound ? 1 : 0;
        RestoreCharacter();
        Migrate();
        Owed.PayLast();
        TutorialController.DoActionIfNotInTheseSetp(TutorialStep.BeforeFirstTask, static () => Prefs.Set("newplayercanshowAD", 1));
        if (Player.tutorialStep is < TutorialStep.Begin or > TutorialStep.Taught)
            TutorialController.GoToTutorialStep(Player.tutorialStep, TutorialStep.Taught);
        Player.OpenGameAppAmount++;
        Report(
            "average_use_time_single_", Player.playOnceTimes,
            (30, "0_30s"), (60, "30_60s"), (120, "1_2min"), (180, "2_3min"),
            (300, "3_5min"), (360, "5_6min"), (420, "6_7min"), (int.MaxValue, "7_min"));
        CountVisit();
        VantuSdk.Instance.CancelNotification("");
        RollOver();
    }

    protected override void FirstStep()
    {
        Player.UpdateGameOverDoubleCoinsShowCount();
        Player.playOnceTimes = 0;
        lastTime = Clock.RealNow;
    }

    protected override void AppFocus(bool focused) => AdManager.Instance.OnApplicationFocus(focused);

    protected override void AppPause(bool paused)
    {
        if (paused)
            AddPlayTime();
        else
            lastTime = Clock.RealNow;
    }

    protected override void AppQuit() => AddPlayTime();

    void AddPlayTime()
    {
        Player.playOnceTimes += (int)((Clock.RealNow - lastTime) * 1000);
        lastTime = Clock.RealNow;
    }

    /// <summary>Fails when one is missing or damaged: the game would run on without it, and save what that makes of the player.</summary>
    /// <exception cref="InvalidDataException"/>
    public static void LoadTables()
    {
        var errors = World.Current.Log.Errors;
        var before = errors.Count;
        Need("Text/Task", TasksData.LoadFiles());
        Need("Text/Upgrades", Upgrades.LoadFile());
        Need("Characters/data", Characters.LoadFile());
        Need("Text/Chest", ChestsData.LoadFile());
        Need("Text/CharacterThemes", CharacterThemes.LoadFile());
        Need("Text/dailyLanding", DailyLandingAwards.LoadFile());
        Need("Text/Task/Achievements", Achievements.LoadFile() is not null);
        Need("Text/HelmOrder", Helmets.Load() || Helmets.helmData.Count == 0);
        Need("Text/Helm", Helmets.helmData.Count > 0);
        Need("Characters/levelExp", LevelExpManager.LoadFile());
        Need("Text/Calendar", Calendar.Load());
        // read now, since each fails when it is missing or damaged
        _ = SeasonOffer.All;
        _ = RunnerSale.Rota;
        _ = BattlePassItemData.All;
        _ = BattlePassItemData_Loop.All;
        _ = ChristmasPackReward.All;
        _ = OneWords.All;
        _ = OnedailywordsReward.All;
        _ = OneDailyChallengeReward.Of(StepWay.day);
        _ = OneCoinChallengeReward.All;
        _ = OneRankChallengeReward.All;
        _ = MarathonPrizes.All;
        // a field that makes no sense shows much later, as a popup that does not open
        if (errors.Count > before)
            throw new InvalidDataException(errors[before]);
        Season.At(World.Current.Clock.UtcNow).Begin();
    }

    static void Need(string table, bool isLoaded)
    {
        if (!isLoaded)
            throw new InvalidDataException($"{table} is missing.");
    }

    /// <summary>A runner that was only tried out is taken off again, also when the game was killed meanwhile.</summary>
    static void RestoreCharacter()
    {
        var character = Prefs.Get("preCharacter", 0);
        var skin = Prefs.Get("preCharacterSkin", 0);
        if (character == -1 && skin == -1)
            return;
        // lost preferences take nobody off whom the player owns
        if (Prefs.Has("preCharacter") || !OwnsChosen())
        {
            Player.currentCharacter = character;
            Player.currentThemeIndex = skin;
        }
        Prefs.Set("preCharacter", -1);
        Prefs.Set("preCharacterSkin", -1);
    }

    static bool OwnsChosen()
    {
        var chosen = (Characters.CharacterType)Player.currentCharacter;
        return Player.IsCollectionComplete(chosen) && Player.IsThemeUnlockedForCharacter(chosen, Player.currentThemeIndex);
    }

    /// <summary>How long the player stays, in steps.</summary>
    static void Report(string name, int milliseconds, params ReadOnlySpan<(int Below, string Name)> steps)
    {
        foreach (var (below, step) in steps)
            if (milliseconds / 1000 < below)
            {
                VantuApp.Instance.Statistics2(name + step, 1, null);
                return;
            }
    }
}
