using Art;

namespace Laneway;

/// <summary>What one arm does while the rest runs on.</summary>
static class HandClips
{
    /// <summary>The magnet is held up, and it pulls.</summary>
    public static Clip HoldMagnet()
    {
        var up = new Pose { Arms = 128, ArmsOut = 16, Elbows = 34 };
        return Poses.Clip(.5f, Wrap.Loop, (0, up), (.25f, up with { Arms = 136, ArmsOut = 20, Elbows = 26 }));
    }
}
