namespace Laneway;

/// <summary>The wild race: five stages with six targets each, which grow with the player's level. All points of a season add up.</summary>
public sealed partial class CrazyRunner : IService
{
    public const int Stages = 5;
    public const int Targets = 6;
    public const int LeastLevel = 4;

    /// <summary>Handed over with a cheer, and never waited for.</summary>
    public const int VideoTarget = 1;
    const int Rest = 7200;

    /// <summary>Scores to reach before they are multiplied: a row for each stage, a column for each of its targets.</summary>
    public readonly int[][] one =
    [
        [15000, 15000, 45000, 90000, 150000, 210000],
        [270000, 270000, 330000, 390000, 450000, 510000],
        [570000, 570000, 630000, 690000, 750000, 810000],
        [870000, 870000, 930000, 990000, 1050000, 1110000],
        [1170000, 1170000, 1230000, 1290000, 1350000, 1410000],
    ];

    /// <summary>Levels that have to be passed for the next multiplier.</summary>
    public readonly int[] two = [7, 11, 15, 19, 23, 27, 39];
    public readonly int[] three = [1, 2, 3, 4, 5, 6, 7];

    /// <summary>This run is an event's.</summary>
    public bool InCrazyRunnerGame;

    /// <summary>The points of this run are counted.</summary>
    public bool inclime;

    /// <summary>After each race the runner takes a rest.</summary>
    public TimeCoolDown timeCoolDown { get; } = new("CrazyRunnerCD", Rest);

    /// <summary>The runner is cheered up at once, whatever else was cheered just now. Only after that he waits as everybody does.</summary>
    public TimeCoolDown CheerRest { get; } = new("CrazyRunnerCheer", Cheer.Rest);

    /// <summary>From 0 on.</summary>
    public int Stage => Math.Clamp(Prefs.Get("CrazyRunnerLevel", 0) + Prefs.Get("CrazyRunnerAdd", 0), 0, Stages - 1);

    public int Score
    {
        get => Prefs.Get("CrazyRunnerScore", 0);
        private set => Prefs.Set("CrazyRunnerScore", value);
    }

    /// <summary>What it costs to end the rest, in keys.</summary>
    public int CDPrice => Prefs.Get("CrazyRunnerCDPrice", 2);

    /// <summary>How often the strip of heads was seen; 0 when it is to be drawn anew.</summary>
    public int clickcrazy
    {
        get => Prefs.Get("CrazyClick", 0);
        set => Prefs.Set("CrazyClick", value);
    }

    /// <summary>The player has not been told yet how it goes.</summary>
    public static bool firstShowHowToPlay
    {
        get => Prefs.Get("carzyFirstShowHowToPlay", 1) == 1;
        set => Prefs.Set("carzyFirstShowHowToPlay", value ? 1 : 0);
    }

    static PlayerInfo Player => PlayerInfo.Instance;

    public int calculateByCRMutiply(int multiplier, int score) =>
        multiplier switch
        {
            1 => score,
            2 => score * 2,
            3 => score * 10 / 3,
            4 => score * 14 / 3,
            5 => score * 6,
            6 => score * 8,
            7 => score * 10,
            _ => 0,
        };

    /// <summary>What a target of the current stage asks for.</summary>
    public int S(int target) => calculateByCRMutiply(Prefs.Get("CrazyRunnerMutiply", 1), one[Stage][target]);

    /// <summary>The target is reached.</summary>
    public bool C(int target) => Score >= S(target);

    /// <summary>The target's reward is taken.</summary>
    public bool CR(int target) => (Prefs.Get("CrazyRunnerReward", 0) >> target & 1) == 1;

    /// <summary>The target's reward is taken, or it is the one that takes a cheer, for which nobody waits.</summary>
    public bool CRnotVideo(int target) => target == VideoTarget || CR(target);

    /// <summary>Everything of this stage is taken but what takes a cheer.</summary>
    public bool IsStageDone => Enumerable.Range(0, Targets).All(CRnotVideo);

    /// <summary>The last stage is reached and everything is claimed.</summary>
    public bool IsDone => Stage == Stages - 1 && IsStageDone;

    /// <summary>The popup that leads into the next run. At the end of a stage nothing counts before its rewards are taken.</summary>
    public string Entry => IsDone ? "CrazyRunnerEndPopup" : C(Targets - 1) ? "CrazyRunnerPopup" : "CrazyRunnerPreparePopup";

    /// <summary>The next target that is still ahead; the last when all are reached.</summary>
    public int Next => Math.Min(Enumerable.Range(0, Targets).TakeWhile(C).Count(), Targets - 1);

    /// <summary>Nothing of this stage is left, not even what takes a cheer.</summary>
    public bool IsAllTaken => Enumerable.Range(0, Targets).All(CR);

    /// <summary>All that can be claimed now without a cheer.</summary>
    public (RewardType Type, int Amount)[] Waiting =>
        FreeRewardManager.Sum(
            Enumerable.Range(0, Targets).Where(target => C(target) && !CRnotVideo(target)).SelectMany(target => GR(Stage + 1, target)));

    /// <summary>A reached target waits to be claimed.</summary>
    public bool HasReward(bool InsideVideoReward) =>
        Enumerable.Range(0, Targets).Any(target => C(target) && !(InsideVideoReward ? CR(target) : CRnotVideo(target)));

    /// <summary>Once a race: its points count up to the last target of the stage, and the runner takes his rest.</summary>
    public void CDandAddScore() => CDandAddScore(World.Current.Clock.UtcNow);

    /// <param name="end">Of the run, in UTC.</param>
    public void CDandAddScore(DateTime end)
    {
        if (inclime)
            return;
        inclime = true;
        Score = (int)Math.Min(S(Targets - 1), (long)Score + GameStats.Instance.score);
        timeCoolDown.SetFreeTime(end);
    }

    /// <summary>The rest is over for keys; the next time it costs twice as much. False when there are too few.</summary>
    public bool SkipRest()
    {
        var price = CDPrice;
        return PurchaseHandler.Instance.PurchasePack(new(InAppData.DataType.Key, price), "crazy_cd", End);

        void End()
        {
            Prefs.Set("CrazyRunnerCDPrice", price * 2);
            timeCoolDown.ForceCoolingDownOver();
        }
    }

    /// <summary>Starts a run in the event's own street.</summary>
    public void StartGame()
    {
        inclime = false;
        TeamWorkData.Instance.isclime = false;
        MarathonChallengeDatas.Instance.isclime = false;
        Game.Instance.StartNewRun(duel: false, tryRole: false);
        SaveMeManager.ResetSaveMeForNewRun();
        Game.Instance.TriggerPause(false);
        UIScreenController.Instance.PushScreen("IngameUI");
    }
}
