namespace Laneway;

/// <summary>A high jump on a spring that may end at a mystery box.</summary>
public sealed partial class SpringJump : CharacterState
{
    public float jumpHeight = 95;
    public float jumpDistance = 800;

    /// <summary>The height over the way, both from 0 to 1: fastest at first. It ends high: he falls from there.</summary>
    public Func<float, float> jumpCurve = static way => Ease.Out(Math.Min(way / .25f, 1));

    /// <summary>How long a change of lanes is up there.</summary>
    public float characterChangeTrackLength = 60;

    /// <summary>The share of the way from which on he hangs.</summary>
    public float hangtimePosition = .5f;

    /// <summary>Of so many rows those between start and end have coins.</summary>
    public int rows = 5;
    public int startRowPosition = 1;
    public int endRowPosition = 1;

    public PropType powerType = PropType.springJump;
    public bool willShowPickup = true;
    bool reachedHangtime;

    public event Action? OnStart;
    public event Action? OnHangtime;
    public event Action? OnStop;

    public bool isActive => game.IsInSpringJumpMode;
    public override bool PauseActiveModifiers => true;

    protected override void Wake()
    {
        base.Wake();
        MakeBox();
        game.OnStageMenuSequence += HideBox;
    }

    public void NotifyOnStart() => OnStart.Raise();

    public void NotifyHangtime() => OnHangtime.Raise();

    public void NotifyOnStop() => OnStop.Raise();

    public override void HandleSwipe(SwipeDir swipeDir)
    {
        if (swipeDir == SwipeDir.Down)
        {
            EndSpring();
            character.Roll();
        }
        else
            ChangeTrack(swipeDir, characterChangeTrackLength);
    }

    public override Steps Begin()
    {
        var start = character.Node.Position;
        var end = character.z + jumpDistance;
        // a fast board stays as fast, although it is put away
        var speed = game.currentSpeed;
        TakeOff();
        PlaceCoins();
        PlaceBox(end);
        while (character.z < end)
        {
            game.HandleControls();
            character.z += speed * Clock.Delta;
            var way = 1 - (end - character.z) / jumpDistance;
            if (way > hangtimePosition && !reachedHangtime)
            {
                reachedHangtime = true;
                NotifyHangtime();
            }
            characterCamera.CurrentSpringProgress = way;
            Carry(float.Lerp(start.Y, jumpHeight, jumpCurve(way)));
            game.LayTrackChunks();
            yield return Wait.Frame;
        }
        EndSpring();
    }

    public override void End()
    {
        NotifyOnStop();
        game.Attachment.Resume();
    }

    public void EndSpring()
    {
        game.Running.transitionFromPogostick = true;
        game.ChangeState(game.Running);
    }

    void TakeOff()
    {
        reachedHangtime = false;
        CoinLineManager.Instance.ToggleLines(true);
        character.characterModel.HideBlobShadow();
        game.ResetEnemy();
        character.LeaveGround();
        GameStats.Instance.pickedUpPowerups++;
        game.Attachment.PauseInFlypackMode();
        NotifyOnStart();
        characterCamera.SetStartPositionY(characterCamera.Node.Position.Y, catchUp: .12f);
        characterCamera.SetCameraTransition(CameraFollowMode.SpringUp, 1);
    }

    void PlaceCoins()
    {
        for (var row = startRowPosition + 1; row < endRowPosition; row++)
            JumpCoinsManager.Instance.placeRow(character.z + row * jumpDistance / rows, jumpCurve((float)row / rows) * jumpHeight);
    }
}
