namespace Laneway;

/// <summary>How the camera follows the runner.</summary>
public enum CameraFollowMode
{
    TunnelTransition,
    TopMenu,
    Normal,
    FlyUp,
    Flying,
    FlyDown,
    StairDown,
    StairUp,
    TransitionDown,
    TransitionUp,
    SpringUp,
    SpringDown,
    SpeedUp,
    SpeedDown,
    WallUp,
    WallDown,
    Fighting,
    FinishLine,
    Overdrive,
}
