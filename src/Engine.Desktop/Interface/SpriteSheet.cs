using SkiaSharp;

namespace Engine.Desktop;

/// <summary>Drawings painted for the sizes at which they are seen.</summary>
sealed class SpriteSheet(Sheet sheet)
{
    /// <summary>Greater pictures are painted smaller and stretched.</summary>
    const int Largest = SheetPage.Side - 256;
    const int LargestSoft = 512;

    readonly Dictionary<(Drawing, Vector2, float), Cell> cells = [];
    readonly SvgPictures files = new();

    public void Clear() => cells.Clear();

    public void Prepare(Catalog catalog) => files.Prepare(catalog);

    /// <summary>A drawing with a box of this size in units, each of so many pixels.</summary>
    public Cell Find(Drawing drawing, Vector2 box, float scale)
    {
        if (!cells.TryGetValue((drawing, box, scale), out var cell))
        {
            cell = Paint(drawing, box, scale);
            cells[(drawing, box, scale)] = cell;
        }
        return cell;
    }

    Cell Paint(Drawing drawing, Vector2 box, float scale)
    {
        var pixels = PixelsOf(drawing, box, scale);
        var room = (int)MathF.Ceiling(drawing.Room * scale);
        return sheet.Add((int)pixels.X + 2 * room, (int)pixels.Y + 2 * room, new(room), Paint);

        void Paint(SKCanvas canvas)
        {
            var size = drawing.File is null ? box : drawing.Size;
            canvas.Scale(pixels.X / size.X, pixels.Y / size.Y);
            if (drawing.File is { } file)
                canvas.DrawPicture(files.Find(file));
            else
                drawing.Paint(canvas, box);
        }
    }

    /// <summary>The whole pixels that a box takes in the sheet.</summary>
    public static Vector2 PixelsOf(Drawing drawing, Vector2 box, float scale) =>
        Vector2.Clamp(Vector2.Round(box * scale), Vector2.One, new(drawing.IsSoft ? LargestSoft : Largest));
}
