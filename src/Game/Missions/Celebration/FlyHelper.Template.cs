/*
 * Describes the particles of a flying reward and builds the node tree of its slot. Coins, keys and
 * other rewards each have a trail and a burst, and Selecte picks the matching pair, which Flying_C
 * then moves and plays. Build fills the private fields of the slot it is given, so it must run
 * before Show or Selecte.
 */
namespace Laneway;

public sealed partial class FlyHelper
{
    static readonly Emitter coinTrail = new()
    {
        Rate = 26,
        Loop = true,
        Life = (.35f, .7f),
        Speed = (10, 90),
        Spread = 180,
        Room = new(34, 34, 0),
        Gravity = new(0, -300, 0),
        Size = (22, 44),
        Spin = (200, 640),
        Sizes = [1, 1, 0],
        Mesh = Art.Bits.Coin(),
        Pass = Pass.Solid,
    };

    /// <summary>
    /// Keeps the life, speed, spread and room of the coins. Static fields are set in the order they
    /// are written, so coinTrail must stay above this one, and this one above keyTrail.
    /// </summary>
    static readonly Emitter propTrail = coinTrail with
    {
        Rate = 60,
        Gravity = default,
        Size = (8, 26),
        Spin = default,
        Sizes = [.4f, 1, 0],
        Mesh = Mesh.SoftDisc,
        Pass = Pass.Pale,
        Tints = [Tint.Of(0xFFFFFF), Tint.Of(0x8CF3EE), Tint.Of(0xD9B8FF)],
    };

    static readonly Emitter keyTrail = propTrail with { Tints = [Tint.Of(0xFFFFFF), Tint.Of(0xFF8FC4), Tint.Of(0xFF5FA8)] };

    Particles coinPs = null!;
    Particles keyPs = null!;
    Particles propPs = null!;
    Particles coinBoomPs = null!;
    Particles keyBoomPs = null!;
    Particles propBoomPs = null!;

    public static Node Build(FlyHelper slot)
    {
        slot.item = Kit.Icon(out slot.icon, "coin", new(0, 12, 0), 130).With(Kit.Text(out slot.scoreLbl, new(46, 40, 0), 34, room: 90));
        // The inner "Item" node holds the resting place: a flight moves item itself, and Selecte
        // brings it back by setting its local position to zero.
        return new("Slot")
        {
            slot,
            CelebrationBackground.Build(out slot.light, default, 340),
            Flock("CoinTrail", coinTrail, out slot.coinPs),
            Flock("KeyTrail", keyTrail, out slot.keyPs),
            Flock("PropTrail", propTrail, out slot.propPs),
            new Node("Item", new(0, 12, 0)) { slot.item },
            Flock("CoinBurst", Burst(coinTrail), out slot.coinBoomPs),
            Flock("KeyBurst", Burst(keyTrail), out slot.keyBoomPs),
            Flock("PropBurst", Burst(propTrail), out slot.propBoomPs),
            Kit.Text(out slot.amount, new(0, -72, 0), 46, TextStyle.Gold, room: 190),
        };
    }

    /// <summary>
    /// Does not start by itself; each flock has its own node because the flight moves trail and
    /// burst separately.
    /// </summary>
    static Node Flock(string name, Emitter emitter, out Particles particles) =>
        new(name) { (particles = new(emitter) { Auto = false }) };

    /// <summary>
    /// Keeps the mesh, tints and gravity of its trail, so coins burst as falling coins, but throws
    /// 26 pieces at once from a single point.
    /// </summary>
    static Emitter Burst(Emitter trail) =>
        trail with { Rate = 0, Loop = false, Burst = 26, Duration = .1f, Speed = (140, 640), Room = default, Drag = 3 };
}
