namespace Art;

/// <summary>
/// The platform behind the menu, 120 long and 4 above the street, whose middle and right lanes it covers. The runner stands at
/// the origin; ahead a ramp leads down to the street.
/// </summary>
public static class Station
{
    public const float Height = 4;
    const float Left = -10.4f;
    const float Right = 31;
    const float Half = 60;
    const float Ramp = 46;
    static readonly Vector3 yellow = Rgb(0xFFC83A);

    public static void Draw(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var palette = Palette.Paris;
        Floor(mesh, palette);
        Inlay(mesh);
        Canopy.Draw(mesh, palette, start: 22, end: Half);
        Clock(mesh, palette, new(19, 14.6f, 21.4f));
        foreach (var z in new[] { 34, 52 })
        {
            Furniture.Bench(mesh, palette, new(15.5f, 0, z), 1);
            sketch.Shadow.GroundDisc(new(16.5f, 0.1f, z + 1), 5, palette.Shadow, 0.36f, 12, 0.4f);
        }
        Pot(sketch, palette, new(9.4f, 0, 16));
        Pot(sketch, palette, new(13, 0, 43));
        Luggage(sketch, palette);
    }

    /// <summary>A block of the street, without the tracks that lie below the platform.</summary>
    /// <param name="from">Where in the block the platform begins.</param>
    public static void Beside(Sketch sketch, float from, float to)
    {
        Street.Floor(sketch, Palette.Paris);
        sketch.Solid.DropWithin(new(Left, -1, from), new(Right, Height - 0.2f, to));
        // the lamp behind the canopy, which would hang into the game's name
        sketch.Solid.DropWithin(new(30, 1.6f, 72), new(41, 31, 80));
    }

    static void Floor(MeshBuilder mesh, Palette palette)
    {
        for (var z = -Half; z < Half; z += 10)
        {
            // the last slabs sink to the street
            var near = Sunk(z);
            var far = Sunk(z + 10);
            Strip(Left, Left + 1.6f, palette.Kerb);
            Strip(Left + 1.6f, Left + 3.6f, yellow);
            for (var i = 0; i < 4; i++)
            {
                var color = ((int)(z / 10) + i) % 2 == 0 ? palette.Pavement * 1.02f : palette.PavementShade;
                Strip(i == 0 ? Left + 3.6f : -5 + i * 9, 4 + i * 9, color);
            }
            foreach (var (side, x) in new[] { (-1, Left), (1, Right) })
                mesh.Quad(
                    new(side, 0, 0), new(x, -Height, z), new(x, -Height, z + 10), new(x, far, z + 10), new(x, near, z),
                    palette.Kerb * 0.6f, palette.Kerb * 0.9f);

            void Strip(float left, float right, Vector3 color) =>
                mesh.Quad(
                    Vector3.UnitY, new(left, near, z), new(right, near, z), new(right, far, z + 10), new(left, far, z + 10), color);
        }

        static float Sunk(float z) => -Height * Clamp01((z - Ramp) / (Half - Ramp));
    }

    /// <summary>The round inlay under the runner.</summary>
    static void Inlay(MeshBuilder mesh)
    {
        mesh.Lathe(30, Rgb(0xFF6B4A), 1, 1, false, (8.2f, 0.02f), (8.2f, 0.34f), (8.2f, 0.34f), (7.2f, 0.36f));
        mesh.Lathe(30, White * 0.98f, 1, 1, false, (7.2f, 0.36f), (6.3f, 0.37f));
        mesh.Lathe(30, Rgb(0x2BB3C8), 1, 1, false, (6.3f, 0.37f), (0, 0.38f));
        mesh.Push(TurnX(-90) * Move(0, 0.42f, 0));
        mesh.Sign(Outline.Star(5.6f, 3.3f, 8), 0, Rgb(0x6FD6DE));
        mesh.Pop();
    }

    /// <summary>In the gable of the canopy.</summary>
    static void Clock(MeshBuilder mesh, Palette palette, Vector3 place)
    {
        mesh.Push(Stretch(.74f, .74f, .74f) * Move(place.X, place.Y, place.Z));
        mesh.Extrude(Outline.Circle(2.6f, 32), 1.6f, 0.3f, palette.Metal);
        mesh.Extrude(Outline.Circle(2.1f, 32), 1.9f, 0.1f, White * 0.99f, 0, 1, 1);
        mesh.Box(new(0, 0.7f, -1), new(0.32f, 1.5f, 0.12f), palette.Metal);
        mesh.Box(new(-0.5f, 0, -1), new(1.2f, 0.32f, 0.12f), Rgb(0xF0383C));
        mesh.Pop();
    }

    static void Pot(Sketch sketch, Palette palette, Vector3 place)
    {
        var mesh = sketch.Solid;
        mesh.Push(place.X, place.Y, place.Z);
        mesh.Lathe(
            12, Rgb(0x2BB3C8), 0.8f, 1.05f, false, (0, 0), (1.5f, 0), (2.1f, 3), (2.3f, 3), (2.3f, 3.6f), (1.8f, 3.6f), (0, 3.4f));
        mesh.Puff(new(0, 5.2f, 0), new(2.5f, 2.2f, 2.5f), palette.LeafFoot, palette.LeafTop, 5);
        for (var i = 0; i < 7; i++)
        {
            var angle = i * 2.4f;
            mesh.Bud(
                new(MathF.Cos(angle) * 1.9f, 5.6f + MathF.Sin(i) * 0.9f, MathF.Sin(angle) * 1.9f - 0.4f), new(0.5f), Rgb(0xFF5D8F),
                Rgb(0xFFB0CC));
        }
        mesh.Pop();
        sketch.Shadow.GroundDisc(place + new Vector3(0.8f, 0.1f, 0.6f), 3.8f, palette.Shadow, 0.5f, 14);
    }

    /// <summary>Two suitcases.</summary>
    static void Luggage(Sketch sketch, Palette palette)
    {
        var mesh = sketch.Solid;
        var leather = Rgb(0x8A5A3C);
        mesh.Push(TurnY(24) * Stretch(0.92f, 0.92f, 0.92f) * Move(-8.8f, 0.1f, 14));
        mesh.Box(new(0, 2.4f, 0), new(4.6f, 4.2f, 2.2f), Rgb(0xE8457A), 0.5f, 0.82f, 1.05f);
        foreach (var side in Sides)
            mesh.Box(new(side * 1.3f, 2.4f, 0), new(0.5f, 4.35f, 2.35f), leather, 0.1f);
        mesh.Tube([new(-0.8f, 4.4f, 0), new(-0.7f, 5.1f, 0), new(0.7f, 5.1f, 0), new(0.8f, 4.4f, 0)], 0.2f, leather);
        mesh.Box(new(0.2f, 6.1f, 0), new(3.4f, 2.4f, 2), Rgb(0x7A4DF0), 0.4f, 0.82f, 1.05f);
        mesh.Pop();
        sketch.Shadow.GroundDisc(new(-8.2f, 0.1f, 13), 4.6f, palette.Shadow, 0.5f, 14);
    }
}
