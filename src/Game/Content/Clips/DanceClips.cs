using Art;

namespace Laneway;

/// <summary>Dances of eight steps, all to the same beat, so that any of them goes with any tune.</summary>
static class DanceClips
{
    /// <summary>Seconds from step to step.</summary>
    const float Beat = .3f;

    static readonly Pose loose = new() { Lean = 2, Thighs = 8, ThighsOut = 12, Knees = 16, Flutter = 12 };

    /// <summary>One hand points to the sky, the other rests on the hip.</summary>
    public static Clip Disco()
    {
        var point = loose with
        {
            HipRoll = 10, HipYaw = -8, Bend = -12, HeadRoll = -8, HeadYaw = 20, HeadPitch = -10, Arms = (-14, 20), ArmsOut = (46, 142),
            Elbows = (88, 4), ArmsTwist = (-62, 0), Thighs = (20, 2), Knees = (40, 4), Feet = (-18, 0),
        };
        var down = point with { Arms = (-14, 50), ArmsOut = (46, -14), Elbows = (88, 26), HeadPitch = 8, HeadYaw = -14, Bend = 8 };
        return Eight(point, down, point, down, point.Mirrored(), down.Mirrored(), point.Mirrored(), down.Mirrored());
    }

    /// <summary>Knees together, hips and elbows swing against each other, down and up again.</summary>
    public static Clip Twist()
    {
        float[] depths = [6, 20, 40, 56, 56, 40, 20, 6];
        return Steps([.. depths.Select(static (depth, i) => (i % 2 == 0 ? Turned(depth) : Turned(depth).Mirrored(), 0f))]);

        static Pose Turned(float depth) =>
            loose with
            {
                HipYaw = 26, Twist = -24, Lean = 6 + depth * .3f, HeadPitch = -4 - depth * .2f, Arms = (50, -20), ArmsOut = 22, Elbows = 84,
                Thighs = 6 + depth * .6f, ThighsOut = 6, Knees = 12 + depth * 1.2f, Feet = depth * .3f,
            };
    }

    /// <summary>Arms and legs fly open, a leap each time.</summary>
    public static Clip Stars()
    {
        var open = loose with
        {
            Lean = -4, HeadPitch = -12, Arms = 8, ArmsOut = 138, Elbows = 8, Thighs = 0, ThighsOut = 30, Knees = 6, Feet = -24,
        };
        var shut = loose with
        {
            Lean = 10, HeadPitch = 4, Arms = 20, ArmsOut = 16, Elbows = 40, Thighs = 22, ThighsOut = 4, Knees = 42, Feet = 18,
        };
        return Steps((shut, 0), (open, 2.4f), (shut, 0), (open, 2.4f), (shut, 0), (open, 3.4f), (shut, 0), (open, 2.4f));
    }

    /// <summary>Straight arms swing to one side, the hips to the other.</summary>
    public static Clip Swing()
    {
        var left = loose with
        {
            Aside = 1, HipRoll = 8, Bend = 6, HeadRoll = -6, Arms = (14, 26), ArmsOut = (52, -34), Elbows = 6, Thighs = (12, 2),
            Knees = (24, 4),
        };
        var behind = left with { Arms = (-16, 30) };
        return Eight(left, behind.Mirrored(), left, left.Mirrored(), behind, left.Mirrored(), left, behind.Mirrored());
    }

    /// <summary>Thumbs under the arms, and the elbows flap.</summary>
    public static Clip Chicken()
    {
        var up = loose with
        {
            Lean = 12, HeadPitch = -16, Arms = 0, ArmsOut = 82, Elbows = 142, ArmsTwist = -60, Thighs = 24, ThighsOut = 24, Knees = 44,
            Feet = 16,
        };
        var down = up with { Lean = 4, HeadPitch = 10, ArmsOut = 22, Thighs = 10, Knees = 18, Feet = 6 };
        return Eight(up, down, up, down, up with { HipYaw = 24, Twist = 24 }, down, up with { HipYaw = -24, Twist = -24 }, down);
    }

    /// <summary>A leg flies up, then the other, and the arms keep the balance.</summary>
    public static Clip Kicks()
    {
        var kick = loose with
        {
            Lean = -10, HeadPitch = 4, Arms = 0, ArmsOut = (86, 74), Elbows = 10, Thighs = (-4, 84), ThighsOut = 4,
            Knees = (4, 8), Feet = (0, -20),
        };
        var bob = loose with { Lean = 8, Arms = 10, ArmsOut = 60, Elbows = 30, Thighs = 16, ThighsOut = 5, Knees = 32, Feet = 12 };
        return Steps((bob, 0), (kick, .6f), (bob, 0), (kick.Mirrored(), .6f), (bob, 0), (kick, .6f), (bob, 0), (kick.Mirrored(), .6f));
    }

    /// <summary>Both palms push the sky up.</summary>
    public static Clip Roof()
    {
        var low = loose with
        {
            Lean = 6, HeadPitch = -14, Arms = 96, ArmsOut = 34, Elbows = 92, Thighs = 26, ThighsOut = 16, Knees = 48, Feet = 18,
        };
        var high = loose with { Lean = -6, HeadPitch = -20, Arms = 10, ArmsOut = 152, Elbows = 8, Thighs = 0, Knees = 2, Feet = -16 };
        var lean = high with { Bend = 14, HipRoll = 8 };
        var other = high with { Bend = -14, HipRoll = -8 };
        return Eight(low, lean, low, other, low, lean, low, other);
    }

    /// <summary>Holds out with both hands what he has brought.</summary>
    public static Clip Give()
    {
        var bow = loose with { Lean = 14, HeadPitch = 2, Arms = 40, ArmsOut = 8, Elbows = 70, Thighs = 18, Knees = 34, Feet = 12 };
        var reach = loose with
        {
            Lean = 4, HeadPitch = -8, Arms = 84, ArmsOut = 4, Elbows = 14, Thighs = (10, -8), ThighsOut = 8, Knees = (14, 10),
        };
        return Poses.Clip(.7f, Wrap.Once, (0, bow.Above()), (.22f, reach.Above(.3f)), (.7f, (reach with { Lean = 7 }).Above()));
    }

    static Clip Eight(params Pose[] steps) => Steps([.. steps.Select(static (step, i) => (step, i % 4 == 3 ? .5f : 0))]);

    static Clip Steps(params IReadOnlyList<(Pose Pose, float Height)> steps) =>
        Poses.Clip(Beat * steps.Count, Wrap.Loop, [.. steps.Select(static (step, i) => (Beat * i, step.Pose.Above(step.Height)))]);
}
