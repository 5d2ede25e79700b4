/*
 * Builds the clips of a rider who stands on a hovering board. The poses are copies of one another
 * by `with`, rooted in `low`; a method varies them, puts them through `Above`, and gives them to
 * `Poses.Clip` as keys in order of time. `Ride` loops from `low`, and `GetOn`, `Land`, `Duck` and
 * the carves end on `low`, so riding can go on from there without a jump. `GrindLand` ends on
 * `across` in the same way, where `Grind` begins. The leaps share `Leap`, the two carves share
 * `Carve`.
 */
using Art;

namespace Laneway;

/// <summary>On a board that hovers over the tracks; it is moved by the clip of its rider.</summary>
static class RideClips
{
    /// <summary>
    /// The root of the poses: a value changed here also reaches `high`, `deep`, `tucked` and
    /// `across` wherever they do not set their own. Static fields are initialised in the order of
    /// the text, so this one has to stay above its copies, and `deep` above `tucked`.
    /// </summary>
    static readonly Pose low = new()
    {
        Hover = 1.7f, BoardRoll = 1.5f, HipYaw = 58, Lean = 10, Twist = 26, HeadYaw = -22, HeadPitch = -6, Arms = (10, 20),
        ArmsOut = (66, 58), Elbows = (28, 34), Thighs = (29, 34), ThighsOut = 26, Knees = (44, 50), Feet = (15, 16), Wind = 76,
        WindSide = -66, Flutter = 14,
    };

    /// <summary>
    /// The other end of the swing in `Ride`: the board rises from 1.7 to 2 and rolls from 1.5 to
    /// -1.5, while the knees stretch from (44, 50) to (37, 43).
    /// </summary>
    static readonly Pose high = low with
    {
        Hover = 2,
        BoardRoll = -1.5f,
        Lean = 7,
        Twist = 22,
        Arms = (16, 12),
        ArmsOut = (60, 66),
        Thighs = (25, 30),
        Knees = (37, 43),
        Feet = (12, 13),
        Wind = 70,
        Flutter = -6,
    };

    /// <summary>Deep in the knees, one hand near the board.</summary>
    static readonly Pose deep = low with
    {
        Hover = 1.1f,
        Lean = 36,
        Twist = 40,
        HeadPitch = -24,
        Arms = (30, -10),
        ArmsOut = (50, 84),
        Thighs = (74, 78),
        ThighsOut = 24,
        Knees = (112, 118),
        Feet = (40, 42),
        Flutter = -16,
    };

    /// <summary>Knees drawn up under him.</summary>
    static readonly Pose tucked = deep with
    {
        Hover = 2,
        Lean = 22,
        HeadPitch = -14,
        Arms = (30, 20),
        ArmsOut = (92, 96),
        Elbows = 14,
        Wind = 96,
        Flutter = 16,
    };

    /// <summary>
    /// There is no key at 1.2; the way back from `high` to `low` is left to `Wrap.Loop`.
    /// </summary>
    public static Clip Ride() => Poses.Clip(1.2f, Wrap.Loop, (0, low.Above()), (.6f, high.Above()));

    /// <summary>Hands behind the head.</summary>
    public static Clip Ease()
    {
        // Copied from `high`, so the loop begins at Hover 2 and BoardRoll -1.5 and sways to 1.7
        // and 3 at half time.
        var easy = high with { Lean = -4, Twist = 34, HeadPitch = -10, Arms = 20, ArmsOut = (116, 112), Elbows = 128, ArmsTwist = 40 };
        return Poses.Clip(
            1.6f, Wrap.Loop, (0, easy.Above()),
            (.8f, (easy with { Hover = 1.7f, BoardRoll = 3, HipRoll = 3, Bend = 4, Flutter = 14 }).Above()));
    }

    /// <summary>Low behind the nose of the board.</summary>
    public static Clip Dash()
    {
        // The legs stay as bent as in `deep`; only the board, the upper body and the wind are set
        // anew.
        var fast = deep with
        {
            Hover = 1.5f,
            BoardPitch = -4,
            Lean = 48,
            Arms = (70, -60),
            ArmsOut = (16, 30),
            Elbows = (20, 6),
            Wind = 104,
        };
        return Poses.Clip(.5f, Wrap.Loop, (0, fast.Above()), (.25f, (fast with { Hover = 1.7f, BoardRoll = 2, Flutter = 16 }).Above()));
    }

