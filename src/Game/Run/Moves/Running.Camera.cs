namespace Laneway;

public sealed partial class Running
{
    /// <summary>Seconds in which the camera comes down after a flight.</summary>
    public float transitionTimeFlypack = 1;

    /// <summary>Seconds in which the camera comes down after a jump on a spring.</summary>
    public float transitionTimeMax = 1.2f;

    /// <summary>So much faster the camera comes once he has landed.</summary>
    public float speedupTransitionTime = 6;

    /// <summary>So much faster the camera comes after a roll out of the air.</summary>
    public float speedupTransitionTimeLow = 10;

    /// <summary>He comes down from a flight or a spring.</summary>
    public bool transitionFromHeight;

    /// <summary>Set by the jump on a spring as it ends.</summary>
    public bool transitionFromPogostick;

    bool transitionWithRoll;
    bool fastTransition;
    float transitionTimeLength;
    float transitionTime;

    /// <summary>How the camera begins when he starts to run at this height.</summary>
    void LookDown(float height)
    {
        transitionWithRoll = false;
        fastTransition = false;
        transitionTimeLength = 0;
        transitionTime = 0;
        transitionFromHeight = transitionFromPogostick || height is > 70 and < 125;
        if (transitionFromPogostick)
        {
            transitionTimeLength = transitionTimeMax;
            transitionWithRoll = height < 160;
        }
        else if (transitionFromHeight)
            transitionTimeLength = transitionTimeFlypack;
    }

    void FollowWithCamera()
    {
        if (character.IsGrounded.Value && transitionFromHeight)
            transitionTimeLength -= Clock.Delta * (transitionWithRoll ? speedupTransitionTimeLow : speedupTransitionTime);

        var place = character.Node.Position;
        var height = CameraHeight(place.Y);
        var way = (character.z - tunnelStartPos.Z) / tunnelTotalDistance;
        characterCamera.QuorvelEnterCameraProgress = way;
        characterCamera.QuorvelExitCameraProgress = way;
        characterCamera.CurrentTunnelProgress = way;
        characterCamera.MaxCameraHeight = character.IsInsideQuorvel ? character.quorvelMaxY : -1;

        if (transitionFromHeight)
            height = ComeDown(height, place.Y);
        else if (fastTransition)
        {
            GoOn(2 * Clock.Delta);
            fastTransition = transitionTime < transitionTimeLength;
        }
        characterCamera.UpdatePosition(place with { Y = height }, Quaternion.Identity, Clock.Delta, !transitionFromHeight, false);
    }

    float ComeDown(float height, float ownHeight)
    {
        GoOn(Clock.Delta);
        if (transitionWithRoll)
        {
            transitionWithRoll = false;
            characterCamera.SetCameraTransition(CameraFollowMode.SpringDown, 1);
        }
        else
            transitionFromPogostick = false;
        if (!character.IsGrounded.Value && !(character.inAirJump && characterController.Grounded))
            return height;
        transitionFromHeight = false;
        transitionFromPogostick = false;
        fastTransition = true;
        character.ForceLeaveQuorvel();
        return ownHeight;
    }

    void GoOn(float seconds)
    {
        transitionTime += seconds;
        characterCamera.CurrentSpringProgress = Math.Clamp(transitionTime / transitionTimeLength, 0, 1);
    }

    /// <summary>The camera follows the ground below his feet, not each jump.</summary>
    float CameraHeight(float height)
    {
        var ground = character.lastGroundedY;
        var isOnGround = characterController.Grounded;
        if (game.GoingBackToCheckpoint)
            return ground;
        var hasLanded = isOnGround && !lastOnGrounded;
        lastOnGrounded = isOnGround;
        if (inStair && !isOnGround)
            return height;
        if (character.InSuperShoesJump && !transitionFromHeight)
            return (height + ground) / 2;
        return hasLanded ? height : isOnGround ? ground : Math.Min(height, ground);
    }
}
