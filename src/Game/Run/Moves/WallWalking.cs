namespace Laneway;

/// <summary>Along a wall beside the lane, until it ends or he leaps off.</summary>
public sealed class WallWalking : CharacterState
{
    /// <summary>From the middle of the lane to where he runs on the wall.</summary>
    public float deltaX = 7.2f;

    /// <summary>Seconds of the leap onto it.</summary>
    public float aheadDuration = .3f;

    /// <summary>The height over that time, both from 0 to 1.</summary>
    public Func<float, float> jumpAC = Ease.Out;

    /// <summary>Units that a change of lane takes at any speed.</summary>
    public float characterChangeTrackLength = 30;

    SwipeDir lastWallDir;
    float jumpHeight;
    float endZ;

    // All are told on which side the wall is.
    public event Action<SwipeDir>? OnStartWall;
    public event Action<SwipeDir>? OnJumpAheadStart;
    public event Action<SwipeDir>? OnJumpAheadEnd;
    public event Action<SwipeDir>? OnLeaveWall;

    public bool IsActive => game.CharacterState == this;

    bool IsLeft => lastWallDir == SwipeDir.Left;

    /// <param name="dir">The side on which the wall is.</param>
    public void SetData(SwipeDir dir, float height, float endZ)
    {
        lastWallDir = dir;
        jumpHeight = height;
        this.endZ = endZ;
    }

    public override Steps Begin()
    {
        // a fast board stays as fast, although it is put away
        var speed = game.currentSpeed;
        game.ResetEnemy();
        character.LeaveGround();
        game.Attachment.PauseInFlypackMode();
        OnStartWall.Raise(lastWallDir);
        characterCamera.SetCameraTransition(CameraFollowMode.WallUp, aheadDuration);
        OnJumpAheadStart.Raise(lastWallDir);

        var startY = character.Node.Position.Y;
        var startX = character.x;
        var aside = IsLeft ? -deltaX : deltaX;
        var endX = trackController.GetTrackX(character.TrackIndexTarget) + aside;
        var startLane = character.trackIndexPosition;
        var endLane = character.TrackIndexTarget + aside / TrackController.LaneWidth;
        for (var time = 0f; time < aheadDuration; time += Clock.Delta)
        {
            var share = time / aheadDuration;
            character.x = float.Lerp(startX, endX, share);
            character.trackIndexPosition = float.Lerp(startLane, endLane, share);
            character.z += speed * Clock.Delta;
            Carry(startY + jumpAC(share) * jumpHeight);
            yield return Wait.Frame;
        }
        character.x = endX;
        character.trackIndexPosition = endLane;
        OnJumpAheadEnd.Raise(lastWallDir);

        while (character.z < endZ)
        {
            game.HandleControls();
            character.z += speed * Clock.Delta;
            Carry(startY + jumpHeight);
            game.LayTrackChunks();
            yield return Wait.Frame;
        }
        EndWallWalking();
    }

    public override void HandleSwipe(SwipeDir swipeDir)
    {
        switch (swipeDir)
        {
            case SwipeDir.Up:
                EndWallWalking();
                character.ForceChangeTrack(0, .5f, true);
                character.Jump();
                break;
            case SwipeDir.Down:
                EndWallWalking();
                character.ForceChangeTrack(0, .05f, true);
                character.Roll();
                break;
            case SwipeDir.Left when !IsLeft && character.TrackIndex > 0:
            case SwipeDir.Right when IsLeft && character.TrackIndex < trackController.NumberOfTracks - 1:
                EndWallWalking();
                character.Jump();
                ChangeTrack(swipeDir, characterChangeTrackLength);
                break;
        }
    }

    /// <summary>He falls from it.</summary>
    public void EndWallWalking()
    {
        game.ChangeState(game.Running);
        character.IsFalling = true;
    }

    public override void End()
    {
        game.Attachment.Resume();
        OnLeaveWall.Raise(lastWallDir);
        characterCamera.SetCameraTransition(CameraFollowMode.WallDown, aheadDuration);
        character.WallEndWithSwipeDir(lastWallDir);
        // back to the middle of his lane
        character.ForceChangeTrack(0, 2 * aheadDuration, true);
    }
}
