namespace Laneway;

/// <summary>The player has all other keepsakes of the city.</summary>
public sealed record AllKeepsakeCollected(string city) : ICondition;
