namespace Art;

/// <summary>What covers the head.</summary>
public enum Hat
{
    None,
    Beanie,
    Phones,
    Scarf,
    Round,
    Brim,
    Cap,
    CapBack,
    Helmet,
    Hood,
    Turban,
    Crown,
    Band,
    Wreath,
    Veil,
    Mortarboard,
}
