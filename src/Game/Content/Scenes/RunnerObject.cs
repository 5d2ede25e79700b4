namespace Laneway;

/// <summary>The runner: a body that moves, what it feels with, and the figure that is seen.</summary>
static class RunnerObject
{
    const int BagPoints = 10;

    public static Node Build()
    {
        var touch = new CapsuleCollider { Radius = 3.5f, Height = 10, Center = new(0, 7, 0), Trigger = true, Probe = true };
        var water = new BoxCollider { Size = new(6, 2, 6), Trigger = true, Probe = true };
        var crash = BoardBurst.Build();
        var bag = new Node("CoinBag", at: new(0, 5, 0)) { Enumerable.Range(0, BagPoints).Select(BagPoint) };
        return new("Runner")
        {
            new Mover(),
            new Character
            {
                characterCollider = touch,
                waterCollider = water,
                coinMagnetCollider = Relay("CoinMagnet", new(100, 160, 90), new(0, 60, 30), out var magnet),
                coinMagnetLongCollider = Relay("LongMagnet", new(100, 60, 120), new(0, 20, 60), out var longMagnet),
                helmetCrashParticleSystem = crash.Get<Particles>()!,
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
            PickupEffects.Build(),
            crash,
            Bumps.Build(),
            HeelDust.Build(),
            bag,
            CharacterNodes.Runner(),
            RunEffectNodes.Build(),
        };
    }

    /// <summary>Where a coin of a bag hangs for a moment: in a ring about the runner, in full sight.</summary>
    static Node BagPoint(int number)
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * number / BagPoints);
        return new("Point", at: new(11 * sin, 7 * cos, 1));
    }

    static OnTriggerObject Relay(string name, Vector3 size, Vector3 center, out Node node)
    {
        var relay = new OnTriggerObject();
        node = new(name) { new BoxCollider { Size = size, Center = center, Trigger = true, Probe = true, Enabled = false }, relay };
        return relay;
    }
}
