namespace Laneway;

/// <summary>What something costs.</summary>
public readonly record struct Price(InAppData.DataType Currency, int Amount)
{
    /// <summary>A sprite.</summary>
    public string Icon =>
        Currency switch
        {
            InAppData.DataType.Coin => "icon/coin",
            InAppData.DataType.charge => "icon/event-coin",
            _ => "icon/key",
        };

    /// <summary>What is found for a collection is money, too.</summary>
    public static bool IsMoney(string sprite) =>
        sprite is "icon/coin" or "icon/key" or "icon/event-coin" || CollectUpgradeManager.IsFind(sprite);
}
