namespace Laneway;

/// <summary>What is seen and heard when the runner takes something.</summary>
public sealed class PickupParticles : Component
{
    /// <summary>Where the sparkle of coins rests, seen from the runner.</summary>
    public static readonly Vector3 coinEfxOffset = new(0, 0, 1.2f);

    public Node CoinEFX = null!;

    /// <summary>A coin rings higher than the one before while he climbs.</summary>
    public void PickedupCoin(Node coin) { }
}
