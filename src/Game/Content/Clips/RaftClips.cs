/*
 * Builds the clips for riding a raft, in which the board moves along with the rider: Hover,
 * BoardPitch, BoardRoll and BoardYaw sit in the same poses as the limbs. All are variations of
 * standing and crouching. GetOn, Land, Duck and Right end on standing, while Jump ends in the air.
 * Ride and Fall loop for as long as they are needed.
 */
using Art;

namespace Laneway;

/// <summary>On a raft: wide legs, and the water beneath is never still.</summary>
static class RaftClips
{
    /// <summary>
    /// Must stay above crouching, which copies it: static fields are set in the order they are
    /// written.
    /// </summary>
    static readonly Pose standing = new()
    {
        Hover = .9f, Lean = 12, HeadPitch = -8, Arms = (20, 10), ArmsOut = (64, 70), Elbows = 20, Thighs = (34, 20), ThighsOut = 24,
        Knees = (50, 40), Feet = (16, 20), Wind = 66, Flutter = 12,
    };

    /// <summary>
    /// Arms, ThighsOut and Wind come over from standing; the rest brings him down.
    /// </summary>
    static readonly Pose crouching = standing with
    {
        Hover = .2f,
        Lean = 34,
        HeadPitch = -22,
        Thighs = (80, 70),
        Knees = (112, 106),
        Feet = (32, 36),
        ArmsOut = 50,
    };

    /// <summary>
    /// Four keys a quarter apart. The roll goes 5, 0, -5, 0 and the pitch 0, -3, 0, 3, so the board
    /// circles rather than rocks, and Bend leans against the roll.
    /// </summary>
    public static Clip Ride() =>
        Poses.Clip(
            1.4f, Wrap.Loop, (0, (standing with { BoardRoll = 5, HipRoll = 4, Bend = -8, ArmsOut = (52, 84) }).Above()),
            (.35f, (standing with { BoardPitch = -3, Hover = 1.3f }).Above()),
            (.7f, (standing with { BoardRoll = -5, HipRoll = -4, Bend = 8, ArmsOut = (84, 52), Flutter = -12 }).Above()),
            (1.05f, (standing with { BoardPitch = 3, Hover = .7f }).Above()));

    /// <summary>
    /// He drops from 2 above, the board sinks to -1.2, comes up to 1.8 and settles at standing's
    /// .9.
    /// </summary>
    public static Clip GetOn() =>
        Poses.Clip(
            .5f, Wrap.Once, (0, (crouching with { Hover = -1, Arms = 60, ArmsOut = 80 }).Above(2)),
            (.16f, (crouching with { Hover = -1.2f, BoardPitch = 8 }).Above()),
            (.32f, (standing with { Hover = 1.8f, BoardPitch = -4 }).Above()),
            (.5f, standing.Above()));

    /// <summary>
    /// The bow lifts at .16 s with BoardPitch at -16. The last key is still up at 1.6, ready for a
    /// fall.
    /// </summary>
    public static Clip Jump() =>
        Poses.Clip(
            .5f, Wrap.Once, (0, (crouching with { BoardPitch = 6 }).Above()),
            (.16f, (standing with { BoardPitch = -16, Arms = 80 }).Above()),
            (.36f, (crouching with { Hover = 2, BoardPitch = -6, ArmsOut = 100, Lean = 16, HeadPitch = -10 }).Above()),
            (.5f, (crouching with { Hover = 1.6f, ArmsOut = 92, Lean = 16, HeadPitch = -10 }).Above()));

    /// <summary>
    /// The board stays tilted between 7 and 9; just the arms and a little roll move.
    /// </summary>
    public static Clip Fall() =>
        Poses.Clip(
            .6f, Wrap.Loop, (0, (standing with { BoardPitch = 7, ArmsOut = (96, 84) }).Above()),
            (.3f, (standing with { BoardPitch = 9, BoardRoll = 4, ArmsOut = (84, 96), Flutter = -12 }).Above()));

    /// <summary>
    /// Hover runs .2, -.6, 1.7, .9: the raft dips under the weight and bobs up before it rests.
    /// </summary>
    public static Clip Land() =>
        Poses.Clip(
            .36f, Wrap.Once, (0, (crouching with { BoardPitch = 6 }).Above()), (.1f, (crouching with { Hover = -.6f }).Above()),
            (.24f, (standing with { Hover = 1.7f }).Above()), (.36f, standing.Above()));

    public static Clip Duck()
    {
        // Folded almost flat, with Lean at 78 and the knees at 146 and 142.
        var flat = crouching with
        {
            Lean = 78,
            HeadPitch = 30,
            Arms = 80,
            ArmsOut = 16,
            Elbows = 60,
            Thighs = (126, 120),
            Knees = (146, 142),
            Feet = 20,
        };
        // BoardRoll goes 5, -4, 3, each swing smaller than the last, until he stands again.
        return Poses.Clip(.7f, Wrap.Once, (0, flat.Above()), (.14f, (flat with { BoardRoll = 5, HeadYaw = 16 }).Above()),
            (.34f, (flat with { BoardRoll = -4, HeadYaw = -14 }).Above()), (.54f, (flat with { BoardRoll = 3 }).Above()),
            (.7f, standing.Above()));
    }

    /// <summary>
    /// Turn already holds its last key, so nothing is added here.
    /// </summary>
    public static Clip Right() => Poses.Clip(.4f, Wrap.Once, Turn);

    /// <summary>
    /// The last key is mirrored with the others, so this ends on the mirror image of standing.
    /// </summary>
    public static Clip Left() => Poses.Clip(.4f, Wrap.Once, [.. Turn.Select(static key => (key.Time, key.Pose.Mirrored()))]);

    /// <summary>
    /// The board tips to -15 into the turn, swings over to 6 and levels out. Read anew by each
    /// caller, so the array isn't shared.
    /// </summary>
    static (float Time, Pose Pose)[] Turn =>
    [
        (0, (standing with { BoardRoll = -6 }).Above()),
        (.14f, (standing with
        {
            BoardYaw = 16, BoardRoll = -15, HipYaw = 14, HipRoll = -14, Bend = -12, Twist = 20, ArmsOut = (96, 30), Thighs = (46, 40),
            Knees = (72, 70), Feet = (24, 28), Flutter = 20,
        }).Above()),
        (.28f, (standing with { BoardYaw = -5, BoardRoll = 6, Bend = 6, Hover = 1.3f }).Above()),
        (.4f, standing.Above()),
    ];
}
