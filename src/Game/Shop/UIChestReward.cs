/*
 * Fills one reusable card with a prize and its amount. Build creates the component first and lets
 * the Kit calls write its parts into it; Show then looks up the template of the prize type and
 * sets texts, icons and the progress bar from it. The bar appears only for prizes whose template
 * has a Total above 0.
 */
namespace Laneway;

/// <summary>A card that shows what came out of a chest.</summary>
public sealed class UIChestReward : Component
{
    public static readonly Vector2 Size = new(212, 286);

    Sprite disc = null!;
    Sprite icon = null!;
    Label numberLbl = null!;
    Label descripeLbl = null!;
    Label scoreLbl = null!;
    Node sliderGo = null!;
    Bar slider = null!;
    Label progressLbl = null!;

    public void Show(PrizeEntryType type, int amount)
    {
        // An unknown type leaves the card as it was, shown or hidden, since the return comes
        // before the node is switched on.
        if (ChestsData.GetPrizeEntryTemplate(type) is not { } template)
        {
            World.Log.Warn($"There is not a PrizeEntryTemplate with the type of {type}");
            return;
        }
        Node.Active = true;
        (disc.Name, icon.Name) = (template.bg_small!, template.icon!);
        numberLbl.Text = "×" + amount.Grouped();
        // Cut to a whole number, and used twice: to fill the description and, for the score
        // booster alone, as the "+" text.
        var bonus = (int)PlayerInfo.Instance.GetPowerupDuration(type);
        descripeLbl.Text = Strings.Fill(template.description, bonus);
        // their text is the amount again
        descripeLbl.Enabled = type != PrizeEntryType.Coin;
        scoreLbl.Text = type == PrizeEntryType.Scorebooster ? $"+{bonus}" : "";
        sliderGo.Active = template.Total > 0;
        // The bar stands at -112 and is 26 high, so its top is at -99; the description moves up by
        // 14 to make room for it.
        descripeLbl.Node.LocalPosition = new(0, sliderGo.Active ? -70 : -84, 0);
        // Without the cast this would divide integers and stay 0 until the set is full; 3 of 4
        // gives 0.75.
        slider.Value = (float)template.Have / template.Total;
        progressLbl.Text = $"{template.Have} / {template.Total}";
    }

    public static Node Build(out UIChestReward card)
    {
        card = new();
        return new("Card")
        {
            card,
            Kit.Box("card", default, Size),
            Kit.Box(out card.disc, "disc/sun", new(0, 66, 0), new(120, 120)),
            Kit.Icon(out card.icon, "coin", new(0, 66, 0), 98),
            Kit.Text(out card.scoreLbl, new(58, 104, 0), 30, room: 80),
            Kit.Text(out card.numberLbl, new(0, -26, 0), 40, TextStyle.Gold, Size.X - 30),
            Kit.Text(out card.descripeLbl, new(0, -84, 0), 22, TextStyle.Soft, Size.X - 30, 2),
            (card.sliderGo = Kit.Bar(out card.slider, "grape", new(0, -112, 0), new(Size.X - 44, 26))
                .With(Kit.Text(out card.progressLbl, default, 20, TextStyle.Loud with { Outline = .26f, Drop = 0 }))),
        };
    }
}
