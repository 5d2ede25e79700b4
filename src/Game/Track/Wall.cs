namespace Laneway;

/// <summary>A wall along which the runner may run.</summary>
public sealed class Wall : Component
{
    public float height;
    public BoxCollider bCollider = null!;
}
