namespace Art;

/// <summary>What helps on the way. Each floats around its origin, 7 high, and looks towards -z until it turns.</summary>
public static class Pickups
{
    static readonly Vector3 dark = Rgb(0x2F2C48);

    public static void Key(Sketch sketch) => Draw(sketch, KeyBody);

    internal static void KeyBody(MeshBuilder mesh)
    {
        var pink = Rgb(0xFF5FA8);
        mesh.Push(TurnZ(-32));
        mesh.Push(TurnX(90) * Move(0, 1.9f, 0));
        mesh.Ring(1.45f, 0.62f, pink, 14, 7);
        mesh.Pop();
        mesh.Box(new(0, -1.9f, 0), new(1.15f, 4.6f, 1.1f), pink, 0.3f, 0.84f, 1.04f);
        mesh.Box(new(0.95f, -3.3f, 0), new(1.5f, 0.95f, 1), pink, 0.25f);
        mesh.Box(new(0.8f, -1.8f, 0), new(1.2f, 0.95f, 1), pink, 0.25f);
        mesh.Pop();
    }

    public static void Magnet(Sketch sketch) => Draw(sketch, mesh =>
    {
        mesh.Push(Stretch(1.75f, 1.75f, 1.75f) * TurnZ(-18) * Move(0, -0.6f, 0));
        Art.Magnet.Draw(sketch);
        mesh.Pop();
    });

    /// <summary>Green shoes on springs.</summary>
    public static void Shoes(Sketch sketch) => Draw(sketch, mesh =>
    {
        foreach (var side in Sides)
        {
            mesh.Push(TurnY(64 + side * 8) * Move(side * 0.9f, side * 0.5f, side * 1.5f));
            Shoe(mesh);
            mesh.Pop();
        }
    });

    /// <summary>On the foot of a runner, whose ankle is the origin.</summary>
    public static void WornShoe(Sketch sketch)
    {
        const float Size = .62f;
        sketch.Push(Stretch(Size, Size, Size) * Move(0, 0, .5f));
        Shoe(sketch.Solid);
        sketch.Pop();
    }

    /// <summary>It points towards +z and stands on two coils.</summary>
    public static void Shoe(MeshBuilder mesh)
    {
        var green = Rgb(0x4FD13B);
        var gold = Rgb(0xFFC62B);
        mesh.Loft(
            12, 2.8f, green, 0.84f, 1.08f,
            (-0.5f, 0, 0, 0), (-0.5f, 1.25f, 2.7f, 0.3f), (0.5f, 1.3f, 2.6f, 0.2f), (1.4f, 1.1f, 1.7f, -0.7f), (2.9f, 1, 1.3f, -1.2f),
            (2.9f, 0.8f, 1.1f, -1.2f),
            (2.7f, 0, 0, -1.2f));
        mesh.Loft(12, 2.8f, White, 0.94f, 1, (-1.2f, 0, 0, 0), (-1.2f, 1.35f, 2.8f, 0.3f), (-0.4f, 1.45f, 2.9f, 0.3f), (-0.4f, 0, 0, 0.3f));
        foreach (var z in new[] { -1.3f, 1.7f })
            for (var i = 0; i < 3; i++)
            {
                mesh.Push(TurnX(i % 2 == 0 ? 14 : -14) * Move(0, -1.6f - i * 0.62f, z));
                mesh.Box(default, new(1.7f, 0.36f, 1.7f), gold, 0.1f);
                mesh.Pop();
            }
        mesh.Box(new(0, 1.4f, 0.6f), new(1.9f, 0.3f, 0.5f), White, 0.1f);
    }

    /// <summary>A violet burst that says x2.</summary>
    public static void Multiplier(Sketch sketch) => Draw(sketch, mesh =>
    {
        mesh.Extrude(Outline.Star(4.4f, 3.5f, 10), 1.6f, 0.35f, Rgb(0x9A5BF5), 0.25f);
        foreach (var face in new[] { 0, 180 })
        {
            mesh.Push(Move(0, 0, 0.86f) * TurnY(face));
            mesh.Sign(Outline.Circle(3, 16), 0, Rgb(0x7236CE));
            Sign('X', new(1.6f, -0.6f), 0.5f);
            Sign('2', new(-1.1f, 0), 0.8f);
            mesh.Pop();
        }

        void Sign(char letter, Vector2 place, float size)
        {
            mesh.Push(Stretch(size, size, 1) * Move(place.X, place.Y, 0.06f));
            Letters.Write(mesh, letter, White);
            mesh.Pop();
        }
    });

