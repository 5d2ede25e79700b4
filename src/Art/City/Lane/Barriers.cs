namespace Art;

/// <summary>Bars across a lane, drawn as high as they are solid.</summary>
public static class Barriers
{
    static readonly Vector3 white = Rgb(0xF5F1FF);
    static readonly Vector3 navy = Rgb(0x2E3F9E);
    static readonly Vector3 foot = Rgb(0x5A5480);
    static readonly Vector3 lamp = Rgb(0xFFB11A);

    /// <summary>Red and white, 11 high: jump.</summary>
    public static void Jump(Sketch sketch)
    {
        var mesh = sketch.Solid;
        foreach (var side in Sides)
        {
            foreach (var leg in Sides)
            {
                mesh.Push(TurnX(leg * -14) * Move(side * 6.4f, 4.4f, leg * 1.4f));
                mesh.Box(Vector3.Zero, new(1.3f, 9.4f, 1.1f), white, 0.25f);
                mesh.Pop();
            }
            mesh.Box(new(side * 6.4f, 0.5f, 0), new(2.4f, 1, 6.4f), foot, 0.3f);
            Lamp(mesh, new(side * 6.4f, 10.4f, 0), 0.9f);
        }
        Stripes.Jump(mesh, new(0, 7.7f, 0), new(17, 4.2f, 1.5f), 5);
        Stripes.Jump(mesh, new(0, 3.2f, 0), new(16, 2.3f, 1.2f), 6);
        sketch.CastShadow(-8, 8, -1, 1, 9, 0.34f, 1.2f);
    }

    /// <summary>Yellow with arrows, shut from 7.5 up to 25: roll.</summary>
    public static void Roll(Sketch sketch)
    {
        var mesh = sketch.Solid;
        Posts(sketch, 24.2f);
        Stripes.Roll(mesh, new(0, 11.7f, 0), new(14, 8.4f, 1.6f), 3);
        Stripes.Roll(mesh, new(0, 20.3f, 0), new(14, 8.2f, 1.2f), 4, swapped: true);
        sketch.CastShadow(-8.5f, 8.5f, -1, 1, 14, 0.34f, 1.4f);
    }

    /// <summary>Hangs from 7.5 to 12: jump or roll, as you like.</summary>
    public static void Either(Sketch sketch)
    {
        var mesh = sketch.Solid;
        Posts(sketch, 11.4f);
        Stripes.Jump(mesh, new(0, 10.9f, 0), new(14, 2.2f, 1.5f), 6);
        Stripes.Roll(mesh, new(0, 8.6f, 0), new(14, 2.2f, 1.5f), 6);
        sketch.CastShadow(-8.5f, 8.5f, -1, 1, 8, 0.3f, 1.2f);
    }

    static void Posts(Sketch sketch, float height)
    {
        var mesh = sketch.Solid;
        foreach (var side in Sides)
        {
            mesh.Box(new(side * 7.6f, height / 2, 0), new(1.8f, height, 1.8f), navy, 0.35f, 0.75f, 1.05f);
            mesh.Box(new(side * 7.6f, 0.6f, 0), new(2.8f, 1.2f, 4), foot, 0.3f);
            Lamp(mesh, new(side * 7.6f, height + 0.5f, 0), 1.2f);
        }
    }

    static void Lamp(MeshBuilder mesh, Vector3 center, float radius)
    {
        mesh.Glow = 0.7f;
        mesh.Bud(center, new(radius), lamp, Rgb(0xFFD23F));
        mesh.Glow = 0;
    }
}
