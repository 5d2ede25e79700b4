using Art;

namespace Laneway;

/// <summary>The runner: a body that moves, what it feels with, and the figure that is seen.</summary>
static class RunnerObject
{
    const int BagPoints = 10;
    static readonly Mesh stars = Flash.Star();

    public static Node Build()
    {
        var touch = new CapsuleCollider { Radius = 3.5f, Height = 10, Center = new(0, 7, 0), Trigger = true, Probe = true };
        var water = new BoxCollider { Size = new(6, 2, 6), Trigger = true, Probe = true };
        var crash = new Particles(CrashSparks) { Auto = false };
        var bag = new Node("CoinBag", at: new(0, 9, 0)) { Enumerable.Range(0, BagPoints).Select(BagPoint) };
        return new("Runner")
        {
            new Mover(),
            new Character
            {
                characterCollider = touch,
                waterCollider = water,
                coinMagnetCollider = Relay("CoinMagnet", new(100, 160, 40), new(0, 60, 0), out var magnet),
                coinMagnetLongCollider = Relay("LongMagnet", new(100, 60, 120), new(0, 20, 60), out var longMagnet),
                helmetCrashParticleSystem = crash,
                bagCoinParent = bag,
                bagCoinMovePos = [.. bag.Children],
            },
            new CharacterRendering(),
            new CharacterAudio(),
            new CharacterStats(),
            new Node("Touch", tag: "Player", layer: Layers.Character) { touch, new OnTriggerObject() },
            new Node("Water") { water, new OnTriggerObject() },
            magnet,
            longMagnet,
            PickupEffects(),
            new Node("BoardCrash") { crash },
            bag,
            CharacterNodes.Runner(),
        };
    }

    /// <summary>Sparks of a board that breaks.</summary>
    static Emitter CrashSparks => new()
    {
        Burst = 40,
        Duration = .1f,
        Life = (.3f, .7f),
        Speed = (30, 70),
        Size = (.6f, 1.8f),
        Spread = 110,
        Gravity = new(0, -120, 0),
        Colours = [new(1, .9f, .5f, 1), new(1, .5f, .2f, 0)],
    };

    static Node PickupEffects()
    {
        var (sparkle, flash) = (new Particles(CoinSparkle) { Auto = false }, new Renderer("Models/Pickup flash"));
        var coins = new Node("CoinEFX", at: PickupParticles.coinEfxOffset) { sparkle };
        return new("PickupParticles")
        {
            new PickupParticles { CoinEFX = coins, coinPs = sparkle, powerupEffect = flash },
            coins,
            new Node("PowerUpEFX", at: new(0, 7, 3)) { flash },
        };
    }

    /// <summary>A coin bursts into stars that fly along with him.</summary>
    static Emitter CoinSparkle => new()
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
        Mesh = stars,
    };

    /// <summary>The way of a coin into the bag: a round about the shoulder.</summary>
    static Node BagPoint(int number)
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * number / BagPoints);
        return new("Point", at: new(5 * sin, 2 * cos, 1));
    }

    static OnTriggerObject Relay(string name, Vector3 size, Vector3 center, out Node node)
    {
        var relay = new OnTriggerObject();
        node = new(name) { new BoxCollider { Size = size, Center = center, Trigger = true, Probe = true, Enabled = false }, relay };
        return relay;
    }
}
