using SkiaSharp;

namespace Art;

/// <summary>Light behind what the player has won; white, for any colour.</summary>
static class Shine
{
    const int Count = 12;

    /// <summary>Beams from the middle.</summary>
    public static Drawing Rays() =>
        new(
            new(480, 480),
            static (canvas, box) =>
            {
                using var path = new SKPathBuilder();
                for (var i = 0; i < Count; i++)
                    path.AddPoly([new(box.MidX, box.MidY), At(box, i), At(box, i + .5f)], close: true);
                using var beams = path.Detach();
                using var paint = Light(box, 150, .12f);
                canvas.DrawPath(beams, paint);
            }
        )
        {
            IsSoft = true,
        };

    public static Drawing Halo() =>
        new(
            new(320, 320),
            static (canvas, box) =>
            {
                using var paint = Light(box, 210, 0);
                canvas.DrawCircle(box.MidX, box.MidY, box.Width / 2, paint);
            }
        )
        {
            IsSoft = true,
        };

    /// <summary>A spotlight's way down from its lamp.</summary>
    public static Drawing Beam() =>
        new(
            new(330, 1100),
            static (canvas, box) =>
            {
                using var path = new SKPathBuilder();
                path.AddPoly([new(box.MidX - 14, 0), new(box.MidX + 14, 0), new(box.Right, box.Bottom), new(0, box.Bottom)], close: true);
                using var cone = path.Detach();
                using var paint = new SKPaint
                {
                    IsAntialias = true,
                    Shader = SKShader.CreateLinearGradient(
                        default, new(0, box.Bottom), [SKColors.White.WithAlpha(170), SKColors.White.WithAlpha(0)], SKShaderTileMode.Clamp),
                };
                canvas.DrawPath(cone, paint);
            }
        )
        {
            IsSoft = true,
        };

    static SKPoint At(SKRect box, float beam)
    {
        var (sin, cos) = MathF.SinCos(beam * MathF.Tau / Count);
        return new(box.MidX + cos * box.Width * .52f, box.MidY + sin * box.Width * .52f);
    }

    static SKPaint Light(SKRect box, byte alpha, float full) =>
        new()
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(
                new(box.MidX, box.MidY),
                box.Width / 2,
                [SKColors.White.WithAlpha(alpha), SKColors.White.WithAlpha(alpha), SKColors.White.WithAlpha(0)],
                [0, full, 1],
                SKShaderTileMode.Clamp),
        };
}
