using System.Globalization;
using SkiaSharp;

namespace Engine;

/// <summary>A picture of the interface that can be painted sharply at any size.</summary>
/// <param name="size">Its own width and height in units, without the room around it.</param>
/// <param name="paint">Fills a box, in units, y down.</param>
public sealed class Drawing(Vector2 size, Action<SKCanvas, SKRect> paint)
{
    const float Middle = 4;

    public Vector2 Size => size;

    /// <summary>How far a shadow or an edge may reach beyond the box.</summary>
    public float Room { get; init; }
    public Growth Growth { get; init; }

    /// <summary>The width at each end that keeps its shape when the rest is stretched; without it half the height.</summary>
    public float Border { get; init; }

    /// <summary>Fills its whole box, and nothing behind shines through.</summary>
    public bool IsSolid { get; init; }

    /// <summary>Mere light, without an edge that could be sharp: few pixels are painted and stretched.</summary>
    public bool IsSoft { get; init; }

    /// <summary>All that there is to see of a <see cref="Plain"/> one.</summary>
    internal Vector4? Color { get; private init; }

    /// <summary>The SVG file that is painted, when it is one.</summary>
    internal string? File { get; private init; }

    /// <summary>Fills its whole box with one colour, for which nothing has to be painted.</summary>
    public static Drawing Plain(Vector4 color) => new(Vector2.One, static (_, _) => { }) { Color = color };

    /// <summary>A file whose view box begins at 0 0.</summary>
    public static Drawing Svg(string file)
    {
        const string Start = "viewBox=\"0 0 ";
        var text = System.IO.File.ReadAllText(file);
        var from = text.IndexOf(Start, StringComparison.Ordinal) + Start.Length;
        var sides = text[from..text.IndexOf('"', from)].Split(' ');
        Vector2 size = new(float.Parse(sides[0], CultureInfo.InvariantCulture), float.Parse(sides[1], CultureInfo.InvariantCulture));
        return new(size, static (_, _) => { }) { File = file };
    }

    public void Paint(SKCanvas canvas, Vector2 box) => paint(canvas, new(0, 0, box.X, box.Y));

    internal float BorderAt(float height) => Border > 0 ? Border : height / 2;

    /// <summary>The box that is painted for a widget of this size.</summary>
    internal Vector2 BoxFor(Vector2 widget) =>
        Growth switch
        {
            Growth.Sideways => widget with { X = Math.Min(widget.X, 2 * BorderAt(widget.Y) + Middle) },
            Growth.Both => Vector2.Min(widget, size),
            _ => widget,
        };
}
