namespace Art;

/// <summary>Bars across a lane, drawn as high as they are solid. Their colours are the same everywhere, only the posts differ.</summary>
public static class Barriers
{
    /// <summary>Red and white, 11 high: jump.</summary>
    public static void Jump(Sketch sketch, PostKind kind)
    {
        var mesh = sketch.Solid;
        foreach (var side in Sides)
            At(mesh, side * 6.4f, () => Posts.Trestle(mesh, kind));
        Stripes.Jump(mesh, new(0, 7.7f, 0), new(17, 4.2f, 1.5f), 5);
        Stripes.Jump(mesh, new(0, 3.2f, 0), new(16, 2.3f, 1.2f), 6);
        sketch.CastShadow(-8, 8, -1, 1, 9, 0.34f, 1.2f);
    }

    /// <summary>Red and white, 15 high: jump, and not too late.</summary>
    public static void High(Sketch sketch, PostKind kind)
    {
        var mesh = sketch.Solid;
        Uprights(mesh, kind, 14);
        foreach (var (y, height) in new[] { (13, 3.4f), (8.8f, 2.8f), (4.6f, 2.8f) })
            Stripes.Jump(mesh, new(0, y, 0), new(14, height, 1.4f), 5);
        sketch.CastShadow(-8.5f, 8.5f, -1, 1, 11, 0.34f, 1.2f);
    }

    /// <summary>Yellow with arrows, shut from 7.5 up to 25: roll.</summary>
    public static void Roll(Sketch sketch, PostKind kind)
    {
        var mesh = sketch.Solid;
        Uprights(mesh, kind, 24.2f);
        Stripes.Roll(mesh, new(0, 11.7f, 0), new(14, 8.4f, 1.6f), 3);
        Stripes.Roll(mesh, new(0, 20.3f, 0), new(14, 8.2f, 1.2f), 4, swapped: true);
        sketch.CastShadow(-8.5f, 8.5f, -1, 1, 14, 0.34f, 1.4f);
    }

    /// <summary>Hangs from 7.5 to 12: jump or roll, as you like.</summary>
    public static void Either(Sketch sketch, PostKind kind)
    {
        var mesh = sketch.Solid;
        Uprights(mesh, kind, 11.4f);
        Stripes.Jump(mesh, new(0, 10.9f, 0), new(14, 2.2f, 1.5f), 6);
        Stripes.Roll(mesh, new(0, 8.6f, 0), new(14, 2.2f, 1.5f), 6);
        sketch.CastShadow(-8.5f, 8.5f, -1, 1, 8, 0.3f, 1.2f);
    }

    static void Uprights(MeshBuilder mesh, PostKind kind, float height)
    {
        foreach (var side in Sides)
            At(mesh, side * 7.6f, () => Posts.Upright(mesh, kind, height, side));
    }

    static void At(MeshBuilder mesh, float x, Action draw)
    {
        mesh.Push(x, 0, 0);
        draw();
        mesh.Pop();
    }
}
