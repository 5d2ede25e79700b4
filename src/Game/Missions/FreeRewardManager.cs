/*
 * Adds a day's login reward straight to the matching balance or upgrade count of PlayerInfo, then
 * tells the caller that it is done.
 */
using static Laneway.DailyLandingAward;

namespace Laneway;

/// <summary>Grants rewards.</summary>
public static class FreeRewardManager
{
    /// <summary>Pays the login reward of a day.</summary>
    public static void SetDailyLandingAward(DailyLandingAward award, string method, Action? callback)
    {
        var player = PlayerInfo.Instance;
        // A type without a case here adds nothing, but the callback below still runs, so a caller
        // waiting for it can go on.
        switch (award.type)
        {
            case DailyLandingRewardType.Coins:
                player.amountOfCoins += award.Amount;
                break;
            case DailyLandingRewardType.Keys:
                player.amountOfKeys += award.Amount;
                break;
            case DailyLandingRewardType.ScoreBooster:
                player.IncreaseUpgradeAmount(PropType.scorebooster, award.Amount);
                break;
            case DailyLandingRewardType.HeadSprint:
                player.IncreaseUpgradeAmount(PropType.headstart2000, award.Amount);
                break;
        }
        callback?.Invoke();
    }
}
