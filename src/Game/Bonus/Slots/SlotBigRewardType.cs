namespace Laneway;

/// <summary>What the stars of a round win.</summary>
public enum SlotBigRewardType
{
    gems,
    helmet,

    /// <summary>A runner, in whose place keys are paid.</summary>
    role,
}
