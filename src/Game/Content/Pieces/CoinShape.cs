namespace Laneway;

/// <summary>Coins of a <see cref="Pattern"/>.</summary>
public readonly record struct CoinShape(int Lane, float Start, float Length, bool IsArc, bool IsOnRoof);
