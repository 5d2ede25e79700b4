/*
 * Lays out the popup of a pack or an offer and fills it on request. The static Build creates all
 * nodes once and stores those that change in the fields, which are null before that. Afterwards
 * one Show takes title, view and content, another the price and a third the quality, while Put
 * changes the figures. The content has to be shown before the price, because the first hides the
 * event coins and the second decides whether they are needed.
 */
namespace Laneway;

/// <summary>What all packs and offers share: who or what it is, all that is in it, how long it is there, one price.</summary>
public sealed class PackWindow : Component
{
    /// <summary>
    /// Build makes this many tiles, so a sixth thing would not be drawn.
    /// </summary>
    const int Most = 5;
    readonly RewardTile[] tiles = new RewardTile[Most];
    Label title = null!;
    Sprite ribbon = null!;
    Sprite view = null!;
    Node things = null!;
    Node flag = null!;
    Label flagText = null!;
    Sprite fullMoney = null!;
    Label fullPrice = null!;
    Sprite money = null!;
    Label price = null!;
    QualityBadge quality = null!;

    /// <summary>Coins and keys are counted above.</summary>
    Node eventCoins = null!;
    Label daibiNum = null!;

    public Countdown time { get; private set; } = null!;

    /// <summary>Below the event coins, which end then; for what is there for another time.</summary>
    public Countdown seasonTime { get; private set; } = null!;

    /// <summary>Where the things stand.</summary>
    public Vector3 Place => things.Position;

    /// <summary>
    /// Open to the owner of the window, so that PackPopup can hide it when its pack is not to be
    /// had.
    /// </summary>
    public Node Buy { get; private set; } = null!;

    /// <summary>A drawing of its own for the title.</summary>
    public string Ribbon { set => ribbon.Name = value; }

    /// <param name="content">All that the pack holds; nothing is left to the small print.</param>
    public void Show(string title, string view, params ReadOnlySpan<(string Icon, string Amount)> content)
    {
        this.title.Text = title;
        this.view.Name = "view/" + view;
        eventCoins.Active = false;
        // Goes through all the tiles, not just the content, so that those left from a longer list
        // are turned off.
        for (var i = 0; i < Most; i++)
        {
            var tile = tiles[i];
            tile.Node.Active = i < content.Length;
            if (i >= content.Length)
                continue;
            // Centres the row on 0. Four things stand 150 apart at -225, -75, 75 and 225; five
            // stand 122 apart from -244 to 244, where the scale of .82 makes a tile of 138 about
            // 113 wide and keeps them from overlapping.
            tile.Node.LocalPosition = new((i - (content.Length - 1) / 2f) * (content.Length > 4 ? 122 : 150), 0, 0);
            tile.Node.LocalScale = new(content.Length > 4 ? .82f : 1);
            tile.Show(content[i].Icon, content[i].Amount);
        }
    }

    /// <param name="full">What it costs on other days.</param>
    public void Show(Price price, int full = 0)
    {
        money.Name = price.Icon;
        this.price.Text = price.Amount.Grouped();
        eventCoins.Active = price.Currency == InAppData.DataType.charge;
        // The balance is read now; a later change is seen only after the next call.
        daibiNum.Text = PlayerInfo.Instance.amountOfDaibi.Grouped();
        // Without a higher full price there is no flag. The default of 0 ends here too, which
        // keeps it out of the division below.
        flag.Active = full > price.Amount;
        if (!flag.Active)
            return;
        // The integer division drops the fraction before 100 is taken off: 699 of 999 gives 69, so
        // the flag shows -31.
        flagText.Text = (100 * price.Amount / full - 100).Percent();
        fullMoney.Name = price.Icon;
        fullPrice.Text = full.Grouped();
    }

    /// <summary>How precious the runner is whom it is all about.</summary>
    public void Show(Characters.Quality quality)
    {
        // PackPopup passes None for a pack at its usual price, which hides the badge.
        this.quality.Node.Active = quality != Characters.Quality.None;
        this.quality.Show((int)quality);
    }

    /// <summary>Puts others on the podium; places count from the middle of the view.</summary>
    public void Put(params ReadOnlySpan<Node> figures) => things.Put(figures);

    public static Node Build(
        out PackWindow window, string name, UIBaseScreen popup, Action<Node> buy, Action<Node> close, params ReadOnlySpan<Node> more)
    {
        const float Top = 256;
        // Has to exist first, as the calls below write their parts straight into its fields.
        window = new();
        var tiles = new Node("Content", Canvas.At(360, 816));
        // The tiles get no place of their own here, because Show works it out from the number of
        // things.
        for (var i = 0; i < Most; i++)
            tiles.Add(RewardTile.Build(out window.tiles[i], default, new(138, 142)));
        window.flag = Kit.Box("flag/coral", new(-226, 158, 0), new(130, 64)).With(Kit.Text(out window.flagText, default, 34));
        // The bar lies at the same height as the old price and strikes it through.
        window.flag.With([
            Kit.Icon(out window.fullMoney, "key", new(-34, -62, 0), 40),
            Kit.Text(out window.fullPrice, new(-10, -62, 0), 28, room: 90, align: 0),
            Kit.Box("fill/coral", new(6, -62, 0), new(110, 6)),
        ]);
        window.flag.Active = false;
        window.eventCoins = new("EventCoins", new(-248, 162, 0))
        {
            Kit.Icon("event-coin", default, 56), Kit.Text(out window.daibiNum, new(38, 0, 0), 30, room: 150, align: 0),
            Countdown.Build(out var seasonTime, new(62, -54, 0)),
        };
        window.things = new("Things");
        var stage = new Node("Stage", Canvas.At(360, 526))
        {
            Kit.Box(out window.view, "view/day", default, new(608, 404)),
            Kit.Box("podium/sky", new(0, -158, 0), new(420, 96)),
            window.things,
            Countdown.Build(out var time, new(184, 162, 0), 204),
            window.flag,
            window.eventCoins,
            QualityBadge.Build(out window.quality, new(246, 96, 0)),
        };
        window.quality.Node.Active = false;
        var ribbon = Kit.Ribbon(out window.title, Canvas.At(360, Top + 4), new(470, 90), 46);
        window.ribbon = ribbon.Get<Sprite>()!;
        // A property cannot be an out argument, so both countdowns come by way of locals.
        window.time = time;
        window.seasonTime = seasonTime;
        var face = new Node("Price", new(0, 4.5f, 0))
        {
            Kit.Icon(out window.money, "key", default, 67), Kit.Text(out window.price, default, 50, room: 250),
        };
        face.Add(new Row(window.money, window.price));
        window.Buy = Kit.Pressable(out var buyBox, "Buy", "button", "leaf", Canvas.At(360, 958), new(400, 108), face);
        var cross = Kit.Close(out var closeBox, Canvas.At(676, Top + 16));
        // The window decides nothing about the sale; both presses go to the handlers of the
        // caller.
        buyBox.Click = buy;
        closeBox.Click = close;
        // What the caller adds comes after the buy button, and the cross stays last.
        return Kit.Popup(
            name, popup,
            [
                Kit.Panel(Kit.In(24, Top, 672, 800), new(672, 800), 56),
                ribbon,
                stage, tiles, window.Buy, .. more, cross,
            ]).With(CoinBoxSizer.Build()).With(window);
    }
}
