namespace Laneway;

/// <summary>Through a portal into another city.</summary>
public sealed class TraversingCity : CharacterState;
