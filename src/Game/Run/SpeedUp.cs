namespace Laneway;

/// <summary>A strip of arrows carries him along: faster than any run, but without jumps.</summary>
public sealed class SpeedUp : CharacterState
{
    /// <summary>Seconds in which a runner who comes out of the air is on the ground.</summary>
    const float TouchDown = .15f;

    public bool isActive;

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

    protected override void Wake()
    {
        base.Wake();
        game.OnStageMenuSequence += HandleOnStageMenu;
    }

    public void HandleOnStageMenu() => Stop();

    public void NotifyOnStart() => OnStart.Raise();

    public void NotifyOnStop() => OnStop.Raise();

    public override void HandleSwipe(SwipeDir swipeDir)
    {
        if (!character.forceToOneway)
            ChangeTrack(swipeDir, characterChangeTrackLength);
    }

    public override Steps Begin()
    {
        isActive = true;
        character.characterModel.HideBlobShadow();
        LeaveGround();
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
        Stop();
        game.ChangeState(game.Running);
    }

    void GoOn(float time, float extraSpeed)
    {
        game.HandleControls();
        character.z += (game.currentSpeed + extraSpeed) * Clock.Delta;
        Carry(startY * Math.Max(1 - time / TouchDown, 0));
        game.LayTrackChunks();
    }

    void Stop()
    {
        isActive = false;
        NotifyOnStop();
    }
}
