namespace Laneway;

/// <summary>Everybody who can be played, and in which order lists show them.</summary>
public static partial class Characters;
