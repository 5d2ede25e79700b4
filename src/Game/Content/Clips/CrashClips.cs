/*
 * Builds the five clips that can end a run, each played once and left in its last pose rather than
 * led back to running. Each method sets up a local base pose for the later part and varies it key
 * by key, while the first keys are mostly written out in full to show the blow. Sit, Flat and
 * Bounce put each key through Above, with a lift where the body is in the air. Splat and Sink work
 * with Height instead, since he ends on the picture or under water. In each clip the length equals
 * the time of the last key, so the two change together.
 */
using Art;

namespace Laneway;

/// <summary>How a run ends.</summary>
static class CrashClips
{
    /// <summary>Straight into something: thrown back, down on the seat, legs in the air, stars before the eyes.</summary>
    public static Clip Sit()
    {
        // Base of the five keys from .34 on. A key that leaves out Ahead stays at -3.6, which
        // keeps him on one spot while the head sways.
        var seated = new Pose
        {
            Ahead = -3.6f, HipPitch = -14, Lean = 10, HeadPitch = 16, HeadRoll = 10, Arms = (-34, -30), ArmsOut = (30, 34), Elbows = 14,
            Thighs = (84, 72), ThighsOut = (16, 20), Knees = (24, 34), Feet = (6, 0), Wind = 20,
        };
        // The lift goes 0, 1.8, 0, .5, 0: thrown up, down, one small bounce, then at rest.
        // HipPitch follows it, from -32 on landing to -8 in the bounce and back to -14. The
        // parentheses around the with expressions make Above act on the varied pose.
        return Poses.Clip(
            1.5f, Wrap.Once,
            (0, new Pose
            {
                Lean = -8, HeadPitch = 22, Arms = (80, 88), ArmsOut = 40, Elbows = 40, Thighs = (40, -8), Knees = (50, 20),
                Feet = (10, -10), Wind = 10, Flutter = 30,
            }.Above()),
            (.14f, new Pose
            {
                Ahead = -1.6f, HipPitch = -24, Lean = -14, HeadPitch = 34, Arms = (104, 96), ArmsOut = (50, 44), Elbows = 18,
                Thighs = (78, 54), ThighsOut = 12, Knees = (18, 36), Feet = 16, Wind = -30, Flutter = -20,
            }.Above(1.8f)),
            (.34f, (seated with { Ahead = -3.2f, HipPitch = -32, Thighs = (104, 96), Wind = 70 }).Above()),
            (.46f, (seated with { HipPitch = -8, Thighs = (76, 66) }).Above(.5f)),
            (.6f, (seated with { HeadRoll = -14 }).Above()),
            (.95f, (seated with { HeadRoll = 14, HeadPitch = 20 }).Above()),
            (1.5f, (seated with { HeadRoll = -6, HeadPitch = 24 }).Above()));
    }

    /// <summary>The head stops at a bar, the feet run on: flat on his back.</summary>
    public static Clip Flat()
    {
        // HipPitch -88 lays him almost level on his back; Bounce uses 88 for the belly.
        var flat = new Pose
        {
            Ahead = 1, HipPitch = -88, Lean = 4, HeadPitch = 10, Arms = (10, 16), ArmsOut = (78, 84), Elbows = (20, 26), Thighs = (8, 14),
            ThighsOut = (16, 18), Knees = (10, 18), Feet = -16, Wind = 6,
        };
        // The hips tip to -66 while he is lifted by 2.6, reach -88 on the ground, spring up to -80
        // with a lift of .7 and fall back. From .56 on only the head, knees and thighs still move.
        return Poses.Clip(
            1.5f, Wrap.Once,
            (0, new Pose
            {
                Lean = -14, HeadPitch = -26, Arms = (70, 76), ArmsOut = 34, Elbows = 40, Thighs = (50, 10), Knees = (40, 30), Wind = 30,
                Flutter = 24,
            }.Above()),
            (.16f, new Pose
            {
                Ahead = 1.6f, HipPitch = -66, Lean = -6, HeadPitch = -14, Arms = (130, 120), ArmsOut = 60, Elbows = 20, Thighs = (60, 40),
                ThighsOut = 16, Knees = (14, 30), Feet = 14, Wind = -20, Flutter = -20,
            }.Above(2.6f)),
            (.34f, (flat with { Thighs = (50, 42), Knees = (30, 20), Arms = 40 }).Above()),
            (.44f, (flat with { HipPitch = -80, Lean = 16, Thighs = (26, 34), Arms = 26 }).Above(.7f)),
            (.56f, flat.Above()),
            (1, (flat with { HeadRoll = 16, Knees = (40, 18), Thighs = (26, 14) }).Above()),
            (1.5f, (flat with { HeadRoll = -12 }).Above()));
    }

