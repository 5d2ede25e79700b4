using Art;

namespace Laneway;

/// <summary>High above the tracks: with the flypack, and thrown up by a spring.</summary>
static class FlyClips
{
    static readonly Pose flying = new()
    {
        Height = 1, HipPitch = 54, Lean = 4, HeadPitch = -46, Arms = (20, 10), ArmsOut = (66, 142), Elbows = (16, 4), Thighs = (-2, 26),
        ThighsOut = 7, Knees = (10, 56), Feet = -46, Wind = 30, Flutter = 18,
    };

    /// <summary>One arm ahead, the other as a wing.</summary>
    public static Clip Fly() =>
        Poses.Clip(
            1.3f, Wrap.Loop, (0, flying),
            (.65f, flying with
            {
                Height = 1.7f,
                HipPitch = 50,
                HipRoll = 5,
                Bend = -5,
                Thighs = (8, 16),
                Knees = (26, 40),
                Wind = 24,
                Flutter = -12,
            }));

    public static Clip FlyLeft() => Poses.Clip(.45f, Wrap.Once, Mirrored(Bank(flying)));

    public static Clip FlyRight() => Poses.Clip(.45f, Wrap.Once, Bank(flying));

    static readonly Pose rising = new()
    {
        Height = .6f, HipPitch = 6, Lean = -6, HeadPitch = -20, Arms = 10, ArmsOut = (140, 148), Elbows = 6, Thighs = (-6, 12),
        ThighsOut = 4, Knees = (12, 40), Feet = -44, Wind = 8, Flutter = -14,
    };

    /// <summary>Straight up like a rocket, feet together and the arms thrown up beside the head: behind it nobody would see them.</summary>
    public static Clip Spring() =>
        Poses.Clip(
            .9f, Wrap.Loop, (0, rising),
            (.45f, rising with { HipRoll = 4, ArmsOut = (150, 136), Thighs = (10, -4), Knees = (36, 14), Flutter = 14 }));

    /// <summary>At the top he swims in the air.</summary>
    public static Clip SpringFall()
    {
        var swimming = new Pose
        {
            Height = .8f, HipPitch = 30, Lean = -6, HeadPitch = -16, Arms = (40, 10), ArmsOut = (118, 70), Elbows = (10, 24),
            Thighs = (50, -14), ThighsOut = 14, Knees = (50, 30), Feet = -30, Wind = 110, Flutter = 16,
        };
        return Poses.Clip(1, Wrap.Loop, (0, swimming), (.5f, swimming.Mirrored() with { HipPitch = 24, Flutter = -16 }));
    }

    public static Clip SpringLeft() => Poses.Clip(.45f, Wrap.Once, Mirrored(Bank(rising)));

    public static Clip SpringRight() => Poses.Clip(.45f, Wrap.Once, Bank(rising));

    /// <summary>Into the turn with the arms as wings, a little too far, and back.</summary>
    static (float, Pose)[] Bank(Pose pose)
    {
        var wings = pose with { Arms = 20, ArmsOut = (86, 70), Elbows = 8, ThighsOut = 12 };
        return
        [
            (0, wings with { HipRoll = -14 }),
            (.14f, wings with { HipRoll = -40, HipYaw = 12, Twist = 14, Bend = -10, HeadRoll = 14, Flutter = 24 }),
            (.32f, wings with { HipRoll = 8, ArmsOut = (60, 70), Flutter = -16 }),
            (.45f, pose),
        ];
    }

    static (float, Pose)[] Mirrored((float Time, Pose Pose)[] keys) => [.. keys.Select(static key => (key.Time, key.Pose.Mirrored()))];
}
