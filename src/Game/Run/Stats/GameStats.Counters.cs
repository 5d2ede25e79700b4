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
            Undo(value, TaskTarget.NoJumpsWithoutScore, TaskTarget.NoJumpAndRollWithoutScore);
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
            Undo(value, TaskTarget.NoRollsWithoutScore, TaskTarget.NoJumpAndRollWithoutScore);
            OnRollsChanged.Raise();
        }
    }

    public int rollsLeftTrack { get; set => Did(field = value, TaskTarget.RollLeft); }
    public int rollsCenterTrack { get; set => Did(field = value, TaskTarget.RollCenter); }
    public int rollsRightTrack { get; set => Did(field = value, TaskTarget.RollRight); }
    public int rollUnderBarrier { get; set => Did(field = value, TaskTarget.RollUnderBarriers, TaskTarget.DodgeBarriers); }
    public int jumpBarrier { get; set => Did(field = value, TaskTarget.JumpBarriers, TaskTarget.DodgeBarriers); }
    public int jumpHighBarrier { get; set; }
    public int jumpsOverTrains { get; set => Did(field = value, TaskTarget.JumpTrain); }
    public int jumpsOverBuses { get; set => Did(field = value, TaskTarget.JumpBus); }
    public int jumpsOverCars { get; set => Did(field = value, TaskTarget.JumpCar); }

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

    void ResetActions()
    {
        grindedTrains = jumps = rolls = rollsLeftTrack = rollsCenterTrack = rollsRightTrack = trackChanges = 0;
        rollUnderBarrier = jumpBarrier = jumpHighBarrier = jumpsOverTrains = jumpsOverBuses = jumpsOverCars = 0;
        trainHit = movingTrainHit = busHit = movingBusHit = carHit = movingCarHit = flowerBedHit = barrierHit = fallIntoWater = 0;
        guardHitScreen = guardFallWater = 0;
    }
}
