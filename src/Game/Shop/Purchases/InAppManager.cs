namespace Laneway;

/// <summary>Tells a player who has too little how to get more.</summary>
public sealed class InAppManager : IService
{
    /// <summary>What the popup shows.</summary>
    public InAppManagerPopupData PopupData { get; private set; } = new(InAppData.DataType.Coin, 0, false);

    /// <param name="isPopup">The purchase was begun in a popup.</param>
    public void SetupNativePopup(int cost, bool isPopup, InAppData.DataType kind)
    {
        AudioPlayer.Found?.PlaySound("ui_error", restart: true);
        PopupData = new(kind, cost - PurchaseHandler.BalanceOf(kind), isPopup);
        UIScreenController.Found?.PushPopup(kind == InAppData.DataType.charge ? "NotEnoughEventCoinsPopup" : "NotEnoughCurencyPopup");
    }
}
