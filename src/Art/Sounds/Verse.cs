namespace Art.Sounds;

/// <summary>One theme, played by some of the band. Other players on the same theme are its variation.</summary>
public sealed record Verse(Theme Theme, params Part[] Parts);
