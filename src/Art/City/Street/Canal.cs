namespace Art;

/// <summary>Water on both sides of the tracks, between a quay and the bank where the houses stand.</summary>
public static class Canal
{
    public const float Quay = 32;
    public const float Bank = 64;
    public const float Houses = 72;
    public const float Water = -5;
    static readonly Vector3 deep = Rgb(0x5A54B8);
    static readonly Vector3 rosy = Rgb(0xE97A9A);
    static readonly Vector3 glint = Rgb(0xFFC58A);

    public static void Draw(MeshBuilder mesh, Palette palette, float length, int seed)
    {
        var dice = new Dice(seed);
        foreach (var side in Sides)
        {
            Track.Wall(mesh, side, side * (Quay + 1.6f), Water - 1, 1.6f, 0, length, palette.Kerb * 0.4f, palette.Kerb * 0.8f);
            mesh.Glow = 0.75f;
            const float Middle = (Quay + Bank) / 2;
            Track.Strip(mesh, side * Quay, side * Middle, Water, 0, length, deep, rosy);
            Track.Strip(mesh, side * Middle, side * Bank, Water, 0, length, rosy, deep);
            for (var z = 0f; z < length && !mesh.Simplified; z += 5)
                Glint(mesh, side * dice.Between(Quay + 4, Bank - 6), z + dice.Between(0, 4), dice.Between(2, 6));
            mesh.Glow = 0;
            Track.Wall(mesh, -side, side * Bank, Water - 1, 1.6f, 0, length, palette.Kerb * 0.45f, palette.Kerb * 0.9f);
        }
        Ground.Pavement(mesh, palette, Bank, Houses, length);
    }

    static void Glint(MeshBuilder mesh, float x, float z, float half) =>
        mesh.Polygon(
            Vector3.UnitY, glint, new(x - half, Water + 0.1f, z), new(x + half, Water + 0.1f, z),
            new(x + half * 0.7f, Water + 0.1f, z + 0.9f), new(x - half * 0.7f, Water + 0.1f, z + 0.9f));
}
