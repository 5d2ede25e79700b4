namespace Laneway;

/// <summary>A ride in a cart through the mine. It can go on while he moves in other ways.</summary>
public sealed partial class MineCar : CharacterState
{
    /// <summary>The camera does not follow jumps.</summary>
    const float CameraHeight = .5f;

    /// <summary>From behind the cart slides below him.</summary>
    static readonly Vector3 behind = new(0, 0, -20);

    /// <summary>A ride is under way, in whatever state the runner is.</summary>
    public bool isActive;

    /// <summary>He is on his way into another cart and cannot steer.</summary>
    public bool IntoNewCar;

    /// <summary>How long the cart takes to be below him, times 0.8.</summary>
    public float intoCarAllTime = .8f;

    /// <summary>Downhill the cart comes to this speed within so many seconds.</summary>
    public float mineMaxSpeed = 300;
    public float toMaxSpeedTime = 2;

    /// <summary>The number of the mine among the cities.</summary>
    public float MineCityOrder = 3;

    bool canController;
    float beforUpSpeed;

    public event Action? OnMineCarStart;
    public event Action? OnMineCarStop;

    /// <summary>Down the stairs.</summary>
    public event Action? OnMineCarSpeedUp;

    Node Cart => character.characterModel.mineCar;

    protected override void Wake()
    {
        base.Wake();
        character.OnStumble += (_, _, _, _) => characterCamera.CameraShakeController.Shake();
        character.OnLanding += OnLanding;
    }

    public void NotifyMincarStart() => OnMineCarStart.Raise();

    public void NotifyMincarStop() => OnMineCarStop.Raise();

    public override Steps Begin()
    {
        // who lands in a cart, or goes on after a crash, can steer at once
        var slide = isActive ? intoCarAllTime : 0;
        var descent = 0f;
        GetIn();
        while (isActive)
        {
            if (inStair)
                descent += Clock.Delta;
            game.currentSpeed = inStair
                ? float.Lerp(beforUpSpeed, mineMaxSpeed, Math.Min(descent / toMaxSpeedTime, 1))
                : game.currentLevelSpeed;
            slide += .8f * Clock.Delta;
            Cart.LocalPosition = Vector3.Lerp(behind, default, Math.Min(slide / intoCarAllTime, 1));
            canController |= slide > intoCarAllTime;
            Ride();
            yield return Wait.Frame;
        }
        NotifyMincarStop();
    }

    public override void HandleCriticalHit(bool isShake) => game.Running.HandleCriticalHit(isShake);

    public override void HandleSwipe(SwipeDir swipeDir)
    {
        if (!canController || inStair || IntoNewCar)
            return;
        switch (swipeDir)
        {
            case SwipeDir.Up:
                character.Jump();
                break;
            case SwipeDir.Down:
                character.Roll();
                break;
            case SwipeDir.Left or SwipeDir.Right when !character.forceToOneway:
                if (character.CanWallWithSwipeDir(swipeDir) is { } wall)
                {
                    game.OnStartWall(swipeDir, wall);
                    break;
                }
                AudioPlayer.Instance.PlaySound("mine_side", character.Node.Position);
                ChangeTrack(swipeDir, game.Running.characterChangeTrackLength);
                break;
        }
    }

    /// <summary>The ride is over; who calls it says how the runner moves on.</summary>
    public void EndMineCar(bool isInGameExit)
    {
        if (!isActive)
            return;
        NotifyMincarStop();
        inStair = false;
        isActive = false;
        Cart.Active = false;
        AudioPlayer.Instance.StopSound("mine_loop");
        CoinMagnet.Instance.CheckMagentMineCarEnd(isInGameExit);
    }

    void GetIn()
    {
        game.ResetEnemy();
        inStair = false;
        if (!isActive)
        {
            LeaveGear();
            // at the exit it grows light already while he changes carts
            InitAssets.Instance.ApplySkyFogRate(0);
        }
        isActive = true;
        Cart.LocalPosition = behind;
        Cart.Active = true;
        CoinMagnet.Instance.Refresh();
        AudioPlayer.Instance.PlaySound("mine_loop");
    }

    /// <summary>Board and shoes are no use in here.</summary>
    void LeaveGear()
    {
        game.Attachment.Resume();
        game.Attachment.StopWithNoEndinginMineCar();
        game.Attachment.Update();
        GameStats.Instance.MineCarClearPowerups();
        Helmet.Instance.HardReset();
        canController = false;
        NotifyMincarStart();
    }

    void Ride()
    {
        game.UpdateMeters();
        game.LayTrackChunks();
        game.HandleControls();
        character.ApplyGravity();
        character.MoveForward();
        var place = character.Node.Position;
        characterCamera.UpdatePosition(inStair ? place : place with { Y = CameraHeight }, Quaternion.Identity, Clock.Delta, false, false);
    }

    void OnLanding(Node runner)
    {
        if (!isActive)
            return;
        character.characterModel.mineCarLandingParticle.Play();
        AudioPlayer.Instance.PlaySound("mine_landing");
    }
}
