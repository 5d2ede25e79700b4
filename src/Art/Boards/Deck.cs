namespace Art;

/// <summary>The outline of a board.</summary>
public enum Deck
{
    Pill,
    Surf,
    Dart,
    Leaf,
    Oval,
    Brick,
    Fish,
    Cloud,
    Star,
    Boat,
    Guitar,
    Flower,
    Blade,
    Bird,
    Arrow,
    Taper,
}
