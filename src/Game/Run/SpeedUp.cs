namespace Laneway;

/// <summary>A short burst of speed.</summary>
public sealed class SpeedUp : CharacterState;
