namespace Laneway;

/// <summary>Ways of points that have steps with rewards.</summary>
public enum StepWay
{
    /// <summary>The best run of a day.</summary>
    day,

    /// <summary>All runs of a team.</summary>
    team,
    marathon,
}
