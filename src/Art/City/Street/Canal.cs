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

    /// <summary>Water over the lanes, too: lilies and posts stand where the strips were.</summary>
    public static void Flood(Sketch sketch, Palette palette)
    {
        var mesh = sketch.Solid;
        var dice = new Dice(7);
        mesh.Glow = 0.75f;
        Track.Strip(mesh, -Bank, 0, Water, 0, Street.Block, deep, rosy);
        Track.Strip(mesh, 0, Bank, Water, 0, Street.Block, rosy, deep);
        for (var z = 0f; z < Street.Block && !mesh.Simplified; z += 3)
            Glint(mesh, dice.Between(-Bank + 8, Bank - 8), z + dice.Between(0, 2), dice.Between(2, 6));
        mesh.Glow = 0;
        for (var i = 0; i < 8; i++)
        {
            var x = (i % 2 == 0 ? 10 : 30.5f) * (i % 4 < 2 ? 1 : -1);
            Lily(mesh, new(x + dice.Between(-1, 1), Water + 0.2f, 5 + i * 9.6f), dice.Between(1.8f, 2.6f), i % 3 == 0);
        }
        foreach (var side in Sides)
            Track.Wall(mesh, -side, side * Bank, Water - 1, 1.6f, 0, Street.Block, palette.Kerb * 0.45f, palette.Kerb * 0.9f);
        Ground.Pavement(mesh, palette, Bank, Houses, Street.Block);
    }

    static void Lily(MeshBuilder mesh, Vector3 place, float size, bool blooms)
    {
        mesh.Push(place.X, place.Y, place.Z);
        mesh.Lathe(mesh.Simplified ? 5 : 9, Rgb(0x4FA88A), 1, 1.1f, false, (size, 0), (size * 0.9f, 0.25f), (0, 0.2f));
        if (blooms)
            mesh.Lathe(6, Rgb(0xFF9FC4), 0.9f, 1.15f, flat: true, (size * 0.2f, 0.2f), (size * 0.6f, 1.2f), (0, 2));
        mesh.Pop();
    }

    /// <summary>The stone edge where the street begins again behind the water; it hides behind the street before it.</summary>
    public static void Shore(MeshBuilder mesh, Palette palette, float half) =>
        mesh.Quad(
            -Vector3.UnitZ, new(-half, Water - 1, 0), new(half, Water - 1, 0), new(half, 0, 0), new(-half, 0, 0), palette.Kerb * 0.4f,
            palette.Kerb * 0.85f);
}
