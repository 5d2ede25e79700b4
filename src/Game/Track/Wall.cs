namespace Laneway;

/// <summary>A wall along which the runner may run.</summary>
public sealed class Wall : Component
{
    public float height;
    public BoxCollider bCollider = null!;

    /// <summary>The side on which it stands.</summary>
    public SwipeDir swipeDir;

    /// <summary>From where a swipe leads onto it.</summary>
    public Bounds Bounds => bCollider.Bounds;

    /// <summary>The runner has come near.</summary>
    public void OnTrigger() { }
}
