namespace Art;

/// <summary>Turns poses into clips for the joints of every figure.</summary>
public static class Poses
{
    static readonly Bone[] turning = [.. Skeleton.Bones.Except([Bone.LeftHand, Bone.RightHand])];

    /// <summary>Passes smoothly from pose to pose; a loop needs its first pose again at its end.</summary>
    public static Clip Clip(float length, Wrap wrap, params IReadOnlyList<(float Time, Pose Pose)> keys)
    {
        var clip = new Clip(length, wrap)
        {
            Motion.Move(Skeleton.PathTo(Bone.Hips), Keys(pose => new(0, Skeleton.HipHeight + pose.Height, 0))),
        };
        foreach (var bone in turning)
            clip.Add(Motion.Turn(Skeleton.PathTo(bone), Keys(pose => pose.Turn(bone))));
        return clip;

        (float, Vector3)[] Keys(Func<Pose, Vector3> value)
        {
            var all = keys.Select(key => (key.Time, Value: value(key.Pose))).ToArray();
            return all.All(key => key.Value == all[0].Value) ? [all[0]] : all;
        }
    }
}
