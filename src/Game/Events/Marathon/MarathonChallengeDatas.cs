using System.Globalization;
using static Laneway.Characters;

namespace Laneway;

/// <summary>
/// The marathon: for some days all points add up on one long way, with a board on it and a runner at its end. A server tells when, and
/// which.
/// </summary>
public sealed partial class MarathonChallengeDatas : IService
{
    /// <summary>So many are on the way; two of them have a prize of which there is only one.</summary>
    public const int Steps = 12;
    public const int BoardStep = 8;
    public const int RunnerStep = 11;
    const string LastEnd = "__LastMarathonEndTime__";
    const string LastKey = "LastMarathonKey";

    /// <summary>The prizes were the player's before the marathon began.</summary>
    const string HadBoard = "CurrentBigRewardHelmTypeUnlock";
    const string HadRunner = "CurrentBigRewardCharacterTypeUnlock";
    const string Points = "__MarathonChallengeTotalScore__";

    readonly Aside aside = new(
        "MarathonAside", Points, "__MarathonChallengeReward__", HadBoard, HadRunner, "MarathonFirstShowHowToPlay", "NewMarathonChallenge",
        "AutoShowMarathonStartPopup");
    readonly List<float> rewardsScore = [.. OneDailyChallengeReward.Of(StepWay.marathon).Select(static step => step.minLevelA * 1000f)];

    public MarathonChallengeDatas()
    {
        Ladder = new("Marathon", () => rewardsScore, static () => TotalScore, static () => GameStats.Instance.marathonChallengeReward);
        Prizes = MarathonPrizes.Of(Prefs.Get(LastKey, ""));
    }

    public ScoreLadder Ladder { get; }

    /// <summary>When the server says that there is one; none before it has said anything.</summary>
    public MarathonChallengeRemoteConfig? MarathonChallengeRemoteConfig { get; private set; }

    /// <summary>Those of the last marathon that the player has heard of; none when this game does not know it.</summary>
    public MarathonPrizes? Prizes { get; private set; }

    /// <summary>A marathon is on.</summary>
    public static bool IsOpen =>
        Current.MarathonChallengeRemoteConfig is { } window
        && World.Current.Clock.UtcNow is var now
        && window.start_date < now
        && now < window.end_date;

    /// <summary>In UTC.</summary>
    public static DateTime End => Current.MarathonChallengeRemoteConfig?.end_date ?? default;

    /// <summary>The runner at the end of the way; none while no marathon is on, or when this game does not know it.</summary>
    public static CharacterType CurrentBigRewardCharacterType => Current.Prizes?.runner ?? CharacterType.none;

    /// <summary>The board on the way; none while no marathon is on.</summary>
    public static Helmets.HelmType CurrentBigRewardHelmType => Current.Prizes?.board ?? Helmets.HelmType.none;

    /// <summary>This run is the marathon.</summary>
    public static bool InMarathonGame { get => Prefs.Get("InMarathonGame", 0) == 1; set => Prefs.Set("InMarathonGame", value ? 1 : 0); }

    /// <summary>The player has not been told yet how it goes.</summary>
    public static bool firstShowHowToPlay
    {
        get => Prefs.Get("MarathonFirstShowHowToPlay", 0) == 1;
        set => Prefs.Set("MarathonFirstShowHowToPlay", value ? 1 : 0);
    }

    /// <summary>All points of this marathon.</summary>
    public static int TotalScore
    {
        get => Prefs.Get(Points, 0);
        private set => Prefs.Set(Points, value);
    }

    /// <summary>The points of this run are counted.</summary>
    public bool isclime;

    /// <summary>How often the strip of heads was seen; 0 when it is to be drawn anew.</summary>
    public int clickMarathon { get => Prefs.Get("__MarathonClick__", 0); set => Prefs.Set("__MarathonClick__", value); }

    static MarathonChallengeDatas Current => MarathonChallengeDatas.Instance;
    static PlayerInfo Player => PlayerInfo.Instance;
    static GameStats Stats => GameStats.Instance;

    /// <summary>Once a run.</summary>
    public void CDandAddScore()
    {
        if (isclime)
            return;
        isclime = true;
        TotalScore = (int)Math.Min(int.MaxValue, (long)TotalScore + Stats.score);
    }

    /// <summary>A marathon that was not seen before begins at its foot; others go on.</summary>
    void BeginIfNew(string key)
    {
        var end = Text(End);
        var last = Prefs.Get(LastEnd, "");
        var isNew = last != end;
        if (isNew)
            PayReached();
        Prizes = MarathonPrizes.Of(key);
        Prefs.Set(LastKey, key);
        if (!isNew)
            return;
        aside.Put(last);
        Prefs.Set(HadBoard, Prizes is { board: var board } && HelmetManager.Instance.isHelmetUnlocked(board) ? 1 : 0);
        Prefs.Set(HadRunner, Prizes is { runner: var runner } && Player.IsCollectionComplete(runner) ? 1 : 0);
        TotalScore = 0;
        clickMarathon = 0;
        Stats.marathonChallengeReward = 0;
        Ladder.currentRewardAni = default;
        firstShowHowToPlay = true;
        Prefs.Set("NewMarathonChallenge", 1);
        Prefs.Set("AutoShowMarathonStartPopup", 0);
        Prefs.Set(LastEnd, end);
        aside.TakeBack(end);
    }

    /// <summary>Later is greater.</summary>
    static string Text(DateTime time) => time.ToString("s", CultureInfo.InvariantCulture);
}
