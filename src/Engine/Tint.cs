namespace Engine;

/// <summary>A colour as style sheets write it: 0xRRGGBB.</summary>
public readonly record struct Tint(int Hex)
{
    public static Vector3 Rgb(uint hex) => new Vector3((hex >> 16) & 255, (hex >> 8) & 255, hex & 255) / 255;

    /// <summary>With its alpha, for widgets and particles.</summary>
    public static Vector4 Of(uint hex, float alpha = 1) => new(Rgb(hex), alpha);

    public static implicit operator Tint(int hex) => new(hex);

    public static implicit operator Vector3(Tint tint) => Rgb((uint)tint.Hex);

    public static Vector3 operator *(Tint tint, float shade) => (Vector3)tint * shade;
}
