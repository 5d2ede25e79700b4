namespace Laneway;

/// <summary>What is seen of the runner.</summary>
public sealed class CharacterModel : Component;
