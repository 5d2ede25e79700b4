namespace Laneway;

/// <summary>What the slot machine is doing.</summary>
public enum SLotState
{
    /// <summary>The light walks from field to field.</summary>
    Idle,

    /// <summary>A draw is shown.</summary>
    Run,

    /// <summary>The great prize is celebrated.</summary>
    GetBigReward,
}
