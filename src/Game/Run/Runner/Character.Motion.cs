/*
 * Turns vertical speed and progress along the track into the runner's movement. ApplyGravity
 * updates verticalSpeed and detects landings and falls, while MoveForward spends that speed
 * through Climb. Jumps and rolls steer him by setting verticalSpeed, but during the rise of a
 * super shoes jump the curve in superShoesJump decides the height instead.
 */
namespace Laneway;

public sealed partial class Character
{
    /// <summary>
    /// Take-off speed is derived from this, so a larger value shortens the time in the air but
    /// keeps the jump height.
    /// </summary>
    public float gravity = 200;

    /// <summary>An airborne runner who is faster down than this falls.</summary>
    public float verticalFallSpeedLimit = -1;

    /// <summary>How far along the track he is.</summary>
    public float z;
    public float verticalSpeed;

    /// <summary>The height of the ground that he last touched.</summary>
    public float lastGroundedY;

    public readonly Variable<bool> IsGrounded = new(false);

    public bool IsFalling { get; set; }
    public bool IsAboveGround => Node.Position.Y > 20;
    public bool isStairing => running.inStair || mineCar.inStair;

    public bool IsRunningOnGround() => running.currentRunPosition == Running.RunPositions.ground;

    public void ApplyGravity()
    {
        var isOnGround = characterController.Grounded;
        if (isOnGround && verticalSpeed < 0)
            Land();
        else
            SampleBelow();
        // Comes after Land, so even on the ground the speed ends below zero, which presses him
        // down and lets Land run again next frame.
        verticalSpeed -= Clock.Delta * gravity * (isStairing ? 1.5f : 1);

        if (verticalSpeed < -70 && isJumpingWithSuperShoes && characterModel.FX_Prop_Feixie_Trail is [{ Active: true }, ..])
            ShowTrail(false);
        if (!isOnGround && !IsFalling && verticalSpeed < verticalFallSpeedLimit && !IsRolling && !isStairing)
        {
            IsFalling = true;
            NotifyOnHangtime();
            IsGrounded.Value = false;
        }
        var height = Node.Position.Y;
        InitAssets.Found?.SetCharacterShadowLight(IsGrounded.Value ? height : height > 0 ? 1 : height - 18);
    }

    /// <summary>On along the track, towards his lane and up or down.</summary>
    public void MoveForward()
    {
        var from = Node.Position;
        var ahead = z + game.currentSpeed * Clock.Delta;
        var target = trackController.GetPosition(x, ahead);
        if (characterController.Enabled)
            characterController.Move(new(target.X - from.X, target.Y + Climb(ahead, from.Y), target.Z - from.Z));
        else
            Node.Position = target with { Y = target.Y + from.Y };
        // Read back from the body, so z does not run ahead when something stops him.
        z = Node.Position.Z;
        WatchWay(from, target);
        if (characterController.Grounded)
            lastGroundedY = from.Y;
    }

    /// <summary>Falls straight down after a crash.</summary>
    public void MoveWithGravity()
    {
        if (touchWater || !characterController.Enabled)
            return;
        verticalSpeed = Math.Min(verticalSpeed - gravity * Clock.Delta, 0);
        characterController.Move(new(0, verticalSpeed * Clock.Delta, 0));
    }

    float Climb(float ahead, float height)
    {
        // as far down as it takes to stay on the steps
        if (isStairing && !IsJumping)
            return -100;
        if (superShoesJump is not { } jump)
            return verticalSpeed * Clock.Delta;
        // The result is a step, not a height: with y_start 0, a curve value of .5 and a current
        // height of 18 it is 20 - 18 = 2.
        if (z < jump.z_end)
            return jump.y_start + superSneakersJumpCurve((ahead - jump.z_start) / jump.z_length) * jumpHeightSuperShoes - height;
        superShoesJump = null;
        // Gravity has kept adding up during the rise; without this reset he would plunge from the
        // top.
        verticalSpeed = 0;
        return 0;
    }

    void Land()
    {
        TellJumpsOver();
        verticalSpeed = 0;
        superShoesJump = null;
        IsGrounded.Value = true;
        // Standing on the ground also leads here, so only the end of a jump or fall counts as a
        // landing.
        if (!IsJumping && !IsFalling)
            return;
        EndJump();
        NotifyOnLanding();
        if (IsRolling && !helmet.IsActive && IsRunningOnGround())
            NotifyOnJumpRoll();
    }
}
