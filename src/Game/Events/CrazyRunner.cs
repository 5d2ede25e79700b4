namespace Laneway;

/// <summary>The ladder of stages: what they ask for grows with the player's level.</summary>
public sealed class CrazyRunner : IService
{
    const int CooldownSeconds = 7200;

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

    static int Stage => Prefs.Get("CrazyRunnerLevel", 0) + Prefs.Get("CrazyRunnerAdd", 0);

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

    /// <summary>The target's reward is taken.</summary>
    public bool CR(int target) => (Prefs.Get("CrazyRunnerReward", 0) >> target & 1) == 1;

    /// <summary>A new season: the ladder begins at its foot.</summary>
    public void BeginSeason()
    {
        foreach (var key in (ReadOnlySpan<string>)["CrazyRunnerScore", "CrazyRunnerReward", "CrazyRunnerLevel", "CrazyRunnerLastLevel", "CrazyRunnerAdd", "CrazyClick"])
            Prefs.Set(key, 0);
        // both events are new in their hub
        foreach (var key in (ReadOnlySpan<string>)["carzyFirstShowHowToPlay", "CrazyRunnerMask", "TeamWorkMask"])
            Prefs.Set(key, 1);
        new TimeCoolDown("CrazyRunnerCD", CooldownSeconds).ForceCoolingDownOver();
        Prefs.Set("CrazyRunnerMutiply", three[Math.Min(two.Count(static level => level < PlayerInfo.Instance.amountOfLevel), three.Length - 1)]);
    }

    /// <summary>The last stage is reached and everything is claimed.</summary>
    public bool IsDone => Stage == 4 && CR(0) && CR(2) && CR(3) && CR(4) && CR(5);
}
