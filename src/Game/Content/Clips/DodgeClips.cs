/*
 * Builds the two side steps between lanes from one list of three keys, written for the right and
 * mirrored for the left. Both clips add RunClips.Start at .3 as their last key, so that running
 * can go on from there.
 */
using Art;

namespace Laneway;

/// <summary>From lane to lane in one long stride, shoulders first.</summary>
static class DodgeClips
{
    /// <summary>
    /// RunClips.Start is added after the mirroring, so both sides end in the same pose.
    /// </summary>
    public static Clip Left() =>
        Poses.Clip(.3f, Wrap.Once, [.. keys.Select(key => (key.Time, key.Pose.Mirrored())), (.3f, RunClips.Start)]);

    /// <summary>
    /// The .3 stands twice, as length and as last key time, and must agree.
    /// </summary>
    public static Clip Right() => Poses.Clip(.3f, Wrap.Once, [.. keys, (.3f, RunClips.Start)]);

    /// <summary>
    /// Times must stay below .3, where the closing key follows.
    /// </summary>
    static readonly (float Time, Pose Pose)[] keys =
        [
            (0, new Pose
            {
                HipYaw = 10, HipRoll = -6, Lean = 16, Twist = 14, HeadPitch = -10, HeadRoll = 6, Arms = (30, -44), ArmsOut = (30, 34),
                Elbows = (84, 70), ArmsTwist = -14, Thighs = (-22, 30), ThighsOut = (16, 8), Knees = (16, 48), Feet = (-24, 10), Wind = 70,
                WindSide = -44, Flutter = 10,
            }.Above()),
            (.11f, new Pose
            {
                HipYaw = 18, HipRoll = -13, Lean = 18, Twist = 22, HeadPitch = -12, HeadYaw = -14, HeadRoll = 12, Arms = (20, -30),
                ArmsOut = (64, 48), Elbows = (50, 64), Thighs = (-16, 52), ThighsOut = (26, 14), Knees = (30, 62), Feet = (-34, 6),
                Wind = 76, WindSide = -64, Flutter = 20,
            }.Above(.35f)),
            (.2f, new Pose
            {
                HipYaw = 6, HipRoll = 5, Lean = 15, Twist = 4, HeadPitch = -10, HeadYaw = -4, HeadRoll = -4, Arms = (-12, -20),
                ArmsOut = (44, 30), Elbows = (74, 78), ArmsTwist = -10, Thighs = (12, 34), ThighsOut = (6, 12), Knees = (78, 26),
                Feet = (-20, 8), Wind = 72, WindSide = 8, Flutter = -14,
            }.Above(.1f)),
        ];
}
