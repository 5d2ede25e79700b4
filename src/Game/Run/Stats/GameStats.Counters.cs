/*
 * Counts what the runner does in a run: jumps, rolls, barriers passed and crashes. Most setters
 * store the value and then report one deed to the missions through Did, whatever the size of the
 * step, so callers raise them by 1. Jumps and rolls also take back the progress of missions that
 * forbid them. Setting 0 reports nothing, which lets ResetActions go through the same setters.
 */
namespace Laneway;

public sealed partial class GameStats
{
    public event Action? OnJumpsChanged;
    public event Action? OnRollsChanged;

    public int jumps
    {
        get;
        set
        {
            field = value;
            Did(value, TaskTarget.Jump);
            // Points scored so far without a jump are lost to these missions; a reset to 0 leaves
            // their progress alone.
            Undo(value, TaskTarget.NoJumpsWithoutScore, TaskTarget.NoJumpAndRollWithoutScore);
            // Raised for a reset too, so that listeners can show 0.
            OnJumpsChanged.Raise();
        }
    }

    public int rolls
    {
        get;
        set
        {
            field = value;
            Did(value, TaskTarget.Roll);
            // NoJumpAndRollWithoutScore is undone here and by jumps, since either deed breaks it.
            Undo(value, TaskTarget.NoRollsWithoutScore, TaskTarget.NoJumpAndRollWithoutScore);
            OnRollsChanged.Raise();
        }
    }

    public int rollsLeftTrack { get; set => Did(field = value, TaskTarget.RollLeft); }
    public int rollsCenterTrack { get; set => Did(field = value, TaskTarget.RollCenter); }
    public int rollsRightTrack { get; set => Did(field = value, TaskTarget.RollRight); }
    /// <summary>
    /// Shares DodgeBarriers with jumpBarrier: one barrier rolled under and two jumped over give it
    /// 3 deeds.
    /// </summary>
    public int rollUnderBarrier { get; set => Did(field = value, TaskTarget.RollUnderBarriers, TaskTarget.DodgeBarriers); }
    public int jumpBarrier { get; set => Did(field = value, TaskTarget.JumpBarriers, TaskTarget.DodgeBarriers); }
    /// <summary>
    /// Reports nothing itself; the jump has reached the missions through jumpBarrier, which
    /// CharacterStats raises first.
    /// </summary>
    public int jumpHighBarrier { get; set; }
    public int jumpsOverTrains { get; set => Did(field = value, TaskTarget.JumpTrain); }
    public int jumpsOverBuses { get; set => Did(field = value, TaskTarget.JumpBus); }
    public int jumpsOverCars { get; set => Did(field = value, TaskTarget.JumpCar); }

    /// <summary>
    /// Standing and moving trains are counted apart but advance the same mission, as do buses and
    /// cars.
    /// </summary>
    public int trainHit { get; set => Did(field = value, TaskTarget.CrashTrains); }
    public int movingTrainHit { get; set => Did(field = value, TaskTarget.CrashTrains); }
    public int busHit { get; set => Did(field = value, TaskTarget.CrashBuses); }
    public int movingBusHit { get; set => Did(field = value, TaskTarget.CrashBuses); }
    public int carHit { get; set => Did(field = value, TaskTarget.CrashCars); }
    public int movingCarHit { get; set => Did(field = value, TaskTarget.CrashCars); }
    public int flowerBedHit { get; set => Did(field = value, TaskTarget.CrashFlowerBeds); }
    public int barrierHit { get; set => Did(field = value, TaskTarget.CrashBarriers); }
    public int fallIntoWater { get; set; }

    public int grindedTrains { get; set; }
    public int guardHitScreen { get; set; }
    public int guardFallWater { get; set; }

    /// <summary>
    /// Called by Reset when a run begins. A counter left out here would carry its number into the
    /// next run.
    /// </summary>
    void ResetActions()
    {
        grindedTrains = 0;
        jumps = 0;
        rolls = 0;
        rollsLeftTrack = 0;
        rollsCenterTrack = 0;
        rollsRightTrack = 0;
        trackChanges = 0;
        rollUnderBarrier = 0;
        jumpBarrier = 0;
        jumpHighBarrier = 0;
        jumpsOverTrains = 0;
        jumpsOverBuses = 0;
        jumpsOverCars = 0;
        trainHit = 0;
        movingTrainHit = 0;
        busHit = 0;
        movingBusHit = 0;
        carHit = 0;
        movingCarHit = 0;
        flowerBedHit = 0;
        barrierHit = 0;
        fallIntoWater = 0;
        guardHitScreen = 0;
        guardFallWater = 0;
    }
}
