namespace Art;

/// <summary>The joints of every animal. Whoever hangs on another comes later.</summary>
public enum AnimalBone
{
    Body,
    Neck,
    Jaw,
    Tail,
    FrontLeft,
    FrontRight,
    BackLeft,
    BackRight,
    FrontLeftFoot,
    FrontRightFoot,
    BackLeftFoot,
    BackRightFoot,
}
