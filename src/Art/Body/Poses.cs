namespace Art;

/// <summary>Turns poses into clips for the joints of every figure.</summary>
public static class Poses
{
    const float Step = 1 / 40f;

    /// <summary>Passes smoothly from pose to pose and never through the ground; a loop runs on from its last pose to its first.</summary>
    public static Clip Clip(float length, Wrap wrap, params IReadOnlyList<(float Time, Pose Pose)> keys)
    {
        var turns = Skeleton.Bones.Select(bone => Motion.Turn(Skeleton.PathTo(bone), Keys(pose => pose.Turn(bone)))).ToArray();
        var hips = Motion.Move(Skeleton.PathTo(Bone.Hips), Keys(pose => pose.Place));
        return new(length, wrap)
        {
            turns,
            Motion.Move(Skeleton.PathTo(Bone.Board), Keys(pose => new(0, pose.Hover, 0))),
            OverGround(length, Ready(hips), [.. turns.Select(Ready)]),
        };

        (float, Vector3)[] Keys(Func<Pose, Vector3> value)
        {
            var all = keys.Select(key => (key.Time, Value: value(key.Pose))).ToArray();
            return all.All(key => key.Value == all[0].Value) ? [all[0]] : all;
        }

        Engine.Track Ready(Motion motion) => new(motion, length, wrap == Wrap.Loop);
    }

    /// <summary>Between two poses that stand, a straight leg may reach deeper than in both.</summary>
    static Motion OverGround(float length, Engine.Track hips, Engine.Track[] turns)
    {
        var count = (int)MathF.Ceiling(length / Step);
        return Motion.Move(
            Skeleton.PathTo(Bone.Hips),
            [
                .. Enumerable.Range(0, count + 1).Select(i =>
                {
                    var time = length * i / count;
                    var place = hips.At(time).AsVector3();
                    var lowest = Mannequin.LowestPoint(place, bone => turns[(int)bone].At(time).AsVector3());
                    return (time, place with { Y = place.Y - MathF.Min(lowest, 0) });
                }),
            ]);
    }
}
