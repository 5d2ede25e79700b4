/*
 * Makes the short clips that interrupt a run and lead back to it. They play once and are framed by
 * `RunClips.Start`, in `Bump` with a slight bend at the beginning, so that the run can be left and
 * taken up again. Poses written out in full go through `Above`, while those taken from
 * `RunClips.Stride` keep the height they have there. Bumps and knocks are written for one side as
 * key lists, and `Mirrored` makes the other.
 */
using Art;

namespace Laneway;

/// <summary>What throws him off his stride; he runs on.</summary>
static class StumbleClips
{
    /// <summary>
    /// Shared by `Trip` and `Wade`. Their inner keys have fixed times up to .42, so a shorter
    /// length has to stay above that or the keys need new times.
    /// </summary>
    const float Length = .6f;

    /// <summary>Over something low: he pitches forward and rows with his arms.</summary>
    public static Clip Trip() =>
        Poses.Clip(
            Length, Wrap.Once,
            (0, RunClips.Start),
            (.08f, new Pose
            {
                Lean = 46, HeadPitch = -30, Arms = (104, 64), ArmsOut = (46, 62), Elbows = (26, 20), Thighs = (56, -30), Knees = (64, 50),
                Feet = (8, -30), Wind = 100, Flutter = -24,
            }.Above()),
            (.24f, new Pose
            {
                Lean = 34, Twist = 14, HeadPitch = -22, Arms = (-40, 100), ArmsOut = (74, 40), Elbows = (20, 36), Thighs = (-26, 58),
                Knees = (48, 60), Feet = (-26, 8), Wind = 84, Flutter = 22,
            }.Above()),
            (.42f, new Pose
            {
                Lean = 20, Twist = -12, HeadPitch = -14, Arms = (56, -36), ArmsOut = (44, 46), Elbows = (60, 60), Thighs = (44, -24),
                Knees = (34, 62), Feet = (10, -28), Wind = 76, Flutter = -10,
            }.Above()),
            (Length, RunClips.Start));

    /// <summary>Through something soft: high knees, arms before the face, then he shakes it off.</summary>
    public static Clip Wade()
    {
        // The left knee is up here; the next key exchanges the values of thighs and knees, which
        // makes the second high step.
        var guarded = new Pose
        {
            Lean = 4, HeadPitch = 18, Arms = (84, 92), ArmsOut = 4, Elbows = (96, 88), ArmsTwist = -34, Thighs = (96, -10),
            Knees = (100, 24), Feet = (-8, -24), Wind = 96, Flutter = 20,
        };
        // The head turns to 24 and then to -26, which is the shaking off, while the arms come down
        // from the face at .42.
        return Poses.Clip(
            Length, Wrap.Once, (0, RunClips.Start), (.1f, guarded.Above()),
            (.26f, (guarded with { HeadYaw = 24, Thighs = (-10, 96), Knees = (24, 100), Flutter = -20 }).Above()),
            (.42f, (guarded with
            {
                HeadYaw = -26,
                HeadPitch = 4,
                Arms = (30, 40),
                ArmsOut = 34,
                Thighs = (60, -20),
                Knees = (62, 40),
            }).Above()),
            (Length, RunClips.Start));
    }

    /// <summary>
    /// His side bumps into something; the whole body swings away from it. Left is the side of the thing: it stands to his right.
    /// </summary>
    public static Clip BumpLeft() => Poses.Clip(.5f, Wrap.Once, Mirrored(Bump));

    /// <summary>
    /// Plays the list as written and `BumpLeft` plays it mirrored, so an edit to `Bump` changes
    /// both.
    /// </summary>
    public static Clip BumpRight() => Poses.Clip(.5f, Wrap.Once, Bump);

    /// <summary>
    /// Aside jumps to .9 within .07, is .5 at .2 and is gone by .34: thrown off quickly, back
    /// slowly. Bend swings along and fades, 12, -30, -10, 7. The last key is at .5, the length that
    /// both clips pass.
    /// </summary>
    static (float, Pose)[] Bump =>
    [
        (0, RunClips.Start with { Bend = 12, HipRoll = -6 }),
        (.07f, new Pose
        {
            Aside = .9f, HipRoll = 14, Lean = 14, Twist = -20, Bend = -30, HeadRoll = 22, HeadPitch = -4, Arms = (46, 20),
            ArmsOut = (64, 92), Elbows = (70, 10), Thighs = (20, 40), ThighsOut = (4, 26), Knees = (40, 34), Feet = (-10, 6), Wind = 70,
            WindSide = 54, Flutter = 30,
        }.Above()),
        (.2f, new Pose
        {
            Aside = .5f, HipRoll = 6, Lean = 20, Twist = 12, Bend = -10, HeadRoll = -10, HeadPitch = -10, Arms = (-20, 60),
            ArmsOut = (70, 60), Elbows = (20, 44), Thighs = (48, -20), ThighsOut = (6, 16), Knees = (50, 46), Feet = (0, -26), Wind = 74,
            Flutter = -20,
        }.Above()),
        (.34f, RunClips.Stride(5) with { Bend = 7, HeadRoll = -6, ArmsOut = 44 }),
        (.5f, RunClips.Start),
    ];

    /// <summary>A corner knocks his shoulder back.</summary>
    public static Clip KnockLeft() => Poses.Clip(.5f, Wrap.Once, Mirrored(Knock));

    public static Clip KnockRight() => Poses.Clip(.5f, Wrap.Once, Knock);

    /// <summary>
    /// The legs run on beneath the blow: strides 1, 3 and 5 come at .06, .2 and .34, where `Run`
    /// has them at .07, .21 and .35. Other times or strides would make the feet stutter. Only the
    /// upper body is thrown about, with Twist -62, 26 and -10.
    /// </summary>
    static (float, Pose)[] Knock =>
    [
        (0, RunClips.Start),
        (.06f, RunClips.Stride(1) with
        {
            Lean = 2, Twist = -62, Bend = -16, HeadYaw = 30, HeadPitch = -6, HeadRoll = 14, Arms = (-64, 70), ArmsOut = (64, 50),
            Elbows = (14, 50), Flutter = 30,
        }),
        (.2f, RunClips.Stride(3) with
        {
            Lean = 22, Twist = 26, Bend = 8, HeadYaw = -10, HeadRoll = -10, Arms = (74, -34), ArmsOut = (54, 56), Elbows = (40, 40),
            Flutter = -24,
        }),
        (.34f, RunClips.Stride(5) with { Twist = -10, ArmsOut = 38 }),
        (.5f, RunClips.Start),
    ];

    /// <summary>
    /// Keeps times and order and returns a new array.
    /// </summary>
    static (float, Pose)[] Mirrored((float Time, Pose Pose)[] keys) => [.. keys.Select(static key => (key.Time, key.Pose.Mirrored()))];
}
