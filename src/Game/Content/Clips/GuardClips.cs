/*
 * Builds the guard's one-shot clips as lists of timed poses, which Poses.Clip turns into a clip of
 * the given length. Shout, Jump, the two swerves and Duck close on RunClips.ChaseStart at exactly
 * the clip's length, so the chase can carry on from a known pose. Fly starts from that pose
 * instead and ends far up, and Sink neither starts nor ends there. Nothing is kept between calls:
 * the poses are built anew each time, partly by changing single values of RunClips.Stride.
 */
using Art;

namespace Laneway;

/// <summary>The guard on the tracks: heavier than whom he chases.</summary>
static class GuardClips
{
    /// <summary>
    /// Seconds for eight keys of RunClips.Stride, which makes .07 s from key to key in Shout.
    /// </summary>
    const float Stride = .56f;

    /// <summary>The paddle goes up: stop!</summary>
    public static Clip Shout()
    {
        // Two rounds of the eight stride keys. Shaking reads this too, to know how near the end it
        // is.
        const int Steps = 16;
        // Keys 0 to 15 lie .07 s apart, the last at 1.05 s. ChaseStart takes the place of key 16
        // at 1.12 s, so the clip doesn't end on a shaking pose.
        return Poses.Clip(
            2 * Stride, Wrap.Once,
            [.. Enumerable.Range(0, Steps).Select(i => (2 * Stride * i / Steps, Shaking(i))), (2 * Stride, RunClips.ChaseStart)]);

        // Takes the running pose for this key and replaces only lean, head and arms, so the legs
        // go on running under the shout.
        static Pose Shaking(int key)
        {
            // Fades the raised arm in and out: key 0 gives 0, key 1 a third, keys 3 to 13 the full
            // 1, and key 15 a third again. Without it the arm would jump at both ends.
            var share = Math.Clamp(Math.Min(key, Steps - key) / 3f, 0, 1);
            // The remainder starts the stride again at key 8, so the second round repeats keys 0
            // to 7.
            var run = RunClips.Stride(key % 8);
            // The sine goes through a quarter turn per key, so at full share the second arm's
            // ArmsOut runs 16, 38, 16, -6 over keys 4 to 7: that is the shake. At key 1 the share
            // of a third leaves about 19.
            return run with
            {
                Lean = 8,
                HeadPitch = -16,
                Arms = (84, float.Lerp(112, 168, share)),
                ArmsOut = (18, float.Lerp(10, 16 + 22 * MathF.Sin(key * MathF.PI / 2), share)),
                Elbows = (26, 14),
            };
        }
    }

    /// <summary>Both legs up, belly first, and down with a bounce.</summary>
    public static Clip Jump()
    {
        // The belly-first pose in the air, from which three keys are derived. These keep their own
        // height, while the take-off and the landing go through Above().
        var air = new Pose
        {
            Lean = -8, HeadPitch = 8, Arms = (70, 120), ArmsOut = (66, 50), Elbows = 26, Thighs = (70, 78), ThighsOut = 18,
            Knees = (96, 90), Feet = -10, Wind = 60, Flutter = 16,
        };
        // Knees go from 36 and 40 in the descent to 100 and 88 at .68 s, which is the bounce,
        // before ChaseStart at .8 s.
        return Poses.Clip(
            .8f, Wrap.Once,
            (0, new Pose { Lean = 34, HeadPitch = -20, Arms = -50, ArmsOut = 30, Thighs = (60, 10), Knees = (90, 60), Wind = 60 }.Above()),
            (.14f, air with { Thighs = (40, 10), Knees = (50, 40), Arms = 140 }), (.34f, air),
            (.58f, air with { Lean = 10, Thighs = (40, 20), Knees = (36, 40), Wind = 110 }),
            (.68f, new Pose
            {
                Lean = 30, HeadPitch = -16, Arms = 30, ArmsOut = 50, Thighs = (64, 50), Knees = (100, 88), Feet = 30, Wind = 100,
            }.Above()),
            (.8f, RunClips.ChaseStart));
    }

    /// <summary>
    /// Only the swerve is mirrored. ChaseStart is added afterwards as it is, so both directions end
    /// on the same pose.
    /// </summary>
    public static Clip Left() => Poses.Clip(.36f, Wrap.Once,
        [.. Swerve.Select(static key => (key.Time, key.Pose.Mirrored())), (.36f, RunClips.ChaseStart)]);

