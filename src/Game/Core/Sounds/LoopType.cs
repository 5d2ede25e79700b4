namespace Laneway;

/// <summary>What a <see cref="SoundLoop"/> is for.</summary>
public enum LoopType
{
    flypack,
    magnet,
    revive,
    unlock,
    start,
    chestopen,
    chestshow,
    ingame,
    topmenu,
    none,
}
