/*
 * Handles the mine cart, the speedup and the wall run. Only the cart swaps the clip set, and
 * OnMineCarStop undoes that through OnSwitchToRunning; the other two play single acts over
 * whatever set is in use.
 */
namespace Laneway;

public sealed partial class CharacterRendering
{
    /// <summary>He climbs into the cart without haste.</summary>
    const float BoardingSpeed = .8f;

    void ListenToTracks()
    {
        var cart = MineCar.Instance;
        cart.OnMineCarStart += OnMineCarStart;
        cart.OnMineCarStop += OnMineCarStop;
        cart.OnMineCarSpeedUp += () => Fade(Act.SpeedUpEndless, .3f);
        MineBoundJump.Instance.OnMineBoundStart += OnMineBoundJumpStart;
        MineBoundJump.Instance.OnMineBoundStop += characterModel.ShowBlobShadow;
        SpeedUp.Instance.OnStart += OnSpeedupStart;
        SpeedUp.Instance.OnStop += OnSpeedupStop;
        WallWalking.Instance.OnJumpAheadStart += WallWalkingOnJumpAheadStart;
        WallWalking.Instance.OnLeaveWall += OnLeaveWallRun;
    }

    void OnMineCarStart()
    {
        animations.Use(ClipSets.MineCarRunAnimations);
        var boarding = characterAnimation[animations.GetRandomAnimationName(Act.IntoMineCar)];
        boarding.Speed = BoardingSpeed;
        // Goes straight to the figure's player, since the Fade of this class would also send the
        // clip to a board.
        characterAnimation.Fade(boarding.Name);
        MineCar.Instance.intoCarAllTime = boarding.Length;
        Queue(Act.Run, .3f);
    }

    /// <summary>Out of the cart; until he lands he falls as on foot.</summary>
    void OnMineBoundJumpStart()
    {
        Fade(Act.LeaveMineCar, .3f);
        // By name, because the cart's set is still in use and Act.Hangtime would give cart_fall.
        Queue("hangtime", .3f);
    }

    void OnMineCarStop()
    {
        // The clips change back before the jump, or it would draw cart_jump.
        OnSwitchToRunning();
        // in the menu there is nothing to jump out of
        if (game.IsInGame.Value)
            character.Jump();
    }

    void OnSpeedupStart()
    {
        effects.SetSpeedupActive();
        Fade(Act.SuperRun, .1f);
    }

    void OnSpeedupStop()
    {
        effects.SetSpeedupDeactive();
        characterModel.ShowBlobShadow();
        Fade(Act.Run, .2f);
    }

    void WallWalkingOnJumpAheadStart(SwipeDir side)
    {
        var isRight = side == SwipeDir.Right;
        Fade(isRight ? Act.StartWallRunRight : Act.StartWallRunLeft, .1f);
        Queue(isRight ? Act.WallRunRight : Act.WallRunLeft, .1f);
    }

    void OnLeaveWallRun(SwipeDir side)
    {
        Fade(side == SwipeDir.Right ? Act.EndWallRunRight : Act.EndWallRunLeft, .1f);
        // On a board the fall takes over at once. The name is kept for OnHangtime, which then
        // queues this same clip instead of drawing another.
        if (helmet.IsActive)
        {
            hangtimeAnimation = animations.GetRandomAnimationName(Act.Hangtime);
            Fade(hangtimeAnimation, .1f);
        }
    }
}
