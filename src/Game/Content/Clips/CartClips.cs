/*
 * Builds the clips of a figure in the cart, from getting in to being thrown out. Most keys vary
 * one of three shared poses, holding, cheering and hidden, with a with expression and pass through
 * In, which sets them on the cart floor. Clips such as Land, Duck and GetIn end in plain holding,
 * which is also the first key of Ride, so the ride goes on from the same pose. Right and BumpRight
 * play their key lists as written, and the left-hand clips play the same lists through Mirrored.
 * Ride, Fall and Cheer loop; the others play once.
 */
using Art;

namespace Laneway;

/// <summary>In the cart of the mine, whose floor is <see cref="Floor"/> high.</summary>
static class CartClips
{
    /// <summary>
    /// In adds this to each lift, so changing it moves all keys that go through In. The first two
    /// keys of GetIn and the tumbling and last two keys of GetOut do not, and have to be adjusted
    /// by hand.
    /// </summary>
    const float Floor = 2.7f;

    /// <summary>Both hands on the rim.</summary>
    static readonly Pose holding = new()
    {
        Ahead = -.6f, Lean = 18, HeadPitch = -14, Arms = 56, ArmsOut = 22, Elbows = (16, 20), Thighs = (40, 30), ThighsOut = 10,
        Knees = (58, 46), Feet = (18, 16), Wind = 76, Flutter = 12,
    };

    /// <summary>
    /// Base of Jump, Fall, Cheer and Drop, and of one key in GetOut, so a change here shows in all
    /// of them.
    /// </summary>
    static readonly Pose cheering = new()
    {
        Lean = -12, HeadPitch = -10, Arms = (150, 164), ArmsOut = 26, Elbows = (14, 10), Thighs = (24, 18), ThighsOut = 12,
        Knees = (40, 34), Feet = (16, 16), Wind = 110, Flutter = 16,
    };

    /// <summary>
    /// Static fields are set in the order they are written, so holding must stay above this one.
    /// ThighsOut 10 and Flutter 12 are not named here and come from holding.
    /// </summary>
    static readonly Pose hidden = holding with
    {
        Ahead = -1,
        Lean = 66,
        HeadPitch = 24,
        Arms = (100, 96),
        ArmsOut = 10,
        Elbows = 110,
        Thighs = (124, 120),
        Knees = (142, 140),
        Feet = 16,
        Wind = 30,
    };

    /// <summary>Every sleeper shakes him.</summary>
    public static Clip Ride() =>
        Poses.Clip(
            .7f, Wrap.Loop, (0, In(holding)), (.14f, In(holding with { Lean = 21, Knees = (66, 54), Thighs = (45, 35) })),
            (.35f, In(holding with { HipRoll = 2, Bend = -4, HeadRoll = 3, Flutter = -10 })),
            (.5f, In(holding with { Lean = 21, Knees = (66, 54), Thighs = (45, 35) })));

    /// <summary>
    /// From a crouch at floor height the lifts go 1.2, 2.2 and 1.6, which makes 3.9, 4.9 and 4.3
    /// with the floor. The last key equals the first key of Fall, so Fall can follow without a
    /// jerk; change the two together.
    /// </summary>
    public static Clip Jump() =>
        Poses.Clip(
            .5f, Wrap.Once, (0, In(holding with { Lean = 34, Thighs = (72, 64), Knees = (104, 96), Feet = 34 })),
            (.16f, In(cheering, 1.2f)), (.34f, In(cheering with { Arms = (164, 150), Thighs = 50, Knees = 84 }, 2.2f)),
            (.5f, In(cheering, 1.6f)));

    /// <summary>
    /// The loop lasts .6 but its last key is at .3, so the second half leads back to the first key.
    /// The arms swap 150 and 164 between the two keys.
    /// </summary>
    public static Clip Fall() =>
        Poses.Clip(.6f, Wrap.Loop, (0, In(cheering, 1.6f)),
            (.3f, In(cheering with { Arms = (164, 150), HeadRoll = 8, Flutter = -16 }, 1.9f)));

    /// <summary>
    /// He gives way almost into hiding, with Lean 50 instead of 66, comes up straighter than he
    /// rides, with knees at 24, and only then settles into holding.
    /// </summary>
    public static Clip Land() =>
        Poses.Clip(
            .34f, Wrap.Once, (0, In(holding with { Lean = 26, Thighs = (60, 54), Knees = (90, 82), Feet = 30 })),
            (.1f, In(hidden with { Lean = 50 })),
            (.24f, In(holding with { Lean = 8, Thighs = 16, Knees = 24, Feet = 8 })), (.34f, In(holding)));

