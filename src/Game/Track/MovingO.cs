namespace Laneway;

/// <summary>An obstacle that moves. Its first child is what moves, the object itself the place where it meets the runner.</summary>
public abstract class MovingO : BaseO
{
    /// <summary>Times the runner's speed.</summary>
    public float speed = 1;

    /// <summary>All that are near the runner stop.</summary>
    public static void ActivateAutoPilot() { }
}
