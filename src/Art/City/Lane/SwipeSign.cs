namespace Art;

/// <summary>An arrow that points up, for learners.</summary>
public static class SwipeSign
{
    static readonly Vector2[] half =
        [new(.35f, 2.9f), new(1.4f, 1.5f), new(2.4f, 0), new(2, -.55f), new(1, -.5f), new(1, -2.3f), new(.7f, -2.6f)];

    public static void Draw(Sketch sketch)
    {
        Vector2[] outline = [.. half, .. half.Reverse().Select(static corner => corner with { X = -corner.X })];
        var mesh = sketch.Solid;
        mesh.Glow = .6f;
        mesh.Extrude(Outline.Inset(Outline.CounterClockwise(outline), -.32f), .9f, .15f, Rgb(0x24305E));
        mesh.Push(0, 0, .3f);
        mesh.Extrude(outline, .9f, .15f, Rgb(0xFFFBF0));
        mesh.Pop();
        mesh.Glow = 0;
    }
}
