using Art;

namespace Laneway;

/// <summary>What flies up around a runner who takes something.</summary>
static class PickupEffects
{
    /// <summary>A coin bursts into stars that fly along with him.</summary>
    static readonly Emitter sparkle = new()
    {
        Burst = 9,
        Duration = .1f,
        Life = (.2f, .45f),
        Speed = (10, 26),
        Size = (.5f, 1.3f),
        Room = new(2, 3, 1),
        Spread = 180,
        Drag = 3,
        Sizes = [.5f, 1, 0],
        Colours = [new(1, .97f, .7f, 1), new(1, .8f, .25f, .9f)],
        Follows = true,
        Mesh = Flash.Star(),
    };

    public static Node Build()
    {
        var (stars, flash) = (new Particles(sparkle) { Auto = false }, new Renderer("Models/Pickup flash"));
        var coins = new Node("CoinEFX", at: PickupParticles.coinEfxOffset) { stars };
        return new("PickupParticles")
        {
            new PickupParticles { CoinEFX = coins, coinPs = stars, powerupEffect = flash },
            coins,
            new Node("PowerUpEFX", at: new(0, 7, 3)) { flash },
        };
    }
}
