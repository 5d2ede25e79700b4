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

    /// <summary>It has wings, a tail, wheels, flames or the like.</summary>
    public bool Moves =>
        Deck is Deck.Bird or Deck.Fish
        || Extra is not (
            Extra.None or Extra.Eyes or Extra.Teeth or Extra.Fins or Extra.Horns or Extra.Antlers or Extra.Rails or Extra.Prongs);

    /// <summary>Where a part is fixed.</summary>
    public Vector3 Joint(BoardBone bone)
    {
        if (bone is BoardBone.Left or BoardBone.Right && Deck == Deck.Bird)
            return new(bone == BoardBone.Left ? -2.1f : 2.1f, -.4f, 0);
        if (bone is not (BoardBone.Front or BoardBone.Rear))
            return default;
        var way = bone == BoardBone.Front ? 1 : -1;
        return Extra switch
        {
            Extra.Wheels => new(0, -.8f, way * 3.3f),
            Extra.Fringe => new(0, -.4f, way * 5.25f),
            Extra.Fan => new(0, -.1f, -4.2f),
            Extra.Flames => new(0, -.2f, -4.6f),
            Extra.Leaves or Extra.Balls => new(0, -.1f, -4.9f),
            Extra.Sprout or Extra.Beak => new(0, -.2f, 5),
            _ => default,
        };
    }

    /// <summary>11 long, its nose towards +z; the rider stands at height 0.</summary>
    public Model Build() => new BoardBuilder(this).Build();
}
