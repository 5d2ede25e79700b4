namespace Laneway;

/// <summary>Brings the runner back after a crash.</summary>
public sealed class Revive : Component
{
    /// <summary>The track ahead is clear; the run goes on at once.</summary>
    public event Action? OnRevive;

    /// <summary>How far ahead obstacles go, at the speed of a run's start.</summary>
    public float RemoveObstaclesDistance = 250;

    public void NotifyOnRevive() => OnRevive.Raise();
}
