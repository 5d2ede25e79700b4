namespace Art;

/// <summary>Stands at the nose or tail of a board, clear of the rider's feet.</summary>
public enum Extra
{
    None,
    Wheels,
    Fins,
    Fan,
    RoundEars,
    BigEars,
    Horns,
    Antlers,
    Eyes,
    Teeth,
    Fringe,
    Flames,
    Leaves,
    Balls,
    Ring,
    Rails,
    Arms,
    Prongs,
    Beak,
    Sprout,
}
