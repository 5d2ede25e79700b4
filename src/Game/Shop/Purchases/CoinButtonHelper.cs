namespace Laneway;

/// <summary>Sells a pack of coins or of keys.</summary>
public sealed class CoinButtonHelper : Component
{
    /// <summary>Its number in the catalogue.</summary>
    public required int index_android;
    public required WareCard card;

    protected override void TurnedOn()
    {
        var pack = InAppData.inAppData[index_android];
        var price = pack.Price!.Value.Amount.Grouped();
        if (pack.type == InAppData.DataType.Coin)
            card.Show("orange", "", pack.amountOfCoins.Grouped(), "key", price);
        else
            card.Show("coral", "", pack.amountOfKeys.Grouped(), "coin", price);
        card.Buy.Click = _ => OnClick();
    }

    public void OnClick() => PurchaseHandler.Instance.PurchasePack(index_android);

    /// <param name="size">How high the heap on its picture is, from 1 to 6.</param>
    public static Node Build(int number, int size, Vector3 at)
    {
        var icon = InAppData.inAppData[number].type == InAppData.DataType.Coin ? "coin" : "key";
        return WareCard.Build(out var card, at, Heap(icon, size)).With(new CoinButtonHelper { index_android = number, card = card });
    }

    /// <summary>Two rows, the longer one below and in front.</summary>
    static Node Heap(string icon, int count)
    {
        var heap = new Node("Heap", new(0, 68, 0));
        var front = (count + 2) / 2;
        var size = count switch { 1 => 112, 2 => 96, 3 => 82, _ => 70 };
        Lay(count - front, 26);
        Lay(front, count > 2 ? -16 : 0);
        return heap;

        void Lay(int row, float y)
        {
            for (var i = 0; i < row; i++)
                heap.Add(Kit.Icon(icon, new((i - (row - 1) / 2f) * size * .5f, y, 0), size));
        }
    }
}
