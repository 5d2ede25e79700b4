/*
 * Builds the pair of cards for the lasting perks, double coins and the higher score. Both places
 * them, and Build makes one card, whose button leads to PerkPack.Buy and whose video leads to
 * PerkPack.AddCheer. What is owned and how many cheers there are is kept by the pack, not the
 * card, so Show has to run after each change to bring the card up to date.
 */
namespace Laneway;

/// <summary>Offers something for good: what it does, how many cheers it still takes, and what it costs at once.</summary>
public sealed class PerkCard : Component
{
    public const float Height = 340;

    /// <summary>Between its parts, and from them to its edge.</summary>
    const float Gap = 14;
    readonly PerkPack pack;
    Bar bar = null!;
    Label progress = null!;
    Node ways = null!;
    Sprite tick = null!;

    PerkCard(PerkPack pack) => this.pack = pack;

    /// <summary>
    /// The perk or its cheers may have changed while the card was off.
    /// </summary>
    protected override void TurnedOn() => Show();

    void Show()
    {
        // Either the ways to get the perk or the tick is seen; price, bar and video share one node
        // so that they go together.
        ways.Active = !pack.IsOwned;
        tick.Enabled = pack.IsOwned;
        // The cast keeps the fraction, 37 cheers giving .37, where whole numbers would give 0 up
        // to the last cheer. Cheers stops at 100, so the bar never passes 1.
        bar.Value = (float)pack.Cheers / PerkPack.CheersNeeded;
        progress.Text = $"{pack.Cheers} / {PerkPack.CheersNeeded}";
    }

    /// <summary>Double coins and a higher score.</summary>
    /// <param name="bought">Called when the player has one of them.</param>
    /// <param name="away">From the middle to the second one; the first stands as far on the other side.</param>
    public static Node Both(Action bought, Vector3 at, float width, Vector3 away)
    {
        // Grant pays out the entry with this same number, so the card names the coins and keys
        // from there.
        var content = InAppData.inAppData[PerkPack.HigherScore.Number];
        var gains = new Node("Words")
        {
            Kit.Gain("coin", content.amountOfCoins, new(10, 88, 0)), Kit.Gain("key", content.amountOfKeys, new(10, 42, 0)),
        };
        var twice = Kit.Text(LanguageKey.DOUBLE_COINS_DES, new(57, 66, 0), 24, room: width - 146, lines: 3);
        var plus = Kit.Text(out var points, new(66 - width / 2, 68, 0), 40);
        points.Text = $"+{PlayerInfo.ScoreAdd}";
        return new("Packs", at)
        {
            Build(PerkPack.DoubleCoins, "sky", "coins", twice, -away, width, LanguageKey.DOUBLE_COINS_TITLE, bought),
            Build(PerkPack.HigherScore, "grape", "burst", gains, away, width, LanguageKey.TASK_POPUP_SCORE_MULTIPLIER, bought).With(plus),
        };
    }

    static Node Build(PerkPack pack, string tone, string icon, Node words, Vector3 at, float width, LanguageKey title, Action bought)
    {
        const float Outline = 5;
        const float Frame = 4;
        var cheerSize = new Vector2(120, 58);
        var card = new PerkCard(pack);
        var buy = Kit.Button(
            out var pay, out var price, "Buy", "leaf", new(0, -108, 0), new(width - 2 * (Gap + Outline), 68), 38, "key", 50);
        price.Node.Add(new LocalisedNumber(pack.Keys));
        // Buy is false when the perk is owned or the purchase is refused, and then the card stays
        // as it is.
        pay.Click = _ =>
        {
            if (pack.Buy(bought))
                card.Show();
        };
        var video = new CheckRewardVideo("21", "flashdeals");
        // One video is one cheer. The hundredth makes AddCheer hand over the perk, and Show then
        // brings the tick.
        video.Rewarded = () =>
        {
            pack.AddCheer(bought);
            card.Show();
        };
        var cheer = Kit.Pressable(
            out _, "Cheer", "button", "sun", new(width / 2 - Gap - Outline - cheerSize.X / 2, -22, 0), cheerSize,
            new("Content", new(0, 4.5f, 0)) { Kit.Icon("cheer", default, 50) });
        // What is left beside the cheer button, its outline, the frame of the bar and three gaps.
        // A width of 330 leaves 330 - 120 - 18 - 42 = 150.
        var barWidth = width - cheerSize.X - 2 * (Outline + Frame) - 3 * Gap;
        var rays = Kit.Box(out var light, "rays", new(66 - width / 2, 66, 0), new(150));
        light.Color = Tint.Of(0xFFFFFF, .6f);
        card.ways = new("Ways")
        {
            Kit.Bar(out card.bar, "sun", new(Gap + Frame + (barWidth - width) / 2, -22, 0), new(barWidth, 40))
                .With(Kit.Text(out card.progress, default, 26, TextStyle.Loud with { Outline = .26f, Drop = 0 }, barWidth - 24)),
            buy,
            cheer.NotForEnter().With(video),
        };
        return Kit.Box("hero/" + tone, at, new(width, Height))
            .With([
                rays,
                Kit.Icon(icon, new(66 - width / 2, 66, 0), 104),
                Kit.Text(title, new(0, 138, 0), 30, room: width - 40),
                words,
                card.ways,
                Kit.Icon(out card.tick, "tick", new(0, -66, 0), 96),
            ])
            .With(card);
    }
}
