/*
 * Holds pairs of still poses for friends standing together, one for those outside and one for
 * those between. Of turns each pair into four named clips, taking the right-hand versions from
 * Mirrored, so a pose is written only once. All joins the sets for the four bonds, and Still makes
 * the clip when its function is called.
 */
using Art;

namespace Laneway;

/// <summary>How friends stand together: those at the sides, and those between them. On the right they stand the other way round.</summary>
static class BondClips
{
    /// <summary>
    /// Must stay the first field: static fields are initialised in the order written, and the poses
    /// below copy this one. Whatever they leave out comes from here.
    /// </summary>
    static readonly Pose ease = StandClips.Ease;

    /// <summary>There it is, far away.</summary>
    static readonly Pose points = ease with
    {
        HipRoll = 8, Twist = 16, Bend = 6, HeadYaw = -34, HeadPitch = -10, HeadRoll = 0,
        Arms = (0, -14), ArmsOut = (112, 46), Elbows = (4, 88),
        ArmsTwist = (0, -62), ThighsOut = (12, 10),
    };

    /// <summary>
    /// Stands between two who point, as the partner of points in BoardBoost.
    /// </summary>
    static readonly Pose looksOut = ease with
    {
        Lean = 10, HeadPitch = -6, HeadYaw = 0, HeadRoll = 0, Arms = (-20, 96),
        ArmsOut = (30, 30), Elbows = (70, 122), ArmsTwist = (-50, 10),
        Thighs = (34, -10), Knees = (44, 4),
    };

    /// <summary>One hand guards, the other is about to strike.</summary>
    static readonly Pose guards = ease with
    {
        HipYaw = 24, Twist = 18, Lean = 8, HeadYaw = -14, HeadRoll = 0, Arms = (84, 20),
        ArmsOut = (18, 30), Elbows = (40, 116), ArmsTwist = (0, -20),
        Thighs = (44, -22), ThighsOut = (16, 14), Knees = (60, 30), Feet = (10, -4),
    };

    static readonly Pose kicks = ease with
    {
        HipRoll = -6, Lean = -12, Bend = -8, HeadRoll = 0, Arms = (56, 30), ArmsOut = (50, 96), Elbows = (90, 30), ArmsTwist = (-20, 0),
        Thighs = (88, -4), ThighsOut = (10, 6), Knees = (96, 8), Feet = (-16, 2),
    };

    /// <summary>Won, all together.</summary>
    static readonly Pose cheers = ease with
    {
        HipRoll = 10, Bend = -10, Lean = -6, HeadPitch = -14, HeadYaw = 10, HeadRoll = -6,
        Arms = (6, -14), ArmsOut = (152, 46), Elbows = (18, 88),
        ArmsTwist = (0, -62), ThighsOut = (16, 10),
    };

    /// <summary>
    /// Where both limbs do the same, one number is given in place of a pair, as with Arms = 10.
    /// HipRoll and the head angles are set to 0 so that nothing of the leaning ease pose remains.
    /// </summary>
    static readonly Pose lifts = ease with
    {
        HipRoll = 0, Lean = -6, HeadPitch = -14, HeadYaw = 0, HeadRoll = 0, Arms = 10,
        ArmsOut = 146, Elbows = 28, ArmsTwist = 0, Thighs = (30, 4),
        ThighsOut = 16, Knees = (54, 6),
    };

    /// <summary>On tiptoe, so that nobody wakes.</summary>
    static readonly Pose sneaks = ease with
    {
        HipRoll = 0, Lean = 24, HeadPitch = -22, HeadYaw = 20, HeadRoll = 8, Arms = (70, 58),
        ArmsOut = (34, 26), Elbows = (72, 92), ArmsTwist = 30,
        Thighs = (62, 14), ThighsOut = 8, Knees = (84, 40), Feet = (-20, -22),
    };

    static readonly Pose hushes = ease with
    {
        HipRoll = 6, Lean = 8, HeadPitch = 4, HeadYaw = 0, HeadRoll = 12, Arms = (-14, 74),
        ArmsOut = (46, 12), Elbows = (88, 124), ArmsTwist = (-62, -26),
        Thighs = (10, 6), Knees = (18, 12),
    };

    /// <summary>
    /// Within each set the outside pose comes first and the between pose second; swapping them
    /// would put the wrong pose at the sides. The array is built anew on each read.
    /// </summary>
    public static (string, Func<Clip>)[] All =>
        [
            .. Of("BoardBoost", points, looksOut), .. Of("GemReviveBoost", guards, kicks), .. Of("CoinBoost", cheers, lifts),
            .. Of("ScoreBoost", sneaks, hushes),
        ];

    /// <summary>
    /// The bond name becomes part of the clip path, giving for example "bonds/CoinBoost/middle
    /// right". Mirroring happens inside the functions, so nothing is computed until a clip is asked
    /// for.
    /// </summary>
    static (string, Func<Clip>)[] Of(string bond, Pose outside, Pose between) =>
        [
            ($"bonds/{bond}/left", () => Still(outside)), ($"bonds/{bond}/right", () => Still(outside.Mirrored())),
            ($"bonds/{bond}/middle", () => Still(between)), ($"bonds/{bond}/middle right", () => Still(between.Mirrored())),
        ];

    /// <summary>
    /// A single key at time 0 holds the pose for the whole second.
    /// </summary>
    static Clip Still(Pose pose) => Poses.Clip(1, Wrap.Once, (0, pose.Above()));
}
