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

    /// <summary>A skin over ribs that lie across the boat: rim, keel, keel, rim; then its floor and a pale board on each rim.</summary>
    static void Hull(MeshBuilder mesh, Vector3 color)
    {
        Skin(color, rib => [rib.Left, rib.Keel with { X = -rib.Keel.X }, rib.Keel, rib.Right]);
        Skin(Rgb(0xD9A06B), rib => [rib.Right - rib.Sunk, rib.Left - rib.Sunk]);
        Skin(Rgb(0xFFEBD8), rib => [rib.Left + rib.Board, rib.Left]);
        Skin(Rgb(0xFFEBD8), rib => [rib.Right, rib.Right - rib.Board]);

        void Skin(Vector3 shade, Func<Rib, Vector3[]> across)
        {
            var ribs = Enumerable.Range(0, Cuts).Select(i => across(new(i * 2f / (Cuts - 1) - 1))).ToArray();
            mesh.Surface(Cuts, ribs[0].Length, closed: false, (i, j) => ribs[i][j], (i, j) => shade * (ribs[i][j].Y < 1 ? 0.6f : 1.04f));
        }
    }

    /// <summary>One rib, from -1 at the stern to 1 at the bow.</summary>
    readonly record struct Rib(float Along)
    {
        float Width => 3.9f * (1 - MathF.Pow(MathF.Abs(Along), 2.6f)) + 0.15f;
        float Height => 3.4f + (Along > 0 ? 6 * Along * Along * Along : 2 * Along * Along);
        public Vector3 Right => new(Width, Height, Along * HalfLength);
        public Vector3 Left => new(-Width, Height, Along * HalfLength);
        public Vector3 Keel => new(Width * 0.6f, 0.2f, Along * HalfLength * 0.9f);
        public Vector3 Sunk => new(0, 0.25f * Height, 0);
        public Vector3 Board => new(MathF.Min(0.8f, Width), 0.1f, 0);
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
