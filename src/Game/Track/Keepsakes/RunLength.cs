namespace Laneway;

/// <summary>The player has run so many metres in one run.</summary>
public sealed record RunLength(int target) : ICondition;
