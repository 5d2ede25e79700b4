namespace Service;

/// <summary>How a player did in one week of a contest.</summary>
sealed class Result
{
    public required int Period { get; init; }
    public int Score { get; set; }

    /// <summary>What he was expected to reach: his rivals are measured by it.</summary>
    public double Expected { get; set; }

    /// <summary>How the scores of this week rise with its days.</summary>
    public double Rise { get; init; }

    /// <summary>The day on which he took part for the first time of all, if it was in this week.</summary>
    public DateTime? FirstDay { get; init; }

    /// <summary>Runs on the first day.</summary>
    public int Runs { get; set; }

    /// <summary>He has heard of it.</summary>
    public bool IsTold { get; set; }
}
