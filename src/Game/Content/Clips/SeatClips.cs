/*
 * Builds the clips of a rider who sits, from two poses: `seated` for calm moments and `holding`, a
 * copy of it, for fast ones. `holding` has to stay below `seated`, as static fields are
 * initialised in the order of the text. `GetOn`, `Land`, `Duck` and the key list `Lean` finish on
 * `seated`, close to the first key of `Sit`. The sideways moves are written once, for the right,
 * and mirrored for the left.
 */
using Art;

namespace Laneway;

/// <summary>On boards that are made for sitting: carpets, clouds, sleds.</summary>
static class SeatClips
{
    /// <summary>Legs ahead, arms folded.</summary>
    static readonly Pose seated = new()
    {
        Hover = 2, Ahead = -2, Lean = -4, HeadPitch = 2, Arms = 44, ArmsOut = 4, Elbows = (96, 92), ArmsTwist = -50, Thighs = (94, 88),
        ThighsOut = 13, Knees = (34, 16), Feet = 8, Wind = 60, Flutter = 12,
    };

    /// <summary>Both hands on the edge.</summary>
    static readonly Pose holding = seated with
    {
        Lean = 16,
        HeadPitch = -12,
        Arms = 6,
        ArmsOut = 34,
        Elbows = 10,
        ArmsTwist = 0,
        Wind = 96,
    };

    /// <summary>
    /// Pitch and roll take turns, a quarter of the loop apart: pitch 2, roll 3, pitch -2, roll -3.
    /// Hover rises to 2.6 with each roll, so twice in a loop, and Bend leans against the roll.
    /// </summary>
    public static Clip Sit() =>
        Poses.Clip(
            1.8f, Wrap.Loop, (0, (seated with { BoardPitch = 2 }).Above()),
            (.45f, (seated with { Hover = 2.6f, BoardRoll = 3, Bend = -3 }).Above()),
            (.9f, (seated with { BoardPitch = -2, Flutter = -8 }).Above()),
            (1.35f, (seated with { Hover = 2.6f, BoardRoll = -3, Bend = 3 }).Above()));

    public static Clip Rush()
    {
        // Hover and BoardPitch belong to the board, Lean and HeadPitch to the rider; the other
        // values, such as both hands on the edge, stay as in `holding`.
        var low = holding with { Hover = 1.6f, BoardPitch = -5, Lean = 40, HeadPitch = -34 };
        return Poses.Clip(.5f, Wrap.Loop, (0, low.Above()), (.25f, (low with { Hover = 1.9f, BoardRoll = 2, Flutter = -14 }).Above()));
    }

    /// <summary>He lets himself drop, and is caught softly.</summary>
    public static Clip GetOn() =>
        Poses.Clip(
            .6f, Wrap.Once, (0, RunClips.Start with { Hover = -1.4f }),
            (.14f, new Pose
            {
                Hover = -1, Lean = -6, Arms = 120, ArmsOut = 60, Elbows = 10, Thighs = 84, ThighsOut = 20, Knees = 50, Wind = 120,
                Flutter = 20,
            }.Above(5)),
            (.3f, (holding with { Hover = .7f, BoardPitch = 6, Arms = 30, ArmsOut = 70 }).Above()),
            (.44f, (seated with { Hover = 3 }).Above()),
            (.6f, seated.Above()));

    /// <summary>The front rears up like a horse.</summary>
    public static Clip Jump() =>
        Poses.Clip(
            .5f, Wrap.Once, (0, (holding with { Hover = .9f, BoardPitch = 8 }).Above()),
            (.14f, (holding with { BoardPitch = -26, Lean = 30, Hover = 2.6f }).Above(.4f)),
            (.34f, (holding with { BoardPitch = -6, Arms = (6, 172), ArmsOut = (34, 12) }).Above(.9f)),
            (.5f, (holding with { Arms = (6, 160), ArmsOut = (34, 20), Flutter = -12 }).Above(.5f)));

    /// <summary>
    /// Begins with the same `Above(.5f)` that `Jump` ends on, and loops for as long as the fall
    /// lasts.
    /// </summary>
    public static Clip Fall() =>
        Poses.Clip(
            .6f, Wrap.Loop, (0, (holding with { BoardPitch = 8 }).Above(.5f)),
            (.3f, (holding with { BoardPitch = 10, BoardRoll = 4, Flutter = -12 }).Above(.8f)));

    /// <summary>
    /// Hover goes 1.4, .5, 3 and then the 2 of `seated`: a hard dip, a bounce beyond the usual
    /// height, and rest.
    /// </summary>
    public static Clip Land() =>
        Poses.Clip(
            .36f, Wrap.Once, (0, (holding with { Hover = 1.4f }).Above()), (.1f, (holding with { Hover = .5f, Lean = 26 }).Above()),
            (.24f, (seated with { Hover = 3 }).Above(.3f)), (.36f, seated.Above()));

    /// <summary>Flat on his back; the sky goes by.</summary>
    public static Clip Duck()
    {
        // Made from a new pose and not from `seated`, so nothing of the sitting body is carried
        // over; HipPitch -86 lays him almost level.
        var flat = new Pose
        {
            Hover = .6f, HipPitch = -86, Ahead = 1.4f, HeadPitch = 6, Arms = 150, ArmsOut = 40, Elbows = 130, Thighs = (6, 30),
            ThighsOut = 8, Knees = (10, 60), Feet = -20, Wind = 10,
        };
        // Rolls to 8 and -7 with the head turning along, lies still again at .54, and has the last
        // .16 to sit up.
        return Poses.Clip(
            .7f, Wrap.Once, (0, flat.Above()), (.14f, (flat with { BoardRoll = 8, HeadYaw = 16, Thighs = (14, 38) }).Above()),
            (.32f, (flat with { BoardRoll = -7, HeadYaw = -14, Thighs = (2, 22) }).Above()), (.54f, flat.Above()), (.7f, seated.Above()));
    }

    public static Clip Right() => Poses.Clip(.36f, Wrap.Once, Lean);

    /// <summary>
    /// Only the poses are mirrored, the times stay. One list can serve both sides because `holding`
    /// faces straight ahead, without a HipYaw.
    /// </summary>
    public static Clip Left() => Poses.Clip(.36f, Wrap.Once, [.. Lean.Select(static key => (key.Time, key.Pose.Mirrored()))]);

    /// <summary>
    /// BoardRoll is -8, -26, 8 and then level, so the board swings past the middle before it rests.
    /// The key at .36 has to match the length given in `Left` and `Right`.
    /// </summary>
    static (float Time, Pose Pose)[] Lean =>
        [
            (0, (holding with { BoardRoll = -8 }).Above()),
            (.12f, (holding with
            {
                BoardYaw = 16, BoardRoll = -26, HipYaw = 16, HipRoll = -20, Bend = -10, Twist = 20, HeadRoll = 10, Flutter = 20,
            }).Above()),
            (.25f, (holding with { BoardYaw = -5, BoardRoll = 8, HipRoll = 6 }).Above()),
            (.36f, seated.Above()),
        ];
}
