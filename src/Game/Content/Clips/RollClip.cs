using Art;

namespace Laneway;

/// <summary>Head over heels under a barrier.</summary>
static class RollClip
{
    const float Length = .7f;
    const int Steps = 12;

    // from the hips of the ball to its middle
    const float Up = .55f;
    const float Ahead = 1.75f;

    static readonly Pose ball = new()
    {
        Lean = 94, HeadPitch = 38, Arms = (74, 70), ArmsOut = 10, Elbows = (92, 96), ArmsTwist = -30, Thighs = (112, 106), ThighsOut = 8,
        Knees = (138, 134), Feet = -20,
    };

    public static Clip Roll() =>
        Poses.Clip(
            Length, Wrap.Once,
            [
                .. Enumerable.Range(0, Steps).Select(i => (Length * .82f * i / (Steps - 1), Turned(ball, 340f * i / (Steps - 1) - 10))),
                (Length, RunClips.Start with { HipPitch = 360 }),
            ]);

    /// <summary>A ball in the air, its middle so far above that of a standing body.</summary>
    public static Pose Tumbling(float angle, float height)
    {
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        return ball with { HipPitch = angle, Height = height - Up * cos + Ahead * sin, Ahead = -Up * sin - Ahead * cos + Ahead, Wind = 30 };
    }

    /// <summary>Turns about the middle of the ball, not about the hips, and stays on the ground.</summary>
    static Pose Turned(Pose pose, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        return (pose with { HipPitch = angle, Ahead = Up * -sin - Ahead * cos }).Above();
    }
}
