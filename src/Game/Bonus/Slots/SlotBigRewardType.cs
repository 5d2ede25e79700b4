namespace Laneway;

/// <summary>What the stars of a round win.</summary>
public enum SlotBigRewardType
{
    gems,
    helmet,
}
