using SkiaSharp;

namespace Art;

/// <summary>What says something: titles, tips and news.</summary>
static class Notes
{
    public static Drawing Bubble() =>
        Panels.Stretching(
            60,
            30,
            28,
            (canvas, box) =>
            {
                canvas.Shadow(box, 22, 8, 6, 80);
                canvas.Fill(box.Grow(5), 27, Brush.Ink);
                canvas.Fill(box, 22, SKColors.White, Hex(0xFFF6DF));
            }
        );

    /// <summary>Lies over the lower edge of a bubble and points down.</summary>
    public static Drawing BubbleTip() =>
        new(
            new(36, 26),
            (canvas, box) =>
            {
                canvas.Save();
                canvas.ClipRect(new(-10, 4, box.Right + 10, box.Bottom + 10));
                canvas.Shape(Brush.Ink, 10, new(0, 0), new(box.MidX, box.Bottom), new(box.Right, 0));
                canvas.Restore();
                canvas.Shape(Hex(0xFFF6DF), 0, new(0, 0), new(box.MidX, box.Bottom), new(box.Right, 0));
            }
        )
        {
            Room = 10,
        };

    /// <summary>Slides in from the top with news.</summary>
    public static Drawing Banner() =>
        new(
            new(394, 92),
            (canvas, box) =>
            {
                var radius = box.Height / 2;
                canvas.Shadow(box, radius, 8, 8, 90);
                canvas.Fill(box.Grow(5), radius + 5, Brush.Ink);
                canvas.Fill(box, radius, Hex(0x2A7BE0), Hex(0x154A9A));
                canvas.Line(box.Grow(-.5f), radius - .5f, 3, SKColors.White.WithAlpha(80));
            }
        )
        {
            Room = 36,
            Growth = Growth.Sideways,
        };

    /// <summary>A title across the upper edge of a panel.</summary>
    public static Drawing Ribbon(Tone tone) =>
        new(
            new(430, 84),
            (canvas, box) =>
            {
                foreach (var side in Sides)
                    PaintTail(canvas, box, tone, side);
                new Raised(tone, 20, 6, 8).Paint(canvas, box);
            }
        )
        {
            Room = 54,
            Growth = Growth.Sideways,
            Border = 44,
        };

    static void PaintTail(SKCanvas canvas, SKRect box, Tone tone, int side)
    {
        var edge = side < 0 ? box.Left : box.Right;
        var inner = edge - side * 26;
        var outer = edge + side * 46;
        var notch = edge + side * 24;
        var top = box.Top + 18;
        var bottom = box.Bottom + 14;
        SKPoint[] tail = [new(inner, top), new(outer, top), new(notch, (top + bottom) / 2), new(outer, bottom), new(inner, bottom)];
        canvas.Shape(Brush.Ink, 12, tail);
        canvas.Shape(tone.Lip, 2, tail);
        canvas.Shape(Brush.Ink, 0, new(edge, box.Bottom - 8), new(inner, bottom), new(inner, box.Bottom - 8));
    }
}
