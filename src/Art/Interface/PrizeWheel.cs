using SkiaSharp;

namespace Art;

/// <summary>A wheel of eight parts; the first begins at the top and is the great one.</summary>
static class PrizeWheel
{
    const int Parts = 8;

    public static Drawing Draw() =>
        new(
            new(560, 560),
            static (canvas, box) =>
            {
                var x = box.MidX;
                var y = box.MidY;
                var radius = box.Width / 2;
                canvas.Disc(x, y, radius, Brush.Ink);
                canvas.Disc(x, y, radius - 6, Tone.Orange.Base);
                canvas.Disc(x, y, radius - 30, Brush.Ink);
                for (var i = 0; i < Parts; i++)
                    PaintPart(canvas, SKRect.Create(x - radius + 35, y - radius + 35, 2 * radius - 70, 2 * radius - 70), i);
                for (var i = 0; i < 2 * Parts; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.PI / Parts);
                    canvas.Disc(x + cos * (radius - 18), y + sin * (radius - 18), 7, i % 2 == 0 ? SKColors.White : Tone.Sun.Light);
                }
            }
        );

    static void PaintPart(SKCanvas canvas, SKRect disc, int part)
    {
        const float Turn = 360f / Parts;
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Color = part == 0 ? Tone.Sun.Base : part % 2 == 0 ? Hex(0xFFF8E6) : Hex(0x9BD3FF),
        };
        canvas.DrawArc(disc, part * Turn - 90 - Turn / 2, Turn, useCenter: true, paint);
        using var line = new SKPaint { IsAntialias = true, Color = Brush.Ink, StrokeWidth = 5 };
        var (sin, cos) = MathF.SinCos((part + .5f) * MathF.Tau / Parts);
        canvas.DrawLine(disc.MidX, disc.MidY, disc.MidX + sin * disc.Width / 2, disc.MidY - cos * disc.Width / 2, line);
    }
}
