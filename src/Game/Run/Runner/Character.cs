namespace Laneway;

/// <summary>The runner: his lane, his way along the track and what he touches.</summary>
public sealed partial class Character : Component
{
    const int initialTrackIndex = 1;

    /// <summary>What touches the things on the track; the only object tagged "Player".</summary>
    public required CapsuleCollider characterCollider;

    /// <summary>Feels the water below the feet.</summary>
    public required BoxCollider waterCollider;
    public required OnTriggerObject coinMagnetCollider;
    public required OnTriggerObject coinMagnetLongCollider;
    public required Particles helmetCrashParticleSystem;

    /// <summary>Where the coins of a bag fly to.</summary>
    public required Node bagCoinParent;

    /// <summary>Past which points the coins of a bag fly.</summary>
    public required Node[] bagCoinMovePos;

    /// <summary>The body, which moves and stands on things.</summary>
    public Mover characterController = null!;
    public CharacterModel characterModel = null!;
    public CharacterCamera characterCamera = null!;
    public PickupParticles CharacterPickupParticleSystem = null!;
    public Helmet helmet = null!;
    public SuperShoes superShoes = null!;
    public Running running = null!;

    /// <summary>Only regions are felt, nothing is hit or taken.</summary>
    public bool stopColliding;

    /// <summary>Leans with each lane change.</summary>
    Node characterRoot = null!;
    CharacterRendering characterRendering = null!;
    Game game = null!;
    Boss boss = null!;
    MineCar mineCar = null!;
    TrackController trackController = null!;

    /// <summary>Called once, by the director.</summary>
    public void Initialize()
    {
        game = Game.Instance;
        trackController = TrackController.Instance;
        running = Running.Instance;
        mineCar = MineCar.Instance;
        characterController = Node.Get<Mover>()!;
        game.IsInGame.OnChange += DelegateIsInGame;
        squeezeCollider.OnChange += DelegateSqueeze;
        Revive.Instance.OnRevive += HandleRevive;

        characterRendering = Node.Get<CharacterRendering>()!;
        characterRendering.Initialize();
        characterModel = characterRendering.characterModel;
        characterRoot = characterModel.Node;
        superShoes = SuperShoes.Instance;
        helmet = Helmet.Instance;
        helmet.OnJumpFromWater += OnJumpFromWater;
        characterCamera = CharacterCamera.Instance;
        boss = Boss.Instance;
        CharacterPickupParticleSystem = Node.GetBelow<PickupParticles>(hidden: true)!;

        waterCollider.Node.Get<OnTriggerObject>()!.OnStay += OnWaterColliderStay;
        var touch = characterCollider.Node.Get<OnTriggerObject>()!;
        touch.OnEnter += OnCharacterColliderEnter;
        touch.OnStay += OnCharacterColliderStay;
        touch.OnExit += OnCharacterColliderExit;
        standingBody = (characterController.Radius, characterController.Height, characterController.Center);
        standingTouch = (characterCollider.Height, characterCollider.Center);
        OnLanding += TasksManager.Instance.OnChangeIsCharacterOnGround;
    }

    /// <summary>Puts the runner where a run begins, with the guard close behind.</summary>
    public void Restart()
    {
        StopMoving();
        EnterLane(initialTrackIndex);
        z = 0;
        squeezeCollider.Clear();
        characterModel.ShowEventEffects((Characters.CharacterType)PlayerInfo.Instance.currentCharacter);
        Node.Position = TopMenuAnimations.Found?.runnerMark?.Position ?? trackController.GetPosition(x, 0);
        characterController.Move(new(0, -5, 0));

        verticalSpeed = 0;
        lastGroundedY = 0;
        superShoesJump = null;
        jumpHeight = jumpHeightNormal;
        IsJumping = false;
        isJumpingWithSuperShoes = false;
        IsRolling = false;
        inAirJump = false;
        startedJumpFromGround = false;
        touchWater = false;
        IsGrounded.Value = false;
        boss.Restart(true);
        StartStumble();
        sameLaneTimeStamp = Clock.Now;
        smeLaneScoreStamp = 0;
        ForgetRegions();
        characterModel.SetStumbleActive(false);
    }

    /// <summary>Once a frame: lane changes go on, whatever he does meanwhile.</summary>
    protected override void Step()
    {
        laneChange?.MoveNext();
        ForgetPassedOneway();
        if (Node.Position is { Y: < -200 } lost)
            Node.Position = lost with { Y = 1 };
    }

    void DelegateIsInGame(bool isInGame)
    {
        if (isInGame)
            return;
        StopMoving();
        stopColliding = false;
        characterController.Enabled = true;
    }

    void HandleRevive()
    {
        StopMoving();
        // a lane change that the crash cut short ends in the nearer lane
        EnterLane((int)MathF.Round(trackIndexPosition));
        Node.Position = Node.Position with { X = trackController.GetPosition(x, z).X };
        StopStumble();
        touchWater = false;
        forceToOneway = false;
    }

    /// <summary>Ends whatever moves him across or back.</summary>
    void StopMoving()
    {
        StopRoutines();
        laneChange = null;
        if (isGliding)
            EndGlide();
    }
}
