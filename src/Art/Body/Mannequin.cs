namespace Art;

/// <summary>Tries poses on: how low does the usual body reach?</summary>
static class Mannequin
{
    static readonly Vector3[] joints = new BodyBuilder(Look.Usual).Joints();

    /// <summary>What may touch the ground: heels, toes, knees, seat, back and head.</summary>
    static readonly (Bone Bone, Vector3 At, float Radius)[] balls =
        [
            (Bone.LeftFoot, new(0, -.6f, -.6f), .45f),
            (Bone.LeftFoot, new(0, -.6f, 1.45f), .45f),
            (Bone.RightFoot, new(0, -.6f, -.6f), .45f),
            (Bone.RightFoot, new(0, -.6f, 1.45f), .45f),
            (Bone.LeftShin, default, .8f),
            (Bone.RightShin, default, .8f),
            (Bone.Hips, default, 1.1f),
            (Bone.Chest, new(0, 1.9f, -.5f), 1.5f),
            (Bone.Head, new(0, 2.1f, .1f), 2.1f),
        ];

    public static float LowestPoint(Vector3 hips, Func<Bone, Vector3> turnOf)
    {
        Span<Vector3> places = stackalloc Vector3[joints.Length];
        Span<Quaternion> turns = stackalloc Quaternion[joints.Length];
        for (var i = 0; i < joints.Length; i++)
        {
            var turn = Angles.ToQuaternion(turnOf((Bone)i));
            if (Skeleton.Above((Bone)i) is { } above)
            {
                places[i] = places[(int)above] + Vector3.Transform(joints[i], turns[(int)above]);
                turns[i] = turns[(int)above] * turn;
            }
            else
            {
                places[i] = hips;
                turns[i] = turn;
            }
        }
        var lowest = float.MaxValue;
        foreach (var (bone, at, radius) in balls)
            lowest = MathF.Min(lowest, places[(int)bone].Y + Vector3.Transform(at, turns[(int)bone]).Y - radius);
        return lowest;
    }
}
