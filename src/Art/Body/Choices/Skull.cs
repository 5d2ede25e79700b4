namespace Art;

/// <summary>The shape of a head.</summary>
public enum Skull
{
    Round,
    Box,
    Pumpkin,
    Cob,
}
