using SkiaSharp;

namespace Art;

/// <summary>What a flag is sewn of; places are units of a cloth of 96 x 64.</summary>
static class Cloth
{
    static readonly Vector2 size = new(96, 64);

    /// <summary>The marks one over the other, with the edge and the light of the other icons.</summary>
    public static Drawing Draw(Action<SKCanvas>[] marks) =>
        new(size, (canvas, box) =>
        {
            var radius = box.Height * .2f;
            var rim = 2 + box.Height * .05f;
            canvas.Fill(box.Grow(rim), radius + rim, Brush.Ink);
            canvas.Save();
            using var edge = new SKRoundRect(box, radius);
            canvas.ClipRoundRect(edge, antialias: true);
            canvas.Scale(box.Width / size.X, box.Height / size.Y);
            foreach (var mark in marks)
                mark(canvas);
            canvas.Restore();
            canvas.Line(box, radius, rim * .7f, SKColors.White.WithAlpha(120), box.Height * .5f);
        })
        {
            Room = 6,
        };

    public static Action<SKCanvas> Rows(params uint[] colors) => canvas => Stripes(canvas, colors, 0, size.Y / colors.Length);

    public static Action<SKCanvas> Columns(params uint[] colors) => canvas => Stripes(canvas, colors, size.X / colors.Length, 0);

    static void Stripes(SKCanvas canvas, uint[] colors, float right, float down)
    {
        using var paint = new SKPaint();
        foreach (var (i, color) in colors.Index())
        {
            // each goes on below the next, or a line of the ground shows between them
            paint.Color = Hex(color);
            canvas.DrawRect(SKRect.Create(i * right, i * down, size.X, size.Y), paint);
        }
    }

    public static Action<SKCanvas> Disc(float x, float y, float radius, uint color) => canvas => canvas.Disc(x, y, radius, Hex(color));

    public static Action<SKCanvas> Ring(float x, float y, float radius, float width, uint color) =>
        Oval(x, y, radius, radius, width, color);

    public static Action<SKCanvas> Oval(float x, float y, float wide, float high, float width, uint color) =>
        canvas =>
        {
            using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, Color = Hex(color) };
            canvas.DrawOval(x, y, wide, high, paint);
        };

    /// <summary>One point of it looks up.</summary>
    public static Action<SKCanvas> Star(float x, float y, float radius, uint color) =>
        canvas =>
        {
            var corners = new SKPoint[10];
            for (var i = 0; i < corners.Length; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 5);
                var far = i % 2 == 0 ? radius : radius * .45f;
                corners[i] = new(x + far * sin, y - far * cos);
            }
            canvas.Shape(Hex(color), radius * .12f, corners);
        };

    /// <param name="path">As in an SVG file.</param>
    public static Action<SKCanvas> Shape(uint color, string path) =>
        canvas =>
        {
            using var shape = SKPath.ParseSvgPathData(path);
            using var paint = new SKPaint { IsAntialias = true, Color = Hex(color) };
            canvas.DrawPath(shape, paint);
        };

    /// <summary>The cross of the north, which stands nearer to the mast.</summary>
    public static Action<SKCanvas> Cross(uint color, float width) =>
        canvas =>
        {
            using var paint = new SKPaint { Color = Hex(color) };
            canvas.DrawRect(36 - width / 2, 0, width, size.Y, paint);
            canvas.DrawRect(0, (size.Y - width) / 2, size.X, width, paint);
        };

    /// <summary>The crosses of the British isles in a box.</summary>
    public static Action<SKCanvas> Union(float left, float top, float width, float height) =>
        canvas =>
        {
            using var paint = new SKPaint { IsAntialias = true, Color = Hex(0x24408E) };
            canvas.Save();
            canvas.ClipRect(SKRect.Create(left, top, width, height));
            canvas.Translate(left, top);
            canvas.Scale(width / size.X, height / size.Y);
            canvas.DrawRect(0, 0, size.X, size.Y, paint);
            foreach (var (color, diagonal, straight) in ((uint, float, float)[])[(0xFFFFFF, 14, 20), (0xE8384F, 5, 11)])
            {
                paint.Color = Hex(color);
                paint.StrokeWidth = diagonal;
                canvas.DrawLine(-6, -4, 102, 68, paint);
                canvas.DrawLine(-6, 68, 102, -4, paint);
                paint.StrokeWidth = straight;
                canvas.DrawLine(48, 0, 48, 64, paint);
                canvas.DrawLine(0, 32, 96, 32, paint);
            }
            canvas.Restore();
        };
}
