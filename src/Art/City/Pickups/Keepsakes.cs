namespace Art;

/// <summary>Things to collect for friends and on weekends. Each floats around its origin, 7 high.</summary>
public static class Keepsakes
{
    /// <summary>Round beads and a heart.</summary>
    public static void Bracelet(Sketch sketch) => Pickups.Draw(sketch, mesh =>
    {
        Vector3[] colors = [Rgb(0xFF5F8F), Rgb(0x3FC9E8), Rgb(0xB08CF5), Rgb(0x5FDCB8)];
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 6);
            if (i != 9)
                mesh.Ellipsoid(new(cos * 3, sin * 3, 0), new(0.95f), colors[i % colors.Length], mesh.Simplified ? 5 : 8);
        }
        mesh.Push(0, -3.4f, 0);
        Heart(mesh, 1.8f, 1.4f, Rgb(0xFF3F6F));
        mesh.Pop();
    });

    /// <summary>Two large cups and a bow.</summary>
    public static void Headset(Sketch sketch) => Pickups.Draw(sketch, mesh =>
    {
        var blue = Rgb(0x3B7BF0);
        mesh.Push(TurnX(-90));
        mesh.Ring(3, 0.5f, Rgb(0xF4F9FF), 12, 6, 0, 180);
        mesh.Pop();
        foreach (var side in Sides)
        {
            mesh.Push(TurnZ(side * -90) * Move(side * 2.8f, -0.6f, 0));
            mesh.Lathe(mesh.Simplified ? 7 : 14, blue, 0.9f, 1.08f, false, (0, -0.5f), (1.9f, -0.5f), (2, 0.3f), (1.5f, 1), (0, 1.1f));
            mesh.Lathe(mesh.Simplified ? 7 : 14, Rgb(0x2F2C48), 1, 1.2f, false, (0, -1.2f), (1.5f, -1.2f), (1.6f, -0.5f));
            mesh.Pop();
        }
    });

    public static void Lollipop(Sketch sketch) => Pickups.Draw(sketch, mesh =>
    {
        mesh.Push(TurnZ(-16));
        mesh.Box(new(0, -2.6f, 0), new(0.55f, 3.8f, 0.55f), White, 0.1f);
        foreach (var face in new[] { 0, 180 })
        {
            mesh.Push(TurnY(face) * Move(0, 1.4f, 0));
            Sweets.Disc(mesh, 2.7f, 1.2f, Rgb(0xFF5F8F), White);
            mesh.Pop();
        }
        mesh.Pop();
    });

    /// <summary>The six things of the weekends, two for each kind of week, from 1 on.</summary>
    public static void Weekly(Sketch sketch, int number) => Pickups.Draw(sketch, mesh =>
    {
        var sides = mesh.Simplified ? 7 : 14;
        switch (number)
        {
            case 1:
                // an apple
                mesh.Lathe(
                    sides, Rgb(0xF2485A), 0.8f, 1.1f, false, (0, -2.4f), (1.4f, -2.7f), (2.7f, -1), (2.9f, 0.9f), (2, 2.3f), (0.7f, 2.1f),
                    (0, 1.7f));
                Stem(mesh);
                break;
            case 2:
                // a pear
                mesh.Lathe(
                    sides, Rgb(0xA8D84A), 0.8f, 1.1f, false, (0, -3), (1.8f, -2.8f), (2.7f, -1.3f), (2.3f, 0.4f), (1.3f, 1.6f), (1, 2.7f),
                    (0, 3));
                mesh.Push(0, 0.8f, 0);
                Stem(mesh);
                mesh.Pop();
                break;
            case 3:
                // a bell
                mesh.Lathe(
                    sides, Rgb(0xFF9A4A), 0.84f, 1.1f, false, (0, -1.9f), (3.1f, -2.4f), (3.1f, -1.8f), (2.2f, -0.6f), (1.9f, 1.4f),
                    (1, 2.6f), (0, 2.8f));
                mesh.Ellipsoid(new(0, -2.6f, 0), new(0.9f), Rgb(0x3B5BEA), sides);
                mesh.Ellipsoid(new(0, 3.1f, 0), new(0.7f), Rgb(0x3B5BEA), sides);
                break;
            case 4:
                // a drum
                mesh.Lathe(sides, Rgb(0x3B5BEA), 0.86f, 1.06f, false, (2.8f, -1.8f), (2.8f, 1.8f));
                foreach (var y in Sides)
                    mesh.Lathe(
                        sides, White, 0.95f, 1, false, (0, y * 1.8f - 0.4f), (3.1f, y * 1.8f - 0.4f), (3.1f, y * 1.8f + 0.4f),
                        (0, y * 1.8f + 0.4f));
                mesh.Box(new(0.8f, 3, 0), new(5, 0.5f, 0.5f), Rgb(0xE0A95A), 0.1f);
                break;
            case 5:
                // a shell
                mesh.Extrude(Outline.Round(14, i => i == 7 ? 1.2f : i % 2 == 0 ? 3.3f : 2.8f), 1.6f, 0.5f, Rgb(0xFF9FBC), 0.3f);
                for (var i = -2; i <= 2 && !mesh.Simplified; i++)
                {
                    mesh.Push(TurnZ(i * 24) * Move(0, -1.4f, -0.86f));
                    mesh.Box(new(0, 2, 0), new(0.3f, 3.4f, 0.2f), White);
                    mesh.Pop();
                }
                break;
            default:
                // a starfish
                mesh.Extrude(Outline.Star(3.6f, 1.7f, 5), 1.6f, 0.6f, Rgb(0x3FC9E8), 0.3f);
                for (var i = 0; i < 5 && !mesh.Simplified; i++)
                    mesh.Bud(
                        new(MathF.Cos((90 + i * 72) * Degree) * 1.7f, MathF.Sin((90 + i * 72) * Degree) * 1.7f, -0.8f), new(0.4f), White,
                        White);
                break;
        }
    });

    static void Stem(MeshBuilder mesh)
    {
        mesh.Box(new(0, 2.8f, 0), new(0.45f, 1.8f, 0.45f), Rgb(0x8A5A3C));
        mesh.Push(TurnZ(-24) * Move(1.2f, 3.2f, 0));
        mesh.Ellipsoid(default, new(1.2f, 0.3f, 0.7f), Rgb(0x4FB84A), 6);
        mesh.Pop();
    }

    static void Heart(MeshBuilder mesh, float size, float thickness, Vector3 color) =>
        mesh.Extrude([.. MarkShapes.Heart.Select(corner => corner * size)], thickness, 0.25f, color, 0.2f);
}
