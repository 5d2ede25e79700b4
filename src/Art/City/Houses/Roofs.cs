namespace Art;

/// <summary>Roofs, steep towards the street so that they are seen from it.</summary>
static class Roofs
{
    const float Depth = HousePlan.Depth;

    public static void Draw(MeshBuilder mesh, Palette palette, HousePlan plan, Dice dice)
    {
        mesh.Push(0, plan.Height, 0);
        if (plan.Kind == RoofKind.Flat)
            Flat(mesh, palette, plan, dice);
        else if (plan.Kind == RoofKind.Mansard)
            Mansard(mesh, palette, plan);
        else
            TieredRoof.Draw(mesh, plan.Width, Depth, plan.Roof, Mix(plan.Accent, plan.Roof, 0.2f), plan.Wall);
        mesh.Pop();
    }

    static void Flat(MeshBuilder mesh, Palette palette, HousePlan plan, Dice dice)
    {
        var width = plan.Width;
        var trim = palette.Trim;
        mesh.Box(new(width / 2, 0.6f, -Depth / 2), new(width + 2, 2, Depth + 2), trim, 0.5f, 0.88f, 1.02f);
        mesh.Box(new(width / 2, 1.7f, -Depth / 2), new(width - 2, 0.4f, Depth - 2), plan.Wall * 0.8f);
        if (dice.OneIn(2))
            WaterTank(mesh, palette, new(width * 0.3f, 1.8f, -Depth * 0.35f));
        else
        {
            mesh.Box(new(width * 0.65f, 4, -Depth * 0.4f), new(8, 5, 8), trim * 0.95f, 0.4f);
            for (var i = 0; i < 3; i++)
                mesh.Bud(new(width * 0.2f + i * 3.5f, 3.4f, -4), new(2.3f), palette.LeafFoot, palette.LeafTop);
        }
    }

    static void WaterTank(MeshBuilder mesh, Palette palette, Vector3 place)
    {
        mesh.Push(place.X, place.Y, place.Z);
        mesh.Lathe(mesh.Simplified ? 6 : 10, Rgb(0xB9744A), 0.85f, 1.05f, flat: true, (3.6f, 3), (3.8f, 10), (4.1f, 10), (0, 13.5f));
        foreach (var across in Sides)
            foreach (var along in Sides)
                mesh.Box(new(across * 2.4f, 1.5f, along * 2.4f), new(0.6f, 3.4f, 0.6f), palette.Metal);
        mesh.Pop();
    }

    static void Mansard(MeshBuilder mesh, Palette palette, HousePlan plan)
    {
        const float Height = 13;
        Steep(mesh, plan.Width, Height, plan.Roof);
        for (var i = 0; i < plan.Columns; i++)
            Dormer(mesh, palette, (i + 0.5f) * plan.Column, plan.Roof);
        var chimney = new Vector3(plan.Width * 0.8f, Height + 2, -Depth * 0.5f);
        mesh.Box(chimney, new(4, 9, 4), Rgb(0xC9664A), 0.3f);
        mesh.Box(chimney + new Vector3(0, 4.6f, 0), new(5, 1.4f, 5), palette.Trim, 0.2f);
    }

    static void Dormer(MeshBuilder mesh, Palette palette, float x, Vector3 roof)
    {
        mesh.Box(new(x, 5.2f, -2.2f), new(5.4f, 7.4f, 6), palette.Trim, 0.2f);
        mesh.Panel(x - 1.8f, x + 1.8f, 2.6f, 7.4f, 0.86f, palette.GlassFoot, palette.GlassTop);
        mesh.Push(x, 9.9f, -1.8f);
        mesh.Extrude([new(-3.5f, -1.1f), new(3.5f, -1.1f), new(0, 2.2f)], 7, 0.3f, roof * 0.9f, 0.1f);
        mesh.Pop();
    }

    static void Steep(MeshBuilder mesh, float width, float height, Vector3 color)
    {
        const float Overhang = 1.2f;
        var back = Overhang - height * 0.42f;
        var dark = color * 0.84f;
        var bright = color * 1.1f;
        Vector3 frontLeft = new(-Overhang * 0.4f, 0, Overhang);
        Vector3 frontRight = new(width + Overhang * 0.4f, 0, Overhang);
        Vector3 backLeft = new(0.6f, height, back);
        Vector3 backRight = new(width - 0.6f, height, back);
        mesh.Quad(new(0, 1, 1), frontLeft, frontRight, backRight, backLeft, dark, bright);
        for (var i = 1; i < 5 && !mesh.Simplified; i++)
        {
            // rows of tiles catch the light
            var left = Vector3.Lerp(frontLeft, backLeft, i / 5f);
            var right = Vector3.Lerp(frontRight, backRight, i / 5f);
            var low = new Vector3(0, 0, 0.3f);
            var high = new Vector3(0, 0.55f, 0.02f);
            mesh.Quad(Vector3.UnitZ, left + low, right + low, right + high, left + high, color * 1.18f, color * 1.1f);
        }
        mesh.Quad(Vector3.UnitY, backLeft, backRight, backRight with { Z = -Depth }, backLeft with { Z = -Depth }, bright);
        foreach (var (side, foot, top) in new[] { (-1, frontLeft, backLeft), (1, frontRight, backRight) })
            mesh.Quad(
                new(side, 0.2f, 0), foot, foot with { Z = -Depth }, top with { Z = -Depth }, top, dark * 0.95f, bright * 0.95f);
        mesh.Box(new(width / 2, height + 0.3f, back), new(width, 1.1f, 1.6f), White * 0.96f, 0.2f);
        mesh.Box(new(width / 2, -0.2f, Overhang * 0.6f), new(width + 2, 1.5f, 2.6f), White * 0.97f, 0.3f, 0.85f, 1);
    }
}
