namespace Art;

/// <summary>What lies on the strips between the lanes.</summary>
public enum StripKind
{
    Meadow,
    Slabs,
    Road,
    Tiles,
    Flowers,
    Gravel,
    Planks,
    Sprinkles,
}
