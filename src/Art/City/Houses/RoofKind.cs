namespace Art;

public enum RoofKind
{
    Flat,
    Mansard,
    Tiered,
}
