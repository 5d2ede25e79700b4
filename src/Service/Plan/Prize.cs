namespace Service;

/// <summary>What a place or a score in a contest is worth.</summary>
public sealed record Prize
{
    /// <summary>The last place that wins it.</summary>
    public int last { get; init; }

    /// <summary>The least score that wins it.</summary>
    public int score { get; init; }
    public Goods[] goods { get; init; } = [];

    /// <summary>How many of each.</summary>
    public int[] amounts { get; init; } = [];
}
