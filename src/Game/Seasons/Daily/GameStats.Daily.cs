namespace Laneway;

/// <summary>What the day has counted.</summary>
public sealed partial class GameStats
{
    /// <summary>The best run of the day.</summary>
    public float dailyHistoryScore { get => Prefs.Get("dailyHistoryScore", 0); set => Keep("dailyHistoryScore", (int)value); }

    /// <summary>A bit for each step of points whose reward is taken.</summary>
    public int dilyChallengeReward { get => Prefs.Get("DilyChallengeReward", 0); set => Keep("DilyChallengeReward", value); }

    /// <summary>A bit for each step of coins whose reward is taken.</summary>
    public int coinChallengeReward { get => Prefs.Get("CoinChallengeReward", 0); set => Keep("CoinChallengeReward", value); }

    /// <summary>The rivals of the day, one for each rank.</summary>
    public Vector4 rankChallengeRandomScore
    {
        get => new(Rival('x'), Rival('y'), Rival('z'), Rival('w'));
        set
        {
            Prefs.Set("rankChallenge_x", value.X);
            Prefs.Set("rankChallenge_y", value.Y);
            Prefs.Set("rankChallenge_z", value.Z);
            Prefs.Set("rankChallenge_w", value.W);
        }
    }

    static float Rival(char rank) => Prefs.Get("rankChallenge_" + rank, 0f);
}
