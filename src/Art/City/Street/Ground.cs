namespace Art;

/// <summary>What the street stands on: three tracks, the strips between them, kerb and pavement.</summary>
public static class Ground
{
    public static void Draw(MeshBuilder mesh, Palette palette, float length, int seed)
    {
        var dice = new Dice(seed);
        foreach (var lane in new[] { -20, 0, 20 })
            Track.Draw(mesh, palette, lane, 0, length, dice.Seed());
        Strips.Draw(mesh, palette, length, dice);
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
}
