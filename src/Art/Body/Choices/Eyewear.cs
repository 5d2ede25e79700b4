namespace Art;

/// <summary>What is worn over the eyes.</summary>
public enum Eyewear
{
    None,
    Glasses,
    Shades,
    Goggles,
    Mask,
    Bars,
}
