namespace Art;

/// <summary>What stands up from head, hat or hood.</summary>
public enum Crest
{
    None,
    RoundEars,
    PointedEars,
    LongEars,
    Horns,
    Antlers,
    Spines,
    Antennae,
    Comb,
    Plume,
    FrogEyes,
    ElfEars,
    SideWings,
    Bells,
    Fin,
}
