using SkiaSharp;

namespace Art;

/// <summary>Something to press: an ink edge, a lip below, a shining face.</summary>
sealed record Raised(Tone Tone, float Radius, float Edge = 5, float Lip = 9)
{
    const float PressedLip = 3;

    public bool Pressed { get; init; }
    public bool Gloss { get; init; } = true;
    public bool Shadow { get; init; } = true;

    public void Paint(SKCanvas canvas, SKRect box)
    {
        if (Shadow)
            canvas.Shadow(box.Grow(Edge - 1), Radius + Edge, 7, 5, 80);
        if (Pressed)
            box.Top += Lip - PressedLip;
        canvas.Fill(box.Grow(Edge), Radius + Edge, Brush.Ink);
        canvas.Fill(box, Radius, Tone.Lip);
        box.Bottom -= Pressed ? PressedLip : Lip;
        canvas.Fill(box, Radius, Pressed ? Tone.Base : Tone.Light, Tone.Base);
        if (Gloss)
            PaintGloss(canvas, box);
        var isBright = !Pressed && Tone != Tone.Steel;
        canvas.Line(box, Radius, 3, SKColors.White.WithAlpha((byte)(isBright ? 210 : 70)), Math.Min(box.Height, 46));
    }

    void PaintGloss(SKCanvas canvas, SKRect face)
    {
        using var clip = new SKRoundRect(face, Radius);
        canvas.Save();
        canvas.ClipRoundRect(clip, antialias: true);
        var top = face.Top + 6;
        SKRect gloss = new(face.Left + 7, top, face.Right - 7, top + (face.Height - 8) * .42f);
        canvas.Fill(gloss, Math.Max(4, Radius - 7), SKColors.White.WithAlpha((byte)(Pressed ? 30 : 75)), SKColors.White.WithAlpha(10));
        canvas.Restore();
    }
}
