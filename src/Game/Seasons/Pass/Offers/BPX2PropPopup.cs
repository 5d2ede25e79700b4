/*
 * Offers the double tokens for event coins in a PackWindow, which Build sets up and Show fills. A
 * press on buy goes to PurchaseHandler, which gets SetBPX2 as the thing to grant and Close as what
 * follows. The window also closes when the season's time runs out.
 */
namespace Laneway;

/// <summary>Sells a day on which tokens of the season count twice, for event coins.</summary>
public sealed class BPX2PropPopup : UIBaseScreen
{
    const string Name = "BPX2PropPopup";
    PackWindow window = null!;

    static OffersDatas Offers => OffersDatas.Instance;
    /// <summary>
    /// Made anew at each read, so the price shown and the price paid both follow the current
    /// BPX2price.
    /// </summary>
    static Price Price => new(InAppData.DataType.charge, Offers.BPX2price);

    public override void Show()
    {
        base.Show();
        window.Show(
            Strings.Get(LanguageKey.BP_BUFF_NAME), "night",
            ("icon/crown", "×2"), ("icon/clock", TimeCoolDown.Text(OffersDatas.BoughtLength)));
        window.Show(Price);
        window.time.End = BattlePassManager.ToUtc(BattlePassManager.Instance.endPackTime);
    }

    public void OnClickBuy()
    {
        // If PurchasePack returns false the popup closes right here; otherwise closing is left to
        // the callback.
        if (!isLeaving && !PurchaseHandler.Instance.PurchasePack(Price, Name, Offers.SetBPX2, Close))
            Close();
    }

    static void Close() => UIScreenController.Instance.ClosePopupplus(Name);

    /// <summary>
    /// Static because BattlePassDouble puts the same picture into its own window.
    /// </summary>
    public static Node Picture()
    {
        var twice = Kit.Text(out var factor, new(96, -70, 0), 110, TextStyle.Gold);
        factor.Text = "×2";
        var rule = Kit.Pill(out var words, new(0, -166, 0), 570, 27);
        words.Node.Add(new LocalisedText { lanKey = nameof(LanguageKey.BP_BUFF_DES) });
        return new("Twice")
        {
            Kit.Box("halo", new(0, 10, 0), new(380, 380)), Kit.Icon("crown", new(-20, 10, 0), 250), twice, rule,
        };
    }

    /// <summary>The template "Prefabs/popups/BPX2PropPopup".</summary>
    public static Node Build()
    {
        var popup = new BPX2PropPopup();
        // Sets popup.window through the out argument, so the lines that use the window must come
        // after it.
        var node = PackWindow.Build(out popup.window, Name, popup, _ => popup.OnClickBuy(), static _ => Close());
        popup.window.time.Over = Close;
        popup.window.Put(Picture());
        return node;
    }
}
