namespace Laneway;

/// <summary>A part of a city with its own look and its own patterns, easy ones first.</summary>
/// <param name="Look">One of those that <see cref="StreetNodes.Of"/> knows.</param>
sealed record Stretch(string Look, Pattern[] Patterns)
{
    public Stretch(string look, string patterns)
        : this(look, Laneway.Patterns.Named(patterns)) { }

    public Sight[] Sights { get; init; } = [];

    public Dress Dress { get; } = Dress.Of(Look);
}
