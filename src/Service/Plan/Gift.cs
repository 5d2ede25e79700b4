namespace Service;

/// <summary>A letter or a code, with what it brings.</summary>
public sealed record Gift : Dated
{
    /// <summary>Who has written the letter, by the key of his name.</summary>
    public string from { get; init; } = "";
    public Goods[] goods { get; init; } = [];

    /// <summary>How many of each.</summary>
    public int[] amounts { get; init; } = [];
}
