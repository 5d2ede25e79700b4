namespace Laneway;

/// <summary>A clip by name, and how fast it plays.</summary>
public sealed record ClipsAndSpeed(string animationClip, float aniSpeed = 1);
