namespace Laneway;

/// <summary>A cell of the bar at the foot of the menu: grey and deaf until its time has come.</summary>
public sealed class MenuCell : Component
{
    static readonly Vector4 grey = new(0, 1, 1, 1);
    public required Sprite icon;
    public required HitBox box;

    public bool IsLocked
    {
        set => (icon.Color, box.Enabled) = (value ? grey : Vector4.One, !value);
    }
}
