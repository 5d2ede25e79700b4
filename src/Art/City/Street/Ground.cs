namespace Art;

/// <summary>What the street stands on: three tracks, the strips between them, kerb and pavement.</summary>
public static class Ground
{
    static readonly float[] strips = [-29.5f, -10, 10, 29.5f];

    public static void Draw(MeshBuilder mesh, Palette palette, float length, int seed)
    {
        var dice = new Dice(seed);
        foreach (var lane in new[] { -20, 0, 20 })
            Track.Draw(mesh, palette, lane, 0, length, dice.Seed());
        foreach (var strip in strips)
        {
            var half = MathF.Abs(strip) > 20 ? 2.5f : 3;
            foreach (var side in Sides)
                Track.Strip(mesh, strip, strip + side * half, 0.25f, 0, length, palette.Strip, palette.StripShade);
            if (palette.Paved)
                Joints(mesh, palette, strip, half, length);
            else if (!mesh.Simplified)
                Meadow(mesh, palette, strip, length, dice);
        }
        foreach (var side in Sides)
        {
            Track.Wall(mesh, -side, side * 32, 0, 1.6f, 0, length, palette.Kerb * 0.72f, palette.Kerb * 0.95f);
            Track.Strip(mesh, side * 32, side * 33.6f, 1.6f, 0, length, palette.Kerb, palette.Kerb);
        }
    }

    /// <summary>Pale and darker slabs up to the houses.</summary>
    public static void Pavement(MeshBuilder mesh, Palette palette, float near, float far, float length)
    {
        foreach (var side in Sides)
            for (var z = 0f; z < length; z += 5)
            {
                var color = z % 10 < 5 ? palette.Pavement : palette.PavementShade;
                mesh.Tile(side * near, side * far, 1.6f, z, z + 5, color, color * 0.87f);
            }
    }

    static void Joints(MeshBuilder mesh, Palette palette, float strip, float half, float length)
    {
        for (var z = 0f; z < length; z += 10)
            mesh.Tile(strip - half, strip + half, 0.3f, z, z + 0.5f, palette.StripShade * 0.82f);
    }

    /// <summary>Tufts of grass and a few flowers.</summary>
    static void Meadow(MeshBuilder mesh, Palette palette, float strip, float length, Dice dice)
    {
        for (var z = 3f; z < length - 2; z += dice.Between(5, 10))
        {
            var x = strip + dice.Between(-1.7f, 1.7f);
            if (dice.OneIn(3))
                Flower(mesh, new(x, 0.62f, z), dice.Pick(White, Rgb(0xFFE25A), Rgb(0xFF9CC0)));
            else
                for (var i = -1; i <= 1; i++)
                    mesh.Polygon(
                        new(0, 0.6f, -1), i == 0 ? palette.Strip * 1.16f : palette.StripShade * 0.9f,
                        new(x + i * 0.45f - 0.28f, 0.25f, z), new(x + i * 0.45f + 0.28f, 0.25f, z),
                        new(x + i * 0.95f, 1.5f - MathF.Abs(i) * 0.35f, z + 0.2f));
        }
    }

    static void Flower(MeshBuilder mesh, Vector3 place, Vector3 color)
    {
        mesh.Push(place.X, place.Y, place.Z);
        mesh.Lathe(6, color, 1, 1, flat: true, (0.62f, 0), (0, 0.25f));
        mesh.Pop();
    }
}
