namespace Laneway;

/// <summary>The camera behind the runner.</summary>
public sealed class CharacterCamera : Component;
