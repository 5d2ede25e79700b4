namespace Art;

/// <summary>Colours and shapes of a board.</summary>
public sealed record Board
{
    public string Name { get; init; } = "";
    public Deck Deck { get; init; }
    public float Width { get; init; } = 1;
    public Tint Color { get; init; } = 0x3B5BEA;

    /// <summary>The middle of the deck; several colours lie in bands from tail to nose.</summary>
    public IReadOnlyList<Tint> Panel { get; init; } = [0xF2EEFF];
    public Mark Mark { get; init; }

    /// <summary>How many marks, one behind the other.</summary>
    public int Count { get; init; } = 1;
    public Tint MarkColor { get; init; } = 0xFF5D8F;
    public Tint MarkSecond { get; init; } = 0xFFFFFF;

    /// <summary>The marks give light.</summary>
    public bool Shines { get; init; }
    public Extra Extra { get; init; }
    public Tint ExtraColor { get; init; } = 0xFFF3DC;

    /// <summary>The light of the thrusters.</summary>
    public Tint Glow { get; init; } = 0x4DF0FF;

    /// <summary>11 long, its nose towards +z; the rider stands at height 0.</summary>
    public Model Build() => new BoardBuilder(this).Build();
}
