/*
 * Counts what is picked up in a run. The four main power-ups go through Picked, which serves their
 * own mission and the one for one of each kind; other counters report a plain deed, raise an event
 * when they change, or only store. ResetPickups sets them to 0, which also clears the marks in
 * reportedPickups.
 */
namespace Laneway;

public sealed partial class GameStats
{
    /// <summary>Power-ups of this run that the mission for one of each kind knows of.</summary>
    readonly HashSet<PropType> reportedPickups = [];

    /// <summary>
    /// This event and the next three stay silent when a counter is set to 0 or to the value it has.
    /// </summary>
    public event Action? OnChestsChanged;
    public event Action? OnCollectsChanged;
    public event Action? OnFindsChanged;
    public event Action? OnWeeklyCollectsChanged;
    public event Action? OnGameOverPlayLotteryCountIncreased;

    public int flypackPickups { get; set => Picked(field = value, PropType.flypack, TaskTarget.Jetpack); }
    public int superShoesPickups { get; set => Picked(field = value, PropType.supershoes, TaskTarget.SuperSneakers); }
    public int coinMagnetsPickups { get; set => Picked(field = value, PropType.coinmagnet, TaskTarget.Magnets); }
    public int doubleMultiplierPickups { get; set => Picked(field = value, PropType.doubleMultiplier, TaskTarget.DoubleMultiplier); }

    public int pickedUpPowerups
    {
        get;
        set
        {
            field = value;
            // Keeps a reset from counting as a pickup in the player's own stats, which Reset does
            // not clear.
            if (value != 0)
                Player.stats[Stat.PickupPowerup]++;
            Did(value, TaskTarget.Powerups);
            Undo(value, TaskTarget.NoPowerUpsWithoutScore);
        }
    }

    /// <summary>
    /// Goes through Did and not Picked, so it does not count towards one of each kind.
    /// </summary>
    public int powerJumperPickups { get; set => Did(field = value, TaskTarget.PickUpPowerJumpers); }
    public int saveMeSymbolPickup { get; set => Did(field = value, TaskTarget.PickupKeys); }
    public int superChestPickups { get; set; }

    // A run that begins without any is no news.
    public int chestPickups { get; set => Change(ref field, value, value == 0 ? null : OnChestsChanged); }
    public int collectPickups { get; set => Change(ref field, value, value == 0 ? null : OnCollectsChanged); }

    /// <summary>What was found for the collection that is on.</summary>
    public int findPickups { get; set => Change(ref field, value, value == 0 ? null : OnFindsChanged); }
    public int weeklycollectPickups { get; set => Change(ref field, value, value == 0 ? null : OnWeeklyCollectsChanged); }

    public int gameOverPlayLotteryCount
    {
        get;
        set
        {
            field = value;
            // The step from 0 to 1 is silent; 2 and each later value raise the event.
            if (value >= 2)
                OnGameOverPlayLotteryCountIncreased.Raise();
        }
    }

    /// <summary>How often this character still goes on for nothing.</summary>
    public int reviveCount { get; set; }

    /// <summary>
    /// Leaves reviveCount out, because Reset sets it afterwards from the data of the current
    /// character.
    /// </summary>
    void ResetPickups()
    {
        flypackPickups = 0;
        superShoesPickups = 0;
        coinMagnetsPickups = 0;
        doubleMultiplierPickups = 0;
        pickedUpPowerups = 0;
        powerJumperPickups = 0;
        saveMeSymbolPickup = 0;
        chestPickups = 0;
        superChestPickups = 0;
        collectPickups = 0;
        findPickups = 0;
        weeklycollectPickups = 0;
        gameOverPlayLotteryCount = 0;
    }

    /// <summary>
    /// Expects the new count, already stored. With the mission on, flypackPickups going to 1 marks
    /// the type and reports it; going to 2 finds the mark and reports only the Jetpack deed. At 0
    /// the mark goes, so the next run can report the type again.
    /// </summary>
    void Picked(int value, PropType type, TaskTarget target)
    {
        // The mission is asked before the mark is set, so a type picked up while it is off stays
        // unmarked and can still count once it is on.
        if (value == 0)
            reportedPickups.Remove(type);
        else if (TasksManager.Instance.IsTaskTargetActive(TaskTarget.OneOfEachPowerup) && reportedPickups.Add(type))
            Report(1, TaskTarget.OneOfEachPowerup);
        Did(value, target);
    }
}
