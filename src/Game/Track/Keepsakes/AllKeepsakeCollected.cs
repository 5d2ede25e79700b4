namespace Laneway;

/// <summary>All others of the city.</summary>
public sealed record AllKeepsakeCollected(string city) : ICondition;
