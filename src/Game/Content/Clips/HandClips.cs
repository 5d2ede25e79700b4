using Art;

namespace Laneway;

/// <summary>What one arm does while the rest runs on.</summary>
static class HandClips
{
    /// <summary>The magnet is held up beside the head, where it is seen from behind, and it pulls.</summary>
    public static Clip HoldMagnet()
    {
        var up = new Pose { Arms = 14, ArmsOut = 116, Elbows = 16 };
        return Poses.Clip(.5f, Wrap.Loop, (0, up), (.25f, up with { Arms = 22, ArmsOut = 126, Elbows = 10 }));
    }
}
