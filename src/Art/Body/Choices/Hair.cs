namespace Art;

/// <summary>How somebody wears their hair.</summary>
public enum Hair
{
    None,
    Short,
    Bob,
    Long,
    Afro,
    Curls,
    Spikes,
    Quiff,
    Braids,
    Plait,
    Tail,
    Buns,
    TopBun,
}
