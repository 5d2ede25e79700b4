/*
 * Fills a shop row from the chest's entry in Upgrades each time it is turned on, so name and price
 * are read afresh. A click only passes the purchase to PurchaseHandler, which does the rest.
 */
namespace Laneway;

/// <summary>Sells a chest with a single prize, which is opened at once.</summary>
public sealed class SmallChestOffer(ListCell cell, Label price) : Component
{
    protected override void TurnedOn()
    {
        var chest = Upgrades.upgrades[PropType.chest];
        cell.Show(chest.iconName!, Strings.Get(chest.name), Strings.Get(chest.description));
        price.Text = chest.getPrice(0).Grouped();
    }

    public static Node Build(Vector3 at)
    {
        var button = Kit.Button(out var box, out var price, "SmallChest", "leaf", new(222, 5, 0), new(200, 80), 36, "coin", 48);
        box.Click = static _ => PurchaseHandler.Instance.PurchaseUpgrade(PropType.chest, false);
        return ListCell.Build(out var cell, at, new(672, 116), 230).With([button]).With(new SmallChestOffer(cell, price));
    }
}
