using SkiaSharp;

namespace Art;

/// <summary>Small things that carry a word, a number or an icon.</summary>
static class Signs
{
    /// <summary>A notice: 34 high with a number, 24 without.</summary>
    public static Drawing Badge() =>
        new(
            new(34, 34),
            static (canvas, box) =>
            {
                var radius = box.Height / 2;
                canvas.Shadow(box, radius, 3, 2, 90);
                canvas.Fill(box.Grow(4), radius + 4, SKColors.White);
                canvas.Fill(box, radius, Hex(0xFF5A68), Hex(0xE0263F));
            }
        )
        {
            Room = 10,
            Growth = Growth.Sideways,
        };

    /// <summary>A sale, a multiplier.</summary>
    public static Drawing Flag(Tone tone) =>
        new(
            new(116, 60),
            (canvas, box) =>
            {
                canvas.Fill(box.Grow(5), 22, Brush.Ink);
                canvas.Fill(box, 17, tone.Light, tone.Base);
                canvas.Line(box, 17, 3, SKColors.White.WithAlpha(150), 40);
            }
        )
        {
            Room = 5,
            Growth = Growth.Sideways,
        };

    /// <summary>Behind the icon of a power-up or of news.</summary>
    public static Drawing Disc(Tone tone) =>
        new(
            new(72, 72),
            (canvas, box) =>
            {
                canvas.Disc(box.MidX, box.MidY, box.Height / 2 + 5, Brush.Ink);
                canvas.Disc(box.MidX, box.MidY, box.Height / 2, tone.Base);
            }
        )
        {
            Room = 5,
        };

    /// <summary>A ring around what the keyboard has chosen.</summary>
    public static Drawing Mark(float radius) =>
        Panels.Stretching(
            radius > 100 ? 76 : 96,
            14,
            radius > 100 ? 36 : 42,
            (canvas, box) =>
            {
                var corner = Math.Min(radius, box.Height / 2);
                canvas.Line(box.Grow(11), corner + 11, 15, Brush.Ink);
                canvas.Line(box.Grow(8), corner + 8, 9, Tone.Sun.Base);
                canvas.Line(box.Grow(8), corner + 8, 4, Tone.Sun.Light);
            }
        );

    public static Drawing Pill() =>
        new(new(120, 32), static (canvas, box) => canvas.Fill(box, box.Height / 2, SKColors.White)) { Growth = Growth.Sideways };

    public static Drawing Patch() =>
        new(new(52, 52), static (canvas, box) => canvas.Fill(box, 18, SKColors.White)) { Growth = Growth.Both, Border = 20 };
}
