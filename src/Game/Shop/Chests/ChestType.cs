namespace Laneway;

/// <summary>Kinds of chests; tables hold names and numbers.</summary>
public enum ChestType
{
    Normal,
    Sliver,
    Gold,
    View,
    Free,
    Game,
    None,
}
