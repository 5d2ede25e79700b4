namespace Engine;

/// <summary>A value of a <see cref="Material"/>: a number, or a colour or vector of four.</summary>
public readonly record struct MaterialValue(Vector4 Vector)
{
    public static implicit operator MaterialValue(float number) => new(new(number, 0, 0, 0));

    public static implicit operator MaterialValue(Vector4 vector) => new(vector);

    public static implicit operator float(MaterialValue value) => value.Vector.X;

    public static implicit operator Vector4(MaterialValue value) => value.Vector;
}
