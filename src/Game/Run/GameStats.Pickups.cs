/*
 * Counts what the runner picks up in a run; the setters with a task target hand the new value to
 * Did, even when it is unchanged. No setter here adds to another counter, so whoever raises
 * flypackPickups has to raise pickedUpPowerups as well.
 */
namespace Laneway;

public sealed partial class GameStats
{
    public int flypackPickups { get; set => Did(field = value, TaskTarget.Jetpack); }
    public int superShoesPickups { get; set => Did(field = value, TaskTarget.SuperSneakers); }
    public int coinMagnetsPickups { get; set => Did(field = value, TaskTarget.Magnets); }
    public int doubleMultiplierPickups { get; set => Did(field = value, TaskTarget.DoubleMultiplier); }
    public int pickedUpPowerups { get; set => Did(field = value, TaskTarget.Powerups); }
    public int powerJumperPickups { get; set => Did(field = value, TaskTarget.PickUpPowerJumpers); }
    public int saveMeSymbolPickup { get; set => Did(field = value, TaskTarget.PickupKeys); }
    /// <summary>
    /// From here on the counters only store: setting them reports no task.
    /// </summary>
    public int superChestPickups { get; set; }
    public int chestPickups { get; set; }
    public int collectPickups { get; set; }
    public int weeklycollectPickups { get; set; }
}
