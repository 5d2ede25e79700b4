namespace Art;

/// <summary>A nose, or what stands in its place.</summary>
public enum Nose
{
    Human,
    Ball,
    Carrot,
    Beak,
    Muzzle,
}
