namespace Engine;

/// <summary>A ribbon that its object leaves behind.</summary>
public sealed class Trail : Component
{
    internal const int Most = 64;

    // A faster object has been placed anew: the ribbon does not reach there.
    const float Jump = 40;
    (Vector3 Place, float Age)[] points = new (Vector3, float)[Most];
    int count;

    /// <summary>How long a piece of it stays.</summary>
    public float Seconds { get; set; } = .5f;

    /// <summary>Its width at the object and at its end.</summary>
    public float Width { get; set; } = 1;
    public float EndWidth { get; set; }
    public Vector4 Color { get; set; } = Vector4.One;
    public Vector4 EndColor { get; set; } = new(1, 1, 1, 0);
    public Pass Pass { get; set; } = Pass.Pale;

    public void Clear() => count = 0;

    protected internal override void TurnedOn()
    {
        World.Trails.Add(this);
        Clear();
    }

    protected internal override void TurnedOff() => World.Trails.Remove(this);

    protected internal override void LateStep()
    {
        if (Clock.Delta <= 0)
            return;
        if (count > 0 && Vector3.Distance(points[0].Place, Node.Position) > Jump)
            Clear();
        // the newest point moves with the object until there is room for another
        if (count < 2 || points[1].Age >= Seconds / (Most - 4))
        {
            count = Math.Min(count, Most - 1);
            Array.Copy(points, 0, points, 1, count);
            count++;
        }
        points[0] = (Node.Position, 0);
        for (var i = 1; i < count; i++)
        {
            points[i].Age += Clock.Delta;
            if (points[i].Age > Seconds)
                count = i;
        }
    }

    protected override void Copied()
    {
        points = new (Vector3, float)[Most];
        count = 0;
    }

    /// <summary>Writes two corners for each point, flat towards the eye and counted from it; returns how many.</summary>
    internal int Fill(Span<Vertex> corners, Vector3 eye)
    {
        if (count < 2)
            return 0;
        // one that has just begun fades out as well
        var oldest = Math.Max(points[count - 1].Age, 1e-6f);
        for (var i = 0; i < count; i++)
        {
            var place = PlaceOf(i) - eye;
            var along = PlaceOf(Math.Max(0, i - 1)) - PlaceOf(Math.Min(count - 1, i + 1));
            var aside = Vector3.Cross(along, place);
            var share = points[i].Age / oldest;
            aside *= float.Lerp(Width, EndWidth, share) / 2 / Math.Max(aside.Length(), 1e-6f);
            var color = Vector4.Lerp(Color, EndColor, share) * Vertex.Own;
            corners[2 * i] = new(place + aside, Vector3.UnitY, color, Glow: 1);
            corners[2 * i + 1] = new(place - aside, Vector3.UnitY, color, Glow: 1);
        }
        return 2 * count;

        // between two steps the ribbon begins where the object is on its way
        Vector3 PlaceOf(int point) => point == 0 ? Node.Position : points[point].Place;
    }
}
