namespace Art;

/// <summary>The size of a hat with a brim: radius of the brim, height of the crown, radius at its top.</summary>
public readonly record struct Brim(float Radius, float Height, float Top)
{
    public static readonly Brim Straw = new(3, 1.3f, 1.35f);
    public static readonly Brim Topper = new(2.5f, 2.5f, 1.75f);
    public static readonly Brim Bowler = new(2.2f, 1.3f, 1.3f);
    public static readonly Brim Boater = new(2.8f, 1.25f, 1.78f);
    public static readonly Brim Sombrero = new(4, 2.2f, .8f);
    public static readonly Brim Western = new(3.4f, 1.7f, 1.2f);
    public static readonly Brim Pointed = new(3, 3.7f, .12f);
    public static readonly Brim Cone = new(1.95f, 2.9f, .15f);
    public static readonly Brim SunHat = new(3.3f, 1.3f, 1.35f);
    public static readonly Brim HardHat = new(2.2f, 1.45f, 1.2f);
    public static readonly Brim Bucket = new(1.95f, 1.9f, 1.35f);
    public static readonly Brim Toque = new(1.9f, 2.4f, 2.3f);
}
