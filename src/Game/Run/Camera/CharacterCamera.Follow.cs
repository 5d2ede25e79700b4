namespace Laneway;

public sealed partial class CharacterCamera
{
    /// <summary>One step of the camera, for a runner who stands here.</summary>
    /// <param name="allowHeightBlending">Without it his height is taken as it is.</param>
    /// <param name="reset">At once, not smoothly.</param>
    public void UpdatePosition(Vector3 position, Quaternion rotation, float deltaTime, bool allowHeightBlending, bool reset)
    {
        switch (CurrentFollowMode)
        {
            case CameraFollowMode.Normal:
                // the last way to move may have begun, and ended, with another framing
                CurrentCameraConfig = CameraConfig.Lerp(
                    CurrentCameraConfig, CurrentCameraFollowPlayerConfig.NormalConfig, Math.Clamp(FOVBlendSpeed * deltaTime, 0, 1));
                Follow(reset);
                break;
            case CameraFollowMode.Flying:
                Follow(reset);
                break;
            case CameraFollowMode.TunnelTransition:
                GoThroughTunnel();
                Follow(false);
                break;
            case CameraFollowMode.StairDown or CameraFollowMode.TransitionDown:
                GoDownstairs();
                Follow(false);
                break;
            case CameraFollowMode.StairUp or CameraFollowMode.TransitionUp:
                GoUpstairs();
                Follow(false);
                break;
            case CameraFollowMode.SpringUp:
                CurrentCameraConfig = CameraConfig.Lerp(
                    StartCameraConfig, EndCameraConfig, QuorvelSpringUpCameraBlending(CurrentSpringProgress));
                Follow(false);
                RiseWithSpring();
                break;
            case CameraFollowMode.SpringDown:
                var share = QuorvelSpringDownCameraBlending(Math.Min(CurrentSpringProgress, 1));
                CurrentCameraConfig = CameraConfig.Lerp(EndCameraConfig, StartCameraConfig, share);
                Follow(false);
                SinkWithSpring(position.Y);
                break;
            case CameraFollowMode.FlyUp or CameraFollowMode.SpeedUp or CameraFollowMode.WallUp:
                GoOnInTime(deltaTime, CameraFollowMode.Flying);
                Follow(false);
                break;
            case CameraFollowMode.FlyDown or CameraFollowMode.SpeedDown or CameraFollowMode.WallDown:
                GoOnInTime(deltaTime, CameraFollowMode.Normal);
                Follow(false);
                break;
        }
        CurrentCameraState.ApplyToCamera(Camera);

        void Follow(bool atOnce) =>
            NormalUpdatePosition(position, rotation, CurrentCameraConfig.FieldOfView, deltaTime, allowHeightBlending, atOnce);
    }

    void NormalUpdatePosition(Vector3 position, Quaternion rotation, float view, float deltaTime, bool allowHeightBlending, bool reset)
    {
        var x = position.X;
        var y = position.Y;
        var reach = CurrentCameraConfig.Widened(Device.Breadth).CameraClamp;
        x = x < 0 ? Math.Max(x, reach.X) : Math.Min(x, reach.Y);
        if (reset)
        {
            valueSpeedX = 0;
            valueSpeedY = 0;
        }
        else
        {
            if (allowHeightBlending)
                y = Smooth(previousCharacterPosY, y, ref valueSpeedY, YFactor);
            else if (deltaTime > 0)
                // when he lands it swings on and back
                valueSpeedY = (y - previousCharacterPosY) / deltaTime;
            if (SmoothCameraHorizontalMovement)
                x = Smooth(previousCharacterPosX, x, ref valueSpeedX, XFactor);
        }
        if (MaxCameraHeight >= 0)
            y = Math.Min(y, MaxCameraHeight);
        previousCharacterPosX = x;
        previousCharacterPosY = y;

        followed = new(x, y, position.Z);
        Frame(rotation, float.Lerp(CurrentCameraState.FieldOfView, view, Math.Clamp(FOVBlendSpeed * deltaTime, 0, 1)));
    }

    void Frame(Quaternion rotation, float view)
    {
        var framing = CurrentCameraConfig.Widened(Device.Breadth);
        var place = followed + Vector3.Transform(framing.PositionOffset, rotation) + CameraShakeController.UpdateShakeController();
        var wobble = Angles.ToQuaternion(CameraWobbleController.UpdateWobbleController());
        var aim = followed + Vector3.Transform(framing.LookAtOffset, rotation * wobble);
        CurrentCameraState = new(place, Angles.Look(aim - place), view);
    }

    float Smooth(float from, float to, ref float speed, float time)
    {
        var next = SmoothDamp.Next(from, to, ref speed, time, Clock.Delta);
        return float.IsNaN(next) ? to : next;
    }
}
