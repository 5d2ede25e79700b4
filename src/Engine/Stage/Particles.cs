namespace Engine;

/// <summary>Many small short-lived things that fly from their object.</summary>
public sealed class Particles : Component
{
    /// <summary>Among the widgets of its panel, what <see cref="Widget.Depth"/> is to them.</summary>
    public int Order { get; set; }
}
