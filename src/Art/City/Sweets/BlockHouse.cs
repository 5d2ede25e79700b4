namespace Art;

/// <summary>A castle of building blocks. Its front lies at z 0 and looks towards +z; x runs from 0 to the width.</summary>
static class BlockHouse
{
    const float Depth = 16;
    const float Row = 14;

    public static void Draw(MeshBuilder mesh, Palette palette, float width, int rows, int seed)
    {
        var dice = new Dice(seed);
        var y = 0f;
        Arch(mesh, palette, width, Next());
        y += Row * 1.5f;
        for (var row = 0; row < rows; row++)
        {
            var inset = row * 1.6f;
            Block(inset, width - inset, 4.4f, Next());
            y += 4.4f;
            var count = width > 30 ? 3 : 2;
            for (var i = 0; i < count; i++)
            {
                var x = Lerp(inset + 6, width - inset - 6, i / (count - 1f));
                if ((row + i + seed) % 3 == 1)
                    Drum(x, 5.4f, Row, Next());
                else
                    Toys.Cube(mesh, palette, new(x, y, -Depth / 2), 11.4f, Next(), star: (row + i) % 3 == 0);
            }
            y += row % 2 == 0 ? 11.4f : Row;
        }
        Block(rows * 1.6f, width - rows * 1.6f, 4, Next());
        y += 4;
        Roof(mesh, palette, width, rows, y, Next(), Next());

        Vector3 Next() => palette.Walls[dice.Below(palette.Walls.Length)];

        void Block(float left, float right, float height, Vector3 color) =>
            mesh.Box(
                new((left + right) / 2, y + height / 2, -Depth / 2), new(right - left, height, Depth), color, 0.7f, 0.86f, 1.05f, 0.2f);

        void Drum(float x, float radius, float height, Vector3 color)
        {
            mesh.Push(x, y, -Depth / 2);
            mesh.Lathe(mesh.Simplified ? 7 : 14, color, 0.82f, 1.05f, false, (radius, 0), (radius, height));
            mesh.Lathe(
                mesh.Simplified ? 7 : 14, palette.Trim, 1, 1, false, (radius + 0.2f, height * 0.35f), (radius + 0.2f, height * 0.65f));
            mesh.Pop();
        }
    }

    /// <summary>The lowest row: a block with a round gate through it.</summary>
    static void Arch(MeshBuilder mesh, Palette palette, float width, Vector3 color)
    {
        const float Tall = Row * 1.5f;
        var middle = width / 2;
        var half = width * 0.24f;
        var steps = mesh.Simplified ? 4 : 9;
        foreach (var side in Sides)
            mesh.Box(
                new(middle + side * (width / 2 + half) / 2, Tall / 2, -Depth / 2), new(width / 2 - half, Tall, Depth), color, 0.7f, 0.84f,
                1.05f);
        // the stones over the gate
        for (var i = 0; i < steps; i++)
        {
            Vector3 At(int step, float z) =>
                new(middle + half * MathF.Cos(step * MathF.PI / steps), Tall * 0.36f + half * MathF.Sin(step * MathF.PI / steps), z);
            Vector3 here = At(i, 0);
            Vector3 next = At(i + 1, 0);
            mesh.Quad(Vector3.UnitZ, here, next, next with { Y = Tall }, here with { Y = Tall }, color, color * 1.05f);
            mesh.Quad(new(middle - here.X, -1, 0), here, next, At(i + 1, -Depth), At(i, -Depth), color * 0.6f);
        }
        mesh.Panel(middle - half, middle + half, 0, Tall, -Depth * 0.7f, Rgb(0xB98AD0), Rgb(0x8A6AB8));
        mesh.Push(middle, Tall - 2.6f, 0.1f);
        mesh.Sign(Outline.Star(2.2f, 1, 5), 0.5f, palette.Trim);
        mesh.Pop();
    }

    /// <summary>A wedge in the middle, cones at the sides.</summary>
    static void Roof(MeshBuilder mesh, Palette palette, float width, int rows, float y, Vector3 color, Vector3 second)
    {
        var half = width * 0.26f;
        mesh.Push(width / 2, y, -Depth / 2);
        mesh.Push(0, half * 0.55f, 0);
        mesh.Extrude(
            [new(-half, -half * 0.55f), new(half, -half * 0.55f), new(0, half * 0.75f)], Depth * 0.9f, 0.6f, palette.Accents[rows % 5],
            0.2f);
        mesh.Pop();
        foreach (var side in Sides)
        {
            mesh.Push(side * (width / 2 - 5 - rows * 1.6f), 0, 0);
            mesh.Lathe(mesh.Simplified ? 6 : 12, side < 0 ? color : second, 0.84f, 1.05f, false, (4.2f, 0), (4.2f, 8));
            mesh.Lathe(mesh.Simplified ? 6 : 12, palette.Accents[(rows + side + 1) % 5], 0.84f, 1.12f, false, (5.2f, 8), (0, 18));
            mesh.Pop();
        }
        mesh.Pop();
    }
}
