namespace Laneway;

/// <summary>A long high jump over a row of coins.</summary>
public sealed class BoundJump : LongJump
{
    public event Action? OnStart;
    public event Action? OnStop;

    public override void NotifyOnStart() => OnStart.Raise();

    public override void NotifyOnStop() => OnStop.Raise();

    /// <param name="position">The foot of the arc.</param>
    public void SetBoundJumpData(float jumpHeight, float jumpDistance, float totalDistance, Vector3 position) =>
        SetJump(jumpHeight, jumpDistance, totalDistance, position);

    public override void HandleSwipe(SwipeDir swipeDir) => ChangeTrack(swipeDir, characterChangeTrackLength);

    public override Steps Begin()
    {
        // a fast board stays as fast, although it is put away
        var speed = game.currentSpeed;
        TakeOff();
        return Fly(speed, startPosition.Z + totalDistance);
    }
}