    /// <summary>Back from whatever stands there, and down on his belly, where the guard does not step on him.</summary>
    public static Clip Bounce()
    {
        // Lies well back and to one side, at Ahead -9.6 and Aside -6. The keys from .34 on keep
        // this Aside because none of them sets it.
        var prone = new Pose
        {
            Ahead = -9.6f, Aside = -6, HipPitch = 88, Lean = -6, HeadPitch = -30, Arms = (60, 70), ArmsOut = 70, Elbows = (70, 60),
            Thighs = (-4, 2), ThighsOut = (9, 12), Knees = (10, 16), Feet = -40, Wind = 6,
        };
        // Ahead goes from -.6 over -6.4 and -9.6 to -10. Each with starts again from prone, so the
        // last three keys must all repeat -10; a key without it would slide him forward by .4.
        return Poses.Clip(
            1.5f, Wrap.Once,
            (0, new Pose
            {
                Ahead = -.6f, Lean = -10, HeadPitch = -16, Arms = (80, 88), ArmsOut = 44, Elbows = 40, Thighs = (40, -8), Knees = (50, 20),
                Feet = (10, -10), Wind = 10, Flutter = 30,
            }.Above()),
            (.16f, (prone with
            {
                Ahead = -6.4f,
                Aside = -3,
                HipPitch = 30,
                Lean = 14,
                Arms = (70, 90),
                ArmsOut = 50,
                Thighs = (50, 20),
                Knees = (60, 40),
                Wind = -30,
            }).Above(3)),
            (.34f, (prone with { Lean = -16, Knees = (84, 70), Thighs = -12, Wind = 50 }).Above()),
            (.45f, (prone with { Knees = (24, 44), Lean = 6, HeadPitch = -8 }).Above(.6f)),
            (.58f, (prone with { Knees = (40, 8), Ahead = -10 }).Above()),
            (.95f, (prone with { Ahead = -10, Lean = -20, HeadPitch = -44, HeadRoll = 12 }).Above()),
            (1.5f, (prone with { Ahead = -10, Lean = -22, HeadPitch = -46, HeadRoll = -12 }).Above()));
    }

    /// <summary>A train throws him at the picture: he sticks to it, arms and legs spread, and slides down.</summary>
    public static Clip Splat()
    {
        // HipYaw and Twist of 180 turn him round to the picture. Height 22.4 is given outright, as
        // no ground is under him here.
        var glass = new Pose
        {
            Height = 22.4f, Ahead = -27.5f, HipYaw = 180, Twist = 180, HipPitch = 12, Lean = 2, HeadPitch = -6, HeadYaw = 14,
            ArmsOut = (126, 118), Elbows = 12, Thighs = (6, 2), ThighsOut = (38, 32), Knees = (14, 24), Feet = (-30, -36), Wind = 4,
        };
        // HipPitch counts on through 150, 366 and 372 instead of starting again at 12, so the keys
        // keep turning one way; 372 is the 12 of glass plus one full turn. Keys that leave it out
        // would fall back to 12. He clings from .36 to .8 at Height 22.4, and the slide to 14
        // takes the last second.
        return Poses.Clip(
            1.8f, Wrap.Once,
            (0, new Pose
            {
                Height = 2, Lean = 30, HeadPitch = -30, Arms = 80, ArmsOut = 70, Thighs = (60, 20), Knees = (70, 40), Wind = -40,
            }),
            (.12f, new Pose
            {
                Height = 9, Ahead = -9, HipPitch = 150, HipYaw = 80, Twist = 80, Arms = 100, ArmsOut = 50, Thighs = (70, 40), Knees = 80,
                Wind = 60,
            }),
            (.26f, glass with { Height = 23.4f, Ahead = -29, HipPitch = 366, ArmsOut = 138, ThighsOut = 48 }),
            (.36f, glass with { HipPitch = 372, ArmsOut = 116, ThighsOut = 32, Lean = 6 }),
            (.8f, glass with { HipPitch = 372 }),
            (1.8f, glass with { Height = 14, Ahead = -30, HipPitch = 380, HeadYaw = 26, ArmsOut = (150, 146), ThighsOut = 26 }));
    }

    /// <summary>Into the water: arms up, under, and a last wave.</summary>
    public static Clip Sink()
    {
        // Sinks is set here and carried into each later key by with; the leap at time 0 does not
        // set it.
        var splashing = new Pose
        {
            Sinks = true, Height = -1f, Lean = -6, HeadPitch = -26, Arms = (60, 120), ArmsOut = (70, 84), Elbows = (40, 20),
            Thighs = (40, 10), Knees = (60, 50), Wind = -10, Flutter = 20,
        };
        // Mirroring the poses at .34 and .7 makes the arms thrash in turn. There Mirrored runs
        // before with, so the new Height is applied to the turned pose. The last three keys are
        // all unmirrored, so the same arm waves, at 168, 152 and 172, while Height drops from -5
        // to -12.5.
        return Poses.Clip(
            1.6f, Wrap.Once,
            (0, new Pose
            {
                Lean = 10, Arms = 110, ArmsOut = 66, Elbows = 20, Thighs = (70, 30), Knees = (70, 80), Wind = 130, Flutter = 20,
            }),
            (.16f, splashing with { Height = -3.4f }),
            (.34f, splashing.Mirrored() with { Height = .2f }),
            (.52f, splashing with { Height = -1.2f }),
            (.7f, splashing.Mirrored() with { Height = -2f }),
            (1, splashing with { Height = -5f, Arms = 0, ArmsOut = (20, 168), Elbows = 6 }),
            (1.2f, splashing with { Height = -6f, Arms = 0, ArmsOut = (20, 152), Elbows = 16 }),
            (1.6f, splashing with { Height = -12.5f, Arms = 0, ArmsOut = (20, 172), Elbows = 4 }));
    }
}
