using static Laneway.RewardType;

namespace Laneway;

public sealed partial class OffersDatas
{
    /// <summary>What a day may bring. The first one is free once a day; the saved game knows them by their places.</summary>
    public static readonly IReadOnlyList<OneOffersRewardPool> rewardsPool =
    [
        new(coins, 500),
        new(helmet, 2),
        new(headstart2000, 1),
        new(scorebooster, 1),
        new(daibi, 150),
        new(slotTickt, 2),
        new(coins, 400),
        new(helmet, 3),
        new(helmet, 10, keys, 10),
        new(headstart2000, 3, keys, 10),
        new(scorebooster, 3, keys, 12),
        new(daibi, 600, keys, 5),
        new(slotTickt, 5, keys, 7),
        new(coins, 1500, keys, 10),
        new(helmet, 3, coins, 700),
        new(helmet, 5, coins, 1100),
        new(helmet, 10, coins, 2000),
        new(headstart2000, 1, coins, 700),
        new(headstart2000, 2, coins, 1300),
        new(headstart2000, 3, coins, 1800),
        new(scorebooster, 1, coins, 800),
        new(scorebooster, 2, coins, 1500),
        new(scorebooster, 3, coins, 2100),
        new(daibi, 200, coins, 300),
        new(slotTickt, 3, coins, 850),
        new(helmet, 3, daibi, 400),
        new(helmet, 5, daibi, 600),
        new(headstart2000, 1, daibi, 400),
        new(scorebooster, 1, daibi, 450),
        new(coins, 300, daibi, 600),
    ];
}
