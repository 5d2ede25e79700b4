namespace Art;

/// <summary>What shuts a lane: 17 wide, 30 long and too high for any jump.</summary>
public static partial class Walls
{
    public const float Length = 30;
    public const float Height = 45;
    const float Half = 8.5f;

    /// <summary>Three containers on top of each other.</summary>
    public static void Containers(Sketch sketch)
    {
        Vector3[] colors = [Rgb(0x3F6FE0), Rgb(0xFF8A4A), Rgb(0x1FA7A0)];
        for (var i = 0; i < 3; i++)
            Container(sketch.Solid, i * 15, i == 1 ? 0.5f : 0, colors[i]);
        sketch.CastShadow(-Half, Half, 0.5f, Length, 22);
    }

    static void Container(MeshBuilder mesh, float y, float shift, Vector3 color)
    {
        const float Tall = 15;
        mesh.Push(shift, y, 0);
        mesh.Box(new(0, Tall / 2, Length / 2), new(16, Tall - 0.3f, Length - 0.6f), color, 0.4f, 0.78f, 1.05f);
        foreach (var side in Sides)
        {
            // corner posts and two doors with their bars
            mesh.Box(new(side * 7.6f, Tall / 2, 0.6f), new(1.4f, Tall, 1.4f), color * 0.84f, 0.3f);
            mesh.Push(TurnY(180) * Move(side * 3.6f, Tall / 2, 0.25f));
            mesh.Panel(-3.2f, 3.2f, -6, 6, 0, color * 0.9f, Mix(color, White, 0.16f));
            foreach (var bar in Sides)
                mesh.Panel(bar * 1.6f - 0.25f, bar * 1.6f + 0.25f, -6, 6, 0.15f, Mix(color, White, 0.5f), Mix(color, White, 0.65f));
            mesh.Pop();
            for (var i = 0; i < 7 && !mesh.Simplified; i++)
                mesh.Box(new(side * 8, Tall / 2, 4 + i * 3.8f), new(0.7f, Tall - 2.4f, 1.5f), color, 0, 0.74f, 1);
        }
        mesh.Pop();
    }

    /// <summary>A pillar of rock that carries the roof of the mine.</summary>
    public static void Rock(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var dice = new Dice(4);
        mesh.Glow = 0.4f;
        mesh.Surface(
            9, 7, closed: true,
            (i, j) =>
            {
                var angle = i * 2 * MathF.PI / 9;
                var waist = 0.86f + 0.19f * MathF.Pow(j / 3f - 1, 2);
                var x = MathF.Cos(angle) * Half;
                var z = MathF.Sin(angle) * (Length / 2 - 0.5f);
                return new(x * MathF.Min(1, waist * dice.Between(0.8f, 1.1f)), j * 11, Length / 2 + z * MathF.Min(1, waist));
            },
            (i, j) => Rgb(0x9A82D6) * (0.8f - 0.09f * MathF.Abs(j - 2) + (i * 5 + j * 3) % 4 * 0.08f), flat: true);
        Crystal.Draw(mesh, new(-5, 0, 0.5f), 9, Crystal.Colors[0], 0.5f, 3);
        Crystal.Draw(mesh, new(5.6f, 0, 2), 6, Crystal.Colors[1], -0.5f, 5);
        sketch.Shadow.GroundDisc(new(0, 0.2f, Length / 2), 19, Rgb(0x0E0828), 0.7f);
    }

    /// <summary>Crossed planks with a lantern before the first pillar: rock before rock would be seen too late.</summary>
    public static void Closed(Sketch sketch)
    {
        var mesh = sketch.Solid;
        mesh.Glow = 0.9f;
        foreach (var side in Sides)
        {
            mesh.Push(TurnZ(side * 50) * Move(0, 17, -0.5f - side * 0.4f));
            mesh.Box(Vector3.Zero, new(25, 3.6f, 0.8f), Rgb(0xF2B988), 0.2f);
            mesh.Pop();
        }
        mesh.Box(new(0, 17, -2), new(4, 5.4f, 2), Rgb(0xFFE27A), 0.5f);
        mesh.Glow = 0;
        sketch.Glow.FacingDisc(new(0, 17, -3.2f), 17, Rgb(0xFF9A3C), 0.6f, 20);
    }

    /// <summary>Draws on the side that looks at the runner, so far from z 0; x runs from right to left.</summary>
    static void Front(MeshBuilder mesh, float z, Action draw)
    {
        mesh.Push(TurnY(180) * Move(0, 0, z));
        draw();
        mesh.Pop();
    }
}
