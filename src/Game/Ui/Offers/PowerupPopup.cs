/*
 * Sells the power-up of one PowerupOffer in two ways. Build makes the nodes, hands the labels to
 * the component and wires the clicks. Show pauses a run that is going on and fills the texts.
 * OnBuyClick goes through PurchaseHandler, and OnFreeReward sets the reward once the video check
 * reports back; neither redraws the count, because the popup listens for changed amounts while it
 * is turned on.
 */
using System.Globalization;

namespace Laneway;

/// <summary>Offers more of what helps in a run, for coins or for a video.</summary>
public sealed class PowerupPopup : UIBaseScreen
{
    public required PowerupOffer offer;
    public required Label popupTitle;
    public required Label amountLabel;

    /// <summary>How a board is used, or by how much the booster raises the score.</summary>
    public required Label description2;
    public required Label priceLabel;
    public required Label getLbl;
    public required ScaleTweener tweenScale;

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>
    /// TurnedOff must take off what is added here, or the player's event would keep calling this
    /// popup, and twice after it is turned on again.
    /// </summary>
    protected override void TurnedOn() => Player.onPowerupAmountChanged += UpdateLabels;

    protected override void TurnedOff() => Player.onPowerupAmountChanged -= UpdateLabels;

    public override void Show()
    {
        base.Show();
        // It matches only when a game exists and a run is on; elsewhere nothing is paused.
        if (Game.Found is { IsInGame.Value: true } game)
        {
            game.TriggerPause(true);
            game.Character.CountTimeInLane(isStaying: true);
        }
        // One number serves two texts: the title gets it cut to a whole number, the booster's line
        // gets it as it is, so 5 reads "+5".
        var bonus = Player.GetPowerupDuration(offer.type);
        popupTitle.Text = Strings.Fill(offer.title, (int)bonus);
        description2.Text = offer.type switch
        {
            PropType.helmet => Strings.Get(LanguageKey.HOVERBOARD_POPUP_DESCRIPTION_2),
            PropType.scorebooster => string.Create(CultureInfo.InvariantCulture, $"+{bonus}"),
            _ => "",
        };
        priceLabel.Text = Upgrades.upgrades[offer.type].getPrice(0).Grouped();
        getLbl.Text = "+" + offer.videoAmount.Grouped();
        UpdateLabels();
    }

    /// <summary>
    /// Rewinding the tween before starting it lets the label pop anew, even if it still moves from
    /// the last change.
    /// </summary>
    void UpdateLabels()
    {
        amountLabel.Text = Strings.Fill(LanguageKey.UI_SCREEN_RANK_MEDAL_YOU_HAVE, Player.GetUpgradeAmount(offer.type));
        tweenScale.Reset();
        tweenScale.Forward();
    }

    /// <summary>
    /// For a board this method adds the one bought itself, and only if PurchaseHelmet says yes; for
    /// the others nothing is added here.
    /// </summary>
    public void OnBuyClick()
    {
        if (offer.type != PropType.helmet)
            PurchaseHandler.Instance.PurchaseUpgrade(offer.type, true);
        else if (PurchaseHandler.Instance.PurchaseHelmet(1))
            Player.IncreaseUpgradeAmount(PropType.helmet, 1);
    }

    void OnFreeReward() => FreeRewardManager.SetRewardType(offer.reward, offer.videoAmount, null, null);

    public static Node Build(PowerupOffer offer)
    {
        var isBoard = offer.type == PropType.helmet;
        var top = isBoard ? 524 : 542; // two texts stand below
        // Both branches fill the same description2: a small line under the text for a board, else
        // a big number beside the icon, which Show leaves empty for the head start.
        var second = isBoard
            ? Kit.Text(out var description2, Canvas.At(360, 673), 24, TextStyle.Dark, 530)
            : Kit.Text(out description2, Canvas.At(452, 508), 56, TextStyle.Gold);
        var amount = Kit.Text(out var amountLabel, Canvas.At(360, 712), 28, TextStyle.Dark, 480);
        var pop = new ScaleTweener(.25f, .7f) { Curve = Ease.BackOut };
        var buy = Kit.Button(out var pay, out var price, "Buy", "leaf", Canvas.At(232, 806), new(236, 104), 40, "coin", 62);
        var watch = Kit.Button(out _, out var get, "Video", "sun", Canvas.At(488, 806), new(236, 104), 36, "cheer", 66);
        var ribbon = Kit.Ribbon(out var title, Canvas.At(360, 392), new(480, 92), 44);
        var close = Kit.Close(out _, Canvas.At(640, 404)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup);
        var popup = new PowerupPopup
        {
            offer = offer,
            popupTitle = title,
            amountLabel = amountLabel,
            description2 = description2,
            priceLabel = price,
            getLbl = get,
            tweenScale = pop,
        };
        pay.Click = _ => popup.OnBuyClick();
        // The key follows from the popup's name: "HeadStartPopup" gives "buyheadstartpopup", so
        // renaming the popup changes it too.
        watch.Add(new CheckRewardVideo("12", $"buy{offer.popup}".ToLowerInvariant())
        {
            tip = LanguageKey.UI_POPUP_HELMET_AD_GET_TIP,
            Rewarded = popup.OnFreeReward,
        });
        return Kit.Popup(
            offer.popup,
            popup,
            Kit.Panel(Canvas.At(360, 650), new(592, 510)),
            ribbon,
            Kit.Box("glow/sky", Canvas.At(360, top), new(196, isBoard ? 112 : 136)),
            Kit.Icon(offer.icon, Canvas.At(360, top), isBoard ? 100 : 120),
            Kit.Text(offer.description, Canvas.At(360, isBoard ? 622 : 652), 26, TextStyle.Dark, room: 490, lines: 2),
            second,
            amount.With(pop),
            buy,
            watch,
            close
        ).With(CoinBoxSizer.Build());
    }
}
