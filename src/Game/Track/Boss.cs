namespace Laneway;

/// <summary>The guard who chases the runner.</summary>
public sealed class Boss : Component;
