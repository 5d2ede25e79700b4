namespace Laneway;

/// <summary>What was in the chest.</summary>
public sealed class ChestShowSound : Jingle;
