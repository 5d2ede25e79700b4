namespace Bench;

/// <summary>What a player meets, wins and has left, day by day.</summary>
sealed class Diary
{
    /// <summary>What comes after every run, or by his own wish.</summary>
    static readonly HashSet<string> usual =
    [
        "", "EventScreen", "GameoverUI", "SaveMePopup", "Box_Open", "GetFreeRewardPopup", "CelebrationPopup", "LevelUp_TaskPopup",
        "CoinsUI_shop", "Task_popup",
        "CrazyRunnerPreparePopup", "TeamWorkPreparePopup", "CrazyRunnerLoading",
    ];

    static readonly PropType[] helpers = [PropType.helmet, PropType.scorebooster, PropType.headstart2000];

    readonly List<int> runsOfSet = [];
    readonly HashSet<string> met = [];
    int day;
    double seconds;
    HashSet<string> owned = [];
    int coins;
    int keys;
    int runs;

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>All keys that he has earned.</summary>
    public int Keys { get; private set; }

    /// <summary>All coins that he has earned.</summary>
    public int Coins { get; private set; }

    public string Line { get; private set; } = "";

    /// <summary>How many runs each set of missions has taken so far.</summary>
    public string Sets => string.Join(' ', runsOfSet.Index().Select(static set => $"{set.Index + 1}:{set.Item}"));

    public void Open()
    {
        met.Clear();
        if (day++ == 0)
            owned = [.. Owned];
        coins = Player.amountOfCoins;
        keys = Player.amountOfKeys;
        Player.onCoinsChanged += () => Coins += Gain(ref coins, Player.amountOfCoins);
        Player.onKeysChanged += () => Keys += Gain(ref keys, Player.amountOfKeys);
    }

    public void Meet(string shown)
    {
        if (!usual.Contains(shown))
            met.Add(shown);
    }

    /// <summary>A run is over.</summary>
    public void Count(double seconds)
    {
        this.seconds += seconds;
        runs++;
        while (runsOfSet.Count < Player.taskSetCompleted + 1)
            runsOfSet.Add(0);
        runsOfSet[^1]++;
    }

    public void Close()
    {
        var now = Owned.ToHashSet();
        var won = now.Except(owned).ToArray();
        owned = now;
        Line = $"{day,2} L{Player.amountOfLevel,-2} came: {string.Join(' ', met)}; won: {string.Join(' ', won)}; "
            + $"left: {Player.amountOfCoins} coins {Player.amountOfKeys} keys, "
            + $"{string.Join(' ', helpers.Select(Player.GetUpgradeAmount))} helpers; "
            + $"steps: {string.Join(' ', Shopper.PowerUps.Select(Player.GetCurrentTier))}; "
            + $"{runs} runs, {seconds / 60:0} min";
    }

    static IEnumerable<string> Owned =>
    [
        .. Characters.characterData.Keys.Where(Player.IsCollectionComplete).Select(static who => who.ToString()),
        .. Helmets.helmData.Keys.Where(HelmetManager.Instance.isHelmetUnlocked).Select(static board => "board-" + board),
        .. Characters.characterData.Keys.SelectMany(
            static who => Enumerable.Range(1, CharacterThemes.TryGetCustomThemesForChar(who)?.Count ?? 0)
            .Where(outfit => Player.IsThemeUnlockedForCharacter(who, outfit)).Select(outfit => $"{who}-{outfit}")),
    ];

    static int Gain(ref int last, int now)
    {
        var gain = Math.Max(now - last, 0);
        last = now;
        return gain;
    }
}
