namespace Laneway;

/// <summary>The way to the season.</summary>
public sealed class BattlePassBtn : Component
{
    /// <summary>Where the season stands; without a word from the server nobody knows.</summary>
    public static btnState btstate => btnState.No_online;

    public enum btnState
    {
        Normal,
        GetReward,
        Time,
        Finish,
        No_online,
        FinishGetALL,
    }

    /// <summary>1 when a reward waits.</summary>
    public static int CheckState() => 0;

    /// <summary>Remembers where the season stands as a run begins.</summary>
    public static void SetStartState() { }
}
