/*
 * Listens to the runner's events and turns them into counters of GameStats. FirstStep fetches the
 * stats and the character and subscribes; the handlers then add one to the fitting counter, and
 * the setters of most of these counters tell the missions. Stumbles alone skip the counters and go
 * straight to TasksManager.
 */
namespace Laneway;

/// <summary>Counts what the runner does.</summary>
public sealed class CharacterStats : Component
{
    Character character = null!;
    GameStats stats = null!;

    protected override void FirstStep()
    {
        stats = GameStats.Instance;
        character = Node.Get<Character>()!;
        // A plain field, so unlike most of the properties below it advances no mission.
        character.OnChangeTrack += _ => stats.trackChanges++;
        character.OnJump += () => stats.jumps++;
        character.OnRoll += OnRoll;
        character.OnPassedObstacle += OnPassedObstacle;
        character.OnJumpOverTrain += () => stats.jumpsOverTrains++;
        character.OnJumpOverBus += () => stats.jumpsOverBuses++;
        character.OnJumpOverCar += () => stats.jumpsOverCars++;
        character.OnCriticalHit += OnCriticalHit;
        character.OnStumble += OnStumble;
    }

    /// <summary>
    /// Counts a roll once in all and once for its lane: in lane 1 both rolls and rollsCenterTrack
    /// go up. An index other than 0 or 1 counts as right.
    /// </summary>
    void OnRoll()
    {
        stats.rolls++;
        _ = character.TrackIndex switch
        {
            0 => stats.rollsLeftTrack++,
            1 => stats.rollsCenterTrack++,
            _ => stats.rollsRightTrack++,
        };
    }

    void OnPassedObstacle(Character.ObstacleType type)
    {
        if (type == Character.ObstacleType.RollBarrier)
            stats.rollUnderBarrier++;
        else if (type != Character.ObstacleType.None)
            stats.jumpBarrier++;
        // Comes on top of jumpBarrier: a high barrier raises both counters by 1, while a
        // RollBarrier raises only rollUnderBarrier.
        if (type == Character.ObstacleType.JumpHighBarrier)
            stats.jumpHighBarrier++;
    }

    /// <summary>
    /// The switch runs for its side effect and its value is dropped; a type without an arm of its
    /// own counts nothing.
    /// </summary>
    void OnCriticalHit(Character.CriticalHitType type) =>
        _ = type switch
        {
            Character.CriticalHitType.Train => stats.trainHit++,
            Character.CriticalHitType.Barrier => stats.barrierHit++,
            Character.CriticalHitType.MovingTrain => stats.movingTrainHit++,
            Character.CriticalHitType.FallIntoWater => stats.fallIntoWater++,
            Character.CriticalHitType.Bus => stats.busHit++,
            Character.CriticalHitType.MovingBus => stats.movingBusHit++,
            Character.CriticalHitType.Car => stats.carHit++,
            Character.CriticalHitType.MovingCar => stats.movingCarHit++,
            Character.CriticalHitType.FlowerBed => stats.flowerBedHit++,
            _ => 0,
        };

    void OnStumble(
        Character.StumbleType type,
        Character.StumbleHorizontalHit across,
        Character.StumbleVerticalHit height,
        string colliderName
    )
    {
        // The collider's name decides, not the type of stumble; a name that is not listed gives
        // null, and no mission hears of it.
        TaskTarget? target = colliderName switch
        {
            "collider stumble" => TaskTarget.BumpTrain,
            "bush" or "powerbox" => TaskTarget.BumpBush,
            "lightSignal" => TaskTarget.BumpLightSignal,
            "blocker_standard" or "blocker_jump" or "blocker_roll" => TaskTarget.BumpBarrier,
            _ => null,
        };
        if (target is { } bumped)
            TasksManager.Instance.PlayerDidThis(bumped, 1);
    }
}
