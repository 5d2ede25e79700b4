namespace Laneway;

/// <summary>A round of the slot machine: so many stars win its great prize.</summary>
/// <param name="rewardNum">Of what can be counted.</param>
public sealed record SlotBigRewardData(SlotBigRewardType rewardType, int rewardNum, int needStar);
