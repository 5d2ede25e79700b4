namespace Service;

/// <summary>What the days of a <see cref="Dated"/> are counted from.</summary>
public enum Since
{
    /// <summary>The start of each season.</summary>
    season,

    /// <summary>The day on which the player began.</summary>
    profile,

    /// <summary>The end of a week on the board of all.</summary>
    board,

    /// <summary>The day on which he comes back; the first day says how long he was away.</summary>
    comeback,
}
