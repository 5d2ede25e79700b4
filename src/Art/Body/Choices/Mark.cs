namespace Art;

/// <summary>A flat sign for chests, backs and boards.</summary>
public enum Mark
{
    None,
    Arrow,
    Arrows,
    Star,
    Heart,
    Bolt,
    Clover,
    Disc,
    Moon,
    Bib,
    Flower,
    Leaf,
    Drop,
    Note,
    Flame,
    Diamond,
    Snow,
    Paw,
    Skull,
    Eye,
    Ring,
    Sun,
    Code,
    Smile,
    Ball,
    Anchor,
    Seams,
}
