namespace Art;

/// <summary>Violet dice that show a letter on each side.</summary>
public static class Letters
{
    const float Unit = 0.72f;
    const float Thick = 0.62f;

    /// <summary>Lines through points of a grid, 4 wide and 6 high: column and row of each.</summary>
    static readonly Dictionary<char, string> strokes = new()
    {
        ['A'] = "00 04 26 44 40, 02 42",
        ['B'] = "00 06 36 45 44 33 03, 33 42 41 30 00",
        ['C'] = "45 36 16 05 01 10 30 41",
        ['D'] = "00 06 26 44 42 20 00",
        ['E'] = "46 06 00 40, 03 33",
        ['F'] = "46 06 00, 03 33",
        ['G'] = "45 36 16 05 01 10 30 41 43 23",
        ['H'] = "00 06, 40 46, 03 43",
        ['I'] = "20 26, 10 30, 16 36",
        ['J'] = "46 41 30 10 01 02",
        ['K'] = "00 06, 46 03 40",
        ['L'] = "06 00 40",
        ['M'] = "00 06 23 46 40",
        ['N'] = "00 06 40 46",
        ['O'] = "10 30 41 45 36 16 05 01 10",
        ['P'] = "00 06 36 45 44 33 03",
        ['Q'] = "10 30 41 45 36 16 05 01 10, 22 40",
        ['R'] = "00 06 36 45 44 33 03, 23 40",
        ['S'] = "45 36 16 05 04 13 33 42 41 30 10 01",
        ['T'] = "06 46, 26 20",
        ['U'] = "06 01 10 30 41 46",
        ['V'] = "06 20 46",
        ['W'] = "06 10 23 30 46",
        ['X'] = "00 46, 06 40",
        ['Y'] = "06 23 46, 23 20",
        ['Z'] = "06 46 00 40",
        ['2'] = "05 16 36 45 44 00 40",
    };

    public static IEnumerable<char> All => strokes.Keys.Where(char.IsLetter);

    public static void Draw(Sketch sketch, char letter)
    {
        var mesh = sketch.Solid;
        mesh.Glow = 0.18f;
        mesh.Box(default, new(7.4f), Rgb(0x7A4DF0), 0.8f, 0.86f, 1.1f, 0.25f);
        mesh.Glow = 0.7f;
        for (var i = 0; i < 4; i++)
        {
            mesh.Push(Move(0, 0, 3.76f) * TurnY(i * 90));
            Write(mesh, letter, Rgb(0xFFF2B0));
            mesh.Pop();
        }
        mesh.Glow = 0;
    }

    /// <summary>Drawn around x 0 and y 0, for who looks towards -z and has x on the left.</summary>
    public static void Write(MeshBuilder mesh, char letter, Vector3 color)
    {
        foreach (var line in strokes[letter].Split(", "))
        {
            Vector2[] points = [.. line.Split(' ').Select(point => new Vector2('2' - point[0], point[1] - '3') * Unit)];
            for (var i = 0; i < points.Length; i++)
            {
                if (i > 0)
                    Bar(mesh, points[i - 1], points[i], color);
                mesh.Push(points[i].X, points[i].Y, 0.02f);
                mesh.Sign(Outline.Circle(Thick, 6), 0, color);
                mesh.Pop();
            }
        }
    }

    static void Bar(MeshBuilder mesh, Vector2 from, Vector2 to, Vector3 color)
    {
        var along = Vector2.Normalize(to - from) * Thick;
        var across = new Vector2(-along.Y, along.X);
        mesh.Polygon(Vector3.UnitZ, color, new(from - across, 0), new(to - across, 0), new(to + across, 0), new(from + across, 0));
    }
}
