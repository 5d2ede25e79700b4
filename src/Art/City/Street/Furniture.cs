namespace Art;

/// <summary>Small things on the pavement.</summary>
public static class Furniture
{
    static readonly Vector3 wood = Rgb(0xF2A65A);

    /// <summary>A table with two stools under a striped parasol.</summary>
    public static void Cafe(MeshBuilder mesh, Palette palette, Vector3 place, Vector3 color)
    {
        mesh.Push(place.X, place.Y, place.Z);
        mesh.Lathe(mesh.Simplified ? 3 : 5, palette.Trim, 0.8f, 1, false, (0.3f, 0), (0.3f, 10.4f));
        Parasol(mesh, color, palette.Trim);
        if (!mesh.Simplified)
        {
            mesh.Lathe(8, palette.Trim, 0.85f, 1, false, (0, 3.2f), (1.9f, 3.2f), (1.9f, 3.6f), (1.9f, 3.6f), (0, 3.6f));
            foreach (var side in Sides)
                mesh.Box(new(0, 1.2f, side * 3.2f), new(1.7f, 2.4f, 1.7f), color, 0.3f);
        }
        mesh.Pop();
    }

    static void Parasol(MeshBuilder mesh, Vector3 color, Vector3 second)
    {
        const int Corners = 8;
        for (var i = 0; i < Corners; i++)
        {
            var from = Rim(i);
            var to = Rim(i + 1);
            var stripe = i % 2 == 0 ? color : second;
            mesh.Polygon(from + to + new Vector3(0, 4, 0), stripe, from, to, new(0, 11, 0));
            if (!mesh.Simplified)
                mesh.Quad(from + to, from, to, to - new Vector3(0, 0.9f, 0), from - new Vector3(0, 0.9f, 0), stripe * 0.92f);
        }

        static Vector3 Rim(int corner)
        {
            var angle = (corner + 0.5f) * 2 * MathF.PI / Corners;
            return new(MathF.Cos(angle) * 4.6f, 8.6f, MathF.Sin(angle) * 4.6f);
        }
    }

    /// <summary>A seat that looks at the street from this side, -1 or 1.</summary>
    public static void Bench(MeshBuilder mesh, Palette palette, Vector3 place, int side)
    {
        mesh.Push(place.X, place.Y, place.Z);
        mesh.Box(new(0, 2.4f, 0), new(2.8f, 0.6f, 8), wood, 0.2f);
        mesh.Box(new(side * 1.5f, 4.4f, 0), new(0.5f, 2.2f, 8), wood, 0.2f);
        if (!mesh.Simplified)
            foreach (var end in Sides)
                mesh.Box(new(side * 0.3f, 1.1f, end * 3), new(2.4f, 2.2f, 0.6f), palette.Metal);
        mesh.Pop();
    }

    /// <summary>A round column for posters, with a small dome.</summary>
    public static void PosterColumn(MeshBuilder mesh, Palette palette, Vector3 place, Vector3 color)
    {
        var sides = mesh.Simplified ? 6 : 10;
        mesh.Push(place.X, place.Y, place.Z);
        mesh.Lathe(sides, color, 0.8f, 1.05f, false, (2.5f, 0), (2.5f, 1.6f), (2.2f, 1.8f), (2.2f, 1.8f));
        mesh.Lathe(sides, palette.Trim, 0.9f, 1, false, (2.2f, 1.8f), (2.2f, 11.4f));
        mesh.Lathe(sides, color, 0.9f, 1.2f, false, (2.9f, 11.4f), (2.9f, 12.2f), (2.9f, 12.2f), (2.2f, 13.8f), (0.5f, 15), (0, 16.4f));
        for (var i = 0; i < 5 && !mesh.Simplified; i++)
        {
            mesh.Push(TurnY(i * 72 + 20));
            mesh.Panel(-1.1f, 1.1f, 3, 10, 2.25f, palette.Accents[i % palette.Accents.Length], palette.Walls[i % palette.Walls.Length]);
            mesh.Pop();
        }
        mesh.Pop();
    }
}
