/*
 * Shows in a popup what Unclaimed still has to tell of: rewards with a name as figures on a stage,
 * the others as a row of tiles. Build makes the nodes and sends both buttons to onClickButton.
 * Show fills the popup, and Step fills it again when the notes differ from those last drawn.
 * onClickButton has Unclaimed forget them, saves and closes.
 */
using static Engine.Canvas;
using static Laneway.Helmets;

namespace Laneway;

/// <summary>Something has ended: all that was reached in it and not taken is the player's by now.</summary>
public sealed class SeasonOverTip : UIBaseScreen
{
    public const string Name = "SeasonOverTip";
    /// <summary>
    /// The width that the figures and the row of tiles each have to fit into.
    /// </summary>
    const float Room = 600;
    Label title = null!;
    Label content = null!;
    Node stage = null!;
    readonly RewardTile[] tiles = new RewardTile[5];
    (RewardType Type, string Name, int Amount)[] rewards = [];

    /// <summary>The notes that it tells of.</summary>
    string told = "";

    public override void Show()
    {
        base.Show();
        Fill();
    }

    /// <summary>Some rewards come a moment later: an answer has to tell of them.</summary>
    protected override void Step()
    {
        // A popup on its way out is left as it is, though its notes have been forgotten by then.
        if (!isLeaving && told != Unclaimed.Notes)
            Fill();
    }

    void Fill()
    {
        // Kept along with the rewards, for Step compares it to learn whether they are still the
        // ones on show.
        told = Unclaimed.Notes;
        rewards = [.. Unclaimed.Untold];
        title.Text = Strings.Get(Unclaimed.Ended);
        content.Text = Strings.Get(Unclaimed.HasRest ? LanguageKey.UNCLAIMED_AND_REST : LanguageKey.UNCLAIMED);
        var prizes = Array.FindAll(rewards, static reward => reward.Name != "");
        // Up to three figures stand 170 apart; four share the room at 150 each. Taking half of the
        // count less one from the index centres them: two stand at -85 and 85, three at -170, 0
        // and 170. Without any a crown fills the stage.
        var away = Math.Min(170, Room / Math.Max(1, prizes.Length));
        stage.Put(prizes is []
            ? [Kit.Icon("crown", default, 150)]
            : [.. prizes.Select((prize, i) => Figure(prize.Type, prize.Name, (i - (prizes.Length - 1) / 2f) * away))]);
        RewardTile.ShowRow(
            tiles, Room, RewardIcons.WithAmounts([.. rewards.Except(prizes).Select(static reward => (reward.Type, reward.Amount))]));
    }

    /// <summary>
    /// A name is a runner's only for bp_role. With any other type it has to be that of a HelmType,
    /// or Enum.Parse throws.
    /// </summary>
    static Node Figure(RewardType type, string name, float x) =>
        type == RewardType.bp_role
            ? Kit.Runner(name, new(x, -110, 0), 13, "proud")
            : Kit.Board(helmData[Enum.Parse<HelmType>(name)].helmModelName!, new(x, -6, 0), 14, -16);

    /// <summary>Every way out leads here, and it is told.</summary>
    public void onClickButton()
    {
        // A second press during the way out must not forget, save and close once more.
        if (isLeaving)
            return;
        Unclaimed.Forget();
        PlayerInfo.Instance.SaveIfImmediatelyDirty();
        UIScreenController.Instance.ClosePopupplus(Name);
        // Without coins Find gives the default tuple, whose amount is 0, so nothing flies. The top
        // screen is asked for after the closing, since the coins fly only over the menu.
        var coins = Array.Find(rewards, static reward => reward.Type == RewardType.coins).Amount;
        if (coins > 0 && UIScreenController.Instance.GetTopScreenName() == "FrontUI")
            MainScreen.Instance.FlyCoins(tiles[0].Node.Parent!.Position, coins);
    }

    /// <summary>The template "Prefabs/popups/SeasonOverTip".</summary>
    public static Node Build()
    {
        var popup = new SeasonOverTip { stage = new("Prizes", At(360, 440)) };
        var row = new Node("Rewards", At(360, 802));
        for (var i = 0; i < popup.tiles.Length; i++)
            row.Add(RewardTile.Build(out popup.tiles[i], default, new(106, 130)));
        var take = Kit.Button(out var press, LanguageKey.UI_POPUP_DAILY_BUTTON_GET, "Claim", "leaf", At(360, 956), new(400, 108), 46)
            .ForEnter();
        var cross = Kit.Close(out var close, At(676, 262));
        close.Click = _ => popup.onClickButton();
        press.Click = close.Click;
        return Kit.Popup(
            Name, popup,
            Kit.Panel(Kit.In(24, 246, 672, 812), new(672, 812), 56),
            Kit.Box("view/night", At(360, 450), new(608, 290)),
            popup.stage,
            Kit.Text(out popup.content, At(360, 664), 29, TextStyle.Dark, 570, 3),
            row,
            Kit.Ribbon(out popup.title, At(360, 250), new(500, 90), 40),
            take, cross).With(CoinBoxSizer.Build());
    }
}