    /// <summary>A hop, and the board is there.</summary>
    public static Clip GetOn() =>
        Poses.Clip(
            .55f, Wrap.Once,
            (0, RunClips.Start with { Hover = -1.4f }),
            (.12f, (tucked with { Hover = -.4f, BoardYaw = -50, BoardRoll = 30, HipYaw = 20, Arms = 60 }).Above(3.4f)),
            (.24f, (tucked with { Hover = 1.8f, BoardYaw = 12, BoardRoll = -8 }).Above(.8f)),
            (.36f, (deep with { Hover = .7f }).Above()),
            (.55f, low.Above()));

    /// <summary>The tail kicks, the nose comes up, both feet draw the board along.</summary>
    public static Clip Jump() => Leap((.22f, (tucked with { BoardPitch = -12 }).Above()), (.34f, (tucked with { BoardPitch = 6 }).Above()));

    /// <summary>One hand takes hold of the edge.</summary>
    public static Clip Grab()
    {
        // `Arms`, `ArmsOut` and `Elbows` are pairs of left and right, so the two hands part here:
        // ArmsOut is 12 for the left and 150 for the right.
        var grab = tucked with
        {
            BoardPitch = -6,
            BoardRoll = -16,
            HipPitch = 8,
            Lean = 58,
            HeadPitch = -40,
            Arms = (4, 40),
            ArmsOut = (12, 150),
            Elbows = (4, 10),
        };
        return Leap((.2f, grab.Above()), (.38f, (grab with { BoardRoll = -22, ArmsOut = (12, 164) }).Above()));
    }

    /// <summary>The board turns once about its length while he waits above it.</summary>
    public static Clip Flip() =>
        Leap(
            (.14f, (tucked with { BoardRoll = 40 }).Above(1.6f)), (.24f, (tucked with { BoardRoll = 190 }).Above(2.8f)),
            (.34f, (tucked with { BoardRoll = 330 }).Above(1.6f)), (.4f, (tucked with { BoardRoll = 360 }).Above()));

    /// <summary>Both turn once about themselves.</summary>
    public static Clip Spin()
    {
        // Four quarter turns: i = 1 to 4 gives the times .14, .22, .3 and .38 with the angles 90,
        // 180, 270 and 360. The last time has to stay below the .5 at which `Leap` sets its
        // closing key.
        return Leap([.. Enumerable.Range(1, 4).Select(i => (.08f * i + .06f, Turned(90 * i)))]);

        // The angle goes into board, hips and twist alike, so they keep their places to one
        // another: at 90 they are 90, 148 and 130. Leaving it out of one of them would wind the
        // body up during the turn.
        static Pose Turned(float angle) =>
            (tucked with { BoardYaw = angle, HipYaw = low.HipYaw + angle, Twist = 40 + angle, ArmsOut = (70, 110) }).Above();
    }

    /// <summary>
    /// Frames the keys of a jump with a crouch at 0 and a closing pose at .5. The keys in `air`
    /// must rise in time between these two and have been through `Above` already; at least one is
    /// needed, as an empty list throws at `air[^1]`.
    /// </summary>
    static Clip Leap(params (float Time, Pose Pose)[] air)
    {
        // The last pose in the air is held until the end and only the loose cloth swings over: in
        // `Jump` it stays from .34 to .5 while Flutter goes from 16 to -16.
        var end = air[^1].Pose;
        return Poses.Clip(
            .5f, Wrap.Once, [(0, (deep with { BoardPitch = -20, Hover = .6f }).Above()), .. air,
                (.5f, end with { Flutter = -end.Flutter })]);
    }

    /// <summary>
    /// Loops, unlike the leaps, so it can last as long as the fall does.
    /// </summary>
    public static Clip Fall()
    {
        // The legs of `tucked` are let down part of the way, with the knees going from (112, 118)
        // to (72, 80).
        var falling = tucked with
        {
            Hover = 1.7f,
            Lean = 14,
            Thighs = (48, 54),
            Knees = (72, 80),
            Feet = (24, 26),
            BoardPitch = 4,
            Wind = 120,
        };
        return Poses.Clip(
            .6f, Wrap.Loop, (0, falling.Above()), (.3f, (falling with { ArmsOut = (74, 112), BoardRoll = 4, Flutter = -10 }).Above()));
    }

    /// <summary>
    /// Hover runs through .8, .4, 2.3 and 1.7: the board is pressed down, springs up past its usual
    /// height and settles on `low`.
    /// </summary>
    public static Clip Land() =>
        Poses.Clip(
            .3f, Wrap.Once, (0, (deep with { Hover = .8f }).Above()), (.09f, (deep with { Hover = .4f, Lean = 46 }).Above()),
            (.2f, (high with { Hover = 2.3f }).Above()), (.3f, low.Above()));

