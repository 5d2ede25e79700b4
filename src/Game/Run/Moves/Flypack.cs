namespace Laneway;

/// <summary>High above the track: up, along the coins, and down to a free piece.</summary>
public sealed partial class Flypack : CharacterState
{
    /// <summary>How much faster than on foot he flies.</summary>
    public float speedup = 2;
    public float flyHeight = 95;

    /// <summary>
    /// From what the camera may follow in a covered stretch to where the ceiling bursts: the camera comes out as he does.
    /// </summary>
    public float hitCeilingZPosition = -10;
    public required Particles ceilingBrickExpolsion;

    /// <summary>From the end of the climb to the first coin.</summary>
    public float coinOffset = 200;

    /// <summary>Seconds of the climb.</summary>
    public float flyAheadDuration = 1.5f;

    /// <summary>Seconds of the camera's way back.</summary>
    public float flyAfterDuration = .2f;

    /// <summary>How far before the piece to land on he begins to fall, at the speed of a run's start.</summary>
    public float stopBeforeLandingChunkDistance = 50;

    /// <summary>How long a change of lanes is up there.</summary>
    public float characterChangeTrackLength = 60;

    public bool headStart;
    public PropType powerType;

    float flypackSpeed;
    float extendedFlyDuration;
    double startTime;

    public event Action<bool>? OnStart;
    public event Action? OnStop;
    public event Action? OnFlyAheadStart;

    /// <summary>How much of the climb is done.</summary>
    public event Action<float>? OnFlyAheadUpdate;
    public event Action? OnFlyAheadEnd;

    /// <summary>The flight comes to its end: in each frame of its last fifth.</summary>
    public event Action? OnHidTurboHeadstartButtons;

    public ActiveProp? Powerup { get; private set; }
    public bool isActive => game.IsInFlypackMode;
    public override bool PauseActiveModifiers => true;

    protected override void Wake()
    {
        base.Wake();
        MakeHeadstartPickups();
        game.OnStageMenuSequence += ResetPickups;
    }

    public void NotifyOnStart(bool isHeadstart) => OnStart.Raise(isHeadstart);

    public void NotifyOnStop() => OnStop.Raise();

    public override void HandleSwipe(SwipeDir swipeDir) => ChangeTrack(swipeDir, characterChangeTrackLength);

    public override Steps Begin()
    {
        var startY = character.Node.Position.Y;
        TakeOff();
        PlanWay();
        OnFlyAheadStart.Raise();
        characterCamera.SetCameraTransition(CameraFollowMode.FlyUp, flyAheadDuration);
        startTime = Clock.Now;
        for (var ratio = 0f; ratio < 1;)
        {
            ratio = (float)(Clock.Now - startTime) / flyAheadDuration;
            characterCamera.QuorvelExitCameraProgress = ratio;
            GoOn(float.Lerp(startY, flyHeight, Ease.InOut(Math.Min(ratio, 1))));
            OnFlyAheadUpdate.Raise(ratio);
            BreakCeiling();
            yield return Wait.Frame;
        }

        OnFlyAheadEnd.Raise();
        character.characterCollider.Enabled = true;
        startTime = Clock.Now;
        for (var ratio = 0f; ratio < 1;)
        {
            ratio = (float)(Clock.Now - startTime) / extendedFlyDuration;
            if (ratio > .8f)
                OnHidTurboHeadstartButtons.Raise();
            GoOn(flyHeight);
            yield return Wait.Frame;
        }
        Land();
    }

    public override void End()
    {
        character.characterCollider.Enabled = true;
        InAirCoinsManager.Instance.ReleaseCoins();
        NotifyOnStop();
        game.Attachment.Resume();
    }

    void TakeOff()
    {
        // up there he would miss the landing where it ends
        game.Attachment.End(Raft.Instance);
        character.LeaveGround();
        character.ResetOneway();
        if (powerType != PropType.headstart2000)
            GameStats.Instance.pickedUpPowerups++;
        Powerup = GameStats.Instance.RegisterPowerup(powerType);
        game.Attachment.PauseInFlypackMode();
        NotifyOnStart(headStart);
        CoinLineManager.Instance.ClearTopLevelLines();
        BoundJumpCoinManager.Instance.ClearTopLevelLines();
        character.characterCollider.Enabled = false;
    }

    /// <summary>Lays the whole way at once: it ends shortly before the piece to land on, however long the flight should be.</summary>
    void PlanWay()
    {
        var player = PlayerInfo.Instance;
        var speed = headStart ? player.GetPowerupSpeed(powerType) : game.currentLevelSpeed * speedup;
        var time = headStart ? player.GetPowerupDuration(powerType) - flyAheadDuration : Powerup!.timeLeft;
        var length = trackController.LayJetpackPieces(character.z, speed * (time + flyAheadDuration));
        // he falls at the speed of the run
        length -= stopBeforeLandingChunkDistance * game.NormalizedGameSpeed;
        extendedFlyDuration = length / speed - flyAheadDuration;
        game.currentSpeed = speed;
        flypackSpeed = speed;
        if (!headStart)
            InAirCoinsManager.Instance.Spawn(
                coinOffset + character.z + speed * flyAheadDuration, speed * extendedFlyDuration - coinOffset, flyHeight);
    }

    void GoOn(float height)
    {
        game.HandleControls();
        character.z += flypackSpeed * Clock.Delta;
        Carry(height);
        game.LayTrackChunks();
    }

    /// <summary>Out of a covered stretch through its ceiling, unless it has ended meanwhile.</summary>
    void BreakCeiling()
    {
        var place = character.Node.Position;
        var isCovered = place.Z < character.quorvelEnd;
        if (!character.IsInsideQuorvel || isCovered && place.Y <= character.quorvelMaxY + hitCeilingZPosition)
            return;
        if (isCovered)
        {
            ceilingBrickExpolsion.Node.Position = place;
            ceilingBrickExpolsion.Play();
        }
        character.ForceLeaveQuorvel();
        trackController.SetSkyBg(1);
    }

    void Land()
    {
        characterCamera.SetCameraTransition(CameraFollowMode.FlyDown, flyAfterDuration);
        if (headStart)
            game.ChangeCurrentSpeed(game.speed.rampUpDuration * PlayerInfo.Instance.GetPowerupLandSpeed(PropType.headstart2000));
        game.ChangeState(game.Running);
    }
}
