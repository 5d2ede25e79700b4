namespace Laneway;

/// <summary>The way to the season.</summary>
public sealed class BattlePassBtn : Component
{
    /// <summary>1 when a reward waits.</summary>
    public static int CheckState() => 0;

    /// <summary>Remembers where the season stands as a run begins.</summary>
    public static void SetStartState() { }
}
