namespace Laneway;

/// <summary>Offers something for good: what it does, how many cheers it still takes, and what it costs at once.</summary>
public sealed class PerkCard : Component
{
    public static readonly Vector2 Size = new(328, 296);
    readonly PerkPack pack;
    Bar bar = null!;
    Label progress = null!;
    Node ways = null!;
    Sprite tick = null!;

    PerkCard(PerkPack pack) => this.pack = pack;

    protected override void TurnedOn() => Show();

    void Show()
    {
        ways.Active = !pack.IsOwned;
        tick.Enabled = pack.IsOwned;
        bar.Value = (float)pack.Cheers / PerkPack.CheersNeeded;
        progress.Text = $"{pack.Cheers} / {PerkPack.CheersNeeded}";
    }

    /// <param name="bought">Called when the player has it.</param>
    public static Node Build(PerkPack pack, string tone, string icon, Node words, Vector3 at, LanguageKey title, Action bought)
    {
        var card = new PerkCard(pack);
        var buy = Kit.Button(out var pay, out var price, "Buy", "leaf", new(-80, -98, 0), new(148, 74), 30, "key", 44);
        price.Node.Add(new LocalisedNumber(pack.Keys));
        pay.Click = _ =>
        {
            if (pack.Buy(bought))
                card.Show();
        };
        var video = new CheckRewardVideo("21", "flashdeals");
        video.Rewarded = () =>
        {
            pack.AddCheer(bought);
            card.Show();
        };
        var cheer = Kit.Button(
            out _, LanguageKey.UI_SCREEN_CHARACTER_SELECT_BUTTON_WATCH, "Cheer", "sun", new(78, -98, 0), new(152, 74), 26, "cheer", 36);
        var rays = Kit.Box(out var light, "rays", new(-98, 44, 0), new(150));
        light.Color = Tint.Of(0xFFFFFF, .6f);
        card.ways = new("Ways")
        {
            Kit.Bar(out card.bar, "sun", new(0, -28, 0), new(Size.X - 40, 32))
                .With(Kit.Text(out card.progress, default, 24, TextStyle.Loud with { Outline = .26f, Drop = 0 }, Size.X - 70)),
            buy,
            cheer.NotForEnter().With(video),
        };
        return Kit.Box("hero/" + tone, at, Size)
            .With([
                rays,
                Kit.Icon(icon, new(-98, 44, 0), 104),
                Kit.Text(title, new(0, 116, 0), 30, room: Size.X - 40),
                words,
                card.ways,
                Kit.Icon(out card.tick, "tick", new(0, -84, 0), 96),
            ])
            .With(card);
    }
}
