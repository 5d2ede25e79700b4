using Art;

namespace Laneway;

/// <summary>Up, down and on again; how long the fall takes is the run's affair.</summary>
static class JumpClips
{
    static readonly Pose push = new Pose
    {
        Lean = 20, HeadPitch = -12, Arms = (-50, -40), ArmsOut = 22, Elbows = 50, Thighs = (46, -22), Knees = (70, 22), Feet = (20, -32),
        Wind = 54, Flutter = 12,
    }.Above();

    static readonly Pose rise = new()
    {
        Lean = 2, HeadPitch = -10, Arms = (70, 100), ArmsOut = (38, 40), Elbows = (40, 30), Thighs = (78, -28), Knees = (88, 30),
        Feet = (-10, -38), Wind = 38, Flutter = -10,
    };

    static readonly Pose top = new()
    {
        Height = .2f, Lean = 10, HeadPitch = -4, Arms = (40, 30), ArmsOut = (74, 78), Elbows = 34, Thighs = (84, 40), Knees = (104, 98),
        Feet = (-16, -26), Wind = 84, Flutter = 16,
    };

    static readonly Pose reach = new()
    {
        Lean = 6, HeadPitch = 10, Arms = (20, -10), ArmsOut = 62, Elbows = 40, Thighs = (40, 10), Knees = (24, 30), Feet = (6, -10),
        Wind = 120, Flutter = 10,
    };

    static readonly Pose touch = new Pose
    {
        Lean = 22, HeadPitch = -10, Arms = (-26, 10), ArmsOut = 40, Elbows = 60, Thighs = (62, 34), Knees = (92, 78), Feet = (30, 34),
        Wind = 96, Flutter = -30,
    }.Above();

    /// <summary>Push, rise, top.</summary>
    public static Clip Jump() => Poses.Clip(.5f, Wrap.Once, (0, push), (.14f, rise), (.36f, top), (.5f, top with { Wind = 92 }));

    /// <summary>Reaching for the ground, with arms that row for balance.</summary>
    public static Clip Fall() =>
        Poses.Clip(
            .5f, Wrap.Loop,
            (0, reach),
            (.25f, reach with { Arms = (-14, 22), ArmsOut = (70, 56), Thighs = (30, 20), Knees = (32, 22), Wind = 112, Flutter = -12 }));

    public static Clip Land() =>
        Poses.Clip(.26f, Wrap.Once, (0, touch), (.08f, (touch with { Lean = 28 }).Above()), (.26f, RunClips.Start));
}