    /// <summary>Two tanks with flames and a belt.</summary>
    public static void Flypack(Sketch sketch) => Draw(sketch, Tanks);

    public static void Tanks(MeshBuilder mesh)
    {
        var teal = Rgb(0x1FB8AE);
        var gold = Rgb(0xFFC62B);
        foreach (var side in Sides)
        {
            mesh.Push(side * 1.45f, 0, 0);
            mesh.Lathe(
                12, teal, 0.84f, 1.1f, false, (0, -1.8f), (1.3f, -1.8f), (1.4f, -1.2f), (1.4f, 1.8f), (1.1f, 2.9f), (0.5f, 3.5f),
                (0, 3.6f));
            mesh.Lathe(12, White, 0.95f, 1, false, (1.44f, 0.1f), (1.46f, 0.9f));
            mesh.Lathe(10, dark, 1, 1.3f, false, (0, -2.5f), (1, -2.5f), (0.7f, -1.7f));
            mesh.Glow = 1;
            mesh.Lathe(8, Rgb(0xFF8A3D), 1, 1, false, (0, -5), (0.6f, -3.6f), (0.8f, -2.5f));
            mesh.Lathe(6, Rgb(0xFFE066), 1, 1, false, (0, -4), (0.4f, -3.2f), (0.82f, -2.48f));
            mesh.Glow = 0;
            mesh.Pop();
        }
        mesh.Box(new(0, 0.6f, 0), new(1.4f, 3, 1.6f), gold, 0.3f);
    }

    public static void Board(Sketch sketch) => Draw(sketch, mesh =>
    {
        mesh.Push(TurnX(90) * TurnZ(34) * Move(0, 0.2f, 0));
        mesh.Push(TurnX(-90));
        mesh.Extrude(Outline.RoundedRectangle(3, 8.4f, 1.45f, 5), 0.8f, 0.2f, Rgb(0xFF8A3D), 0.2f);
        foreach (var y in new[] { -1.9f, 0.1f, 2.1f })
            foreach (var face in new[] { 0, 180 })
            {
                mesh.Push(Move(0, y, 0.42f) * TurnY(face));
                mesh.Sign(Outline.Rectangle(-1.2f, 1.2f, -0.3f, 0.3f), 0, Rgb(0xFFE066));
                mesh.Pop();
            }
        mesh.Pop();
        mesh.Pop();
    });

    /// <summary>A ticket of the season with a star.</summary>
    public static void Season(Sketch sketch) => Draw(sketch, mesh =>
    {
        mesh.Push(TurnZ(14));
        mesh.Extrude(
            [
                new(-4, -2.2f), new(-1.2f, -2.2f), new(-0.8f, -1.7f), new(-0.4f, -2.2f), new(4, -2.2f), new(4, 2.2f), new(-0.4f, 2.2f),
                new(-0.8f, 1.7f),
                new(-1.2f, 2.2f), new(-4, 2.2f),
            ],
            1.1f, 0.25f, Rgb(0xFF8A3D), 0.25f);
        foreach (var face in new[] { 0, 180 })
        {
            mesh.Push(Move(0, 0, 0.6f) * TurnY(face));
            mesh.Push(face == 0 ? 1.7f : -1.7f, 0, 0);
            mesh.Sign(Outline.Star(1.6f, 0.75f, 5), 0.2f, White);
            mesh.Pop();
            mesh.Pop();
        }
        mesh.Pop();
    });

    internal static void Draw(Sketch sketch, Action<MeshBuilder> item)
    {
        const float Size = 1.2f;
        sketch.Push(Stretch(Size, Size, Size) * Move(0, 0.6f, 0));
        item(sketch.Solid);
        sketch.Pop();
        Ribbon.Draw(sketch.Solid);
    }
}
