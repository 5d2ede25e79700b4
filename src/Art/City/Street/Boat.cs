namespace Art;

/// <summary>A slender wooden boat with a high bow, a cloth roof and fruit to sell. It swims 5 below the street.</summary>
public static class Boat
{
    const int Cuts = 9;
    const float HalfLength = 14;
    static readonly Vector3[] fruit = [Rgb(0xFFC83A), Rgb(0xFF7A4A), Rgb(0x8FD14F), Rgb(0xF2545B)];

    public static void Draw(MeshBuilder mesh, Vector3 place, float turn, Vector3 color, Vector3 cloth, int seed)
    {
        mesh.Push(TurnY(turn) * Move(place.X, place.Y, place.Z));
        Hull(mesh, color);
        Roof(mesh, cloth);
        var dice = new Dice(seed);
        for (var i = 0; i < 5 && !mesh.Simplified; i++)
            mesh.Bud(new(i % 2 * 2 - 1, 3.6f, -8.5f + i * 1.5f), new(1.5f, 1.3f, 1.3f), dice.Pick(fruit) * 0.85f, dice.Pick(fruit));
        // ribbons for luck
        mesh.Box(new(0, 9.4f, 13), new(1.5f, 2.4f, 1), Rgb(0xF2545B));
        mesh.Pop();
    }

    static void Hull(MeshBuilder mesh, Vector3 color)
    {
        Skin((along, edge) => edge switch
        {
            0 => Rim(along, -1),
            1 => new(-Width(along) * 0.6f, 0.2f, along * HalfLength * 0.9f),
            2 => new(Width(along) * 0.6f, 0.2f, along * HalfLength * 0.9f),
            _ => Rim(along, 1),
        }, 4, edge => color * (edge is 1 or 2 ? 0.6f : 1.04f));
        Skin((along, edge) => new(Width(along) * (edge == 0 ? 0.94f : -0.94f), 2.6f + 0.8f * Rise(along), along * HalfLength * 0.95f), 2, _ => Rgb(0xD9A06B));
        foreach (var side in Sides)
            Skin((along, edge) => Rim(along, side) - new Vector3(side * (edge == 0 == side > 0 ? 0.8f : 0), -0.1f, 0), 2, _ => Rgb(0xFFEBD8));

        void Skin(Func<float, int, Vector3> point, int edges, Func<int, Vector3> shade) =>
            mesh.Surface(Cuts, edges, closed: false, (i, j) => point(i * 2f / (Cuts - 1) - 1, j), (_, j) => shade(j));

        static Vector3 Rim(float along, int side) => new(side * Width(along), 3.4f + Rise(along), along * HalfLength);
        static float Width(float along) => 3.9f * (1 - MathF.Pow(MathF.Abs(along), 2.6f)) + 0.15f;
        static float Rise(float along) => along > 0 ? 6 * MathF.Pow(along, 3) : 2 * along * along;
    }

    static void Roof(MeshBuilder mesh, Vector3 cloth)
    {
        foreach (var end in Sides)
            foreach (var side in Sides)
                mesh.Box(new(side * 3.2f, 6, 1.5f + end * 4.6f), new(0.4f, 6, 0.4f), Rgb(0xFFEBD8));
        mesh.Surface(
            6, 5, closed: false,
            (i, j) => new(4 - 2 * j, 9.4f - 0.45f * (j - 2) * (j - 2), -4 + 11 * i / 5f),
            (i, _) => i % 2 == 0 ? cloth : Rgb(0xFFF3DC), flat: true);
        foreach (var end in Sides)
            mesh.Bud(new(0, 7.6f, 1.5f + end * 5), new(0.9f), Rgb(0xFF9A3C), Rgb(0xFFE28A));
    }
}
