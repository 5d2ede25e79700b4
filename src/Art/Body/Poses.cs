namespace Art;

/// <summary>Turns poses into clips for the joints of every figure.</summary>
public static class Poses
{
    const float Step = 1 / 40f;

    /// <summary>
    /// Passes smoothly from pose to pose, and through the ground only where a pose sinks; a loop runs on from its last pose to its first.
    /// </summary>
    public static Clip Clip(float length, Wrap wrap, params IReadOnlyList<(float Time, Pose Pose)> keys)
    {
        var clip = new Clip(length, wrap) { Motion.Move(Skeleton.PathTo(Bone.Board), Keys(pose => new(0, pose.Hover, 0))) };
        foreach (var bone in Skeleton.Bones)
            clip.Add(Motion.Turn(Skeleton.PathTo(bone), Keys(pose => pose.Turn(bone))));
        clip.Add(Motion.Move(Skeleton.PathTo(Bone.Hips), keys.Any(static key => key.Pose.Sinks) ? Keys(pose => pose.Place) : OverGround()));
        return clip;

        (float, Vector3)[] Keys(Func<Pose, Vector3> value)
        {
            var all = keys.Select(key => (key.Time, Value: value(key.Pose))).ToArray();
            return all.All(key => key.Value == all[0].Value) ? [all[0]] : all;
        }

        // between two poses that stand, a straight leg may reach deeper than in both
        (float, Vector3)[] OverGround()
        {
            var hips = Way(pose => pose.Place);
            var turns = Skeleton.Bones.Select(bone => Way(pose => pose.Turn(bone))).ToArray();
            var count = (int)MathF.Ceiling(length / Step);
            var places = new (float, Vector3)[count + 1];
            for (var i = 0; i <= count; i++)
            {
                var time = length * i / count;
                var place = hips.At(time).AsVector3();
                var lowest = Mannequin.LowestPoint(place, bone => turns[(int)bone].At(time).AsVector3());
                places[i] = (time, place with { Y = place.Y - MathF.Min(lowest, 0) });
            }
            return places;
        }

        Spline Way(Func<Pose, Vector3> value) =>
            new(keys.Select(key => (key.Time, new Vector4(value(key.Pose), 0))), wrap == Wrap.Loop ? length : 0);
    }
}
