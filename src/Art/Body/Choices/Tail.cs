namespace Art;

/// <summary>A tail, on a costume or grown.</summary>
public enum Tail
{
    None,
    Thick,
    Tuft,
    Bushy,
    Fish,
}
