namespace Art;

/// <summary>The joints of every figure. Each has an object of this name in its skeleton; whoever hangs on another comes later.</summary>
public enum Bone
{
    Hips,
    Chest,
    Head,
    LeftShoulder,
    RightShoulder,
    LeftArm,
    RightArm,
    LeftForearm,
    RightForearm,
    LeftHand,
    RightHand,
    LeftThigh,
    RightThigh,
    LeftShin,
    RightShin,
    LeftFoot,
    RightFoot,
    Scarf,
    ScarfEnd,
    Cape,
    Coat,
    Tail,
    Lids,
    Board,
}
