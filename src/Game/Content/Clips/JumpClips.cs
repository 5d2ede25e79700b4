/*
 * Builds the clips from leaving the ground to touching it again. Jump, Star, Somersault and Kick
 * are .5 s one-shots that start from the push, mirrored for Kick, and end in the air. Fall and
 * Sail loop, so they can last as long as the drop does, and Land leads back to RunClips.Start. The
 * poses below are shared by these clips, so changing one affects several at once. Somersault
 * spreads eight tumbling keys over .13 to .39 s, from 34 to 324 degrees, and closes the turn at
 * 360.
 */
using Art;

namespace Laneway;

/// <summary>Up, down and on again; how long the fall takes is the run's affair.</summary>
static class JumpClips
{
    /// <summary>
    /// First key of the take-offs. It goes through Above() because a foot is still on the ground,
    /// as does touch; the poses between them are in the air and do without.
    /// </summary>
    static readonly Pose push = new Pose
    {
        Lean = 20, HeadPitch = -12, Arms = (-50, -40), ArmsOut = 22, Elbows = 50, Thighs = (46, -22), Knees = (70, 22), Feet = (20, -32),
        Wind = 54, Flutter = 12,
    }.Above();

    /// <summary>
    /// On the way up, one knee high. Star and Somersault change its arms before going into their
    /// own figure.
    /// </summary>
    static readonly Pose rise = new()
    {
        Lean = 2, HeadPitch = -10, Arms = (70, 100), ArmsOut = (38, 40), Elbows = (40, 30), Thighs = (78, -28), Knees = (88, 30),
        Feet = (-10, -38), Wind = 38, Flutter = -10,
    };

    /// <summary>
    /// Jump holds this from .36 s to its end with only Wind growing, and Kick comes back to it, so
    /// both end almost alike.
    /// </summary>
    static readonly Pose top = new()
    {
        Height = .2f, Lean = 10, HeadPitch = -4, Arms = (40, 30), ArmsOut = (74, 78), Elbows = 34, Thighs = (84, 40), Knees = (104, 98),
        Feet = (-16, -26), Wind = 84, Flutter = 16,
    };

    /// <summary>
    /// Base of Fall and Sail. Somersault ends on it too, turned by 360, and so comes out of the
    /// roll already reaching for the ground.
    /// </summary>
    static readonly Pose reach = new()
    {
        Lean = 6, HeadPitch = 10, Arms = (20, -10), ArmsOut = 62, Elbows = 40, Thighs = (40, 10), Knees = (24, 30), Feet = (6, -10),
        Wind = 120, Flutter = 10,
    };

    /// <summary>
    /// The moment of contact, knees bent at 92 and 78 to take the shock.
    /// </summary>
    static readonly Pose touch = new Pose
    {
        Lean = 22, HeadPitch = -10, Arms = (-26, 10), ArmsOut = 40, Elbows = 60, Thighs = (62, 34), Knees = (92, 78), Feet = (30, 34),
        Wind = 96, Flutter = -30,
    }.Above();

    /// <summary>Push, rise, top.</summary>
    public static Clip Jump() => Poses.Clip(.5f, Wrap.Once, (0, push), (.14f, rise), (.36f, top), (.5f, top with { Wind = 92 }));

    /// <summary>A star: all four stretched out at the top.</summary>
    public static Clip Star()
    {
        // ThighsOut at 46 and ArmsOut at 122 make the star; the knees are nearly straight.
        var star = new Pose
        {
            Height = .3f, Lean = -8, HeadPitch = -12, Arms = 20, ArmsOut = 122, Elbows = 4, Thighs = (14, 10), ThighsOut = 46,
            Knees = (6, 8), Feet = (-20, -24), Wind = 84, Flutter = 20,
        };
        // The legs are drawn up evenly first, with knees at 96, so that the star bursts open. It
        // widens to 130 and 50 at .38 s and then closes partly, which brings it nearer to the fall
        // that follows.
        return Poses.Clip(
            .5f, Wrap.Once, (0, push), (.12f, rise with { Arms = 60, ArmsOut = 30, Thighs = 60, Knees = 96 }), (.26f, star),
            (.38f, star with { ArmsOut = 130, ThighsOut = 50 }), (.5f, star with { ArmsOut = 100, ThighsOut = 30, Knees = 24 }));
    }

    /// <summary>Head over heels on the way up; he is round before he falls.</summary>
    public static Clip Somersault() =>
        Poses.Clip(
            .5f, Wrap.Once,
            [
                (0, push),
                (.07f, rise with { Arms = 150, ArmsOut = 16, Lean = 10 }),
                .. Enumerable.Range(0, 8).Select(i => (.13f + .26f * i / 7, RollClip.Tumbling(34 + 290f * i / 7, 2.3f))),
                (.5f, reach with { HipPitch = 360, Arms = (50, 40), ArmsOut = 84 }),
            ]);

    /// <summary>One leg kicks ahead, one hand reaches for the toes.</summary>
    public static Clip Kick() =>
        Poses.Clip(
            .5f, Wrap.Once, (0, push.Mirrored()), (.14f, rise.Mirrored()),
            (.3f, new Pose
            {
                Height = .2f, HipYaw = -14, Lean = 34, Twist = -30, HeadPitch = -20, Arms = (106, -50), ArmsOut = (4, 70), Elbows = (6, 20),
                Thighs = (20, 104), ThighsOut = 8, Knees = (110, 6), Feet = (-30, 10), Wind = 90, Flutter = 14,
            }),
            (.5f, top with { Lean = 4 }));

    /// <summary>Reaching for the ground, with arms that row for balance.</summary>
    public static Clip Fall() =>
        Poses.Clip(
            .5f, Wrap.Loop,
            (0, reach),
            (.25f, reach with { Arms = (-14, 22), ArmsOut = (70, 56), Thighs = (30, 20), Knees = (32, 22), Wind = 112, Flutter = -12 }));

    /// <summary>Gliding, arms like wings.</summary>
    public static Clip Sail() =>
        Poses.Clip(
            .8f, Wrap.Loop,
            (0, reach with { Lean = 16, ArmsOut = (94, 80), Arms = 0, Elbows = 8, Thighs = (-6, -18), Knees = (30, 50), Feet = -34 }),
            (.4f, reach with
            {
                Lean = 14,
                Bend = 4,
                ArmsOut = (80, 94),
                Arms = 0,
                Elbows = 8,
                Thighs = (-16, -4),
                Knees = (46, 30),
                Feet = -34,
                Wind = 110,
                Flutter = -14,
            }));

    /// <summary>
    /// The lean deepens from 22 to 28 in the first .08 s, then he rises into the run. The changed
    /// copy goes through Above() again because the pose is no longer the one that touch was set up
    /// with.
    /// </summary>
    public static Clip Land() =>
        Poses.Clip(.26f, Wrap.Once, (0, touch), (.08f, (touch with { Lean = 28 }).Above()), (.26f, RunClips.Start));
}
