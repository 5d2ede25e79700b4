namespace Service;

/// <summary>A letter or a code, with what it brings.</summary>
public sealed record Gift : Dated
{
    public Goods[] goods { get; init; } = [];

    /// <summary>How many of each.</summary>
    public int[] amounts { get; init; } = [];
}
