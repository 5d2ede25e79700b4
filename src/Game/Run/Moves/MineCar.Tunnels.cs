/*
 * Stairs switch the ride over through inStair: while it is set, Begin draws the speed toward
 * mineMaxSpeed, the camera follows his real height and swipes are ignored.
 */
namespace Laneway;

public sealed partial class MineCar : IStairWay
{
    public bool inStair;

    public void StartTunnel(float tunnelLength) => characterCamera.SetCameraToTunnleTransition();

    public void StartUpstair(float stairLength, float slopeOfTunnel) => StartStairs(CameraFollowMode.StairUp);

    public void StartDownstair(float stairLength, float slopeOfTunnel)
    {
        SpeedStripes.Found?.MineStartSpeedUp();
        foreach (var piece in trackController.activeTrackPieces)
            piece.Node.GetBelow<MineBlackCatController>()?.HideMineCar();
        StartStairs(CameraFollowMode.StairDown);
        OnMineCarSpeedUp.Raise();
    }

    public void EndUpstair() => inStair = false;

    public void EndDownstair()
    {
        inStair = false;
        character.lastGroundedY = character.Node.Position.Y;
    }

    void StartStairs(CameraFollowMode mode)
    {
        inStair = true;
        // Begin's ramp starts here: on a ride's first stairs, 100 becomes 200 after one of the two
        // seconds to 300.
        beforUpSpeed = game.currentSpeed;
        characterCamera.SetCameraTransition(mode, 1);
    }
}
