/*
 * Builds the two one-shot clips for running into things, each a list of timed poses given to
 * Poses.Clip. Stumble begins and ends on RunClips.Start, so the run can go on after it. Crash has
 * no way back: it ends sitting on the ground and must be followed by something that fits that.
 */
using Art;

namespace Laneway;

/// <summary>What goes wrong on the tracks.</summary>
static class HitClips
{
    /// <summary>Arms flail for balance; the legs may run on below.</summary>
    public static Clip Stumble() =>
        Poses.Clip(
            .6f, Wrap.Once,
            (0, RunClips.Start),
            (.1f, new Pose
            {
                Lean = 40, HeadPitch = -24, Arms = (96, 60), ArmsOut = (46, 62), Elbows = (30, 24), Thighs = (56, -30), Knees = (64, 50),
                Feet = (8, -30), Wind = 100, Flutter = -24,
            }.Above()),
            (.26f, new Pose
            {
                Lean = 34, Twist = 14, HeadPitch = -22, Arms = (-40, 96), ArmsOut = (70, 40), Elbows = (24, 40), Thighs = (-26, 58),
                Knees = (48, 60), Feet = (-26, 8), Wind = 84, Flutter = 22,
            }.Above()),
            (.42f, new Pose
            {
                Lean = 22, Twist = -12, HeadPitch = -14, Arms = (56, -36), ArmsOut = (44, 46), Elbows = (60, 60), Thighs = (44, -24),
                Knees = (34, 62), Feet = (10, -28), Wind = 76, Flutter = -10,
            }.Above()),
            (.6f, RunClips.Start));

    /// <summary>Straight into something: thrown back, down on the seat, legs in the air, stars before the eyes.</summary>
    public static Clip Crash()
    {
        // The pose for the last three keys; they change only what still moves after the fall.
        var seated = new Pose
        {
            HipPitch = -14, Lean = 10, HeadPitch = 16, HeadRoll = 10, Arms = (-34, -30), ArmsOut = (30, 34), Elbows = 14, Thighs = (84, 72),
            ThighsOut = (16, 20), Knees = (24, 34), Feet = (6, 0), Wind = 20,
        };
        // Ahead goes from 0 to -1.6, -3.4 and -3.6 and then stays: he is thrown back, slides a
        // little and sits. HeadRoll swings from 10 to -12 and back to 10 meanwhile, so the head
        // still reels when the body is at rest.
        return Poses.Clip(
            .95f, Wrap.Once,
            (0, new Pose
            {
                Lean = -8, HeadPitch = 22, Arms = (80, 88), ArmsOut = 40, Elbows = 40, Thighs = (40, -8), Knees = (50, 20),
                Feet = (10, -10), Wind = 10, Flutter = 30,
            }.Above()),
            (.16f, new Pose
            {
                Ahead = -1.6f, HipPitch = -24, Lean = -14, HeadPitch = 34, Arms = (104, 96), ArmsOut = (50, 44), Elbows = 18,
                Thighs = (78, 54), ThighsOut = 12, Knees = (18, 36), Feet = 16, Wind = -30, Flutter = -20,
            }.Above(1.5f)),
            (.4f, (seated with { Ahead = -3.4f, HipPitch = -30, Thighs = (100, 92), Wind = 70 }).Above()),
            (.6f, (seated with { Ahead = -3.6f, HeadRoll = -12 }).Above()),
            (.95f, (seated with { Ahead = -3.6f }).Above()));
    }
}
