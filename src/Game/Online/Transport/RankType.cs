namespace Laneway;

/// <summary>How long the scores of a list count.</summary>
public enum RankType
{
    day,
    week,
    month,
    allrak,
}
