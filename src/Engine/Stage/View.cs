namespace Engine;

/// <summary>The part of the world that a camera has before it, counted from its eye.</summary>
readonly struct View
{
    readonly Vector3 left;
    readonly Vector3 right;
    readonly Vector3 foot;
    readonly Vector3 top;
    readonly Vector3 ahead;
    readonly Daylight light;

    public View(Camera camera, Daylight light)
    {
        this.light = light;
        var across = camera.HalfWidth;
        var up = camera.HalfHeight;
        var turn = camera.Node.Rotation;
        left = Vector3.Transform(new(1, 0, across), turn);
        right = Vector3.Transform(new(-1, 0, across), turn);
        foot = Vector3.Transform(new(0, 1, up), turn);
        top = Vector3.Transform(new(0, -1, up), turn);
        ahead = Vector3.Transform(Vector3.UnitZ, turn);
    }

    /// <summary>How far ahead a box ends.</summary>
    public float EndOf(Vector3 middle, Vector3 half) => Vector3.Dot(ahead, middle) + Vector3.Dot(Vector3.Abs(ahead), half);

    public bool Meets(Vector3 middle, Vector3 half, bool bends)
    {
        // the bend moves what is far away
        var beyond = bends ? Math.Max(0, middle.Z + half.Z - light.BendStart) : 0;
        var shift = new Vector3(light.BendAside, -light.Bend, 0) * (beyond * beyond / 2);
        middle += shift;
        half += Vector3.Abs(shift);
        return Reaches(left) && Reaches(right) && Reaches(foot) && Reaches(top) && Reaches(ahead);

        bool Reaches(Vector3 side) => Vector3.Dot(side, middle) + Vector3.Dot(Vector3.Abs(side), half) >= 0;
    }
}
