/*
 * Stairs set inStair and turn the camera; the matching End call clears the flag, so every start
 * needs its end. A tunnel only changes the camera.
 */
namespace Laneway;

public sealed partial class MineCar : IStairWay
{
    public void StartTunnel(float tunnelLength) => CharacterCamera.Instance.SetCameraToTunnleTransition();

    public void StartUpstair(float stairLength, float slopeOfTunnel) => StartStairs(CameraFollowMode.StairUp);

    public void StartDownstair(float stairLength, float slopeOfTunnel)
    {
        StartStairs(CameraFollowMode.StairDown);
        MineBlackCatController.Found?.HideMineCar();
    }

    public void EndUpstair() => inStair = false;

    public void EndDownstair()
    {
        inStair = false;
        // Downhill his height changes, so the last ground height is taken anew from where he is.
        Character.Instance.lastGroundedY = Character.Instance.Node.Position.Y;
    }

    void StartStairs(CameraFollowMode mode)
    {
        inStair = true;
        CharacterCamera.Instance.SetCameraTransition(mode, 1);
    }
}
