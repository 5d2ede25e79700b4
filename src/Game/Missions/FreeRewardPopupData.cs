namespace Laneway;

/// <summary>Up to five rewards that the player has just received, the main one first.</summary>
/// <param name="getCallback">Called when he has taken them.</param>
public sealed record FreeRewardPopupData((RewardType type, int num)[] rewards, Action? getCallback);
