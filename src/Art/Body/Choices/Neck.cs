namespace Art;

/// <summary>What is worn round the neck.</summary>
public enum Neck
{
    None,
    Scarf,
    Ruff,
    Bow,
    Garland,
    Collar,
}
