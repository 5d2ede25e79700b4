namespace Gallery;

/// <summary>A rule that does not hold, and the way there.</summary>
sealed record Breach(string Fault, Road Road)
{
    /// <summary>Its first line without numbers, which differ from one game to the next.</summary>
    public string Kind { get; } = string.Concat(Fault.Split('\n')[0].Where(static letter => !char.IsAsciiDigit(letter)));

    public bool IsLike(Breach other) => Kind == other.Kind;

    public override string ToString() =>
        $"{Fault}\n  {Road.Profile.Name}, seed {Road.Seed}{(Road.IsHasty ? ", without waiting" : "")}:\n"
        + string.Concat(Road.Deeds.Select(static (deed, i) => $"  {i + 1}. {deed}\n"));
}
