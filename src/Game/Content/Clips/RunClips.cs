using Art;

namespace Laneway;

/// <summary>On two legs.</summary>
static class RunClips
{
    const float Length = .56f;

    // one leg and the height of the hips; the other leg is half a cycle later
    static readonly (float Thigh, float Knee, float Foot, float Height)[] keys =
    [
        (38, 12, 12, .1f),
        (14, 34, 16, -.17f),
        (-14, 20, 22, -.05f),
        (-36, 14, -30, .24f),
        (-28, 72, -32, .1f),
        (14, 112, -20, -.17f),
        (48, 92, 0, -.05f),
        (60, 48, 10, .24f),
    ];

    /// <summary>Where other clips hand over to the run.</summary>
    public static Pose Start => Stride(0);

    public static Pose ChaseStart => Reaching(0);

    public static Clip Run() => Poses.Clip(Length, Wrap.Loop, Cycle(Stride));

    /// <summary>Both arms stretched out to catch someone.</summary>
    public static Clip Chase() => Poses.Clip(Length, Wrap.Loop, Cycle(Reaching));

    static Pose Reaching(int key) => Stride(key) with { Lean = 17, Arms = (84, 112), ArmsOut = (18, 10), Elbows = (26, 14) };

    static (float, Pose)[] Cycle(Func<int, Pose> pose) => [.. Enumerable.Range(0, 8).Select(key => (Length * key / 8, pose(key)))];

    static Pose Stride(int key)
    {
        var (left, right) = (keys[key], keys[(key + 4) % 8]);
        var (sin, cos) = MathF.SinCos(key * MathF.PI / 4);
        var (flutter, wave) = MathF.SinCos(key * MathF.PI / 2);
        return new()
        {
            Height = left.Height,
            HipYaw = 8 * cos,
            HipRoll = 3 * sin,
            Lean = 13,
            Twist = -13 * cos,
            HeadPitch = -9,
            Arms = (-50 * cos - 6, 50 * cos - 6),
            ArmsOut = 26,
            ArmsTwist = -14,
            Elbows = (92 - 14 * cos, 92 + 14 * cos),
            Thighs = (left.Thigh, right.Thigh),
            Knees = (left.Knee, right.Knee),
            Feet = (left.Foot, right.Foot),
            Wind = 72 + 9 * flutter,
            Flutter = -16 * wave,
        };
    }
}
