using Art;

namespace Laneway;

/// <summary>The end of a chase.</summary>
static class CatchClips
{
    /// <summary>The guard lunges and holds on.</summary>
    public static Clip Catch()
    {
        var hold = new Pose
        {
            Lean = 16, HeadPitch = 6, Arms = (62, 66), ArmsOut = (14, 12), Elbows = (40, 36), ArmsTwist = -24, Thighs = (44, -12),
            Knees = (50, 18), Feet = (8, 0), Wind = 12,
        };
        return Poses.Clip(
            .8f, Wrap.Once,
            (0, RunClips.ChaseStart),
            (.22f, new Pose
            {
                Ahead = .8f, Lean = 38, HeadPitch = -22, Arms = (112, 118), ArmsOut = (30, 26), Elbows = 6, Thighs = (66, -34),
                Knees = (58, 24), Feet = (-6, -34), Wind = 90, Flutter = 20,
            }.Above()),
            (.4f, hold.Above()),
            (.58f, (hold with { Lean = 8, HeadRoll = 8, HipRoll = 3 }).Above()),
            (.8f, hold.Above()));
    }

    /// <summary>The runner hangs by the collar and kicks.</summary>
    public static Clip Caught()
    {
        var hang = new Pose
        {
            Height = .9f, Lean = 12, HeadPitch = 14, Arms = (20, 34), ArmsOut = (44, 38), Elbows = 40, Thighs = (34, 4), Knees = (30, 52),
            Feet = -24, Wind = 4, Flutter = 10,
        };
        return Poses.Clip(
            .7f, Wrap.Loop, (0, hang), (.35f, hang.Mirrored() with { HeadRoll = 8 }));
    }
}
