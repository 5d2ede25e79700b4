namespace Laneway;

/// <summary>
/// How far patterns are stretched between two distances. A change of lanes keeps its length and a jump its time, so a rhythm stays as
/// hard as it was when the street grows with the speed.
/// </summary>
readonly record struct Gear(float Stretch, float From, float To)
{
    public static readonly Gear[] Street = [new(1, 1, 8000), new(1.25f, 7000, 20_000), new(1.5f, 19_000, float.MaxValue)];

    /// <summary>The cart rushes downhill, whatever the distance.</summary>
    public static readonly Gear[] Mine = [new(2, 1, float.MaxValue)];
}