    /// <summary>Flat on the board under a barrier.</summary>
    public static Clip Duck()
    {
        // Hips, back and thighs fold together here; they have to be changed together, or he no
        // longer lies close to the board.
        var flat = deep with
        {
            Hover = .5f,
            HipYaw = 20,
            HipPitch = 30,
            Lean = 64,
            Twist = 16,
            HeadPitch = 10,
            HeadYaw = 0,
            Arms = (110, 100),
            ArmsOut = 10,
            Elbows = (50, 60),
            Thighs = (128, 124),
            ThighsOut = 14,
            Knees = (148, 146),
            Feet = (20, 20),
            Wind = 60,
        };
        // The roll dies away over the keys: 9, -8, 4, then the 1.5 that `flat` has from `low`. The
        // last .14 of the clip is for getting up.
        return Poses.Clip(
            .7f, Wrap.Once, (0, flat.Above()),
            (.14f, (flat with { BoardRoll = 9, HipRoll = 9, HipYaw = 30, HeadYaw = -16, Flutter = 16 }).Above()),
            (.32f, (flat with { BoardRoll = -8, HipRoll = -8, HipYaw = 10, HeadYaw = 14, Flutter = -16 }).Above()),
            (.48f, (flat with { BoardRoll = 4, HipYaw = 24, HeadYaw = -6, Flutter = 10 }).Above()),
            (.56f, flat.Above()), (.7f, low.Above()));
    }

    /// <summary>
    /// He stands sideways, with HipYaw 58, so he leans by HipPitch, and each side has a body pose
    /// of its own instead of a mirrored one.
    /// </summary>
    public static Clip Left() => Carve(-1, low with { HipPitch = -16, Lean = 20, ArmsOut = (94, 44), HeadYaw = -34 });

    public static Clip Right() => Carve(1, low with { HipPitch = 20, Lean = 16, ArmsOut = (40, 96), HeadYaw = -6 });

    /// <summary>
    /// `side` is the sign of the turn, -1 for left and 1 for right, and acts on the board only; the
    /// body comes from `lean`. Legs, wind, BoardYaw and BoardRoll in `lean` are overwritten below.
    /// </summary>
    static Clip Carve(int side, Pose lean)
    {
        var knees = lean with
        {
            Thighs = (44, 50),
            Knees = (74, 82),
            Feet = (28, 30),
            BoardYaw = 16 * side,
            BoardRoll = -24 * side,
            Wind = 80,
        };
        // The board swings back past level before it settles: to the right BoardRoll is -10, -24,
        // 8 and then the 1.5 of `low`.
        return Poses.Clip(
            .34f, Wrap.Once, (0, (knees with { BoardRoll = -10 * side }).Above()), (.12f, (knees with { Flutter = 20 }).Above()),
            (.24f, (low with { BoardYaw = -6 * side, BoardRoll = 8 * side, Hover = 2 }).Above()), (.34f, low.Above()));
    }

    /// <summary>The board lies across the roof.</summary>
    static readonly Pose across = low with
    {
        Hover = .9f,
        BoardYaw = 72,
        HipYaw = 92,
        Twist = 40,
        HeadYaw = -34,
        Lean = 14,
        ArmsOut = (96, 92),
        Elbows = 10,
        Knees = (56, 62),
        Thighs = (38, 43),
        Feet = (18, 19),
    };

    /// <summary>
    /// Sways a little around `across`, with BoardYaw between 72 and 78.
    /// </summary>
    public static Clip Grind() =>
        Poses.Clip(
            .8f, Wrap.Loop, (0, across.Above()),
            (.4f, (across with { BoardYaw = 78, HipRoll = 4, ArmsOut = (84, 106), Flutter = -12 }).Above()));

    /// <summary>
    /// The board turns too far and comes back: BoardYaw is 20, 90 and then the 72 of `across`,
    /// while Hover dips to .5 on impact.
    /// </summary>
    public static Clip GrindLand() =>
        Poses.Clip(
            .3f, Wrap.Once, (0, (deep with { Hover = .8f, BoardYaw = 20 }).Above()),
            (.12f, (deep with { Hover = .5f, BoardYaw = 90, HipYaw = 100, Twist = 50, ArmsOut = 96 }).Above()), (.3f, across.Above()));
}
