namespace Laneway;

/// <summary>Something for good, for keys or for many cheers. Each can be had once.</summary>
public sealed record PerkPack(int Number, int Keys, string Owned, string Counter)
{
    /// <summary>So many make up for the price.</summary>
    public const int CheersNeeded = 100;

    /// <summary>Every coin on the street counts twice.</summary>
    public static readonly PerkPack DoubleCoins = new(14, 1500, "BufferPack1", "DailyLimitPackVideoTimes1");

    /// <summary>A higher multiplier, with coins and keys.</summary>
    public static readonly PerkPack HigherScore = new(13, 700, "BufferPack2", "DailyLimitPackVideoTimes2");

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>The profile alone knows: the mark of the purchase may have outlived it.</summary>
    public bool IsOwned => this == DoubleCoins ? Player.hasDoubleCoins : Player.hasScoreAdd;

    public int Cheers => Math.Min(Prefs.Get(Counter, 0), CheersNeeded);

    /// <param name="shown">Called when the player has seen what he has got.</param>
    public bool Buy(Action? shown = null)
    {
        (RewardType, int)[] content = [];
        return !IsOwned && PurchaseHandler.Instance.PurchasePack(
            new(InAppData.DataType.Key, Keys), "pack" + Number, () => content = Grant(), () => Celebrate(content, shown));
    }

    /// <summary>Counts a cheer; the last one that is needed brings the pack.</summary>
    public void AddCheer(Action? shown = null)
    {
        if (IsOwned)
            return;
        Prefs.Set(Counter, Cheers + 1);
        if (Cheers < CheersNeeded)
            return;
        Celebrate(Grant(), shown);
        Player.SaveIfDirty();
    }

    (RewardType, int)[] Grant()
    {
        Prefs.Set(Owned, 1);
        if (this == DoubleCoins)
            Player.hasDoubleCoins = true;
        else
            Player.hasScoreAdd = true;
        return InAppData.inAppData[Number].CheckPay("shop_buy");
    }

    static void Celebrate((RewardType, int)[] content, Action? shown)
    {
        if (content is [])
            shown?.Invoke();
        else
            FreeRewardManager.SetAwardsOnlyShow(shown, content);
    }
}
