namespace Laneway;

/// <summary>An obstacle that moves.</summary>
public class MovingO : Component
{
    /// <summary>All that are near the runner stop.</summary>
    public static void ActivateAutoPilot() { }
}
