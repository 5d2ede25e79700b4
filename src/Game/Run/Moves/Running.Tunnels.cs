/*
 * Keeps where a tunnel or stairway began, how long it is and how steep. FollowWithCamera turns
 * these into the share of the way done: begun at 100 with length 300, he is at 0.5 when z is 250.
 * While inStair is set, HandleSwipe ignores swipes up and CameraHeight follows him even off the
 * ground.
 */
namespace Laneway;

public sealed partial class Running
{
    public bool inStair;

    Vector3 tunnelStartPos;
    float slopeOfTunnel = 1;
    float tunnelTotalDistance = 300;

    /// <summary>How high the stairs are there.</summary>
    public float GetStairYAtZ(float z) => tunnelStartPos.Y + (z - tunnelStartPos.Z) * slopeOfTunnel;

    public void StartTunnel(float tunnelLength)
    {
        tunnelStartPos = character.Node.Position;
        tunnelTotalDistance = tunnelLength;
        characterCamera.SetCameraToTunnleTransition();
    }

    public void StartUpstair(float stairLength, float slopeOfTunnel) => StartStairs(stairLength, slopeOfTunnel, CameraFollowMode.StairUp);

    public void StartDownstair(float stairLength, float slopeOfTunnel) =>
        StartStairs(stairLength, slopeOfTunnel, CameraFollowMode.StairDown);

    public void EndUpstair() => inStair = false;

    public void EndDownstair()
    {
        inStair = false;
        // Off the stairs CameraHeight goes by lastGroundedY again, so it is brought to the height
        // at which he leaves them.
        character.lastGroundedY = character.Node.Position.Y;
    }

    void StartStairs(float length, float slope, CameraFollowMode mode)
    {
        inStair = true;
        slopeOfTunnel = slope;
        tunnelStartPos = character.Node.Position;
        tunnelTotalDistance = length;
        characterCamera.SetCameraTransition(mode, 1);
    }
}
