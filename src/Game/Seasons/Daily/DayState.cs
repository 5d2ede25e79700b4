namespace Laneway;

/// <summary>Where the challenges of a day stand.</summary>
public enum DayState
{
    Running,

    /// <summary>It is over, and rewards wait to be claimed.</summary>
    Waiting,

    /// <summary>It is over, and the player has reached a rank.</summary>
    Ranked,
}
