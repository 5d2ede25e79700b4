namespace Laneway;

/// <summary>How <see cref="Limits"/> are sent.</summary>
public sealed record GlobalFrequencyControl
{
    public Limits limits { get; set; } = new();
}
