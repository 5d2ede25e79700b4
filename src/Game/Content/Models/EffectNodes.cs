/*
 * Supplies the particles and small nodes that CharacterNodes and GearNodes hang on a figure.
 * Meshes, the star model and the clip are made once and shared, while each call returns new nodes,
 * particles or emitters, so figures do not share a running effect. Bursts come with Auto off and
 * the looping ones in inactive nodes, so a fresh figure shows none of them. Clap and Flames return
 * bare emitters, which the caller wraps in Particles.
 */
using Art;

namespace Laneway;

/// <summary>What flies around a figure: stars, flames, petals.</summary>
static class EffectNodes
{
    static readonly Mesh star = Bits.Star(0xFFD24A);
    /// <summary>
    /// The star as a model in the Character pass, for the ring above the head; the particles take
    /// the bare mesh and name their own pass.
    /// </summary>
    static readonly Model starModel = new(new ModelPart(Pass.Character, star));
    static readonly Mesh petal = Bits.Petal();
    static readonly Mesh feather = Bits.Petal(.2f);
    /// <summary>
    /// Finds its node by the name "Ring", so Dizzy must keep that name. Linear easing over a full
    /// 360 degrees keeps the speed even where the loop starts again.
    /// </summary>
    static readonly Clip round = new(1.1f, Wrap.Loop) { Motion.Turn("Ring", (0, default), (1.1f, new(0, 360, 0))).With(Ease.Linear) };

    /// <summary>Four stars that circle above a head.</summary>
    public static Node Dizzy()
    {
        var ring = new Node("Ring");
        for (var i = 0; i < 4; i++)
        {
            // Quarter turns: star 0 stands at (0, .3, 2.5), star 1 at (2.5, 0, 0), star 2 at (0,
            // -.3, -2.5). The small cosine in y tilts the ring, higher in front than behind.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 2);
            var one = new Node("Star", at: new(2.5f * sin, .3f * cos, 2.5f * cos)) { new Renderer(starModel) };
            // Large and small stars alternate, so the turning can be seen.
            one.LocalScale = new(i % 2 == 0 ? 1.5f : 1.1f);
            one.LocalRotation = Angles.ToQuaternion(new(0, 90 * i, 12));
            ring.Add(one);
        }
        // The height of 4.4 counts from the head joint, as CharacterNodes adds this node there.
        // The ring must be a child of the node with the player, because the clip looks for it from
        // there.
        return new("Dizzy", at: new(0, 4.4f, 0), active: false) { new ClipPlayer { { "round", round } }, new Starter(), ring };
    }

    /// <summary>A fountain of stars.</summary>
    public static Particles LevelUp() =>
        new(new()
        {
            Burst = 26,
            Duration = .1f,
            Life = (.6f, 1.1f),
            Speed = (14, 34),
            Spread = 38,
            Gravity = new(0, -50, 0),
            Size = (.8f, 1.7f),
            Spin = (200, 500),
            Sizes = [.4f, 1, 1, 0],
            Mesh = star,
            Pass = Pass.Solid,
            Follows = true,
        })
        { Auto = false };

    /// <summary>Dust to all sides, where somebody comes down from a leap.</summary>
    public static Particles Landing() =>
        new(new()
        {
            Burst = 26,
            Duration = .1f,
            Life = (.5f, .9f),
            Speed = (30, 55),
            Spread = 95,
            Drag = 4,
            Gravity = new(0, -14, 0),
            Size = (1.4f, 2.8f),
            Sizes = [.5f, 1, 1.3f],
            Colors = [Tint.Of(0xFFF3DC), Tint.Of(0xFFF3DC, .7f), Tint.Of(0xFFF3DC, 0)],
            Follows = true,
        })
        { Auto = false };

