namespace Laneway;

public sealed partial class Character
{
    /// <summary>How an obstacle is passed.</summary>
    public enum ObstacleType
    {
        JumpHighBarrier,
        RollBarrier,
        JumpBarrier,
        None,
    }
}
