/*
 * Builds the burst of a board from four emitters, each a single short Burst of .1. Build puts the
 * flash on the root node and the splinters, stars and dust on children of their own, and whoever
 * holds the root has to start them. The emitters are made once and shared by each node built.
 */
using Art;
using static Art.Shorthand;

namespace Laneway;

/// <summary>A board bursts: a white flash, stars, splinters that tumble to the ground and a puff of dust.</summary>
static class BoardBurst
{
    static readonly Emitter flash = new()
    {
        Burst = 1, Duration = .1f, Life = .2f, Size = 11, Sizes = [.4f, 1], Follows = true,
        Colors = [new(1, 1, .92f, .95f), new(1, .9f, .6f, 0)],
    };

    /// <summary>
    /// Solid pieces cannot fade, so the last size of 0 shrinks them away. Even the fastest, thrown
    /// straight up at 85 against a gravity of 150, turns after about .57, before the shortest life
    /// of .7 ends.
    /// </summary>
    static readonly Emitter splinters = new()
    {
        Burst = 26, Duration = .1f, Life = (.7f, 1.3f), Speed = (35, 85), Size = (.7f, 1.5f), Spread = 75, Gravity = new(0, -150, 0),
        Spin = (300, 900), Sizes = [1, 1, .9f, 0], Follows = true, Mesh = Splinter(), Pass = Pass.Solid,
        Tints = [Tint.Of(0xFF5F8F), Tint.Of(0xFFF6E6), Tint.Of(0x3B7BF0), Tint.Of(0xFFC83A)],
    };

    static readonly Emitter stars = new()
    {
        Burst = 14, Duration = .1f, Life = (.4f, .8f), Speed = (40, 70), Size = (1.2f, 2.6f), Spread = 110, Drag = 2.5f, Follows = true,
        Sizes = [.4f, 1, 0], Mesh = Flash.Star(), Colors = [new(1, .97f, .75f, 1), new(1, .8f, .3f, .9f)],
    };

    static readonly Emitter dust = new()
    {
        Burst = 16, Duration = .1f, Life = (.4f, .8f), Speed = (20, 45), Size = (1.5f, 3.2f), Spread = 95, Drag = 2.4f, Sizes = [.5f, 1],
        Follows = true,
        Colors = [new(1, .97f, .9f, .75f), new(1, .97f, .9f, 0)],
    };

    /// <summary>The first of its particles plays them all.</summary>
    public static Node Build() =>
        new("BoardCrash", at: new(0, 7, -1))
        {
            Burst(flash),
            new Node("Splinters") { Burst(splinters) },
            new Node("Stars") { Burst(stars) },
            new Node("Dust") { Burst(dust) },
        };

    static Particles Burst(Emitter emitter) => new(emitter) { Auto = false };

    static Mesh Splinter()
    {
        // Sizes from .7 to 1.5 make this 2.2 long box about 1.5 to 3.3 long.
        var mesh = new MeshBuilder();
        mesh.Box(default, new(1, .35f, 2.2f), White, .1f);
        return mesh.ToMesh();
    }
}