    /// <summary>Down behind the rim.</summary>
    public static Clip Duck() =>
        Poses.Clip(
            .7f, Wrap.Once, (0, In(hidden)), (.3f, In(hidden with { HeadYaw = 20 })), (.54f, In(hidden)),
            (.64f, In(holding with { Lean = 6 })),
            (.7f, In(holding)));

    /// <summary>
    /// The length .36 must match the time of the last key in Lean.
    /// </summary>
    public static Clip Right() => Poses.Clip(.36f, Wrap.Once, Lean);

    /// <summary>
    /// Takes its keys from the same list as Right, so an edit to Lean changes both sides.
    /// </summary>
    public static Clip Left() => Poses.Clip(.36f, Wrap.Once, Mirrored(Lean));

    /// <summary>
    /// Bend goes from -10 to -26, swings over to 8 and ends at the value of holding, which gives
    /// the lean its recoil. The array is built anew on each read. Inside the braces Lean would mean
    /// the member of Pose, not this property.
    /// </summary>
    static (float, Pose)[] Lean =>
    [
        (0, In(holding with { Bend = -10 })),
        (.1f, In(holding with
        {
            HipRoll = -16, Bend = -26, HeadRoll = 14, Arms = (56, 30), ArmsOut = (10, 76), Elbows = (10, 20), Wind = 80, WindSide = -50,
        })),
        (.24f, In(holding with { HipRoll = 5, Bend = 8, Flutter = -16 })),
        (.36f, In(holding)),
    ];

    /// <summary>Something has hit the cart.</summary>
    public static Clip Shake() =>
        Poses.Clip(
            .5f, Wrap.Once, (0, In(holding with { Lean = 44, HeadPitch = -30 })),
            (.1f, In(holding with { Lean = 40, Bend = 12, Arms = 74 }, .8f)),
            (.24f, In(holding with { Lean = 2, Bend = -12, HeadPitch = 10 })), (.5f, In(holding)));

    /// <summary>Against the rim, back onto the seat, and there he sits with both arms over the sides.</summary>
    public static Clip Crash()
    {
        // Base of the keys from .28 on; each states only what differs from it, so the seat at
        // Ahead -1.6 stays put while head and arms move.
        var seated = new Pose
        {
            Ahead = -1.6f, HipPitch = -6, Lean = -4, HeadPitch = 14, Arms = (20, 10), ArmsOut = (104, 98), Elbows = (20, 30),
            Thighs = (88, 80), ThighsOut = 8, Knees = (96, 84), Feet = 10, Wind = 10,
        };
        // The first two keys still come from holding and throw him forward and up by 1.6; the rest
        // come from seated. The lift of .5 at .42 is a small rebound. HeadRoll then goes -14, 14,
        // -6, and the clip ends seated, not in the riding pose.
        return Poses.Clip(
            1.5f, Wrap.Once, (0, In(holding with { Lean = 26, HeadPitch = 10, Arms = (90, 80), Elbows = 30 })),
            (.1f, In(holding with { Lean = 32, HeadPitch = 20, Arms = (104, 96), Thighs = (10, 0), Wind = 100 }, 1.6f)),
            (.28f, In(seated with { Lean = -16, HeadPitch = -20, Arms = (90, 80), Wind = 40 })),
            (.42f, In(seated with { HeadPitch = 24 }, .5f)), (.6f, In(seated with { HeadRoll = -14 })),
            (.95f, In(seated with { HeadRoll = 14, HeadPitch = 20 })), (1.5f, In(seated with { HeadRoll = -6, HeadPitch = 24 })));
    }

    /// <summary>
    /// Like Left, this is the mirrored side; its length must stay equal to the last key time in
    /// Bump.
    /// </summary>
    public static Clip BumpLeft() => Poses.Clip(.46f, Wrap.Once, Mirrored(Bump));

    /// <summary>
    /// Bump is written for this side and is used unchanged.
    /// </summary>
    public static Clip BumpRight() => Poses.Clip(.46f, Wrap.Once, Bump);

