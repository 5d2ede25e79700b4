namespace Art;

/// <summary>Toys as large as houses.</summary>
static class Toys
{
    /// <summary>A tower of rings on a stick, the largest below.</summary>
    public static void Rings(Sketch sketch, Palette palette, Vector3 place, float size)
    {
        const float Thick = 3;
        var mesh = sketch.Solid;
        mesh.Push(Stretch(size, size, size) * Move(place.X, place.Y, place.Z));
        for (var i = 0; i < 5; i++)
        {
            var radius = 5.6f - i * 0.8f;
            var y = i * Thick;
            var color = palette.Accents[i % palette.Accents.Length];
            mesh.Lathe(
                mesh.Simplified ? 6 : 12, color, 0.82f, 1.12f, false,
                (radius * 0.8f, y), (radius, y + Thick * 0.3f), (radius, y + Thick * 0.7f), (radius * 0.8f, y + Thick));
        }
        mesh.Ellipsoid(new(0, 5 * Thick + 1.6f, 0), new(2), palette.Trim, mesh.Simplified ? 5 : 8);
        mesh.Pop();
        sketch.Shadow.GroundDisc(place + new Vector3(3.5f, 0.15f, 3.5f) * size, 7.6f * size, palette.Shadow, 0.34f, 12, 0.5f);
    }

    /// <summary>A paper wheel on a stick that looks at the runner.</summary>
    public static void Pinwheel(Sketch sketch, Palette palette, Vector3 place, Vector3 color, Vector3 second)
    {
        var mesh = sketch.Solid;
        mesh.Push(place.X, place.Y, place.Z);
        Sweets.Pole(mesh, default, 21, 0.6f, palette.Trim, color);
        mesh.Push(TurnY(180) * TurnZ(12) * Move(0, 21, -0.9f));
        for (var i = 0; i < 4; i++)
        {
            mesh.Push(TurnZ(i * 90));
            mesh.Polygon(Vector3.UnitZ, i % 2 == 0 ? color : second, default, new(6.6f, 0, 0), new(4.4f, 4.8f, 1.4f));
            mesh.Polygon(Vector3.UnitZ, (i % 2 == 0 ? color : second) * 0.8f, default, new(4.4f, 4.8f, 1.4f), new(1, 4.4f, 0.4f));
            mesh.Pop();
        }
        mesh.Bud(new(0, 0, 0.8f), new(1.1f), palette.Trim, White);
        mesh.Pop();
        mesh.Pop();
        sketch.Shadow.Shadow(
            Outline.Rectangle(place.X - 0.5f, place.X + 0.5f, place.Z - 0.5f, place.Z + 0.5f), new(9, 8), 1.74f, 0.24f, 0.8f,
            palette.Shadow);
    }

    /// <summary>A dice of wood with a star on each side.</summary>
    public static void Cube(MeshBuilder mesh, Palette palette, Vector3 place, float size, Vector3 color, float turn = 0, bool star = true)
    {
        mesh.Push(TurnY(turn) * Move(place.X, place.Y + size / 2, place.Z));
        mesh.Box(default, new(size), color, size * 0.1f, 0.84f, 1.06f, 0.2f);
        for (var i = 0; i < 4 && star && !mesh.Simplified; i++)
        {
            mesh.Push(Move(0, 0, size / 2) * TurnY(i * 90));
            mesh.Sign(Outline.Circle(size * 0.36f, 12), 0.1f, palette.Trim);
            mesh.Push(0, 0, 0.12f);
            mesh.Sign(Outline.Star(size * 0.27f, size * 0.13f, 5), 0.05f, color * 0.86f);
            mesh.Pop();
            mesh.Pop();
        }
        mesh.Pop();
    }
}
