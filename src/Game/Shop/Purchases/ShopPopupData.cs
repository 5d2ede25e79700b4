namespace Laneway;

/// <summary>What the popup "BuyPopup" sells.</summary>
/// <param name="icon">A sprite.</param>
public sealed record ShopPopupData(string title, string icon, int num, Price price, Action buyCallback);