    /// <summary>
    /// The knock comes within .07: Bend jumps from 14 to -34 with a lift of .5, then swings back to
    /// 12 and dies out in holding. The head rolls against the bend, 26 and then -12.
    /// </summary>
    static (float, Pose)[] Bump =>
    [
        (0, In(holding with { Bend = 14 })),
        (.07f, In(holding with { HipRoll = 10, Bend = -34, HeadRoll = 26, Arms = (40, 56), ArmsOut = (70, 16), Flutter = 26 }, .5f)),
        (.22f, In(holding with { HipRoll = -4, Bend = 12, HeadRoll = -12, Flutter = -16 })),
        (.46f, In(holding)),
    ];

    /// <summary>Down the stairs, arms in the air.</summary>
    public static Clip Cheer() =>
        Poses.Clip(
            .44f, Wrap.Loop, (0, In(cheering)), (.11f, In(cheering with { Arms = (164, 150), HeadRoll = 5 }, .7f)),
            (.22f, In(cheering with { Arms = (156, 158) })), (.33f, In(cheering with { Arms = (146, 168), HeadRoll = -5 }, .7f)));

    /// <summary>The cart is lost; he is left in the air, looks at the picture and goes.</summary>
    public static Clip Drop() =>
        Poses.Clip(
            1.6f, Wrap.Once, (0, In(cheering)),
            (.2f, In(cheering with { Thighs = (80, 30), Knees = (70, 90), Arms = (120, 60), ArmsOut = 70 }, 3)),
            (.34f, In(cheering with { Thighs = (30, 80), Knees = (90, 70), Arms = (60, 120), ArmsOut = 70 }, 3.6f)),
            (.48f, In(cheering with { Thighs = (80, 30), Knees = (70, 90), Arms = (120, 60), ArmsOut = 70 }, 3.4f)),
            (1.6f, In(cheering with { Arms = 174, ArmsOut = 12, Thighs = 0, Knees = 6, Sinks = true }, -30)));

    /// <summary>A leap over the rim; he sinks deep and comes up again.</summary>
    public static Clip GetIn() =>
        Poses.Clip(
            .7f, Wrap.Once,
            (0, RunClips.Start),
            (.16f, new Pose
            {
                Height = 7.4f, HipYaw = 20, Lean = 24, HeadPitch = -6, Arms = (70, 110), ArmsOut = (70, 60), Elbows = 20, Thighs = (98, 84),
                ThighsOut = 10, Knees = (110, 96), Wind = 110, Flutter = 16,
            }),
            (.32f, In(holding with { Arms = (90, 70), ArmsOut = 60 }, 2)),
            (.44f, In(hidden with { Lean = 44, HeadPitch = 0 })),
            (.58f, In(holding with { Lean = 8, Thighs = 18, Knees = 26, Feet = 8 })),
            (.7f, In(holding)));

    /// <summary>Thrown out, round once, and arms wide.</summary>
    public static Clip GetOut() =>
        Poses.Clip(
            .9f, Wrap.Once,
            [
                (0, In(hidden with { Lean = 40 })),
                (.12f, In(cheering, 3)),
                .. Enumerable.Range(0, 8).Select(i => (.22f + .36f * i / 7, RollClip.Tumbling(24 + 310f * i / 7, 5.4f))),
                (.74f, new Pose
                {
                    Height = 2, HipPitch = 360, Lean = -8, HeadPitch = -12, Arms = 20, ArmsOut = 112, Elbows = 6, Thighs = (30, 6),
                    ThighsOut = 20, Knees = (50, 30), Feet = -30, Wind = 100, Flutter = 16,
                }),
                (.9f, new Pose
                {
                    HipPitch = 360, Lean = 6, HeadPitch = 6, Arms = 20, ArmsOut = 80, Thighs = (40, 16), Knees = (40, 40), Wind = 110,
                }),
            ]);

    /// <summary>
    /// Lift counts from the cart floor, not from the ground: 3.6 in Drop becomes 6.3, and -30 at
    /// its end becomes -27.3, far below the track. Callers finish their with changes first and hand
    /// over the result.
    /// </summary>
    static Pose In(Pose pose, float lift = 0) => pose.Above(Floor + lift);

    /// <summary>
    /// Keeps the times and mirrors each pose, returning a new array, so the list passed in is left
    /// as it was.
    /// </summary>
    static (float, Pose)[] Mirrored((float Time, Pose Pose)[] keys) => [.. keys.Select(static key => (key.Time, key.Pose.Mirrored()))];
}
