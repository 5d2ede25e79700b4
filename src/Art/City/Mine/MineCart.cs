namespace Art;

/// <summary>A tub that widens upwards and is open on top, 15 long.</summary>
public static class MineCart
{
    static readonly Vector3 gold = Rgb(0xFFC83A);
    static readonly Vector3 violet = Rgb(0x8E5BD0);
    static readonly Vector3 dark = Rgb(0x3A3658);

    public static void Draw(Sketch sketch)
    {
        var mesh = sketch.Solid;
        // bright wherever the cave is, which has light of its own
        mesh.Glow = .45f;
        for (var i = 0; i < 4; i++)
            Wall(mesh, i);
        foreach (var side in Sides)
        {
            mesh.Box(new(side * 5.6f, 9.3f, 0), new(1.1f, 1.1f, 15.6f), gold, 0.3f);
            mesh.Box(new(0, 9.3f, side * 7.4f), new(12.2f, 1.1f, 1.1f), gold, 0.3f);
            foreach (var end in Sides)
            {
                Wheel.Draw(mesh, new(side * 4.4f, 1.9f, end * 4), 1.9f, 0.7f);
                Strap(mesh, side * 3.3f, end);
            }
        }
        mesh.Box(new(0, 2.2f, 0), new(7, 1, 13), dark, 0.2f);
        mesh.Push(TurnY(180) * TurnX(11) * Move(0, 6, -6.75f));
        mesh.Sign(Outline.Star(2, 0.95f, 5), 0.4f, Rgb(0xFFE27A));
        mesh.Pop();
        mesh.Glow = 0;
        sketch.Shadow.GroundDisc(new(0, 0.2f, 0), 10.5f, Rgb(0x0E0828), 0.8f);
    }

    /// <summary>One of four leaning walls, with an outer and a darker inner side.</summary>
    static void Wall(MeshBuilder mesh, int turn)
    {
        var from = Corner(turn);
        var to = Corner(turn + 1);
        Vector3 low = new(4.2f, 2.4f, 5.8f);
        Vector3 high = new(5.6f, 9.2f, 7.4f);
        Vector3 thin = new(0.95f, 1, 0.95f);
        var outward = from + to - new Vector3(0, 2, 0);
        mesh.Quad(outward, from * low, to * low, to * high, from * high, violet * 0.66f, violet * 1.05f);
        mesh.Quad(-outward, from * low * thin, to * low * thin, to * high * thin, from * high * thin, violet * 0.3f, violet * 0.5f);

        static Vector3 Corner(int turn) => new(turn % 4 is 0 or 3 ? -1 : 1, 1, turn % 4 < 2 ? -1 : 1);
    }

    static void Strap(MeshBuilder mesh, float x, int end)
    {
        mesh.Push(TurnX(end * -11) * Move(x, 5.8f, end * 6.75f));
        mesh.Box(Vector3.Zero, new(1, 7, 0.5f), Rgb(0x5A3F9A), 0.15f);
        foreach (var y in new[] { -2.2f, 0, 2.2f })
            mesh.Bud(new(0, y, end * 0.35f), new(0.3f, 0.3f, 0.2f), gold, gold);
        mesh.Pop();
    }
}
