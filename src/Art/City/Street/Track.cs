namespace Art;

/// <summary>Bed, sleepers, pebbles and rails of one lane, 15 wide.</summary>
public static class Track
{
    public const float RailPlace = 4.4f;
    const float SleeperStep = 8;

    // long surfaces are cut so that they bend with the world, and more often where they carry the light of lamps
    static float Cut(MeshBuilder mesh) => mesh.Bake == null ? 40 : 13;

    public static void Draw(MeshBuilder mesh, Palette palette, float x, float start, float end, int seed, float y = 0)
    {
        foreach (var side in Sides)
            Strip(mesh, x, x + side * 7.6f, y + 0.02f, start, end, palette.Bed * 1.03f, palette.Bed * 0.86f);
        Sleepers(mesh, palette, x, start, end, y);
        if (!mesh.Simplified)
            Pebbles(mesh, palette, x, start, end, y, new(seed));
        foreach (var side in Sides)
            Rail(mesh, palette, x + side * RailPlace, start, end, y);
    }

    /// <summary>A band along the street that changes its colour from one edge to the other.</summary>
    public static void Strip(
        MeshBuilder mesh, float left, float right, float y, float start, float end, Vector3 leftColor, Vector3 rightColor)
    {
        for (var z = start; z < end - 0.01f; z += Cut(mesh))
            mesh.Tile(left, right, y, z, MathF.Min(z + Cut(mesh), end), leftColor, rightColor);
    }

    /// <summary>
    /// An upright face along the street that looks to one side. Its foot may stand out: seen from right above, a face that does not lean
    /// is a line that comes and goes.
    /// </summary>
    public static void Wall(
        MeshBuilder mesh, int side, float x, float low, float high, float start, float end, Vector3 foot, Vector3 top, float lean = 0)
    {
        for (var z = start; z < end - 0.01f; z += Cut(mesh))
        {
            var next = MathF.Min(z + Cut(mesh), end);
            mesh.Quad(
                new(side, 0, 0), new(x + side * lean, low, z), new(x + side * lean, low, next), new(x, high, next), new(x, high, z), foot,
                top);
        }
    }

    static void Sleepers(MeshBuilder mesh, Palette palette, float x, float start, float end, float y)
    {
        for (var z = start + SleeperStep / 2; z < end; z += SleeperStep)
        {
            mesh.Tile(x - 6, x + 6, y + 0.1f, z - 1.3f, z + 1.3f, palette.Sleeper * 0.94f, palette.Sleeper);
            if (!mesh.Simplified)
                mesh.Tile(x - 6, x + 6, y + 0.14f, z + 0.9f, z + 1.4f, palette.Sleeper * 1.24f);
        }
    }

    static void Pebbles(MeshBuilder mesh, Palette palette, float x, float start, float end, float y, Dice dice)
    {
        for (var z = start + 2; z < end - 2; z += 3.6f)
            foreach (var side in Sides)
            {
                var aside = dice.Pick(dice.Between(2.2f, 3.6f), dice.Between(5.9f, 7));
                var place = new Vector3(x + side * aside, y + 0.13f, z + 2 * dice.Share());
                var size = dice.Between(0.28f, 0.68f);
                var color = palette.Bed * dice.Pick(1.16f, 0.8f);
                if (!dice.OneIn(3))
                    mesh.Polygon(
                        Vector3.UnitY, color,
                        place - new Vector3(size, 0, 0), place - new Vector3(0, 0, size * 0.8f), place + new Vector3(size, 0, 0.1f),
                        place + new Vector3(0.1f, 0, size * 0.8f));
            }
    }

    static void Rail(MeshBuilder mesh, Palette palette, float x, float start, float end, float y)
    {
        Strip(mesh, x - 0.45f, x + 0.45f, y + 0.75f, start, end, palette.RailTop, palette.RailTop);
        // from afar they are thinner than a pixel
        foreach (var side in mesh.Simplified ? [] : Sides)
            Wall(mesh, side, x + side * 0.45f, y, y + 0.75f, start, end, palette.Rail * 0.8f, palette.Rail, lean: 0.16f);
    }
}
