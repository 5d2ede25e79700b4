namespace Laneway;

/// <summary>A strip of arrows carries him along: faster than any run, but without jumps.</summary>
public sealed class SpeedUp : CharacterState
{
    /// <summary>Seconds in which a runner who comes out of the air is on the ground.</summary>
    const float TouchDown = .15f;

    /// <summary>Units that a change of lane takes at any speed.</summary>
    public float characterChangeTrackLength = 30;

    /// <summary>What comes on top of his speed.</summary>
    public float maxSpeed = 110;

    /// <summary>So many seconds it is at its full, if he does not stay on the strip for longer.</summary>
    public float speedupAheadDuration = 1;
    public float totalDuration = 3;

    /// <summary>How it fades, over the time of the whole.</summary>
    public Func<float, float> speedCurve = static share => 1 - Ease.InOut(Math.Clamp((share - 1 / 3f) * 1.5f, 0, 1));

    float startY;

    public event Action? OnStart;
    public event Action? OnStop;

    public bool isActive => game.CharacterState == this;

    public void NotifyOnStart() => OnStart.Raise();

    public void NotifyOnStop() => OnStop.Raise();

    public override void HandleSwipe(SwipeDir swipeDir)
    {
        if (!character.forceToOneway)
            ChangeTrack(swipeDir, characterChangeTrackLength);
    }

    public override Steps Begin()
    {
        character.characterModel.HideBlobShadow();
        character.LeaveGround();
        NotifyOnStart();
        characterCamera.SetCameraTransition(CameraFollowMode.SpeedUp, speedupAheadDuration);
        startY = character.Node.Position.Y;
        var time = 0f;
        for (; character.IsInspeedup || time < speedupAheadDuration; time += Clock.Delta)
        {
            GoOn(time, maxSpeed);
            yield return Wait.Frame;
        }
        characterCamera.SetCameraTransition(CameraFollowMode.SpeedDown, totalDuration - speedupAheadDuration);
        for (; time < totalDuration; time += Clock.Delta)
        {
            GoOn(time, speedCurve(time / totalDuration) * maxSpeed);
            yield return Wait.Frame;
        }
        game.ChangeState(game.Running);
    }

    public override void End() => NotifyOnStop();

    void GoOn(float time, float extraSpeed)
    {
        game.HandleControls();
        character.z += (game.currentSpeed + extraSpeed) * Clock.Delta;
        Carry(startY * Math.Max(1 - time / TouchDown, 0));
        game.LayTrackChunks();
    }
}
