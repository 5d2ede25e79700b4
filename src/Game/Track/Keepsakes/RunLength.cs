namespace Laneway;

/// <summary>So many metres in one run.</summary>
public sealed record RunLength(int target) : ICondition;
