namespace Art;

/// <summary>A cluster of shining crystals.</summary>
public static class Crystal
{
    public static Vector3[] Colors { get; } = [Rgb(0x35E6E0), Rgb(0xE85CF0), Rgb(0x6C8CFF), Rgb(0x5CF09A)];

    /// <summary>The largest stands upright. The others stand towards the given side of it, and lean away from there.</summary>
    public static void Draw(MeshBuilder mesh, Vector3 place, float size, Vector3 color, float lean, int seed)
    {
        var dice = new Dice(seed);
        mesh.Glow = 0.85f;
        for (var i = 0; i < (mesh.Simplified ? 2 : 5); i++)
        {
            var height = size * (i == 0 ? 1 : dice.Between(0.35f, 0.8f));
            var tilt = i == 0 ? Matrix4x4.Identity : TurnZ(MathF.Sign(lean) * dice.Between(-10, 35)) * TurnX(dice.Between(-35, 35));
            mesh.Push(tilt * Move(place.X + lean * i * 0.2f, place.Y, place.Z));
            for (var face = 0; face < 6; face++)
                Face(mesh, height, face, Mix(color * 0.62f, Mix(color, White, 0.45f), (face * 37 + i * 17) % 6 / 5f));
            mesh.Pop();
        }
        mesh.Glow = 0;
    }

    static void Face(MeshBuilder mesh, float height, int face, Vector3 color)
    {
        var from = Corner(face);
        var to = Corner(face + 1);
        var foot = height * 0.14f;
        var neck = height * 0.2f;
        var shoulder = new Vector3(0, height * 0.74f, 0);
        mesh.Quad(from + to, from * foot, to * foot, to * neck + shoulder, from * neck + shoulder, color * 0.6f, color);
        mesh.Polygon(
            from + to + Vector3.UnitY, Mix(color, White, 0.25f), from * neck + shoulder, to * neck + shoulder, new(0, height, 0));

        static Vector3 Corner(int face) => new(MathF.Cos(face * 60 * Degree), 0, MathF.Sin(face * 60 * Degree));
    }
}
