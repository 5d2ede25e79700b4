/*
 * Builds the looping and one-off clips for the animal skeleton and registers them as functions
 * under fixed catalog names. Run and Idle take the body height, so ordinary animals and the low
 * crocodile share the same code with different numbers. In a run, Turn and Swing shape a few
 * angles into a smooth cycle of one Stride, and Path finds the bone each motion drives.
 */
using Art;

namespace Laneway;

/// <summary>How animals run and wait.</summary>
static class AnimalClips
{
    /// <summary>
    /// Seconds in one full run cycle; the body keys, spline and leg samples all scale with it.
    /// </summary>
    const float Stride = .42f;

    public static void AddTo(Catalog catalog)
    {
        catalog.Add("Clips/animals/run", () => Run(Animal.Height, bounce: 1.1f, swing: 52));
        catalog.Add("Clips/animals/idle", () => Idle(Animal.Height));
        // The seven body keys lie .225 s apart and alternate between .3 below the height and 2.6
        // above it, so the leaps peak at .225, .675 and 1.125 s.
        catalog.Add("Clips/animals/hop", () => Hop(Animal.Height));
        catalog.Add("Clips/crocodile/run", () => Run(Animal.CrocodileHeight, bounce: .3f, swing: 34));
        catalog.Add("Clips/crocodile/idle", () => Idle(Animal.CrocodileHeight));
        catalog.Add("Clips/crocodile/snap", Snap);
    }

    /// <summary>Stretched in the air at the start, gathered half-way.</summary>
    static Clip Run(float height, float bounce, float swing)
    {
        var clip = new Clip(Stride, Wrap.Loop)
        {
            Motion.Move(
                Path(AnimalBone.Body), (0, new(0, height + bounce, 0)), (Stride / 2, new(0, height - .2f, 0)),
                (Stride, new(0, height + bounce, 0))),
            Turn(AnimalBone.Body, -7, 0, 8, 0),
            Turn(AnimalBone.Neck, 8, -4, -8, 2),
            Turn(AnimalBone.Tail, 18, -10, 14, -12),
        };
        // Side is added to a left bone's enum value to reach its partner, so the members of each
        // pair must stay next to each other in AnimalBone.
        foreach (var (side, late) in new[] { (0, 0f), (1, .07f) })
        {
            // With a swing of 52 the front leg passes through -52, -10.4, 41.6 and 15.6 degrees,
            // while the back leg starts at 46.8, so the two pairs begin stretched apart.
            clip.Add(Swing(AnimalBone.FrontLeft + side, late, -swing, -swing * .2f, swing * .8f, swing * .3f));
            clip.Add(Swing(AnimalBone.FrontLeftFoot + side, late, 6, 4, 24, 92));
            clip.Add(Swing(AnimalBone.BackLeft + side, late, swing * .9f, swing * .3f, -swing * .9f, -swing * .2f));
            clip.Add(Swing(AnimalBone.BackLeftFoot + side, late, 20, 78, 12, 4));
        }
        return clip;
    }

    /// <summary>
    /// Each track ends on the value it began with, so the loop has no jump.
    /// </summary>
    static Clip Idle(float height) => new(2.4f, Wrap.Loop)
    {
        Motion.Move(Path(AnimalBone.Body), (0, new(0, height, 0)), (1.2f, new(0, height - .12f, 0)), (2.4f, new(0, height, 0))),
        Motion.Turn(Path(AnimalBone.Neck), (0, new(0, -14, 0)), (1, new(4, 12, 6)), (1.7f, new(-4, 16, 0)), (2.4f, new(0, -14, 0))),
        Motion.Turn(
            Path(AnimalBone.Tail), (0, new(0, -20, 0)), (.6f, new(0, 20, 0)), (1.2f, new(0, -20, 0)), (1.8f, new(0, 20, 0)),
            (2.4f, new(0, -20, 0))),
    };

    /// <summary>Three leaps for joy.</summary>
    static Clip Hop(float height) => new(1.35f)
    {
        Motion.Move(
            Path(AnimalBone.Body),
            [.. Enumerable.Range(0, 7).Select(i => (.225f * i, new Vector3(0, height + (i % 2 == 0 ? -.3f : 2.6f), 0)))]),
        Motion.Turn(Path(AnimalBone.Neck), (0, default), (.3f, new(-24, 0, 0)), (1.1f, new(-24, 0, 0)), (1.35f, default)),
        Motion.Turn(Path(AnimalBone.Tail), [.. Enumerable.Range(0, 10).Select(i => (.15f * i, new Vector3(0, i % 2 == 0 ? -28 : 28, 0)))]),
    };

    /// <summary>The jaws open wide and shut.</summary>
    static Clip Snap() => new(.7f)
    {
        Motion.Turn(Path(AnimalBone.Neck), (0, default), (.28f, new(-30, 0, 0)), (.42f, new(10, 0, 0)), (.7f, default)),
        Motion.Turn(Path(AnimalBone.Jaw), (0, default), (.28f, new(48, 0, 0)), (.42f, default), (.7f, default)),
    };

    static Motion Turn(AnimalBone bone, params float[] angles) => Swing(bone, 0, angles);

    /// <summary>Angles at equal steps of the stride, some part of it later.</summary>
    static Motion Swing(AnimalBone bone, float late, params float[] angles)
    {
        // Four angles fall at 0, .105, .21 and .315 s; the first is not repeated at .42.
        var curve = new Spline(angles.Select((angle, i) => (Stride * i / angles.Length, new Vector4(angle, 0, 0, 0))), Stride);
        // Nine samples include both ends, and the remainder brings the last back to the phase of
        // the first, which closes the loop. A late of .07 makes the first sample read the curve at
        // about .029 s.
        return Motion.Turn(
            Path(bone), [.. Enumerable.Range(0, 9).Select(i => (Stride * i / 8, curve.At((i / 8f + late) % 1 * Stride).AsVector3()))]);
    }

    static string Path(AnimalBone bone) => AnimalSkeleton.PathTo(bone);
}
