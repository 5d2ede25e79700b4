namespace Art;

/// <summary>Trees and flowers of the street.</summary>
public static class Plants
{
    /// <summary>A trunk with three balls of leaves.</summary>
    public static void Tree(Sketch sketch, Palette palette, Vector3 place, float size, int seed)
    {
        var mesh = sketch.Solid;
        mesh.Push(TurnY(seed * 47 % 360) * Stretch(size, size, size) * Move(place.X, place.Y, place.Z));
        mesh.Lathe(mesh.Simplified ? 4 : 7, palette.Trunk, 0.75f, 1.05f, flat: true, (1.5f, 0), (0.9f, 2.5f), (0.75f, 10), (0.5f, 13));
        var foot = palette.LeafFoot;
        var top = palette.LeafTop;
        mesh.Puff(new(0, 15, 0), new(6.6f, 5.6f, 6.6f), foot, top, seed, 0.09f);
        mesh.Puff(new(2.6f, 19.5f, 1), new(4.8f, 4.4f, 4.8f), Mix(foot, top, 0.28f), top * 1.04f, seed + 1, 0.09f);
        mesh.Puff(new(-3.2f, 18, -1.4f), new(4.2f, 3.8f, 4.2f), Mix(foot, top, 0.2f), top, seed + 2, 0.09f);
        mesh.Pop();
        Shade(sketch, palette, place, size);
    }

    /// <summary>A bent trunk with hanging leaves.</summary>
    public static void Palm(Sketch sketch, Palette palette, Vector3 place, float size, int seed)
    {
        var mesh = sketch.Solid;
        mesh.Push(TurnY(seed * 47 % 360) * Stretch(size, size, size) * Move(place.X, place.Y, place.Z));
        Vector3 crown = new(3.4f, 24, 0);
        mesh.Tube([new(0, 0, 0), new(0.6f, 8, 0), new(1.8f, 16, 0), crown], 1, palette.Trunk * 1.15f, mesh.Simplified ? 3 : 5, 0.6f);
        for (var i = 0; i < 8; i++)
        {
            mesh.Push(TurnY(i * 45 + seed) * Move(crown.X, crown.Y, crown.Z));
            Leaf(mesh, palette, i % 2 == 0 ? 1 : 0.86f);
            mesh.Pop();
        }
        mesh.Pop();
        Shade(sketch, palette, place, size * 0.8f);
    }

    /// <summary>Two bent halves, seen from above and from below.</summary>
    static void Leaf(MeshBuilder mesh, Palette palette, float shade)
    {
        var foot = palette.LeafFoot * shade;
        var top = palette.LeafTop * shade;
        Vector3 root = new(0, 0, 0);
        Vector3 middle = new(5.5f, 2.2f, 0);
        Vector3 tip = new(10.5f, -3.4f, 0);
        foreach (var face in Sides)
            foreach (var side in Sides)
            {
                Vector3 edge = new(5.5f, 0.9f, side * 2.2f);
                Vector3 up = new(0, face, 0);
                var color = face > 0 ? top : foot;
                mesh.Polygon(up, color, root, edge, middle);
                mesh.Polygon(up, Mix(color, foot, 0.25f), middle, edge, tip);
            }
    }

    /// <summary>A box of flowers in three colours.</summary>
    public static void Planter(MeshBuilder mesh, Palette palette, Vector3 place)
    {
        mesh.Box(place + new Vector3(0, 1.8f, 0), new(2.6f, 3.6f, 7), Rgb(0xE9784F), 0.4f);
        var colors = new[] { Rgb(0xFFD23F), Rgb(0xFF6FA0), White };
        for (var i = 0; i < 3; i++)
            mesh.Bud(place + new Vector3(0, 4.4f, i * 2.2f - 2.2f), new(1.7f, 1.6f, 1.8f), palette.LeafFoot, colors[i]);
    }

    static void Shade(Sketch sketch, Palette palette, Vector3 place, float size) =>
        sketch.Shadow.GroundDisc(place + new Vector3(5, 0.15f, 5) * size, 9 * size, palette.Shadow, 0.36f, 14, 0.5f);
}
