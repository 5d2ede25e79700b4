using Art;

namespace Laneway;

/// <summary>On a board that hovers over the tracks.</summary>
static class RideClips
{
    static readonly Pose low = new()
    {
        Hover = 1.7f, BoardRoll = 1.5f, HipYaw = 58, Lean = 10, Twist = 26, HeadYaw = -22, HeadPitch = -6, Arms = (10, 20),
        ArmsOut = (66, 58), Elbows = (28, 34), Thighs = (29, 34), ThighsOut = 26, Knees = (44, 50), Feet = (15, 16), Wind = 76,
        WindSide = -66, Flutter = 14,
    };

    static readonly Pose high = new()
    {
        Hover = 2, BoardRoll = -1.5f, HipYaw = 58, Lean = 7, Twist = 22, HeadYaw = -22, HeadPitch = -6, Arms = (16, 12),
        ArmsOut = (60, 66), Elbows = (28, 34), Thighs = (25, 30), ThighsOut = 26, Knees = (37, 43), Feet = (12, 13), Wind = 70,
        WindSide = -66, Flutter = -6,
    };

    public static Clip Ride() => Poses.Clip(1.2f, Wrap.Loop, (0, low.Above()), (.6f, high.Above()));
}
