namespace Art;

/// <summary>The cut of what covers chest and arms.</summary>
public enum Top
{
    Jacket,
    Tee,
    Vest,
    Coat,
    Dress,
    LongCoat,
    Dungarees,
    Plain,
    Suit,
    Robe,
}
