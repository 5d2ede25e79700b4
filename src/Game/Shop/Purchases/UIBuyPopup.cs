/*
 * Shows and sells the one ware that ShopManager holds. SetShopType stores the data and pushes
 * "BuyPopup"; Show then reads that data into the labels, and a click reads it again and runs its
 * callback, so paying and granting are left to whoever supplied the data. Build borrows its window
 * from Shortage and wires the controls to one popup instance.
 */
namespace Laneway;

/// <summary>Sells one thing on the spot, where there is no way to the shop.</summary>
public sealed class UIBuyPopup : UIBaseScreen
{
    public required Label titleLbl;
    public required Sprite iconSpr;
    public required Label amountLbl;

    /// <summary>How much a score booster adds.</summary>
    public required Label scoreLbl;
    public required Sprite buyIconSpr;
    public required Label priceLbl;

    public override void Show()
    {
        base.Show();
        // With nothing stored, the texts and icons stay as they were built or last shown.
        if (ShopManager.Instance.GetShopPopupData() is not { } data)
            return;
        titleLbl.Text = data.title;
        iconSpr.Name = data.icon;
        amountLbl.Text = data.num.Grouped();
        scoreLbl.Text = RewardIcons.BonusOf(data.icon);
        // A choice of two: a price in anything but coins gets the key.
        buyIconSpr.Name = data.price.Currency == InAppData.DataType.Coin ? "icon/coin" : "icon/key";
        priceLbl.Text = data.price.Amount.Grouped();
    }

    public void OnButtonClick() => ShopManager.Instance.GetShopPopupData()?.buyCallback();

    /// <summary>The template "Prefabs/popups/BuyPopup".</summary>
    public static Node Build()
    {
        var window = Shortage.Window(out var title, out var icon, out var amount);
        // The shared window sets this text for two lines of words at size 28; here it holds only a
        // number.
        amount.FontSize = 44;
        amount.Lines = 1;
        var content = new Node("Content", new(0, 4.5f, 0))
        {
            Kit.Icon(out var money, "coin", default, 62), Kit.Text(out var price, default, 42, room: 190),
        };
        content.Add(new Row(money, price));
        var buy = Kit.Pressable(out var pay, "Buy", "button", "leaf", Canvas.At(360, Shortage.Foot), new(320, 104), content);
        icon.Node.Add(Kit.Text(out var bonus, new(34, -30, 0), 40, TextStyle.Gold));
        var popup = new UIBuyPopup
        {
            titleLbl = title,
            iconSpr = icon,
            amountLbl = amount,
            scoreLbl = bonus,
            buyIconSpr = money,
            priceLbl = price,
        };
        pay.Click = _ => popup.OnButtonClick();
        var close = Kit.Close(out _, Canvas.At(652, 462)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup);
        return Kit.Popup("BuyPopup", popup, window, buy, close).With(CoinBoxSizer.Build());
    }
}
