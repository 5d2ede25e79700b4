namespace Laneway;

public sealed partial class Character
{
    /// <summary>How high he jumps; some ways to move change it.</summary>
    public float jumpHeight;
    public float jumpHeightNormal = 20;
    public float jumpHeightSuperShoes = 40;

    /// <summary>The share of a jump in super shoes that goes up.</summary>
    public float superShoesJumpApexRatio = .5f;

    /// <summary>The height over that share, both from 0 to 1. It ends flat, because he falls from rest.</summary>
    public Func<float, float> superSneakersJumpCurve = Ease.Out;

    /// <summary>A runner who falls no faster may still jump off the edge that he has left.</summary>
    public float verticalSpeed_jumpTolerance = -30;

    /// <summary>A jump that waits until he lands.</summary>
    public bool inAirJump;

    JumpCurveData? superShoesJump;
    bool isJumpingWithSuperShoes;

    public bool IsJumping { get; set; }

    /// <summary>Super shoes are on: the next jump is a high one.</summary>
    public bool IsJumpingHigher { get; set; }
    public bool InSuperShoesJump => IsJumpingHigher || superShoesJump is not null || isJumpingWithSuperShoes;

    /// <summary>The speed upwards with which a jump begins.</summary>
    public float CalculateJumpVerticalSpeed() => CalculateJumpVerticalSpeed(jumpHeight);

    public float CalculateJumpVerticalSpeed(float jumpHeight) => MathF.Sqrt(2 * jumpHeight * gravity);

    /// <summary>How far a jump of this height leads.</summary>
    public float JumpLength(float speed, float jumpHeight) => 2 * speed * CalculateJumpVerticalSpeed(jumpHeight) / gravity;

    public void Jump()
    {
        if (isInsideUnderpass)
            return;
        var isLate = IsJumping || verticalSpeed > 0 || verticalSpeed <= verticalSpeed_jumpTolerance;
        if (characterController.Grounded || !isLate && !running.transitionFromHeight)
            TakeOff();
        else if (verticalSpeed < 0)
            inAirJump = true;
    }

    /// <summary>On landing he jumps again if that was asked for on the way down.</summary>
    public void CheckInAirJump()
    {
        if (!inAirJump || !characterController.Grounded)
            return;
        Jump();
        inAirJump = false;
    }

    /// <summary>Something carries him from now on: whatever he did on his own feet is over.</summary>
    public void LeaveGround()
    {
        EndJump();
        inAirJump = false;
        IsGrounded.Value = false;
        verticalSpeed = 0;
        superShoesJump = null;
        if (IsStumbling)
            StopStumble();
    }

    void TakeOff()
    {
        IsFalling = false;
        IsGrounded.Value = false;
        IsJumping = true;
        if (IsJumpingHigher)
        {
            ShowTrail(true);
            isJumpingWithSuperShoes = true;
            var from = Node.Position;
            var length = superShoesJumpApexRatio * JumpLength(game.currentSpeed, jumpHeightSuperShoes);
            superShoesJump = new(from.Z, length, from.Z + length, from.Y);
            verticalSpeed = 0;
        }
        else
            verticalSpeed = CalculateJumpVerticalSpeed();
        NotifyOnJump();
        if (IsRunningOnGround())
            StartSamples();
    }

    void EndJump()
    {
        isJumpingWithSuperShoes = false;
        IsFalling = false;
        IsJumping = false;
        ShowTrail(false);
    }

    void ShowTrail(bool show)
    {
        foreach (var trail in characterModel.FX_Prop_Feixie_Trail)
            trail.Active = show;
    }
}
