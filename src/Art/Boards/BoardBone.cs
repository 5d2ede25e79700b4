namespace Art;

/// <summary>What moves on a board. Soft parts hang between two that follow each other.</summary>
public enum BoardBone
{
    Left,
    Deck,
    Right,
    Tail,

    /// <summary>The deck once more, beside the tail.</summary>
    Trunk,
    Front,
    Rear,
}
