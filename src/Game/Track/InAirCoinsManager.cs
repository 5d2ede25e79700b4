namespace Laneway;

/// <summary>The coins along a flight.</summary>
public sealed class InAirCoinsManager : Component
{
    public void ReleaseCoins() { }
}
