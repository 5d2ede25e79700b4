/*
 * Builds the reward card and fills the fields that the rest of the class works on. The component
 * is made first, and each Kit call then writes its part into it while the tree is put together.
 */
namespace Laneway;

public sealed partial class UIChestReward
{
    /// <summary>
    /// One burst, thrown when Double plays it; the last size of 0 lets the stars shrink away.
    /// </summary>
    static readonly Emitter sparks = new()
    {
        Burst = 22,
        Duration = .1f,
        Life = (.4f, .8f),
        Speed = (200, 620),
        Spread = 180,
        Drag = 3,
        Size = (14, 30),
        Spin = (120, 480),
        Sizes = [1, 1, 0],
        Mesh = Art.Bits.Star(0xFFD24A),
        Pass = Pass.Solid,
    };

    /// <summary>
    /// These fields are null until Build has run, so a card has to come from there and not from a
    /// bare constructor.
    /// </summary>
    Sprite fillSpr = null!;
    Sprite disc = null!;
    Sprite iconSpr = null!;
    Label numberLbl = null!;
    Label descripeLbl = null!;
    Label scoreLbl = null!;
    Node sliderGo = null!;
    Bar slider = null!;
    Label progressLbl = null!;
    Particles particle = null!;

    public static Node Build(out UIChestReward card)
    {
        // Has to exist before the tree, whose out arguments are its fields.
        card = new();
        return new("Card")
        {
            card,
            Kit.Box(out card.fillSpr, "card", default, Size),
            Kit.Box(out card.disc, "disc/sun", new(0, 66, 0), new(120, 120)),
            Kit.Icon(out card.iconSpr, "coin", new(0, 66, 0), 98),
            Kit.Text(out card.scoreLbl, new(58, 104, 0), 30, room: 80),
            Kit.Text(out card.numberLbl, new(0, -26, 0), 40, TextStyle.Gold, Size.X - 30),
            Kit.Text(out card.descripeLbl, new(0, -84, 0), 22, TextStyle.Soft, Size.X - 30, 2),
            (card.sliderGo = Kit.Bar(out card.slider, "grape", new(0, -112, 0), new(Size.X - 44, 26))
                .With(Kit.Text(out card.progressLbl, default, 22, TextStyle.Loud with { Outline = .26f, Drop = 0 }))),
            new Node("Sparks", at: new(0, -26, 0)) { (card.particle = new(sparks) { Auto = false }) },
        };
    }
}
