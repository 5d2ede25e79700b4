namespace Laneway;

/// <summary>What some places of the scoring challenge win.</summary>
/// <param name="max">The best of these places.</param>
/// <param name="min">The last of them.</param>
public sealed record RankReward2(string name, int max, int min, (RewardType Type, int Amount)[] rewardcells);
