namespace Laneway;

/// <summary>A level of honour: the scores that it takes, and what it pays when the season ends.</summary>
/// <param name="coinReward">-1 when it pays keys.</param>
/// <param name="keyReward">-1 when it pays coins.</param>
public sealed record RankReward(int min, int max, int coinReward, int keyReward)
{
    public (RewardType Type, int Amount) Gain => keyReward == -1 ? (RewardType.coins, coinReward) : (RewardType.keys, keyReward);
}
