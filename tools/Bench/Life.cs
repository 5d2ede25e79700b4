using Gallery;

namespace Bench;

/// <summary>
/// A player's days in the whole game: he opens it in the evening, takes what waits for him, runs in the cities and in the events, buys what
/// he can, and closes it. He asks for a cheer when it raises a power-up, and never else.
/// </summary>
/// <param name="error">By so many seconds he is too early or too late.</param>
sealed class Life(float error, int runsADay, int seed)
{
    /// <summary>A season begins.</summary>
    static readonly DateTime first = new(2026, 3, 2, 18, 0, 0, DateTimeKind.Utc);

    /// <summary>Boards that he rides in a run, if he has them.</summary>
    const int Boards = 2;

    /// <summary>What waits for him, wherever he looks.</summary>
    static readonly string[] rewards = ["Claim", "Get", "Free"];

    /// <summary>What he taps on all that comes by itself, the first one first.</summary>
    static readonly string[] taps = [.. rewards, "Collect", "End", "Refuse", "Close", "Next", "Open", "Touch", "Skip", "Back"];

    /// <summary>Where he looks every evening.</summary>
    static readonly string[] pages =
    [
        "DailyRewardsPopup", "OnlineRewardsPopup", "EmailPopup", "DailyTaskPopup", "BattlePassPopup", "HornorRankPopup",
        "ScoringChallengeScreen",
        "LotteryPopup", "HolidayADPopup",
    ];

    /// <summary>Half of his runs are for the events that he can run in.</summary>
    static readonly EventMode?[] ways = [null, EventMode.Race, null, EventMode.Team, null, EventMode.Marathon];

    readonly MemoryFolder folder = new();
    int day;
    int runs;
    World world = null!;

    static PlayerInfo Player => PlayerInfo.Instance;
    static UIScreenController Screens => UIScreenController.Instance;
    static string Shown => Gallery.Visit.Shown;

    public Diary Diary { get; } = new();

    /// <summary>Looks on, a new one each day.</summary>
    public Func<Component>? Watch { get; init; }

    /// <summary>One more day.</summary>
    public void Live()
    {
        using (world = new(Contents.Catalog, folder) { Random = new(seed * 1000 + day) })
        {
            world.Clock.UtcNow = first.AddDays(day++);
            world.Scenes.Load("Scenes/Start").Release();
            Until(static () => UIScreenController.Found?.GetTopScreenName() == "FrontUI");
            Diary.Open();
            world.Add(new Node("Player") { new Person(error, new(seed * 1000 + day)) { IsGreedy = true, Boards = Boards } });
            if (Watch is not null)
                world.Add(new Node("Watch") { Watch() });
            for (var run = 0; run < runsADay; run++)
            {
                Clear("FrontUI");
                Raise();
                Run(ways[runs++ % ways.Length]);
                // what the menu teaches in between is no matter of money
                Player.tutorialStep = TutorialStep.Taught;
                Clear("FrontUI");
                Shopper.Buy();
            }
            Clear("FrontUI");
            Raise();
            Array.ForEach(pages, Visit);
            foreach (var mode in ways)
                if (mode is not null && CanEnter(mode))
                    Visit(mode.Popup);
            Chest();
            Achievements();
            Shopper.Buy();
            Clear("FrontUI");
            if (world.Log.Errors.Count > 0)
                throw new InvalidOperationException(string.Join('\n', world.Log.Errors.Take(5)));
            Diary.Close();
        }
    }

    static bool CanEnter(EventMode mode) => Player.amountOfLevel >= CrazyRunner.LeastLevel && mode.IsOn();

    void Run(EventMode? mode)
    {
        if (mode is null || !CanEnter(mode) || !Enter(mode))
            Tap("PlayBtn");
        Until(static () => Shown == "IngameUI" && Game.Instance.IsIntroEnd);
        world.Run(1);
        foreach (var helper in (PropType[])[PropType.headstart2000, PropType.scorebooster])
            if (Player.GetUpgradeAmount(helper) > 0)
                Tap(helper.ToString());
        // some runners get up again by themselves
        do
            Until(static () => Shown != "IngameUI");
        while (Shown == "SaveMePopup" && Tap("Free"));
        Clear("GameoverUI");
        Diary.Count(Game.Instance.GetDuration());
        Tap("Home");
        Until(static () => Shown != "CrazyRunnerLoading");
    }

