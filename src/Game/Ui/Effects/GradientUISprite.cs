namespace Laneway;

/// <summary>A sprite that changes evenly from one colour at its upper edge to another at the lower one.</summary>
public sealed class GradientUISprite(string name = "") : Sprite(name)
{
    public Vector4 topColor = new(0, 0, 1, 1);
    public Vector4 bottomColor = Vector4.One;

    public override Vector4 ColorAt(float height) => Color * Vector4.Lerp(bottomColor, topColor, height);
}
