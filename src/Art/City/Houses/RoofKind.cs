namespace Art;

/// <summary>The shape of a roof.</summary>
public enum RoofKind
{
    Flat,
    Mansard,
    Tiered,
}
