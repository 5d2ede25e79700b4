using SkiaSharp;

namespace Laneway;

/// <summary>Paints the picture beside it from one colour in the middle to another.</summary>
public sealed class GradientColorMaterial : Component
{
    const int Pixels = 128;
    public Vector4 color1 = Vector4.One;
    public Vector4 color2 = Vector4.One;

    /// <summary>Where the second colour is reached: 1 is the nearest edge.</summary>
    public float radius = 1;
    public Picture? uiTexture;

    protected override void TurnedOn()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Pixels, Pixels));
        using var shader = SKShader.CreateRadialGradient(
            new(Pixels / 2, Pixels / 2),
            radius * Pixels / 2,
            [Color(color1), Color(color2)],
            SKShaderTileMode.Clamp
        );
        using var paint = new SKPaint { Shader = shader };
        surface.Canvas.DrawPaint(paint);
        uiTexture ??= Node.Get<Picture>();
        uiTexture?.Image = surface.Snapshot();
    }

    static SKColor Color(Vector4 color) => (SKColor)new SKColorF(color.X, color.Y, color.Z, color.W);
}
