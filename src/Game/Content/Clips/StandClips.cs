/*
 * Makes the loops of a figure that stands, as variations of `Ease`. A stance changes mainly the
 * arms and goes to `Breathing`, which adds the second key; `Wave` sets its own two keys instead.
 */
using Art;

namespace Laneway;

/// <summary>At ease on the platform.</summary>
static class StandClips
{
    const float Breath = 2.4f;

    public static readonly Pose Ease = new()
    {
        HipRoll = 4, Lean = -2, HeadPitch = 2, HeadYaw = 6, HeadRoll = -5, Arms = (-8, 16), ArmsOut = (14, 34), Elbows = (16, 84),
        ArmsTwist = (0, -42), Thighs = (2, 6), ThighsOut = (9, 7), Knees = (3, 12), Feet = (1, 6),
    };

    public static Clip Idle() => Breathing(Ease);

    /// <summary>Hands on hips.</summary>
    public static Clip Proud() => Breathing(Ease with { Arms = -14, ArmsOut = 46, Elbows = 88, ArmsTwist = -62 });

    /// <summary>Arms crossed.</summary>
    public static Clip Cool() => Breathing(Ease with { HeadRoll = 6, Arms = 44, ArmsOut = 4, Elbows = (96, 92), ArmsTwist = -50 });

    /// <summary>The guard shows his paddle.</summary>
    public static Clip Signal() => Breathing(Ease with { Arms = (-14, 0), ArmsOut = (46, 26), Elbows = (88, 96), ArmsTwist = (-62, 58) });

    public static Clip Wave()
    {
        // `Above` is applied once, here; the second key is copied from the result and keeps its
        // place over the ground.
        var hello = (Ease with { Arms = (-6, 0), ArmsOut = (14, 142), Elbows = (14, 38), ArmsTwist = 0, HeadRoll = 5 }).Above();
        return Poses.Clip(
            .8f, Wrap.Loop,
            (0, hello),
            (.4f, hello with { ArmsOut = (16, 166), Elbows = (16, 20), HeadRoll = -3, Lean = -3, Flutter = 8 }));
    }

    /// <summary>The chest rises, the weight shifts a little, loose cloth sways.</summary>
    static Clip Breathing(Pose pose)
    {
        // Lean, HipRoll and HeadPitch are changed relative to the stance, so each keeps its
        // character: `Ease` goes from Lean -2 to -4.4.
        var full = pose with
        {
            Lean = pose.Lean - 2.4f,
            HipRoll = pose.HipRoll - 1.2f,
            HeadPitch = pose.HeadPitch + 2,
            Wind = 10,
            Flutter = 9,
        };
        // The full breath is at 1.08 of 2.4, so breathing in is a little quicker than breathing
        // out.
        return Poses.Clip(Breath, Wrap.Loop, (0, pose.Above()), (Breath * .45f, full.Above()));
    }
}
