/*
 * Makes the clips for getting onto a wall, running along it and leaving it. Poses are written as
 * if he stood upright, and `OnWall` tilts them about the feet. The key lists are for a wall on the
 * left; the clips for the right pass them through `Mirrored`.
 */
using Art;

namespace Laneway;

/// <summary>Along a wall on the left, which is <see cref="Wall"/> away from where he would stand.</summary>
static class WallClips
{
    const float Wall = 2.8f;
    const float Slope = 52;

    /// <summary>
    /// `Height` must be set before the call, as it counts along the tilted body; `Aside` is
    /// overwritten.
    /// </summary>
    static Pose OnWall(Pose pose, float slope = Slope)
    {
        var (sin, cos) = MathF.SinCos(slope * MathF.PI / 180);
        // The distance from the feet to the hips, which is the arm of the tilt.
        var legs = Skeleton.HipHeight + pose.Height;
        // The feet stay at -Wall and the hips move round them. With slope 0 only Aside changes, to
        // -2.8.
        return pose with { HipRoll = pose.HipRoll - slope, Aside = sin * legs - Wall, Height = cos * legs - Skeleton.HipHeight };
    }

    /// <summary>
    /// Tilted by 26, half of `Slope`, as a step between ground and wall. `End` replaces its Aside,
    /// Height and HipRoll afterwards, so there the tilt no longer counts.
    /// </summary>
    static Pose Leap => OnWall(
        new Pose
        {
            Lean = 12, Bend = 16, HeadPitch = -10, HeadYaw = -16, Arms = (60, 20), ArmsOut = (60, 96), Elbows = (30, 12),
            Thighs = (64, -20), ThighsOut = (16, 6), Knees = (60, 34), Feet = (10, -30), Wind = 60, WindSide = 40,
        },
        26);

    /// <summary>Feet first at the wall.</summary>
    static (float, Pose)[] Start =>
    [
        (0, RunClips.Start with { Lean = 20, HipRoll = 8 }),
        (.12f, Leap),
        (.24f, OnWall(RunClips.Stride(1) with { Height = -.7f, Lean = 20, Bend = 14, ArmsOut = (30, 70) }, Slope + 8)),
        (.34f, Running(2)),
    ];

    /// <summary>He pushes himself off, arms wide.</summary>
    static (float, Pose)[] End =>
    [
        (0, OnWall(RunClips.Start with { Height = -.8f, Lean = 24 })),
        (.14f, Leap with { Aside = 1.5f, HipRoll = -8, Height = .8f, Arms = (96, 60), ArmsOut = (70, 84), Thighs = (30, -34) }),
        (.34f, new() { Lean = 8, HeadPitch = 4, Arms = 30, ArmsOut = 74, Elbows = 30, Thighs = (40, 14), Knees = (40, 46), Wind = 90 }),
    ];

    /// <summary>
    /// The right arm goes 70, 62, 54, 62, one swing for each step.
    /// </summary>
    static Pose Running(int key) =>
        OnWall(
            RunClips.Stride(key) with
            {
                Lean = 16,
                Bend = 18,
                HeadYaw = 8,
                HeadRoll = 16,
                ArmsOut = (34, 62 + 8 * MathF.Cos(key * MathF.PI / 2)),
                Wind = 80,
                WindSide = 50,
            });

    public static Clip StartLeft() => Poses.Clip(.34f, Wrap.Once, Start);

    public static Clip StartRight() => Poses.Clip(.34f, Wrap.Once, Mirrored(Start));

    public static Clip Left() => Poses.Clip(.46f, Wrap.Loop, Run);

    public static Clip Right() => Poses.Clip(.46f, Wrap.Loop, Mirrored(Run));

    public static Clip EndLeft() => Poses.Clip(.34f, Wrap.Once, End);

    public static Clip EndRight() => Poses.Clip(.34f, Wrap.Once, Mirrored(End));

    /// <summary>
    /// Eight keys, .0575 apart; the .46 here must equal the length in `Left` and `Right`.
    /// </summary>
    static (float, Pose)[] Run => [.. Enumerable.Range(0, 8).Select(key => (.46f * key / 8, Running(key)))];

    static (float, Pose)[] Mirrored((float Time, Pose Pose)[] keys) => [.. keys.Select(static key => (key.Time, key.Pose.Mirrored()))];
}
