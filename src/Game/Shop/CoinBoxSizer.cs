/*
 * Shows the player's coins and keys and keeps them current while it is turned on, by listening to
 * the events of PlayerInfo. Where Build is asked for funds, a plus beside each amount leads to the
 * matching section of the shop.
 */
using System.Globalization;

namespace Laneway;

/// <summary>The player's coins and keys, in the upper right corner of a screen.</summary>
public sealed class CoinBoxSizer : Component
{
    public required Label coinAmountLabel;
    public required Label keyAmountLabel;

    static PlayerInfo Player => PlayerInfo.Instance;

    protected override void TurnedOn()
    {
        Player.onCoinsChanged += Refresh;
        Player.onKeysChanged += Refresh;
        // Changes made while this was off went unheard, so both labels are read afresh.
        Refresh();
    }

    protected override void TurnedOff()
    {
        // Without this, each turning on would add one more handler.
        Player.onCoinsChanged -= Refresh;
        Player.onKeysChanged -= Refresh;
    }

    public void Refresh()
    {
        // The invariant culture gives 12,345 whatever the language of the device.
        coinAmountLabel.Text = Player.amountOfCoins.ToString("N0", CultureInfo.InvariantCulture);
        keyAmountLabel.Text = Player.amountOfKeys.ToString("N0", CultureInfo.InvariantCulture);
    }

    public void OnCoinPlusClick() => OpenShop(1);

    public void OnKeyPlusClick() => OpenShop(2);

    static void OpenShop(int section)
    {
        var screens = UIScreenController.Instance;
        if (screens.GetCurrentPopupName() is "HornorRankPopup" or "BattlePassPopup")
            screens.ClosePopup();
        // Set before the switch, so that the section is already chosen when the shop comes up.
        ShopManager.Instance.barIndex = section;
        screens.SwitchScreen("CoinsUI_shop");
    }

    /// <param name="funds">With a plus that leads to more.</param>
    public static Node Build(bool coins = true, bool keys = true, bool funds = false)
    {
        var coinBox = Kit.Counter(out var coinAmount, out var coinPlus, "Coins", "coin", Canvas.At(417, 52, Side.TopRight), 210);
        var keyBox = Kit.Counter(out var keyAmount, out var keyPlus, "Keys", "key", Canvas.At(618, 52, Side.TopRight), 164);
        var box = new CoinBoxSizer { coinAmountLabel = coinAmount, keyAmountLabel = keyAmount };
        coinPlus.Click = _ => box.OnCoinPlusClick();
        keyPlus.Click = _ => box.OnKeyPlusClick();
        (coinBox.Active, keyBox.Active) = (coins, keys);
        // The clicks are wired in any case; without funds the pluses are just out of sight.
        coinPlus.Node.Active = keyPlus.Node.Active = funds;
        return Kit.Edge(Side.TopRight, coinBox, keyBox).With(box);
    }
}
