using Art;

namespace Laneway;

/// <summary>What flies up around a runner who takes something.</summary>
static class PickupEffects
{
    /// <summary>A coin bursts into stars that fly along with him.</summary>
    static readonly Emitter sparkle = new()
    {
        Burst = 6,
        Duration = .1f,
        Most = 26,
        Life = (.2f, .4f),
        Speed = (28, 62),
        Size = (.7f, 1.6f),
        Room = new(2, 3, 1),
        Spread = 180,
        Drag = 3,
        Sizes = [.5f, 1, 0],
        Colors = [new(1, .95f, .6f, 1), new(1, .8f, .25f, 1)],
        Follows = true,
        Mesh = Flash.Star(),
    };

    /// <summary>More of them for anything else, in the colours of pickups.</summary>
    static readonly Emitter burst = new()
    {
        Burst = 22,
        Duration = .1f,
        Most = 26,
        Life = (.35f, .7f),
        Speed = (45, 95),
        Size = (1, 2.4f),
        Room = new(3, 4, 1),
        Spread = 180,
        Drag = 4,
        Sizes = [.5f, 1, 1, 0],
        Tints = [Tint.Of(0xFFFFFF), Tint.Of(0x38E8E0), Tint.Of(0xB58CFF)],
        Follows = true,
        Mesh = Flash.Star(),
    };

    public static Node Build()
    {
        var stars = new Particles(sparkle) { Auto = false };
        var flash = new Renderer("Models/Pickup flash");
        var powerup = new Particles(burst) { Auto = false };
        var around = new Node("Burst", at: new(0, 0, 3)) { powerup };
        // nearly flat, or they would fly towards the camera and hide the runner
        around.LocalScale = new(1, 1, .15f);
        var coins = new Node("CoinEFX", at: PickupParticles.coinEfxOffset) { stars, new UIFollow() };
        return new("PickupParticles", at: new(0, 7, 0))
        {
            new PickupParticles { CoinEFX = coins, coinPs = stars, powerupEffect = new(flash, .45f, Ease.Out), powerupPs = powerup },
            coins,
            around,
            // as high as its ring is wide, or the ground would cut it
            new Node("PowerUpEFX", at: new(0, 2.8f, 3)) { flash },
        };
    }
}
