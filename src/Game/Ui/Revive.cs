namespace Laneway;

/// <summary>Brings the runner back after a crash.</summary>
public sealed class Revive : Component
{
    /// <summary>How far ahead obstacles go, at the speed of a run's start.</summary>
    public float RemoveObstaclesDistance = 250;
}
