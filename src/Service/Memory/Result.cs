namespace Service;

/// <summary>How a player did in one week of a contest.</summary>
sealed class Result
{
    public required int Period { get; init; }
    public int Score { get; set; }

    /// <summary>What he was expected to reach: his rivals are measured by it.</summary>
    public double Expected { get; init; }

    /// <summary>How the scores of this week rise with its days.</summary>
    public double Rise { get; init; }

    /// <summary>He has heard of it.</summary>
    public bool IsTold { get; set; }
}
