namespace Laneway;

/// <summary>A chest opens.</summary>
public sealed class ChestOpenSound : Jingle;
