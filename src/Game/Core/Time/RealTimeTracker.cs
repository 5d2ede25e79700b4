namespace Laneway;

/// <summary>Time that goes on while the game is paused.</summary>
public static class RealTimeTracker
{
    public static float deltaTime => World.Current.Clock.RealDelta;
    public static float time => (float)World.Current.Clock.RealNow;
}
