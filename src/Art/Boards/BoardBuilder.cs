namespace Art;

/// <summary>Builds a board: deck, marks, extras and thrusters.</summary>
sealed partial class BoardBuilder(Board board)
{
    const float Thickness = .8f;
    static readonly string[] bones = Enum.GetNames<BoardBone>();
    readonly MeshBuilder mesh = new();
    readonly Vector2[] outline = [.. Decks.OutlineOf(board.Deck).Select(corner => corner * new Vector2(board.Width, 1))];

    public Model Build()
    {
        mesh.Bone = (float)BoardBone.Deck;
        mesh.Push(0, -Thickness / 2, 0);
        // soft towards its tail
        if (board.Deck == Deck.Fish)
            mesh.BoneAt = static place => (float)BoardBone.Trunk - Math.Clamp((-1.5f - place.Z) / 3, 0, 1);
        DeckWithMarks();
        mesh.BoneAt = null;
        Extras();
        Thrusters();
        mesh.Pop();
        var model = new Model(new ModelPart(Pass.Solid, mesh.ToMesh()));
        return board.Moves ? model with { Bones = bones, Joints = [.. Enum.GetValues<BoardBone>().Select(board.Joint)] } : model;
    }

    /// <summary>Drawn upright with the top towards +z, then laid down.</summary>
    void DeckWithMarks()
    {
        mesh.Push(TurnY(180) * TurnX(90));
        if (board.Deck == Deck.Bird)
            Wings();
        else
            Plate(outline);
        mesh.Push(0, 0, Thickness / 2);
        if (board.Panel.Count > 1)
            Bands();
        mesh.Glow = board.Shines ? 1 : 0;
        var size = board.Count switch
        {
            1 => 1.75f,
            2 => 1.45f,
            _ => 1.2f,
        };
        for (var i = 0; i < board.Count; i++)
        {
            mesh.Push(0, (i - (board.Count - 1) / 2f) * size * 2.1f, .06f);
            mesh.Mark(board.Mark, size, board.MarkColor, board.MarkSecond, .06f);
            mesh.Pop();
        }
        mesh.Glow = 0;
        mesh.Pop();
        mesh.Pop();
    }

    void Plate(Vector2[] shape)
    {
        mesh.Extrude(shape, Thickness, .2f, board.Color, .16f, 1, 1);
        if (board.Panel.Count > 1)
            return;
        mesh.Push(0, 0, Thickness / 2);
        mesh.Sign(Inner(shape), .06f, board.Panel[0]);
        mesh.Pop();
    }

    /// <summary>The panel of a part ends where that of the whole does.</summary>
    Vector2[] Inner(Vector2[] shape) =>
        shape == outline ? [.. outline.Select(static corner => corner * .78f)]
        : Decks.Cut(
            [.. outline.Select(static corner => corner * .78f)], shape.Min(static corner => corner.X),
            shape.Max(static corner => corner.X));

    /// <summary>Each turns about its hinge.</summary>
    void Wings()
    {
        var hinge = board.Joint(BoardBone.Right).X;
        Plate(Decks.Cut(outline, -hinge, hinge));
        mesh.BoneAt = static place => (float)(place.X < 0 ? BoardBone.Left : BoardBone.Right);
        Plate(Decks.Cut(outline, hinge, 99));
        Plate(Decks.Cut(outline, -99, -hinge));
        mesh.BoneAt = null;
    }

    void Bands()
    {
        var count = board.Panel.Count * 2;
        var foot = outline.Min(corner => corner.Y) * .86f;
        var step = (outline.Max(corner => corner.Y) * .86f - foot) / count;
        for (var i = 0; i < count; i++)
        {
            var y = foot + i * step;
            var low = HalfWidth(y) * .84f;
            var high = HalfWidth(y + step) * .84f;
            mesh.Quad(
                Vector3.UnitZ, new(-low, y, .05f), new(low, y, .05f), new(high, y + step, .05f), new(-high, y + step, .05f),
                board.Panel[i / 2]);
        }
    }

    float HalfWidth(float y)
    {
        var widest = 0f;
        for (var i = 0; i < outline.Length; i++)
        {
            var from = outline[i];
            var to = outline[(i + 1) % outline.Length];
            if ((from.Y - y) * (to.Y - y) <= 0 && from.Y != to.Y)
                widest = MathF.Max(widest, MathF.Abs(Lerp(from.X, to.X, (y - from.Y) / (to.Y - from.Y))));
        }
        return widest;
    }

    void Thrusters()
    {
        var tubes = MathF.Min(1.2f, Enumerable.Range(-2, 6).Min(y => HalfWidth(y)) - .25f);
        foreach (var side in Sides)
        {
            mesh.Push(TurnX(90) * Move(side, -.6f, -3.9f));
            mesh.Lathe(7, Rgb(0x34365E), 1, 1, false, (.5f, -1.4f), (.66f, 0), (0, .9f));
            mesh.Glow = 1;
            mesh.Lathe(7, board.Glow, 1, 1, false, (0, -1.5f), (.48f, -1.4f));
            mesh.Pop();
            mesh.Box(new(side * tubes, -.46f, .4f), new(.35f, .22f, 6), board.Glow, 0, 1, 1);
            mesh.Glow = 0;
        }
    }
}
