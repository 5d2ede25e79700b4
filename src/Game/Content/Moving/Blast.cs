/*
 * Builds an explosion from three emitters that all blasts share; each call of Build makes new
 * particles and nodes around them. All have Auto off, so a blast stays still until it is played.
 */
using Art;
using static Art.Shorthand;

namespace Laneway;

/// <summary>Barrels blow up: fire, violet smoke and stones.</summary>
static class Blast
{
    /// <summary>
    /// All three emitters run this long, which gives about 25 flames, 22 puffs and 30 stones. The
    /// last smoke is gone after .5 + 1.5 = 2 seconds, so a blast must not be removed sooner.
    /// </summary>
    const float Seconds = .5f;

    static readonly Emitter fire = new()
    {
        Rate = 50, Duration = Seconds, Life = (.25f, .5f), Speed = (20, 55), Size = (5, 11), Spread = 100, Drag = 3, Sizes = [.5f, 1, .3f],
        Colors = [new(1, .95f, .6f, 1), new(1, .55f, .15f, .9f), new(.9f, .2f, .1f, 0)],
    };

    static readonly Emitter smoke = new()
    {
        Rate = 44, Duration = Seconds, Life = (.8f, 1.5f), Speed = (15, 40), Size = (7, 15), Spread = 85, Drag = 2, Sizes = [.5f, 1],
        Colors = [new(.72f, .62f, .9f, .7f), new(.5f, .4f, .7f, 0)],
    };

    /// <summary>
    /// The last size is 0, so solid stones shrink away instead of vanishing at once.
    /// </summary>
    static readonly Emitter stones = new()
    {
        Rate = 60, Duration = Seconds, Life = (.8f, 1.3f), Speed = (45, 95), Size = (1, 2.4f), Spread = 60, Gravity = new(0, -130, 0),
        Spin = (200, 600), Sizes = [1, 1, 0], Mesh = Stone(), Pass = Pass.Solid, Tints = [Tint.Of(0x7A62AE), Tint.Of(0x9C86CC)],
    };

    /// <summary>The particles play all together.</summary>
    public static Node Build(Vector3 at, out Particles particles) =>
        new("Blast", at)
        {
            (particles = new(fire) { Auto = false }),
            new Node("Smoke") { new Particles(smoke) { Auto = false } },
            new Node("Stones") { new Particles(stones) { Auto = false } },
        };

    /// <summary>
    /// The box is white, so the colour is left to the emitter's tints.
    /// </summary>
    static Mesh Stone()
    {
        var mesh = new MeshBuilder { Simplified = true };
        mesh.Box(default, new(1.2f, .9f, 1), White, .3f);
        return mesh.ToMesh();
    }
}
