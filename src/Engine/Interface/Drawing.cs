using SkiaSharp;

namespace Engine;

/// <summary>A picture of the interface that can be painted sharply at any size.</summary>
/// <param name="Size">Width and height of the box in units, without the room around it.</param>
/// <param name="Paint">Draws in units, from the top left of the box, y down.</param>
public sealed record Drawing(Vector2 Size, Action<SKCanvas> Paint)
{
    /// <summary>What is drawn outside the box on every side, a shadow or an edge.</summary>
    public float Room { get; init; }

    /// <summary>Widths of the border that keeps its shape when the picture is stretched: left, top, right, bottom of the box.</summary>
    public SKRect? Cuts { get; init; }
}
