namespace Laneway;

/// <summary>A piece that is more than obstacles. It comes in one length at any speed, so its rows are far apart.</summary>
/// <param name="From">The distance from which on it may come.</param>
/// <param name="Rows">As in a <see cref="Pattern"/>; coins, too.</param>
sealed record Sight(string Name, float From, int Length, string Rows, string Coins, Func<IEnumerable<Node>> Things)
{
    public Node Build(Stretch place, int subscene, int number)
    {
        var piece = new TrackPiece { subscene = subscene, zMinimum = From, probability = 2 };
        var node = StreetPieces.Piece(piece, new(Name, Length, Rows, Coins, 0), 1, place, number);
        node.Add([.. Things()]);
        return node;
    }

    /// <summary>A region of space across all lanes.</summary>
    public static Node Region(string tag, float start, float length, float height, params Component[] parts) =>
        Region(tag, new(0, 0, start), new(70, height, length), parts);

    /// <param name="at">The middle of its foot, at its beginning.</param>
    public static Node Region(string tag, Vector3 at, Vector3 size, params Component[] parts)
    {
        var node = new Node(tag, at, tag) { new BoxCollider { Size = size, Center = new(0, size.Y / 2 - 2, size.Z / 2), Trigger = true } };
        foreach (var part in parts)
            node.Add(part);
        return node;
    }

    /// <summary>Things that begin there.</summary>
    public static Node At(float x, float z, IEnumerable<Node> things) => new("Things", at: new(x, 0, z)) { things };
}
