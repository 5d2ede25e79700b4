/*
 * Builds the node that holds the runner's effects and hands its pieces to one
 * CharacterRenderingEffects. Each object given to that component also hangs in the returned tree,
 * either directly or inside a named node, so a new effect needs both places. Nothing here starts
 * by itself on the street: the bursts are made by Quiet with Auto off, and fire, clouds, dash,
 * snow and flowers sit in inactive nodes. The emitters are properties that make a fresh object at
 * each use.
 */
using Art;
using static Laneway.EffectNodes;

namespace Laneway;

/// <summary>Dust, fire, water and weather that go along with the runner.</summary>
static class RunEffectNodes
{
    public static Node Build()
    {
        var start = Fire("Start", 1.5f);
        var flight = Fire("Flight", 1.1f);
        var end = Fire("End", .6f);
        // The three stages share an inactive parent, so none of them shows before that parent is
        // switched on, whichever stage is wanted.
        var fire = new Node("Fire", active: false) { start, flight, end };
        var dust = Quiet(Dust);
        var celebration = Quiet(Confetti);
        var splash = Quiet(Splash);
        var ripples = Quiet(Ripple);
        var snow = new Particles(Snow);
        var flowers = new Particles(Flowers);
        // The clouds lie on both sides by turns, and their offsets, 0 to .8, are spread so that
        // they do not all move in step.
        var clouds = new Node("Clouds", active: false)
        {
            new ParticleFollow(), Cloud(-54, 8, 0), Cloud(66, 18, .3f), Cloud(-74, 26, .55f), Cloud(56, 10, .8f),
        };
        // Two pairs, mirrored about the middle: the outer one low, the inner one high, and all a
        // little behind the origin.
        var dash = new Node("Dash", active: false) { Streak(-3.2f, 5), Streak(3.2f, 5), Streak(-1.6f, 10), Streak(1.6f, 10) };
        return new("Effects")
        {
            new CharacterRenderingEffects
            {
                flypackParticles = fire,
                flypackParticleStart = start,
                flypackParticleIng = flight,
                flypackParticleEnd = end,
                flypackClouds = clouds,
                speedup = dash,
                jumpRoolPs = dust,
                _snow = snow,
                _flower = flowers,
                CelebratePS = celebration,
                FallIntoWaterPS = splash,
                LianYiPs = ripples,
            },
            fire,
            clouds,
            dash,
            new Node("Dust", at: new(0, .4f, 0)) { dust, new SetParticleZVelo { _speedMultiplier = (.55f, 1.1f) } },
            new Node("Confetti", at: new(0, 14, 6)) { celebration },
            new Node("Splash") { splash },
            new Node("Ripples") { ripples },
            new Node("Snow", at: new(0, 26, 120), active: false) { snow },
            new Node("Flowers", at: new(0, 24, 120), active: false) { flowers },
        };
    }

    /// <summary>
    /// Keeps the emitter from starting with its node; it waits for a call.
    /// </summary>
    static Particles Quiet(Emitter emitter) => new(emitter) { Auto = false };

    static Node Fire(string name, float size) => new(name) { new Particles(Flames(size)) };

    static Node Cloud(float x, float y, float offset) =>
        new("Cloud", at: new(x, y, 0)) { new JetPackCloud { startOffset = offset }, new Renderer("Models/Flight cloud") };

    /// <summary>
    /// The trail widens from .2 to 1.2 while its colour runs out to no opacity, so it has no hard
    /// end.
    /// </summary>
    static Node Streak(float x, float y) =>
        new("Streak", at: new(x, y, -1))
        {
            new Trail { Width = .2f, EndWidth = 1.2f, Seconds = .35f, Color = Tint.Of(0xFFFFFF), EndColor = Tint.Of(0x4DF0FF, 0) },
        };

    /// <summary>
    /// Has a direction but no Speed; the SetParticleZVelo that shares its node in Build carries the
    /// speed range.
    /// </summary>
    static Emitter Dust => new()
    {
        Burst = 22,
        Duration = .1f,
        Life = (.25f, .45f),
        Towards = new(0, .16f, 1),
        Spread = 20,
        Room = new(4, .3f, 2),
        Drag = 1.6f,
        Size = (.7f, 1.7f),
        Sizes = [.5f, 1, 1.3f],
        Colors = [Tint.Of(0xFFF3DC, .85f), Tint.Of(0xFFF3DC, 0)],
    };

    static Emitter Confetti => new()
    {
        Burst = 90,
        Duration = .1f,
        Life = (.9f, 1.5f),
        Speed = (10, 40),
        Spread = 110,
        Gravity = new(0, -36, 0),
        Drag = 1.4f,
        Spin = (200, 700),
        Size = (.7f, 1.3f),
        Mesh = Bits.Petal(),
        Pass = Pass.Solid,
        Tints = [Tint.Of(0xFF6B4A), Tint.Of(0xFFC83A), Tint.Of(0x23A9A4), Tint.Of(0x3B5BEA), Tint.Of(0xFF8AC0)],
        Follows = true,
    };

    /// <summary>
    /// Gravity is strong so that the water falls back while it can still be seen: a drop going
    /// straight up at 50 turns after 50 / 110, about .45 seconds and 11 units up, and is down again
    /// after .91, within the longest life of .95.
    /// </summary>
    static Emitter Splash => new()
    {
        Burst = 46,
        Duration = .1f,
        Life = (.5f, .95f),
        Speed = (22, 50),
        Spread = 34,
        Gravity = new(0, -110, 0),
        Size = (.7f, 1.9f),
        Sizes = [1, .8f, .2f],
        Colors = [Tint.Of(0xFFFFFF, .95f), Tint.Of(0x8FE3F5, .8f)],
    };

    /// <summary>
    /// Sets neither Burst nor Rate, unlike the other emitters here. The ring spreads while it fades
    /// to nothing.
    /// </summary>
    static Emitter Ripple => new()
    {
        Life = .8f,
        Size = 7,
        Sizes = [.2f, .75f, 1],
        Colors = [Tint.Of(0xFFFFFF, .8f), Tint.Of(0xFFFFFF, 0)],
        Mesh = Bits.Ripple(),
    };

    // it falls where he will be in half a second
    static Emitter Snow => new()
    {
        Rate = 80,
        Loop = true,
        Warm = true,
        Most = 110,
        Life = (1, 1.35f),
        Speed = (9, 16),
        Towards = -Vector3.UnitY,
        Spread = 24,
        Room = new(34, 24, 40),
        Size = (.6f, 1.3f),
        Near = 28,
        Colors = [Tint.Of(0xFFFFFF, 0), Tint.Of(0xFFFFFF), Tint.Of(0xFFFFFF), Tint.Of(0xFFFFFF, 0)],
    };

    /// <summary>
    /// Solid petals cannot fade as the snow does, so they grow from 0 and shrink back to 0 instead.
    /// About 50 * 1.1 = 55 are alive at once, well below Most.
    /// </summary>
    static Emitter Flowers => new()
    {
        Rate = 50,
        Loop = true,
        Warm = true,
        Most = 80,
        Life = (.8f, 1.1f),
        Speed = (5, 11),
        Towards = new(-.35f, -1, 0),
        Spread = 30,
        Room = new(34, 22, 40),
        Size = (.9f, 1.6f),
        Near = 28,
        Spin = (90, 300),
        Sizes = [0, 1, 1, 0],
        Mesh = Bits.Petal(),
        Pass = Pass.Solid,
        Tints = [Tint.Of(0xFFB3D1), Tint.Of(0xFFD9E6), Tint.Of(0xFF8FB8), Tint.Of(0xFFE9B0)],
    };
}
