namespace Art;

/// <summary>What stands on flat roofs: a water tower on legs, a hut, plants.</summary>
static class Rooftops
{
    /// <summary>The roof lies at y 0 and begins at z 0.</summary>
    public static void Draw(MeshBuilder mesh, Palette palette, HousePlan plan, Dice dice)
    {
        var width = plan.Width;
        var depth = HousePlan.Depth;
        if (!dice.OneIn(3))
            WaterTower(mesh, palette, new(width * dice.Pick(0.3f, 0.62f), 0, -9), dice.Pick(Rgb(0xB9744A), Rgb(0x9A5F48), Rgb(0xC98A5A)));
        mesh.Box(new(width * 0.75f, 3.6f, -depth * 0.6f), new(7, 7.2f, 8), Mix(plan.Wall, palette.Trim, 0.4f), 0.3f, 0.85f, 1.04f);
        if (dice.OneIn(2) && !mesh.Simplified)
            for (var i = 0; i < 3; i++)
                mesh.Bud(new(width * 0.84f - i * 3.4f, 1.6f, -1.6f), new(2.1f, 2.3f, 1.6f), palette.LeafFoot, palette.LeafTop);
    }

    /// <summary>A barrel of planks with a cone for a lid, on four legs.</summary>
    public static void WaterTower(MeshBuilder mesh, Palette palette, Vector3 place, Vector3 wood)
    {
        mesh.Push(place.X, place.Y, place.Z);
        foreach (var across in Sides)
            foreach (var along in Sides)
                mesh.Box(new(across * 3.2f, 3.5f, along * 3.2f), new(0.8f, 7, 0.8f), palette.Metal);
        mesh.Box(new(0, 7, 0), new(9.4f, 0.9f, 9.4f), palette.Metal * 1.2f);
        mesh.Lathe(mesh.Simplified ? 6 : 12, wood, 0.82f, 1.08f, flat: true, (4.6f, 7.4f), (4.8f, 16.4f));
        if (!mesh.Simplified)
            foreach (var y in new[] { 9.4f, 13.8f })
                mesh.Lathe(12, palette.Metal * 1.3f, 1, 1, false, (4.74f, y), (4.92f, y + 0.1f), (4.92f, y + 0.6f), (4.78f, y + 0.7f));
        mesh.Lathe(mesh.Simplified ? 6 : 12, palette.Accents[1], 0.8f, 1.15f, flat: true, (5.6f, 16.2f), (0, 21.6f));
        mesh.Pop();
    }
}
