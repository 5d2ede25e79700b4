using SkiaSharp;

namespace Art;

/// <summary>What shows a value or a choice.</summary>
static class Bars
{
    public static Drawing Track(float edge) =>
        new(
            new(300, 26),
            (canvas, box) =>
            {
                canvas.Fill(box.Grow(edge), box.Height / 2 + edge, Brush.Ink);
                canvas.Fill(box, box.Height / 2, Hex(0x0D2F6E), Hex(0x1D4C97));
            }
        )
        {
            Room = edge,
            Growth = Growth.Sideways,
        };

    /// <summary>Lies on a track and is as long as its value.</summary>
    public static Drawing Fill(Tone tone) =>
        new(
            new(300, 26),
            (canvas, box) =>
            {
                var height = box.Height;
                var radius = box.Height / 2;
                canvas.Fill(box, radius, tone.Light, tone.Base);
                SKRect shine = new(radius * .55f, height * .16f, box.Right - radius * .55f, height * .42f);
                canvas.Fill(shine, height * .13f, SKColors.White.WithAlpha(140));
            }
        )
        {
            Growth = Growth.Sideways,
        };

    /// <summary>For money: an icon lies over its left end.</summary>
    public static Drawing Counter() =>
        new(
            new(196, 50),
            (canvas, box) =>
            {
                var radius = box.Height / 2;
                canvas.Fill(box.Grow(4), radius + 4, Brush.Ink);
                canvas.Fill(box, radius, Hex(0x0F3475), Hex(0x1E4E9C));
                canvas.Line(box, radius, 3, SKColors.White.WithAlpha(36));
            }
        )
        {
            Room = 4,
            Growth = Growth.Sideways,
        };

    /// <summary>One of a few steps.</summary>
    public static Drawing Segment(bool isFull) =>
        new(
            new(74, 24),
            (canvas, box) =>
            {
                canvas.Fill(box.Grow(4), 14, Brush.Ink);
                canvas.Fill(box, 10, isFull ? Tone.Leaf.Light : Hex(0x12408C), isFull ? Tone.Leaf.Base : Hex(0x1D4C97));
                if (isFull)
                    canvas.Fill(new(8, 4, box.Right - 8, 9), 2.5f, SKColors.White.WithAlpha(140));
            }
        )
        {
            Room = 4,
            Growth = Growth.Sideways,
        };

    public static Drawing Toggle(Tone tone) =>
        new(
            new(104, 50),
            (canvas, box) =>
            {
                canvas.Fill(box.Grow(4), box.Height / 2 + 4, Brush.Ink);
                canvas.Fill(box, box.Height / 2, tone.Lip, tone.Base);
            }
        )
        {
            Room = 4,
        };

    /// <summary>Of a toggle at size 60, of a slider at 50.</summary>
    public static Drawing Knob() =>
        new(
            new(60, 60),
            static (canvas, box) =>
            {
                var x = box.MidX;
                var y = box.MidY;
                var radius = box.Height / 2;
                canvas.Disc(x, y, radius, Brush.Ink);
                canvas.Disc(x, y, radius - 4.5f, Hex(0xB9D8F7));
                canvas.Disc(x, y - 1.5f, radius - 6, SKColors.White);
            }
        );

    /// <summary>A clock that runs out; its time lies on it and is filled round.</summary>
    public static Drawing Ring() =>
        new(
            new(244, 244),
            static (canvas, box) =>
            {
                var x = box.MidX;
                var y = box.MidY;
                var radius = box.Height / 2;
                canvas.Disc(x, y, radius + 7, Brush.Ink);
                canvas.Disc(x, y, radius, Hex(0x0F3475));
                canvas.Disc(x, y, radius - 42, Brush.Ink);
                canvas.Disc(x, y, radius - 47, Hex(0xDDEEFF));
            }
        )
        {
            Room = 7,
        };

    public static Drawing RingTime() =>
        new(
            new(244, 244),
            static (canvas, box) =>
            {
                using var paint = new SKPaint
                {
                    IsAntialias = true,
                    Style = SKPaintStyle.Stroke,
                    StrokeWidth = 30,
                    Shader = Brush.Gradient(box.Top, box.Bottom, Tone.Sun.Light, Tone.Orange.Base),
                };
                canvas.DrawCircle(box.MidX, box.MidY, box.Height / 2 - 21, paint);
            }
        );
}
