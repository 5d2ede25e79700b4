/*
 * Tells the player how many coins or keys he lacks and offers him two ways to get more. Show takes
 * the shortage from InAppManager, which has to set PopupData before the popup is pushed; the
 * handlers then work from that same data. The free button ends in PayVideo. The other ends in
 * OnOkClicked, which opens the shop or, where that is out of reach, offers one fitting pack
 * through ShopManager.
 */
namespace Laneway;

/// <summary>Says how many coins or keys are missing, gives some for a video and leads to the shop.</summary>
public sealed class NotEnoughCurencyPopup : UIBaseScreen
{
    const int FreeKeys = 2;
    const int KeyVideosADay = 3;
    const string KeyVideos = "NotEnoughKey";
    const float Left = 214;
    const float Right = 506;
    const float Middle = 360;

    public required Label titleLabel;
    public required Sprite icon;
    public required Label descriptionLabel;
    public required Node freeButton;
    public required Label freeLabel;
    public required Sprite freeIcon;
    public required Node buyButton;

    /// <summary>Called once, when the popup has closed.</summary>
    public Action? closeAction;

    InAppManagerPopupData data = null!;

    /// <summary>
    /// Missing keys bring 2 whatever the shortage. For coins the limit is inclusive: 20000 missing
    /// offers 600, 20001 offers 1200.
    /// </summary>
    int FreeAmount => !data.isCoins ? FreeKeys : data.amount <= 20000 ? 600 : 1200;

    /// <summary>There is no way to the shop out of a run, nor before its result.</summary>
    static bool IsShopNear => Game.Found is not { IsInGame.Value: true } && !PlayerInfo.Instance.isGameOverToUpLevel;

    /// <summary>The smallest pack that holds what is missing and can be paid; 0 when there is none.</summary>
    int PackOnTheSpot =>
        InAppData.inAppData.FirstOrDefault(row =>
            row.Key > 0
            && row.Value is { Price: { } price } pack
            && pack.type == data.currency
            && pack.amountOfCoins + pack.amountOfKeys >= data.amount
            && PurchaseHandler.BalanceOf(price.Currency) >= price.Amount).Key;

    public override void Show()
    {
        base.Show();
        data = InAppManager.Instance.PopupData;
        titleLabel.Text = Strings.Get(data.isCoins ? LanguageKey.NOT_ENOUGH_COINS : LanguageKey.NOT_ENOUGH_KEYS);
        freeIcon.Name = data.isCoins ? "icon/coin" : "icon/key";
        icon.Name = freeIcon.Name;
        var amount = data.amount.Grouped();
        descriptionLabel.Text = Strings.Fill(Sentence(), amount);
        freeLabel.Text = $"+{FreeAmount}";
        // Where the shop is out of reach, the button needs a pack that covers the shortage and can
        // be paid. With 30000 coins missing and 300 keys in hand that is pack 2, of 40000 coins;
        // with 299 keys there is none, and the lookup gives 0.
        buyButton.Active = IsShopNear || PackOnTheSpot > 0;
        freeButton.Active = data.isCoins || Prefs.Get(KeyVideos, 0) < KeyVideosADay;
        // A button that is alone moves to the middle. Each position depends on whether the other
        // button is active, so both flags have to be set before these two lines.
        freeButton.LocalPosition = freeButton.LocalPosition with { X = Canvas.At(buyButton.Active ? Right : Middle, 0).X };
        buyButton.LocalPosition = buyButton.LocalPosition with { X = Canvas.At(freeButton.Active ? Left : Middle, 0).X };
    }

    LanguageKey Sentence() =>
        (data.isCoins, data.amount > 1) switch
        {
            (true, true) => LanguageKey.PURCHASE_COINS_MULTIPLE_NO_INTERNET,
            (true, false) => LanguageKey.PURCHASE_COINS_ONE_NO_INTERNET,
            (false, true) => LanguageKey.PURCHASE_KEYS_MULTIPLE_NO_INTERNET,
            _ => LanguageKey.PURCHASE_KEYS_ONE_NO_INTERNET,
        };

    public override void Hide()
    {
        base.Hide();
        // Cleared before it is called, so an action that closes the popup again does not run
        // twice, and one that sets a new closeAction does not lose it.
        var then = closeAction;
        closeAction = null;
        then?.Invoke();
    }

    void PayVideo()
    {
        // Only videos for keys count towards the limit, and only once they pay. Show reads the
        // count the next time it runs.
        if (!data.isCoins)
            Prefs.Set(KeyVideos, Prefs.Get(KeyVideos, 0) + 1);
        // The amount is worked out again from the same data as the label, so the player gets what
        // the button promised.
        FreeRewardManager.SetRewardType(data.isCoins ? RewardType.coins : RewardType.keys, FreeAmount, "video_notenough", OnCancelClicked);
    }

    /// <summary>To the part of the shop that sells what is missing.</summary>
    public void OnOkClicked()
    {
        if (!IsShopNear)
        {
            // Looked up anew, because the balance may have changed since Show.
            SellOnTheSpot(PackOnTheSpot);
            return;
        }
        UIShopScreen.Open(data.isCoins ? 1 : 2);
    }

    /// <summary>The run waits meanwhile.</summary>
    void SellOnTheSpot(int number)
    {
        // No pack fits: nothing is offered and the popup stays open.
        if (number == 0)
            return;
        var pack = InAppData.inAppData[number];
        // A pack of coins has no keys and the other way round, so the sum is simply its amount.
        // The price is taken only when the callback runs PurchasePack.
        ShopManager.Instance.SetShopType(new(
            Strings.Get(data.isCoins ? LanguageKey.ListTitle_label_03 : LanguageKey.ListTitle_label_04), icon.Name,
            pack.amountOfCoins + pack.amountOfKeys, pack.Price!.Value, () => PurchaseHandler.Instance.PurchasePack(number)));
        OnCancelClicked();
    }

    public void OnCancelClicked() => UIScreenController.Instance.ClosePopupplus("NotEnoughCurencyPopup");

    /// <summary>The template "Prefabs/popups/NotEnoughCurencyPopup".</summary>
    public static Node Build()
    {
        var window = Shortage.Window(out var title, out var icon, out var text);
        var free = Shortage.VideoButton(out var video, out var freeLabel, out var freeIcon, Canvas.At(Right, Shortage.Foot));
        var buy = Kit.Button(
            out var shop, LanguageKey.COIN_SCREEN_STORE, "Shop", "leaf", Canvas.At(Left, Shortage.Foot), new(264, 104), 36, "shop");
        var close = Kit.Close(out var cancel, Canvas.At(652, 462));
        var popup = new NotEnoughCurencyPopup
        {
            titleLabel = title,
            icon = icon,
            descriptionLabel = text,
            freeButton = free,
            freeLabel = freeLabel,
            freeIcon = freeIcon,
            buyButton = buy,
        };
        // The popup's required members need the buttons first, so the handlers can be joined only
        // now.
        shop.Click = _ => popup.OnOkClicked();
        cancel.Click = _ => popup.OnCancelClicked();
        video.Rewarded = popup.PayVideo;
        return Kit.Popup("NotEnoughCurencyPopup", popup, window, free, buy, close);
    }
}
