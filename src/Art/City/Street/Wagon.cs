namespace Art;

/// <summary>Goods wagons that rest on a siding; the rear lies at z 0, 30 long.</summary>
static class Wagon
{
    public const float Length = 30;
    static readonly Vector3 dark = Rgb(0x4A4668);

    public static void Draw(MeshBuilder mesh, Vector3 color, int kind, int seed)
    {
        mesh.Box(new(0, 3.2f, Length / 2), new(11, 1.6f, Length - 2), dark, 0, 0.8f, 1.1f);
        foreach (var z in new[] { 6f, Length - 6 })
            foreach (var side in Sides)
                if (!mesh.Simplified)
                    Wheel.Draw(mesh, new(side * 4.6f, 2, z), 2, 0.7f);
        switch (kind % 3)
        {
            case 0:
                Tank(mesh, color);
                break;
            case 1:
                Tub(mesh, color, seed);
                break;
            default:
                Covered(mesh, color);
                break;
        }
    }

    static void Tank(MeshBuilder mesh, Vector3 color)
    {
        mesh.Push(TurnX(90) * Move(0, 9.6f, 1.5f));
        mesh.Lathe(
            mesh.Simplified ? 8 : 14, color, 1, 1.02f, false,
            (0, 0), (4, 0.4f), (5.6f, 2), (5.6f, Length - 5), (4, Length - 3.4f), (0, Length - 3));
        mesh.Pop();
        foreach (var z in new[] { 8f, Length - 8 })
            mesh.Box(new(0, 9.6f, z), new(11.6f, 11.6f, 1), Mix(color, White, 0.6f), 2.4f);
        mesh.Box(new(0, 15.6f, Length / 2), new(3.4f, 2, 3.4f), dark, 0.4f);
    }

    /// <summary>Open, with a heap on it.</summary>
    static void Tub(MeshBuilder mesh, Vector3 color, int seed)
    {
        mesh.Box(new(0, 7.4f, Length / 2), new(12.6f, 7, Length - 3), color, 0.4f, 0.78f, 1.04f);
        for (var z = 4f; z < Length - 2 && !mesh.Simplified; z += 5.5f)
            foreach (var side in Sides)
                mesh.Box(new(side * 6.4f, 7.2f, z), new(0.7f, 6.6f, 1), color * 0.8f);
        var heap = seed % 2 == 0 ? Rgb(0xD9A35A) : Rgb(0x6C6392);
        for (var i = 0; i < 3; i++)
            mesh.Puff(new(0, 10.6f, 6 + i * 9), new(5.6f, 3.6f, 5.8f), heap * 0.8f, Mix(heap, White, 0.2f), seed + i, 0.14f);
    }

    static void Covered(MeshBuilder mesh, Vector3 color)
    {
        mesh.Box(new(0, 11, Length / 2), new(12.6f, 14, Length - 3), color, 0.5f, 0.76f, 1.04f);
        mesh.Box(new(0, 18.6f, Length / 2), new(13.6f, 1.6f, Length - 2), Mix(color, White, 0.55f), 0.6f);
        foreach (var side in Sides)
        {
            mesh.Box(new(side * 6.4f, 10.6f, Length / 2), new(0.6f, 11.4f, 8), Mix(color, White, 0.25f), 0, 0.8f, 1.02f);
            mesh.Box(new(side * 6.5f, 11, Length / 2), new(0.8f, 0.8f, 14), dark);
        }
    }
}
