namespace Laneway;

/// <summary>The time that a power-up has left.</summary>
public sealed class ActiveProp
{
    public required PropType type;

    /// <summary>In seconds; the board counts on below 0 until it may be used again.</summary>
    public float timeLeft;

    /// <summary>Game time at which it began.</summary>
    public double timeActivated;
}
