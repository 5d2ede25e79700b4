namespace Laneway;

/// <summary>A gift of the day that takes some cheers.</summary>
/// <param name="counter">Where the cheers of today are counted.</param>
public sealed record VideoGift(RewardType rewardType, int amount, int needCount, string counter)
{
    public int Watched
    {
        get => Prefs.Get(counter, 0);
        set => Prefs.Set(counter, value);
    }

    /// <summary>What it is for this player.</summary>
    public RewardType Kind => FreeRewardManager.Useful(rewardType);

    public bool IsDone => Watched >= needCount;
}
