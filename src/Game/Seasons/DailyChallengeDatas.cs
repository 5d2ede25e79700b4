namespace Laneway;

/// <summary>The challenges of the day.</summary>
public sealed class DailyChallengeDatas : Component
{
    /// <summary>Coins collected today.</summary>
    public int ChallengeCoinNum { get; set; }

    public bool Has_chan_RewardToGet_InTask(bool InsideVideoReward) => false;

    public bool Has_coin_RewardToGet_InTask(bool InsideVideoReward) => false;

    public bool Has_rank_ToJoin_InTask() => false;
}
