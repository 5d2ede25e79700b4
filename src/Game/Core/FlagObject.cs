namespace Laneway;

/// <summary>Marks what is cleared away when the runner goes on after a crash.</summary>
public sealed class FlagObject : Component;
