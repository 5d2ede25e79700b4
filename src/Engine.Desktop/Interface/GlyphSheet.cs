using SkiaSharp;

namespace Engine.Desktop;

/// <summary>White pictures of letters, which are tinted when they are drawn.</summary>
sealed class GlyphSheet(Sheet sheet)
{
    /// <param name="Size">The font size in quarters of a pixel.</param>
    /// <param name="Shift">How far right of a whole pixel the letter begins, in quarters.</param>
    /// <param name="Stroke">Width of a line around the shape, in eighths.</param>
    /// <param name="Drop">How far below the shape a second one lies, in eighths.</param>
    readonly record struct Key(Face Face, ushort Glyph, ushort Size, byte Shift, ushort Stroke, ushort Drop);

    readonly Dictionary<Key, Cell?> cells = [];

    public void Clear() => cells.Clear();

    /// <summary>All lengths in pixels. None for a blank.</summary>
    public Cell? Find(Face face, ushort glyph, float size, float shift, float stroke, float drop)
    {
        Key key = new(face, glyph, (ushort)(size * 4 + .5f), (byte)(shift * 4), (ushort)(stroke * 8 + .5f), (ushort)(drop * 8 + .5f));
        if (!cells.TryGetValue(key, out var cell))
        {
            cell = Paint(key);
            cells[key] = cell;
        }
        return cell;
    }

    Cell? Paint(Key key)
    {
        using var shape = key.Face.Trace(key.Glyph, key.Size / 4f);
        if (shape is null || shape.IsEmpty)
            return null;
        var stroke = key.Stroke / 8f;
        var drop = key.Drop / 8f;
        shape.Offset(key.Shift / 4f, 0);
        var box = shape.Bounds;
        box.Inflate(stroke / 2, stroke / 2);
        box.Bottom += drop;
        var around = SKRectI.Ceiling(box, outwards: true);
        return sheet.Add(
            around.Width,
            around.Height,
            new(-around.Left, -around.Top),
            canvas =>
            {
                using var paint = new SKPaint
                {
                    IsAntialias = true,
                    Color = SKColors.White,
                    Style = stroke > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill,
                    StrokeWidth = stroke,
                    StrokeJoin = SKStrokeJoin.Round,
                };
                canvas.DrawPath(shape, paint);
                if (drop == 0)
                    return;
                canvas.Translate(0, drop);
                canvas.DrawPath(shape, paint);
            }
        );
    }
}
