/*
 * Declares what the runner tells others, each event with a public method that raises it. C# lets
 * an event be raised just from inside its own class, so code elsewhere has to go through these
 * methods. They add no conditions of their own: whether and in what order something is told is up
 * to the caller.
 */
namespace Laneway;

public sealed partial class Character
{
    public event Action<OnChangeTrackDirection>? OnChangeTrack;
    /// <summary>
    /// Can follow OnJumpIfHitByTrain for the same hit, as NotifyCriticalHit does not look at the
    /// board.
    /// </summary>
    public event Action<CriticalHitType>? OnCriticalHit;

    /// <summary>He comes down on plain ground in a roll.</summary>
    public event Action? OnJumpRoll;

    /// <summary>Up in the air he begins to fall.</summary>
    public event Action? OnHangtime;
    public event Action? OnHitByTrain;
    /// <summary>
    /// FallIntoWater tests this for null, so adding a listener also makes it set touchWater.
    /// </summary>
    public event Action? OnFallIntoWater;
    public event Action? OnJump;

    /// <summary>His board lifts him out of a crash.</summary>
    public event Action? OnJumpIfHitByTrain;
    public event Action? OnJumpOverTrain;
    public event Action? OnJumpOverBus;
    public event Action? OnJumpOverCar;
    public event Action<Node>? OnLanding;
    /// <summary>
    /// Told on leaving a barrier past its far end, in the lane where he met it.
    /// </summary>
    public event Action<ObstacleType>? OnPassedObstacle;
    public event Action? OnRoll;

    /// <summary>The guard has to duck here, too.</summary>
    public event Action? OnRollGuard;

    /// <summary>Raised before the new stumble counts.</summary>
    public event Action<StumbleType, StumbleHorizontalHit, StumbleVerticalHit, string>? OnStumble;
    /// <summary>
    /// Raised before the glide, with the time that it will take.
    /// </summary>
    public event Action<float>? OnTutorialMoveBackToCheckPoint;
    /// <summary>
    /// Raised when he can collide again, but before ResetWalls.
    /// </summary>
    public event Action? OnTutorialStartFromCheckPoint;

    /// <summary>A lane change leads into this lane.</summary>
    public event Action<int>? OnHandleWaterBoard;

    public void NotifyOnChangeTrack(OnChangeTrackDirection direction) => OnChangeTrack.Raise(direction);

    public void NotifyOnCriticalHit(CriticalHitType type) => OnCriticalHit.Raise(type);

    public void NotifyOnJumpRoll() => OnJumpRoll.Raise();

    public void NotifyOnHangtime() => OnHangtime.Raise();

    public void NotifyOnHitByTrain() => OnHitByTrain.Raise();

    public void NotifyOnFallIntoWater() => OnFallIntoWater.Raise();

    public void NotifyOnJump() => OnJump.Raise();

    public void NotifyOnJumpIfHitByTrain() => OnJumpIfHitByTrain.Raise();

    public void NotifyOnJumpOverTrain() => OnJumpOverTrain.Raise();

    public void NotifyOnJumpOverBus() => OnJumpOverBus.Raise();

    public void NotifyOnJumpOverCar() => OnJumpOverCar.Raise();

    public void NotifyOnLanding() => OnLanding.Raise(Node);

    public void NotifyOnPassedObstacle(ObstacleType type) => OnPassedObstacle.Raise(type);

    public void NotifyOnRoll() => OnRoll.Raise();

    public void NotifyOnRollGuard() => OnRollGuard.Raise();

    /// <summary>
    /// The four values travel as one tuple and the static lambda captures nothing, so a stumble
    /// needs no closure; the lambda has to pass them in the order of the handler's parameters.
    /// </summary>
    public void NotifyOnStumble(StumbleType type, StumbleHorizontalHit across, StumbleVerticalHit height, string colliderName) =>
        OnStumble.Raise(
            (type, across, height, colliderName), static (handler, hit) => handler(hit.type, hit.across, hit.height, hit.colliderName));

    public void NotifyOnTutorialMoveBackToCheckPoint(float duration) => OnTutorialMoveBackToCheckPoint.Raise(duration);

    public void NotifyOnTutorialStartFromCheckPoint() => OnTutorialStartFromCheckPoint.Raise();

    public void NotifyOnHandleWaterBoard(int lane) => OnHandleWaterBoard.Raise(lane);
}
