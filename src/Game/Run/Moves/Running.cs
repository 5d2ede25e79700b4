/*
 * Drives the runner on foot, one step of Go per frame, from the coroutine in Begin. Enter first
 * clears what an earlier state left and sets up the camera; then each frame moves him, lets the
 * camera follow and brings meters and ground up to date. During the intro only the camera part
 * runs, until IntroEnd hands him to the player. Swipes and taps come in through the Handle
 * methods, which ignore or put off input during the intro and on the way back to a checkpoint.
 */
namespace Laneway;

/// <summary>On foot: the way to move to which all others return.</summary>
public sealed partial class Running : CharacterState, IStairWay
{
    /// <summary>Units that a change of lane takes at any speed.</summary>
    public float characterChangeTrackLength = 30;

    /// <summary>He runs out of the menu's stage by himself.</summary>
    public bool intro;
    public RunPositions currentRunPosition;

    GameStats stats = null!;
    /// <summary>
    /// Whether he was grounded in the frame before; CameraHeight compares it with the present to
    /// spot the moment of landing.
    /// </summary>
    bool lastOnGrounded;

    /// <summary>The runner stands still, on his way back to a checkpoint.</summary>
    public bool Pause { get; set; }

    static bool HasStage => TopMenuAnimations.Found?.runnerMark is not null;

    Mover characterController => character.characterController;

    protected override void Wake()
    {
        base.Wake();
        stats = GameStats.Instance;
        character.OnStumble += (_, _, _, _) => characterCamera.CameraShakeController.Shake();
        character.OnLanding += UpdateGroundTag;
        character.OnLanding += _ => characterCamera.CameraWobbleController.Wobble();
        game.OnIntroRun += OnIntroRun;
    }

    public override Steps Begin()
    {
        Enter();
        while (true)
        {
            // A pause skips the whole step, camera included, but keeps the coroutine alive, so he
            // goes on without a new Enter.
            if (!Pause)
                Go();
            yield return Wait.Frame;
        }
    }

    public override void HandleCriticalHit(bool isShake)
    {
        if (isShake)
            characterCamera.CameraShakeController.Shake();
        game.WillDie();
    }

    public override void HandleDoubleTap()
    {
        if (intro || game.isDead)
            return;
        if (game.GoingBackToCheckpoint)
        {
            // The tap is kept, not lost: it is tried again once he has arrived, and all conditions
            // below are checked only then.
            game.StartRoutine(StartBoardLater());
            return;
        }
        var board = Helmet.Instance;
        // A missing board fails the pattern like one that is forbidden or cooling down; he also
        // needs one in stock and none running.
        if (board is { isAllowed: true, isInCooldown: false }
            && PlayerInfo.Instance.GetUpgradeAmount(PropType.helmet) > 0
            && !game.Attachment.IsActive(board))
        {
            HelmetButtonHelp.CountKey();
            game.Attachment.Add(board);
        }
    }

    /// <summary>As soon as he stands where he begins anew.</summary>
    Steps StartBoardLater()
    {
        yield return Wait.Until(() => !game.GoingBackToCheckpoint);
        HandleDoubleTap();
    }

    public override void HandleSwipe(SwipeDir swipeDir)
    {
        if (intro || game.GoingBackToCheckpoint)
            return;
        switch (swipeDir)
        {
            // On stairs a swipe up matches no case and does nothing, as do swipes aside while
            // forceToOneway is set.
            case SwipeDir.Up when !inStair:
                character.Jump();
                break;
            case SwipeDir.Down:
                character.Roll();
                break;
            case SwipeDir.Left or SwipeDir.Right when !character.forceToOneway:
                // A wall on that side comes first; only without one does he change lanes.
                if (character.CanWallWithSwipeDir(swipeDir) is { } wall)
                    game.OnStartWall(swipeDir, wall);
                else
                    ChangeTrack(swipeDir, characterChangeTrackLength);
                break;
        }
    }

    void OnIntroRun()
    {
        intro = true;
        currentRunPosition = RunPositions.ground;
        TopMenuAnimations.Found?.AddPlayerOnStopEvent(IntroEnd);
    }

    /// <summary>From now on the player leads him.</summary>
    public void IntroEnd()
    {
        // the camera is still on its way
        if (game.CharacterState != this)
            return;
        intro = false;
        if (character.IsStumbling)
            character.StopStumble();
        game.GameStart();
        // Go can end the intro as well as this event, so the handler is taken off to keep a later
        // stop from starting the game again.
        TopMenuAnimations.Found?.RemovePlayerOnStopEvent(IntroEnd);
        if (GlobalInit.Found is { debug: true, cityScenename: "Mine" })
            game.ChangeState(game.MineCar);
    }

    void Enter()
    {
        inStair = false;
        InitAssets.Found?.SetCharacterShadowLight(1);
        var height = character.Node.Position.Y;
        LookDown(height);
        character.characterCollider.Enabled = true;
        characterCamera.Enabled = true;
        // While he falls, CameraHeight takes the lower of this and his own height: entered at 90
        // and fallen to 60, it gives 60.
        character.lastGroundedY = height;
        lastOnGrounded = characterController.Grounded;
        // tells whether he stands
        characterController.Move(default);
        tunnelStartPos = default;
    }

    void Go()
    {
        // Ends as soon as he is past Z 0, or at once where there is no stage; Run then follows in
        // the same frame.
        if (intro && (character.Node.Position.Z > 0 || !HasStage))
            IntroEnd();
        if (!intro)
            Run();
        // Comes after Run, so that the camera sees where he is in this frame.
        FollowWithCamera();
        if (intro)
            return;
        character.CheckInAirJump();
        game.UpdateMeters();
        UpdateInAirRunPosition();
    }

    void Run()
    {
        // Set anew in each frame, so a speed that another state left behind does not last on foot.
        game.currentSpeed = game.currentLevelSpeed;
        if (!game.GoingBackToCheckpoint)
            game.LayTrackChunks();
        game.HandleControls();
        // On the way back neither track nor gravity is applied, yet controls and MoveForward still
        // run.
        if (!game.GoingBackToCheckpoint)
            character.ApplyGravity();
        character.MoveForward();
    }
}
