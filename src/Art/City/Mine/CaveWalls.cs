namespace Art;

/// <summary>What there is to see on the walls of the mine between its frames.</summary>
static class CaveWalls
{
    const float Wall = 33;

    /// <summary>Crystals grow out of the rock above the heads of all who pass.</summary>
    public static void Crystals(Sketch sketch, List<MineLight> lights, int side, float start, Dice dice)
    {
        for (var i = 0; i < 2; i++, side = -side, start += 19)
        {
            var y = dice.Between(16, 33);
            var z = start + dice.Between(0, 8);
            var size = dice.Between(6, 10);
            var color = dice.Pick(Crystal.Colors);
            var place = new Vector3(side * (38 - y * 0.1f), y, z);
            sketch.Solid.Push(TurnZ(side * dice.Between(50, 75)) * Move(place.X, place.Y, place.Z));
            Crystal.Draw(sketch.Solid, default, size, color, 1.6f, dice.Seed());
            sketch.Solid.Pop();
            var tip = place - new Vector3(side * size * 0.6f, 0, 3);
            sketch.Glow.FacingDisc(tip, size, color, 0.4f, 14);
            lights.Add(new(tip - new Vector3(side * 4, 0, 2), color * 0.7f, 10));
        }
    }

    /// <summary>The way into another gallery, in which somebody is still at work.</summary>
    public static void Gallery(Sketch sketch, List<MineLight> lights, int side, float z)
    {
        var mesh = sketch.Solid;
        var wood = Rgb(0xB9784F);
        var warm = new Vector3(1.5f, 0.86f, 0.4f);
        mesh.Push(TurnY(side * -90) * Move(side * Wall, 0, z));
        mesh.Glow = 1;
        // each frame farther in is smaller and brighter
        foreach (var (half, height, depth, color) in new[]
        {
            (12f, 28f, 0f, Rgb(0x241848)), (9.4f, 23.4f, 0.1f, Rgb(0x4A2C5C)), (7, 19, 0.2f, Rgb(0x7E4458)),
            (4.8f, 15, 0.3f, Rgb(0xC97B4E)), (2.9f, 11.6f, 0.4f, Rgb(0xFFD88A)),
        })
            mesh.Polygon(
                Vector3.UnitZ, color, new(-half, 0, depth), new(half, 0, depth), new(half, height * 0.74f, depth),
                new(half * 0.6f, height, depth), new(-half * 0.6f, height, depth), new(-half, height * 0.74f, depth));
        mesh.Glow = 0;
        foreach (var end in Sides)
            mesh.Box(new(end * 12, 13, 0.6f), new(3, 27, 3), wood, 0.4f);
        mesh.Box(new(0, 27, 0.8f), new(30, 3.4f, 3.4f), wood * 1.05f, 0.5f);
        mesh.Pop();
        sketch.Glow.FacingDisc(new(side * (Wall - 1), 9, z - 1), 10, Rgb(0xFF9A3C), 0.5f, 16);
        lights.Add(new(new(side * (Wall - 8), 8, z), warm, 15));
    }
}
