using SkiaSharp;

namespace Art;

/// <summary>A round stage, seen a little from above.</summary>
static class Podium
{
    public static Drawing Draw(Tone tone) => new(new(360, 120), (canvas, box) => Paint(canvas, box, tone)) { Room = 8 };

    static void Paint(SKCanvas canvas, SKRect box, Tone tone)
    {
        var lip = box.Height * .24f;
        var top = box with { Bottom = box.Bottom - lip };
        Ellipse(canvas, new(box.Left - 6, box.Top + lip - 6, box.Right + 6, box.Bottom + 6), Brush.Ink);
        Ellipse(canvas, top.Grow(6), Brush.Ink);
        canvas.Fill(new(box.Left - 6, top.MidY, box.Right + 6, top.MidY + lip), 0, Brush.Ink);
        Ellipse(canvas, box with { Top = box.Top + lip }, tone.Lip);
        canvas.Fill(new(box.Left, top.MidY, box.Right, top.MidY + lip), 0, tone.Lip);
        Ellipse(canvas, top, tone.Base);
        Ellipse(canvas, SKRect.Inflate(top, -box.Width * .1f, -top.Height * .13f), tone.Light);
        // below whoever stands there
        Ellipse(canvas, SKRect.Inflate(top, -box.Width * .31f, -top.Height * .33f), Brush.Deep.WithAlpha(60));
    }

    static void Ellipse(SKCanvas canvas, SKRect box, SKColor color)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        canvas.DrawOval(box, paint);
    }
}
