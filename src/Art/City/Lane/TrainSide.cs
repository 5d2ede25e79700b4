namespace Art;

/// <summary>Windows, doors and stripes on the side of a train; x runs along it, z looks outwards.</summary>
static class TrainSide
{
    const float Belt = 10.6f;
    static readonly Vector3 glassFoot = Rgb(0x3F7F9C);
    static readonly Vector3 glassTop = Rgb(0xA8E6FA);

    public static void Draw(MeshBuilder mesh, TrainLook look, float length)
    {
        for (var x = 3.5f; x < length - 3.6f; x += 20)
        {
            var end = MathF.Min(x + 20, length - 3.5f);
            Panel(mesh, (x + end) / 2, Belt, end - x, 1.6f, 0.16f, look.Trim, look.Trim);
            Panel(mesh, (x + end) / 2, Belt - 2.1f, end - x, 0.7f, 0.14f, White, White);
        }
        var bays = Math.Max(1, (int)((length - 12) / 13));
        var step = (length - 12) / bays;
        for (var i = 0; i < bays; i++)
        {
            var x = 6 + step * (i + 0.5f);
            if (i % 4 == 2)
                Door(mesh, look, x);
            else
                Window(mesh, x, 17.4f, step - 3, 6.6f, Mix(look.Color, White, 0.75f));
        }
    }

    static void Door(MeshBuilder mesh, TrainLook look, float x)
    {
        var color = Mix(look.Trim, White, 0.25f);
        Panel(mesh, x, 13, 8, 17.4f, 0.2f, look.Color * 0.6f, look.Color * 0.7f);
        foreach (var leaf in Sides)
        {
            Panel(mesh, x + leaf * 1.85f, 13, 3.5f, 16.8f, 0.3f, color * 0.84f, color * 1.04f);
            Panel(mesh, x + leaf * 1.85f, 16.6f, 2.3f, 6.8f, 0.42f, glassFoot, glassTop);
        }
    }

    static void Window(MeshBuilder mesh, float x, float y, float width, float height, Vector3 frame)
    {
        if (mesh.Simplified)
        {
            Panel(mesh, x, y, width, height, 0.2f, glassFoot, glassTop);
            return;
        }
        mesh.Push(x, y, 0.24f);
        mesh.Sign(Outline.RoundedRectangle(width, height, 1.3f, 2), 0, frame);
        mesh.Pop();
        Panel(mesh, x, y, width - 1, height - 1, 0.34f, glassFoot, glassTop);
        // two glints, as on every pane of the city
        Glint(mesh, x - width * 0.18f, y, height, 1.3f);
        Glint(mesh, x + width * 0.06f, y, height, 0.6f);
    }

    static void Glint(MeshBuilder mesh, float x, float y, float height, float width)
    {
        var half = height / 2 - 0.6f;
        mesh.Polygon(
            Vector3.UnitZ, Rgb(0xDDF8FF),
            new(x - half * 0.4f, y - half, 0.4f), new(x - half * 0.4f + width, y - half, 0.4f),
            new(x + half * 0.4f + width, y + half, 0.4f), new(x + half * 0.4f, y + half, 0.4f));
    }

    static void Panel(MeshBuilder mesh, float x, float y, float width, float height, float z, Vector3 foot, Vector3 top) =>
        mesh.Panel(x - width / 2, x + width / 2, y - height / 2, y + height / 2, z, foot, top);
}
