using SkiaSharp;

namespace Art;

/// <summary>Round rectangles from which the whole interface is built.</summary>
static class Brush
{
    public static readonly SKColor Ink = Hex(0x14295A);
    public static readonly SKColor Deep = Hex(0x12458F);

    public static SKRect Grow(this SKRect box, float by) => SKRect.Inflate(box, by, by);

    public static void Fill(this SKCanvas canvas, SKRect box, float radius, SKColor top, SKColor? bottom = null)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = top };
        if (bottom is { } low)
            paint.Shader = Gradient(box.Top, box.Bottom, top, low);
        canvas.DrawRoundRect(box, radius, radius, paint);
    }

    /// <summary>A line along the inner side of a box, which may fade from top to bottom.</summary>
    public static void Line(this SKCanvas canvas, SKRect box, float radius, float width, SKColor color, float fade = 0)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width,
            Color = fade > 0 ? SKColors.White : color,
            Shader = fade > 0 ? Gradient(box.Top, box.Top + fade, color, color.WithAlpha(0)) : null,
        };
        canvas.DrawRoundRect(box.Grow(-width / 2), radius - width / 2, radius - width / 2, paint);
    }

    public static void Shadow(this SKCanvas canvas, SKRect box, float radius, float down, float blur, byte alpha)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Color = Hex(0x0A1A40, alpha),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur),
        };
        box.Offset(0, down);
        canvas.DrawRoundRect(box, radius, radius, paint);
    }

    public static void Disc(this SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        canvas.DrawCircle(x, y, radius, paint);
    }

    /// <summary>A shape with a line of its own colour around it, which rounds the corners.</summary>
    public static void Shape(this SKCanvas canvas, SKColor color, float line, params ReadOnlySpan<SKPoint> corners)
    {
        using var path = new SKPathBuilder();
        path.AddPoly(corners, close: true);
        using var shape = path.Detach();
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Color = color,
            Style = SKPaintStyle.StrokeAndFill,
            StrokeWidth = line,
            StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.DrawPath(shape, paint);
    }

    public static SKShader Gradient(float top, float bottom, SKColor from, SKColor to) =>
        SKShader.CreateLinearGradient(new(0, top), new(0, bottom), [from, to], SKShaderTileMode.Clamp);
}
