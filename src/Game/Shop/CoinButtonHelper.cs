/*
 * Shows one catalogue pack on a card and passes a tap on its button to PurchaseHandler, with the
 * same index that Wake used to fill the card.
 */
namespace Laneway;

/// <summary>Sells a pack of coins or of keys.</summary>
public sealed class CoinButtonHelper : Component
{
    /// <summary>Its number in the catalogue.</summary>
    public required int index_android;
    public required WareCard card;

    protected override void Wake()
    {
        var pack = InAppData.inAppData[index_android];
        // The pack must have a price. Its currency is not read from it: coins show a price in
        // keys, anything else a price in coins.
        var (sellsCoins, price) = (pack.type == InAppData.DataType.Coin, pack.Price!.Value.Amount.Grouped());
        if (sellsCoins)
            card.Show("orange", "icon/" + (pack.amountOfCoins < 10_000 ? "coin" : "coins"), pack.amountOfCoins.Grouped(), "key", price);
        else
            card.Show("coral", "icon/key", pack.amountOfKeys.Grouped(), "coin", price);
        card.Buy.Click = _ => OnClick();
    }

    public void OnClick() => PurchaseHandler.Instance.PurchasePack(index_android);

    public static Node Build(int number, Vector3 at) =>
        WareCard.Build(out var card, at).With(new CoinButtonHelper { index_android = number, card = card });
}
