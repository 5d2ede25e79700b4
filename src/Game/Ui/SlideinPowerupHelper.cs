namespace Laneway;

/// <summary>Offers power-ups at the start of a run.</summary>
public sealed class SlideinPowerupHelper : Component
{
    static readonly PerWorld<Action?> scoreBoostActivated = new();

    /// <summary>The player has taken the score booster.</summary>
    public static event Action OnScoreBoostActivated
    {
        add => scoreBoostActivated.Value += value;
        remove => scoreBoostActivated.Value -= value;
    }

    public static void NotifyOnScoreBoostActivated() => scoreBoostActivated.Value.Raise();
}
