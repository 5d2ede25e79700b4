/*
 * Makes the run and its variants from a table of eight leg positions. `Stride` turns a row into a
 * whole pose, with arms, hips and cloth following sines of the key; the variants change that pose
 * with `with`, and `Cycle` spreads the eight results over the length of a loop. `Stride` and
 * `Start` are also used by clips elsewhere to begin, end or keep time with the run, so a change to
 * the table or to `Stride` shows in those too.
 */
using Art;

namespace Laneway;

/// <summary>On two legs.</summary>
static class RunClips
{
    /// <summary>
    /// Eight keys, so .07 from one to the next. `Cheer` takes twice this length to fit two whole
    /// cycles.
    /// </summary>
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

    /// <summary>
    /// The same pose as the key at 0 of `Chase`, so that a clip ending on it meets the loop without
    /// a jump.
    /// </summary>
    public static Pose ChaseStart => Reaching(0);

    public static Clip Run() => Poses.Clip(Length, Wrap.Loop, Cycle(Stride));

    /// <summary>Head down, arms streaming behind.</summary>
    public static Clip Dash()
    {
        const float Fast = .4f;
        // The same eight strides in .4 instead of .56, which makes the legs 1.4 times as fast.
        return Poses.Clip(Fast, Wrap.Loop, Cycle(Rushing, Fast));

        static Pose Rushing(int key)
        {
            // One sway for each cycle: at key 0 it is 8 and the arms are at (-80, -64), at key 4
            // it is -8 and they have changed places.
            var swing = 8 * MathF.Cos(key * MathF.PI / 4);
            return Stride(key) with
            {
                Lean = 34,
                Twist = -.6f * swing,
                HeadPitch = -30,
                Arms = (-72 - swing, -72 + swing),
                ArmsOut = (34, 34),
                Elbows = 10,
                ArmsTwist = 0,
                Wind = 104,
            };
        }
    }

    /// <summary>In super shoes every stride is a leap.</summary>
    public static Clip Bound()
    {
        const float Slow = .68f;
        return Poses.Clip(Slow, Wrap.Loop, Cycle(Leaping, Slow));

        static Pose Leaping(int key)
        {
            // The lift below comes on top of the height in the table and repeats every four keys,
            // once for each foot: about .17 at key 1 and 1.63 at key 3.
            var stride = Stride(key);
            // lowest when a foot is below him, highest when both are in the air
            var lift = .9f - .9f * MathF.Cos((key - 1.4f) * MathF.PI / 2);
            return stride with
            {
                Height = stride.Height + lift,
                Lean = 9,
                Arms = (1.25f * stride.Arms.Left, 1.25f * stride.Arms.Right),
                ArmsOut = 34,
                Flutter = 1.8f * stride.Flutter,
            };
        }
    }

    /// <summary>Both fists go up while the legs run on.</summary>
    public static Clip Cheer()
    {
        const float Time = 2 * Length;
        // Sixteen keys, .07 apart as in `Run`, so the legs keep their pace through two cycles.
        var cycle = Enumerable.Range(0, 16).Select(key => (Time * key / 16, Cheering(key))).ToArray();
        // A clip that plays once needs its own last key; `Start` is also what key 16 would come
        // to.
        return Poses.Clip(Time, Wrap.Once, [.. cycle, (Time, Start)]);

        static Pose Cheering(int key)
        {
            var stride = Stride(key % 8);
            // How far the cheer replaces the run: 0, 1/3 and 2/3 at keys 0 to 2, 1 from key 3 to
            // 13, then down again to 1/3 at key 15. Division by `3f` keeps the fractions.
            var share = Math.Clamp(Math.Min(key, 16 - key) / 3f, 0, 1);
            // Two keys up, two keys down: the arms go between 158 and 132 while the elbows go
            // between 20 and 72.
            var pump = key % 4 < 2 ? 0 : 26;
            // The starting values 13, -9 and 26 repeat those in `Stride`; if they differ, the clip
            // no longer begins on the pose of the run.
            return stride with
            {
                Lean = float.Lerp(13, 0, share),
                HeadPitch = float.Lerp(-9, -16, share),
                Arms = (float.Lerp(stride.Arms.Left, 158 - pump, share), float.Lerp(stride.Arms.Right, 158 - pump, share)),
                ArmsOut = float.Lerp(26, 24, share),
                Elbows = (float.Lerp(stride.Elbows.Left, 20 + 2 * pump, share), float.Lerp(stride.Elbows.Right, 20 + 2 * pump, share)),
            };
        }
    }

    /// <summary>On planks that float: small steps, arms out, never quite in balance.</summary>
    public static Clip Balance()
    {
        const float Time = .9f;
        return Poses.Clip(Time, Wrap.Loop, Cycle(Wavering, Time));

        static Pose Wavering(int key)
        {
            // Hips and back lean against each other: at key 2 HipRoll is 6, Bend is -9 and the
            // arms are out at (98, 58).
            var (sin, cos) = MathF.SinCos(key * MathF.PI / 4);
            var stride = Stride(key);
            // The legs are scaled down, so the height from the table no longer belongs to them;
            // `Above` comes last, on the finished pose.
            return (stride with
            {
                HipRoll = 6 * sin,
                Lean = 8,
                Bend = -9 * sin,
                Twist = -5 * cos,
                HeadRoll = 6 * sin,
                HeadPitch = 4,
                Arms = 6,
                ArmsOut = (78 + 20 * sin, 78 - 20 * sin),
                Elbows = 16,
                Thighs = (.55f * stride.Thighs.Left, .55f * stride.Thighs.Right),
                ThighsOut = 9,
                Knees = (12 + .6f * stride.Knees.Left, 12 + .6f * stride.Knees.Right),
                Wind = 50,
            }).Above();
        }
    }

    /// <summary>Both arms stretched out to catch someone.</summary>
    public static Clip Chase() => Poses.Clip(Length, Wrap.Loop, Cycle(Reaching));

    /// <summary>
    /// Fixed arms replace the swinging ones, while legs, hips and height still come from `Stride`.
    /// </summary>
    static Pose Reaching(int key) => Stride(key) with { Lean = 17, Arms = (84, 112), ArmsOut = (18, 10), Elbows = (26, 14) };

    /// <summary>
    /// The last key is at 7/8 of the length. None is set at the end, since that moment is key 0 of
    /// the next round.
    /// </summary>
    static (float, Pose)[] Cycle(Func<int, Pose> pose, float length = Length) =>
        [.. Enumerable.Range(0, 8).Select(key => (length * key / 8, pose(key)))];

    /// <summary>One of the eight moments of a cycle.</summary>
    public static Pose Stride(int key)
    {
        // `key` must be 0 to 7, or the index throws; `Cheer`, which counts to 15, takes the
        // remainder first.
        var left = keys[key];
        // Key 6 gives row 2 for the right leg. Height is read from the left row only, which works
        // because the heights repeat after four rows; change them in pairs.
        var right = keys[(key + 4) % 8];
        // One turn for each cycle, 45 degrees a key. At key 0 the arms are at (-56, 44) while the
        // left thigh is ahead, so arm and leg of one side swing against each other.
        var (sin, cos) = MathF.SinCos(key * MathF.PI / 4);
        // Two turns for each cycle, once for each step. The sine drives `Wind` and the cosine
        // `Flutter`, which runs -16, 0, 16, 0.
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
