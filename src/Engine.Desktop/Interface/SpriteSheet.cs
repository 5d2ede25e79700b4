using SkiaSharp;
using Svg.Skia;

namespace Engine.Desktop;

/// <summary>Drawings painted for the sizes at which they are seen.</summary>
sealed class SpriteSheet(Sheet sheet)
{
    /// <summary>Greater pictures are painted smaller and stretched.</summary>
    public const int Largest = SheetPage.Side - 256;

    readonly Dictionary<(Drawing, Vector2, float), Cell> cells = [];
    readonly Dictionary<string, SKPicture> files = [];

    public void Clear() => cells.Clear();

    /// <summary>A drawing with a box of this size in units, each of so many pixels.</summary>
    public Cell Find(Drawing drawing, Vector2 box, float scale)
    {
        if (cells.TryGetValue((drawing, box, scale), out var cell))
            return cell;
        var pixels = PixelsOf(box, scale);
        var room = (int)MathF.Ceiling(drawing.Room * scale);
        return cells[(drawing, box, scale)] = sheet.Add(
            (int)pixels.X + 2 * room,
            (int)pixels.Y + 2 * room,
            new(room),
            canvas =>
            {
                if (drawing.File is { } file)
                {
                    canvas.Scale(pixels.X / drawing.Size.X, pixels.Y / drawing.Size.Y);
                    canvas.DrawPicture(Read(file));
                    return;
                }
                canvas.Scale(pixels.X / box.X, pixels.Y / box.Y);
                drawing.Paint(canvas, box);
            }
        );
    }

    /// <summary>The whole pixels that a box takes in the sheet.</summary>
    public static Vector2 PixelsOf(Vector2 box, float scale) =>
        new(Math.Clamp(MathF.Round(box.X * scale), 1, Largest), Math.Clamp(MathF.Round(box.Y * scale), 1, Largest));

    SKPicture Read(string file)
    {
        if (!files.TryGetValue(file, out var picture))
            files[file] = picture = SKSvg.CreateFromFile(file).Picture!;
        return picture;
    }
}
