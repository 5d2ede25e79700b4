/*
 * Sells exactly the missing event coins for keys. Show reads the shortage from InAppManager's
 * PopupData, and PriceOf turns it into keys by the table of bands. OnBuyClicked works out the
 * price again from the same data, so the player pays what he was shown.
 */
namespace Laneway;

/// <summary>Sells the missing event coins for keys: the more, the dearer.</summary>
public sealed class NotEnoughEventCurencyPopup : UIBaseScreen
{
    /// <summary>From so many missing coins on: the keys for these, and how many more coins a further key buys.</summary>
    static readonly (int Start, int Keys, float Step)[] bands =
    [
        (0, 5, 600), (3000, 10, 300), (5000, 17, 250), (7000, 25, 150), (8000, 32, 120), (9000, 41, 100), (10000, 51, 90), (11000, 63, 80),
        (12000, 76, 70), (13000, 91, 60), (14000, 108, 50), (15000, 128, 40), (20000, 253, 35), (25000, 396, 80), (30000, 459, 170),
    ];

    public required Label titleLabel;
    public required Label descriptionLabel;
    public required Label priceLabel;

    InAppManagerPopupData data = null!;

    public static int PriceOf(int missing)
    {
        // The last band that starts at or below the shortage applies, so the table has to stay
        // sorted by Start, and missing must not be negative, as no band would match.
        var (start, keys, step) = Array.FindLast(bands, band => band.Start <= missing);
        // A step that is begun costs a whole key: 3500 missing falls into the band from 3000 and
        // costs 10 + ceil(500 / 300) = 12 keys, while exactly 3000 costs 10.
        return keys + (int)MathF.Ceiling((missing - start) / step);
    }

    public override void Show()
    {
        base.Show();
        data = InAppManager.Instance.PopupData;
        var text = data.amount > 1
            ? LanguageKey.PURCHASE_EVENT_COINS_MULTIPLE_NO_INTERNET
            : LanguageKey.PURCHASE_EVENT_COINS_ONE_NO_INTERNET;
        titleLabel.Text = Strings.Get(LanguageKey.NOT_ENOUGH_EVENT_COINS);
        var amount = data.amount.Grouped();
        descriptionLabel.Text = Strings.Fill(text, amount);
        priceLabel.Text = PriceOf(data.amount).Grouped();
    }

    public void OnBuyClicked()
    {
        var missing = data.amount;
        // After a failed purchase the popup stays open with the same shortage, so he can try
        // again.
        if (!PurchaseHandler.Instance.PurchaseEventCoins(missing, PriceOf(missing), data.lastIsPopup))
            return;
        UIScreenController.Instance.ClosePopup();
    }

    /// <summary>The template "Prefabs/popups/NotEnoughEventCoinsPopup".</summary>
    public static Node Build()
    {
        var window = Shortage.Window(out var title, out var icon, out var text);
        // Set once here, since this popup deals in a single currency.
        icon.Name = "icon/event-coin";
        var buy = Kit.Button(out var pay, out var price, "Buy", "leaf", Canvas.At(360, Shortage.Foot), new(300, 104), 42, "key");
        var close = Kit.Close(out var cancel, Canvas.At(652, 462));
        var popup = new NotEnoughEventCurencyPopup { titleLabel = title, descriptionLabel = text, priceLabel = price };
        pay.Click = _ => popup.OnBuyClicked();
        cancel.Click = static _ => UIScreenController.Instance.ClosePopup();
        return Kit.Popup("NotEnoughEventCoinsPopup", popup, window, buy, close);
    }
}
