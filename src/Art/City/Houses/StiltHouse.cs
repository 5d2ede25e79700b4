namespace Art;

/// <summary>A low wooden house on posts in the water; its porch looks towards +z, x runs from 0 to its width.</summary>
public static class StiltHouse
{
    const float Floor = 3;
    const float Depth = 12;
    const float Height = 10;

    public static void Draw(MeshBuilder mesh, Palette palette, float width, Vector3 wall, Vector3 roof, Vector3 accent)
    {
        var wood = palette.Trunk * 1.25f;
        for (var x = 1.5f; x < width; x += (width - 3) / 3)
            foreach (var z in new[] { 4.2f, -5 })
                mesh.Box(new(x, (Floor + Canal.Water) / 2 - 1, z), new(1, Floor - Canal.Water + 2, 1), wood * 0.8f);
        mesh.Box(new(width / 2, Floor - 0.5f, -Depth / 2 + 3), new(width, 1, Depth + 6), wood, 0, 0.8f, 1.1f);
        mesh.Box(new(width / 2, Floor + Height / 2, -Depth / 2), new(width - 3, Height, Depth), wall, 0, 0.8f, 1.05f);
        mesh.Push(0, Floor, 0);
        mesh.Panel(width * 0.42f, width * 0.58f, 0, 7.4f, 0.2f, accent * 0.7f, accent);
        foreach (var x in new[] { width * 0.25f, width * 0.75f })
            Windows.Draw(mesh, palette, new(x, 5), lit: true);
        if (!mesh.Simplified)
            Porch(mesh, palette, width);
        mesh.Pop();
        mesh.Push(0, Floor + Height, 0);
        TieredRoof.Draw(mesh, width, Depth, roof, Mix(accent, roof, 0.2f), Mix(wall, White, 0.15f));
        mesh.Pop();
    }

    static void Porch(MeshBuilder mesh, Palette palette, float width)
    {
        for (var x = 0.6f; x < width; x += 2.2f)
            mesh.Panel(x - 0.2f, x + 0.2f, 0, 2.8f, 5.6f, palette.Trim * 0.9f, palette.Trim);
        mesh.Box(new(width / 2, 3, 5.6f), new(width, 0.5f, 0.6f), palette.Trim);
        for (var i = 0; i < 3; i++)
            Lantern(mesh, new(width * (0.2f + 0.3f * i), 8.2f, 2.4f));
    }

    /// <summary>A round paper lamp.</summary>
    public static void Lantern(MeshBuilder mesh, Vector3 center)
    {
        mesh.Glow = 0.9f;
        mesh.Bud(center, new(1, 1.2f, 1), Rgb(0xFF6A3C), Rgb(0xFFD27A));
        mesh.Glow = 0;
    }
}
