/*
 * Shows a comic burst when the runner hits something. Build makes the component and hangs its
 * three particle fields in a tree, with the dust added there directly; FirstStep then subscribes
 * to the runner's crash and stumble events, and the handlers start the particles. The emitters are
 * static and shared, while the particles belong to one Bumps.
 */
using Art;

namespace Laneway;

/// <summary>
/// Stars and dust where the runner runs into something, as in a comic: many for a crash, few for a stumble, leaves from a bush.
/// </summary>
sealed class Bumps : Component
{
    /// <summary>
    /// A single large sign, gone after about a quarter of a second.
    /// </summary>
    static readonly Emitter bang = new()
    {
        Burst = 1, Duration = .1f, Life = .26f, Size = 17, Sizes = [.3f, 1, 1.08f, .9f],
        Follows = true, Mesh = Bits.Bang(), Pass = Pass.Solid,
    };

    static readonly Emitter stars = new()
    {
        Burst = 16, Duration = .1f, Life = (.5f, .95f), Speed = (26, 62), Size = (1.3f, 2.5f), Spread = 75, Gravity = new(0, -95, 0),
        Drag = 1, Spin = (200, 600), Sizes = [.5f, 1, 1, 0], Follows = true, Mesh = Bits.Star(0xFFD24A), Pass = Pass.Solid,
    };

    static readonly Emitter dust = new()
    {
        Burst = 12, Duration = .1f, Life = (.4f, .8f), Speed = (14, 40), Size = (1.8f, 3.6f), Spread = 95, Drag = 2.4f, Sizes = [.5f, 1],
        Follows = true, Colors = [new(1, .97f, .9f, .8f), new(1, .97f, .9f, 0)],
    };

    /// <summary>
    /// Sets no Burst; the number of leaves comes from the Emit call.
    /// </summary>
    static readonly Emitter leaves = new()
    {
        Life = (.45f, .9f), Speed = (22, 55), Size = (1.8f, 3.2f), Spread = 70, Room = new(5, 2, 1), Gravity = new(0, -70, 0), Drag = 1.2f,
        Spin = (200, 700), Sizes = [.7f, 1, 1, 0], Follows = true, Mesh = Bits.Petal(), Pass = Pass.Solid,
        Tints = [Tint.Of(0x7CC84A), Tint.Of(0xA6E04E), Tint.Of(0x3FA65C), Tint.Of(0xFF8A4A)],
    };

    /// <summary>
    /// Emit takes a count, so a stumble throws 6 stars where the emitter's own burst has 16.
    /// </summary>
    const int FewStars = 6;
    const int ManyLeaves = 22;
    readonly Particles crash = new(bang) { Auto = false };
    readonly Particles sparks = new(stars) { Auto = false };
    readonly Particles foliage = new(leaves) { Auto = false };

    /// <summary>
    /// Needs Character.Instance to exist by the first step.
    /// </summary>
    protected override void FirstStep()
    {
        var runner = Character.Instance;
        runner.OnCriticalHit += type =>
        {
            // A fall into water gets no bang; RunEffectNodes holds a splash for that.
            if (type != Character.CriticalHitType.FallIntoWater)
                crash.Play();
        };
        runner.OnStumble += (_, _, _, name) =>
        {
            // Compares the exact name of the thing that was hit, so a bush under any other name
            // gives stars.
            if (name == "bush")
                foliage.Emit(ManyLeaves);
            else
                sparks.Emit(FewStars);
        };
    }

    public static Node Build()
    {
        var bumps = new Bumps();
        // The bang sits on the outer node, with stars, dust and leaves in nodes below it.
        return new("Bumps", at: new(0, 8, 1))
        {
            bumps,
            bumps.crash,
            new Node("Stars") { bumps.sparks },
            new Node("Dust") { new Particles(dust) { Auto = false } },
            new Node("Leaves") { bumps.foliage },
        };
    }
}
