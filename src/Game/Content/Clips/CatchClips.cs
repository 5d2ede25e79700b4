/*
 * Builds three pairs of clips, one for the guard's hold and one for the runner hanging in it. Hold
 * makes the guard's side from a final pose: he reaches, grabs, lifts and then nods. Dangle makes
 * the runner's side by adding fading kicks to a hanging pose. Both last Length and both mirror
 * their poses as the last step, so the two halves of a pair must be written for the same hand.
 */
using Art;

namespace Laneway;

/// <summary>The end of a chase: the guard stands behind the place of the crash and holds whom he has caught beside him.</summary>
static class CatchClips
{
    /// <summary>
    /// Closes both kinds of clip as the last key time, so it must stay above the last nod at 1.1 +
    /// .8 * 5 = 5.1 and the last kick at .34 * 16 = 5.44.
    /// </summary>
    const float Length = 6;

    // the guard stands so far behind the runner's place
    const float Behind = 3.5f;

    // written for his right hand, played with the left: the paddle is in the other

    static readonly Pose stand = new()
    {
        HipRoll = 2, Lean = 4, HeadPitch = -4, Arms = (-12, 0), ArmsOut = (44, 0), Elbows = (90, 10), ArmsTwist = (-58, 0),
        Thighs = (10, -4), ThighsOut = 10, Knees = (12, 6), Feet = (4, 4), Wind = 10,
    };

    /// <summary>By the collar.</summary>
    public static Clip Collar() => Hold(stand with { Arms = (-12, 74), ArmsOut = (44, 52), Elbows = (90, 12) }, 6);

    /// <summary>
    /// Ahead comes to -3.5 + 2.6 = -.9, in front of the guard. If Behind changes, the runner moves
    /// along with it.
    /// </summary>
    public static Clip ByTheCollar() =>
        Dangle(
            new Pose
            {
                Aside = 5, Ahead = -Behind + 2.6f, Height = 1.2f, HipYaw = -20, Twist = -20, Lean = 10, HeadPitch = 20, Arms = (14, 30),
                ArmsOut = (44, 40), Elbows = 40, Thighs = (44, 4), Knees = (30, 56), Feet = -24, Wind = 4,
            });

    /// <summary>By one foot, head down.</summary>
    public static Clip Foot() => Hold(stand with { Bend = 8, Arms = (-12, 0), ArmsOut = (44, 112), Elbows = (90, 8) }, -8);

    /// <summary>
    /// HipPitch 180 turns him upside down, and Ahead is exactly the guard's distance.
    /// </summary>
    public static Clip ByTheFoot() =>
        Dangle(
            new Pose
            {
                Aside = 6.4f, Ahead = -Behind, Height = 4.4f, HipPitch = 180, Lean = -6, HeadPitch = -22, Arms = (150, 170),
                ArmsOut = (24, 30), Elbows = 16, Thighs = (0, 30), ThighsOut = (2, 26), Knees = (2, 60), Feet = (-30, -10), Wind = -20,
            });

    /// <summary>Under his arm, like a parcel.</summary>
    public static Clip Arm() => Hold(stand with
    {
        Bend = -8,
        Arms = (-12, 8),
        ArmsOut = (44, 44),
        Elbows = (90, 74),
        ArmsTwist = (-58, -20),
    }, 0);

    /// <summary>
    /// HipPitch 94 lays him nearly level, and Ahead comes to -3.5 - 1.6 = -5.1.
    /// </summary>
    public static Clip UnderTheArm() =>
        Dangle(
            new Pose
            {
                Aside = 4.4f, Ahead = -Behind - 1.6f, Height = 1.7f, HipPitch = 94, HipYaw = 10, Twist = 10, Lean = -8, HeadPitch = -34,
                Arms = (70, 110), ArmsOut = (20, 30), Elbows = 30, Thighs = (20, -14), Knees = (20, 74), Feet = -30, Wind = -10,
            });

    /// <summary>He stretches out for it, has it, lifts it, and nods.</summary>
    static Clip Hold(Pose hold, float bend)
    {
        // Does not depend on the hold, so all three catches begin with the same reach.
        var grab = new Pose
        {
            Ahead = .8f, Lean = 40, HeadPitch = -22, Arms = (100, 96), ArmsOut = (26, 40), Elbows = 6, Thighs = (66, -34), Knees = (58, 24),
            Feet = (-6, -34), Wind = 90, Flutter = 20,
        };
        // Used at even steps, 1.1, 2.7 and 4.3; at odd ones he stands in the hold with Bend raised
        // by 3.
        var nod = hold with { HeadPitch = 10, HeadYaw = 24, Lean = 6 };
        (float Time, Pose Pose)[] keys =
            [
                (.2f, grab.Above()),
                (.34f, (grab with { Ahead = 0, Lean = 52, Arms = (20, 64), Thighs = (52, -10), Knees = (64, 26), Wind = 20 }).Above()),
                (.56f, (hold with { Lean = -8, Bend = hold.Bend + bend }).Above()),
                (.72f, hold.Above()),
                .. Enumerable.Range(0, 6).Select(i => (1.1f + .8f * i, (i % 2 == 0 ? nod : hold with { Bend = hold.Bend + 3 }).Above())),
                (Length, hold.Above()),
            ];
        // ChaseStart is put in front after the mirroring and stays as it is, so the clip begins in
        // the very pose it names.
        return Poses.Clip(Length, Wrap.Once, [(0, RunClips.ChaseStart), .. keys.Select(static key => (key.Time, key.Pose.Mirrored()))]);
    }

    /// <summary>He kicks, and less and less.</summary>
    static Clip Dangle(Pose hang)
    {
        // Kicks are worked out unmirrored and turned afterwards, like the guard's keys.
        return Poses.Clip(Length, Wrap.Once,
            [.. Enumerable.Range(0, 17).Select(i => (.34f * i, Kicking(i).Mirrored())), (Length, hang.Mirrored())]);

        // Adds to the hanging pose, except for HeadRoll and Flutter, which it replaces.
        Pose Kicking(int i)
        {
            // Falls from 1 at step 0 to .5 at step 7 and stays at .15 from step 12 on. Without the
            // lower bound it would turn negative after step 14 and reverse the kicks.
            var strength = MathF.Max(.15f, 1 - i / 14f);
            // One of way and other is zero at each step, so the legs take turns.
            var way = i % 2 == 0 ? strength : 0f;
            var other = i % 2 == 0 ? 0f : strength;
            // For the foot hold at step 0, Thighs (0, 30) become (44, 30) and Knees (2, 60) become
            // (2, 90).
            return hang with
            {
                HipRoll = hang.HipRoll + 9 * (way - other),
                HeadRoll = 10 * (other - way),
                Thighs = (hang.Thighs.Left + 44 * way, hang.Thighs.Right + 44 * other),
                Knees = (hang.Knees.Left + 30 * other, hang.Knees.Right + 30 * way),
                Arms = (hang.Arms.Left + 50 * other, hang.Arms.Right + 50 * way),
                Flutter = 20 * (way - other),
            };
        }
    }
}
