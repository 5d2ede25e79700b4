namespace Art;

/// <summary>A colour as records write it: 0xRRGGBB.</summary>
public readonly record struct Tint(int Hex)
{
    public static implicit operator Tint(int hex) => new(hex);

    public static implicit operator Vector3(Tint tint) => Rgb((uint)tint.Hex);

    public static Vector3 operator *(Tint tint, float shade) => (Vector3)tint * shade;
}