    /// <summary>False when nobody is ready to run there, or everything is won.</summary>
    bool Enter(EventMode mode)
    {
        EventScreen.Open();
        Clear("EventScreen");
        Screens.PushPopup(
            mode == EventMode.Race ? CrazyRunner.Instance.Entry : mode == EventMode.Team ? "TeamWorkPreparePopup" : mode.Popup);
        world.Run(1);
        if (Tap("Play") || Tap("Choose"))
            return true;
        Clear("FrontUI");
        return false;
    }

    /// <summary>Takes or closes whatever lies over this screen, until it stands still.</summary>
    void Clear(string screen)
    {
        for (int quiet = 0, taps = 0; quiet < 3; quiet++, taps++)
        {
            world.Run(1);
            if (taps > 1000)
                throw new InvalidOperationException($"{Shown} does not lead to {screen}.");
            // a great prize may lead out to the stage
            if (Shown == "FrontUI" || Shown == screen)
            {
                if (Array.Exists(rewards, Tap))
                    quiet = -1;
                continue;
            }
            Diary.Meet(Shown);
            quiet = -1;
            // what he cannot pay he leaves
            if (Shown == "NotEnoughCurencyPopup")
                Screens.CloseAllPopups();
            else if (!Array.Exists(Life.taps, Tap))
                Screens.GoBack();
        }
    }

    void Visit(string page)
    {
        Screens.PushPopup(page);
        Clear(page);
        Screens.GoBack();
        Clear("FrontUI");
    }

    void Chest()
    {
        if (!ShopManager.Instance.IsCoolingDownOver_Free())
            return;
        Screens.PushScreen("CoinsUI_shop");
        world.Run(1);
        world.Pointer.Tap(((UIShopScreen)Screens.GetScreenFromCache("CoinsUI_shop")!).uiChestButtons[0].card.Buy.Node);
        Clear("CoinsUI_shop");
        Tap("Back");
        Clear("FrontUI");
    }

    /// <summary>A free step, if it is time for one.</summary>
    void Raise()
    {
        const string Page = "UpgradesUI_shop";
        if (Player.tutorialStep != TutorialStep.Taught || !Player.CheckIfFreeUpgrade() || !VantuSdk.Instance.HasRewardedAd())
            return;
        Screens.PushScreen(Page);
        world.Run(1);
        // it may lie farther down the list
        if (Screens.GetScreenFromCache(Page)!.Node.AllBelow<HitBox>().Find(static box => box.Node.Name == "Free") is { } free)
            world.Pointer.Click(free);
        world.Run(1);
        Until(static () => Cheer.Found is null);
        Clear(Page);
        Tap("Back");
        Clear("FrontUI");
    }

    void Achievements()
    {
        if (!Player.GetAllAchievementAward())
            return;
        TaskAndAchievementPopup.IsTask = false;
        Screens.PushPopup("Task_popup");
        Clear("FrontUI");
    }

    bool Tap(string button)
    {
        var box = Screens.GetScreenFromCache(Shown)?.Node.AllBelow<HitBox>()
            .FirstOrDefault(box => box.Node.Name == button && box.Node.Get<CheckRewardVideo>() is null);
        return box is not null && world.Pointer.Tap(box.Node);
    }

    void Until(Func<bool> test)
    {
        if (!world.RunUntil(test, 3600))
            throw new InvalidOperationException(
                $"{UIScreenController.Found?.GetTopScreenName()} stands still after {Game.Instance.GetDuration()} s, "
                + $"with the runner at {Character.Instance.Node.Position} in {TrackController.Instance.currentTrack?.cityName}.");
    }
}
