namespace Laneway;

/// <summary>What the events have counted.</summary>
public sealed partial class GameStats
{
    /// <summary>Points of the team in this period.</summary>
    public float teamHistoryScore
    {
        get => Prefs.Get("teamHistoryScore", 0);
        set => Keep("teamHistoryScore", (int)value);
    }

    /// <summary>A bit for each step whose reward is taken.</summary>
    public int teamChallengeReward
    {
        get => Prefs.Get("teamChallengeReward", 0);
        set => Keep("teamChallengeReward", value);
    }

    public int marathonChallengeReward
    {
        get => Prefs.Get("__MarathonChallengeReward__", 0);
        set => Keep("__MarathonChallengeReward__", value);
    }

    /// <summary>Less than nothing was never counted.</summary>
    static void Keep(string key, int value)
    {
        if (value >= 0)
            Prefs.Set(key, value);
    }
}