    /// <summary>
    /// Takes the keys of Swerve as they stand, since they are written for this side.
    /// </summary>
    public static Clip Right() => Poses.Clip(.36f, Wrap.Once, [.. Swerve, (.36f, RunClips.ChaseStart)]);

    /// <summary>
    /// Shared by Left and Right and built anew at each read. It stops at .26 s because both callers
    /// add their own last key at .36 s; a key moved past that would break the order of times.
    /// </summary>
    static (float Time, Pose Pose)[] Swerve =>
    [
        (0, RunClips.Stride(2) with { HipRoll = -8, Arms = 70, ArmsOut = 40 }),
        (.14f, new Pose
        {
            HipYaw = 14, HipRoll = -17, Bend = -10, Lean = 20, Twist = 20, HeadPitch = -10, HeadRoll = 14, Arms = (90, 40),
            ArmsOut = (50, 84), Elbows = 20, Thighs = (-16, 50), ThighsOut = (30, 14), Knees = (26, 60), Feet = (-30, 6), Wind = 80,
            WindSide = -60, Flutter = 20,
        }.Above(.2f)),
        (.26f, RunClips.Stride(6) with { HipRoll = 6, Bend = 6, Arms = (80, 100), ArmsOut = 24 }),
    ];

    /// <summary>Too stout to roll: he waddles through with his cap held tight.</summary>
    public static Clip Duck()
    {
        // Six waddling keys from 0 to .5 s, then .2 s to straighten up into the chase.
        return Poses.Clip(.7f, Wrap.Once, [.. Enumerable.Range(0, 6).Select(i => (.1f * i, Low(i))), (.7f, RunClips.ChaseStart)]);

        // Even keys roll the hips to 9 and have the thighs at (124, 84), odd ones roll to -9 and
        // swap the thighs. That exchange is the waddle; lean, arms and knees stay put.
        static Pose Low(int i) =>
            (new Pose
            {
                HipRoll = i % 2 == 0 ? 9 : -9, Lean = 70, HeadPitch = -44, Arms = (166, 150), ArmsOut = (20, 26), Elbows = (70, 60),
                Thighs = i % 2 == 0 ? (124, 84) : (84, 124), ThighsOut = 18, Knees = (128, 128), Feet = 14, Wind = 50,
                Flutter = i % 2 == 0 ? 14 : -14,
            }).Above();
    }

    /// <summary>His cap is the last of him to go under.</summary>
    public static Clip Sink()
    {
        // Each key is derived from this pose, so Sinks is set here once and not in the single
        // keys.
        var swims = new Pose
        {
            Sinks = true, Height = -4, Lean = -4, HeadPitch = -20, Arms = (60, 130), ArmsOut = 76, Elbows = 20, Thighs = 30, Knees = 40,
            Wind = 140,
        };
        // Height goes 1, -5.4, -3.4, -4.2, -5 and then slowly to -13: one plunge, a bob up, and
        // down for good. The mirrored keys in between swap the sides, so the arms seem to paddle.
        return Poses.Clip(
            1.8f, Wrap.Once, (0, swims with { Height = 1, Arms = 130, Thighs = (80, 40), Knees = 80 }),
            (.18f, swims with { Height = -5.4f }),
            (.4f, swims.Mirrored() with { Height = -3.4f }), (.62f, swims with { Height = -4.2f }),
            (.84f, swims.Mirrored() with { Height = -5 }),
            (1.8f, swims with { Height = -13, HeadPitch = -30, Arms = 0, ArmsOut = (20, 170), Elbows = 4 }));
    }

    /// <summary>The train has met him, too.</summary>
    public static Clip Fly() =>
        Poses.Clip(
            1, Wrap.Once, (0, RunClips.ChaseStart),
            (.3f, new Pose
            {
                Height = 14, HipPitch = -120, HipRoll = 40, Arms = 120, ArmsOut = 80, Thighs = (80, 20), Knees = 40, Wind = 60,
            }),
            (1, new Pose
            {
                Height = 60, HipPitch = -560, HipRoll = 60, Arms = 60, ArmsOut = 100, Thighs = (20, 70), Knees = 30, Wind = 60,
            }));
}
