namespace Laneway;

/// <summary>Up to five rewards that the player has just received, the main one first.</summary>
/// <param name="getCallback">Called when he has taken them.</param>
/// <param name="method">What they are for; <see cref="LevelUp"/> has a face of its own, <see cref="Claimed"/> needs no button.</param>
public sealed record FreeRewardPopupData((RewardType type, int num)[] rewards, Action? getCallback, string? method = null)
{
    public const string LevelUp = "levelup";

    /// <summary>The player has pressed a button for them already, so they fly by themselves.</summary>
    public const string Claimed = "claimed";
}
