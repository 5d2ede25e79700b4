namespace Laneway;

/// <summary>One of the offers that a day may bring. Without a price it takes a cheer.</summary>
/// <param name="need">Coins, keys or event coins.</param>
public sealed record OneOffersRewardPool(RewardType reward, int rewardnum, RewardType need = RewardType.notset, int neednum = 0)
{
    public bool isVideo => need == RewardType.notset;

    public Price Price =>
        new(
            need switch
            {
                RewardType.coins => InAppData.DataType.Coin,
                RewardType.keys => InAppData.DataType.Key,
                _ => InAppData.DataType.charge,
            },
            neednum);

    /// <summary>When a season has ended its event coins are gone, and coins take their place.</summary>
    public OneOffersRewardPool AfterSeason() => this with { reward = Settled(reward), need = Settled(need) };

    /// <summary>How much of it, as it stands on a card.</summary>
    public string Amount => reward is RewardType.coins or RewardType.daibi ? rewardnum.Grouped() : "× " + rewardnum.Grouped();

    static RewardType Settled(RewardType type) => type == RewardType.daibi ? RewardType.coins : type;
}
