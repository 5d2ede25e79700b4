namespace Laneway;

/// <summary>So many points for each metre.</summary>
public sealed record ScoreMultiplier(int target) : ICondition;
