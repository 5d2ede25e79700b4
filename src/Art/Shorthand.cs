namespace Art;

/// <summary>Short names for what every recipe uses.</summary>
public static class Shorthand
{
    public static Vector3 Rgb(uint hex) => Tint.Rgb(hex);

    /// <summary>A colour for drawings of the interface.</summary>
    public static SkiaSharp.SKColor Hex(uint hex, byte alpha = 255) => new(hex | (uint)alpha << 24);

    public static Vector3 Mix(Vector3 from, Vector3 to, float t) => Vector3.Lerp(from, to, t);

    public static float Clamp01(float x) => Math.Clamp(x, 0, 1);

    public static float SmoothStep(float from, float to, float x)
    {
        x = Clamp01((x - from) / (to - from));
        return x * x * (3 - 2 * x);
    }

    public static float Lerp(float from, float to, float t) => from + (to - from) * t;

    public const float Degree = MathF.PI / 180;
    public static readonly Vector3 White = new(1, 1, 1);

    /// <summary>Left and right, or front and back.</summary>
    public static readonly int[] Sides = [-1, 1];

    public static Matrix4x4 Move(float x, float y, float z) => Matrix4x4.CreateTranslation(x, y, z);

    public static Matrix4x4 TurnX(float degrees) => Matrix4x4.CreateRotationX(degrees * Degree);

    public static Matrix4x4 TurnY(float degrees) => Matrix4x4.CreateRotationY(degrees * Degree);

    public static Matrix4x4 TurnZ(float degrees) => Matrix4x4.CreateRotationZ(degrees * Degree);

    public static Matrix4x4 Stretch(float x, float y, float z) => Matrix4x4.CreateScale(x, y, z);

    public static Vector3 Vec(float x, float y, float z) => new(x, y, z);
}
