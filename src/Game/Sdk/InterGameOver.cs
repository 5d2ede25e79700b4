namespace Laneway;

/// <summary>How <see cref="Conditions"/> are sent.</summary>
public sealed record InterGameOver
{
    public string trigger { get; set; } = "";
    public Conditions conditions { get; set; } = new();
}
