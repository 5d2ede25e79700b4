/*
 * Adds up the coins and keys that RecodeManager holds for the last code and shows one or both
 * amounts. The list has to be filled before Show, which reads it once. Build leaves both icons
 * without a place, since Show sets it by what is visible.
 */
namespace Laneway;

/// <summary>Shows what a gift code has brought.</summary>
public sealed class RedeemPopup : UIBaseScreen
{
    public required Node coins;
    public required Node keys;
    public required Label coinNum;
    public required Label gemNum;

    public override void Show()
    {
        base.Show();
        var coinAmount = Sum(RewardType.coins);
        var gemAmount = Sum(RewardType.keys);
        coinNum.Text = Text(coinAmount);
        gemNum.Text = Text(gemAmount);
        // a code may be good and bring nothing that this game knows: then both say so
        coins.Active = coinAmount > 0 || gemAmount == 0;
        keys.Active = gemAmount > 0 || coinAmount == 0;
        // Both Active flags must be settled before this. For 500 coins and no keys the coins stand
        // alone in the middle at 360; with both kinds, or neither, they share the row at 250 and
        // 470.
        coins.LocalPosition = Canvas.At(keys.Active ? 250 : 360, 592);
        keys.LocalPosition = Canvas.At(coins.Active ? 470 : 360, 592);
    }

    /// <summary>
    /// Several goods of one type are added together; an empty list gives 0.
    /// </summary>
    static int Sum(RewardType type) => RecodeManager.Instance.GetRecodes.Sum(good => good.type == type ? good.amount : 0);

    static string Text(int amount) => "×" + amount.Grouped();

    /// <summary>
    /// Only closes the popup; no coins or keys are added here.
    /// </summary>
    public void GetRecodeReward() => UIScreenController.Instance.ClosePopup();

    /// <summary>The template "Prefabs/popups/RedeemPopup".</summary>
    public static Node Build()
    {
        var coins = Kit.Icon("coin", default, 124).With(Kit.Text(out var coinNum, new(0, -88, 0), 46, TextStyle.Gold, 200));
        var keys = Kit.Icon("key", default, 124).With(Kit.Text(out var gemNum, new(0, -88, 0), 46, TextStyle.Gold, 200));
        var get = Kit.Button(out var take, LanguageKey.UI_POPUP_REDEEM_BUTTON_GET, "Get", "leaf", Canvas.At(360, 790), new(320, 104), 42)
            .ForEnter();
        var popup = new RedeemPopup { coins = coins, keys = keys, coinNum = coinNum, gemNum = gemNum };
        take.Click = _ => popup.GetRecodeReward();
        return Kit.Popup(
            "RedeemPopup",
            popup,
            Kit.Panel(Canvas.At(360, 660), new(592, 450)),
            Kit.Ribbon(LanguageKey.UI_POPUP_REDEEM_TITLE, Canvas.At(360, 440), new(430, 92), 44),
            coins,
            keys,
            get
        );
    }
}
