namespace Laneway;

/// <summary>What the player lacks for something that he wants to buy.</summary>
/// <param name="lastIsPopup">He wants to buy it in a popup.</param>
public sealed record InAppManagerPopupData(InAppData.DataType currency, int amount, bool lastIsPopup)
{
    public bool isCoins => currency == InAppData.DataType.Coin;
}