    /// <summary>Fire from the pack, feathers from home-made wings, bubbles from the space hopper.</summary>
    public static Node[] Racers() =>
        [
            Behind("Rockets", Flames(.9f)),
            Behind("Feathers", new()
            {
                Rate = 9, Loop = true, Life = (.7f, 1.3f), Speed = (2, 9), Spread = 90, Room = new(3, 1, .5f), Gravity = new(0, -7, 0),
                Drag = 1.5f, Size = (1, 1.9f), Spin = (60, 240), Sizes = [.5f, 1, 1, .3f], Mesh = feather, Pass = Pass.Solid,
                Tints = [Tint.Of(0xFFFFFF), Tint.Of(0xFFE7B8), Tint.Of(0xBFE6F5)],
            }),
            Behind("Bubbles", new()
            {
                Rate = 12, Loop = true, Life = (.5f, 1), Speed = (3, 9), Spread = 70, Room = new(2, 1, .5f), Gravity = new(0, 9, 0),
                Size = (.5f, 1.3f), Sizes = [.2f, 1, 1.2f, 0],
                Colors = [Tint.Of(0xFF8AC0, .8f), Tint.Of(0xFFD24A, .7f), Tint.Of(0xFFFFFF, 0)],
            }),
        ];

    /// <summary>By the model's name of those whom they belong to.</summary>
    public static Dictionary<string, Node> Companions() =>
        new()
        {
            ["america"] = Behind("Sparks", Glitter(0xFFFFFF, 0x6FC8FF)),
            ["CrazyRunnerGaruda"] = Behind("Gold", Glitter(0xFFE27A, 0xFF8A3D)),
            ["CrazyRunnerElf"] = Behind("Leaves", new()
            {
                Rate = 6, Loop = true, Life = (.8f, 1.4f), Speed = (2, 7), Spread = 90, Room = new(2.5f, 2, .5f), Gravity = new(0, -5, 0),
                Drag = 1, Size = (.7f, 1.3f), Spin = (80, 260), Sizes = [.4f, 1, 1, .2f], Mesh = petal, Pass = Pass.Solid,
                Tints = [Tint.Of(0x7CC84A), Tint.Of(0xB9DE5A), Tint.Of(0x3FA65C)],
            }),
            ["vampire"] = Behind("Night", Glitter(0xD9B8FF, 0x8E5BD0)),
        };

    /// <summary>
    /// The size scales the width of the source and the particles but not speed or life, so small
    /// flames reach about as far as large ones. With .9, as for the rockets, particles measure .72
    /// to 1.44 and the source is 1.35 wide.
    /// </summary>
    public static Emitter Flames(float size) =>
        new()
        {
            Rate = 70,
            Loop = true,
            Follows = true,
            Life = (.12f, .3f),
            Speed = (16, 30),
            Towards = -Vector3.UnitY,
            Spread = 9,
            Room = new(1.5f * size, 0, 0),
            Size = (.8f * size, 1.6f * size),
            Sizes = [.7f, 1, .1f],
            Colors = [Tint.Of(0xFFF3B0, .95f), Tint.Of(0xFFB03A, .85f), Tint.Of(0xFF5A3A, 0)],
        };

    /// <summary>
    /// A property that builds a new Emitter at each access, so keep the result if it is to be
    /// changed.
    /// </summary>
    public static Emitter Clap =>
        new()
        {
            Burst = 9, Duration = .1f, Life = (.35f, .6f), Speed = (12, 26), Spread = 180, Gravity = new(0, -30, 0), Drag = 2,
            Size = (.7f, 1.3f), Spin = (120, 480), Sizes = [.5f, 1, 1, 0], Mesh = star, Pass = Pass.Solid,
        };

    /// <summary>
    /// Sizes run from 0 through 1 back to 0, and the second colour ends fully transparent, so
    /// sparks neither pop in nor cut off. Only the two colours differ between companions.
    /// </summary>
    static Emitter Glitter(uint from, uint to) =>
        new()
        {
            Rate = 14,
            Loop = true,
            Life = (.4f, .9f),
            Speed = (1, 6),
            Spread = 180,
            Room = new(2.4f, 3, 1),
            Size = (.25f, .7f),
            Sizes = [0, 1, 0],
            Colors = [Tint.Of(from, .95f), Tint.Of(to, 0)],
        };

    /// <summary>
    /// Sits at the back, since figures look towards +z. These emitters loop and leave Auto alone,
    /// so the node's Active is the switch: turning it on is what shows the effect.
    /// </summary>
    static Node Behind(string name, Emitter emitter) => new(name, at: new(0, 7, -2.4f), active: false) { new Particles(emitter) };
}
