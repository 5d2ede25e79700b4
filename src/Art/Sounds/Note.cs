namespace Art.Sounds;

/// <summary>Times count in bars.</summary>
public sealed record Note(double Start, double Length, int Pitch, double Force = 1);
