namespace Laneway;

/// <summary>Somebody or something new is the player's.</summary>
public sealed class UnlockSound : Jingle;
