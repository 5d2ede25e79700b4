namespace Laneway;

/// <summary>Keeps things beside the runner on his way.</summary>
public sealed class FollowZ : Component;
