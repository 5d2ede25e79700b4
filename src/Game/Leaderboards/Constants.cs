namespace Laneway;

/// <summary>Names and sizes that the leaderboards share with their server.</summary>
public static class Constants
{
    /// <summary>The week of a player who has not run in any.</summary>
    public const string StartWeekString = pid + "_201917_week";

    /// <summary>The game's number at the head of a week.</summary>
    public const string pid = "2213";

    public const string serverWeekRankTag = "allrank";
    public const string serverVIPRankTag = "viprank";
    public const int topIndex_global = 100;
    public const int topIndex_vip = 50;

    // what the server keeps of a player
    public const string subscriptionKey = "subscription";
    public const string playerLevelKey = "playerLevel";
    public const string playerNameKey = "playerName";
    public const string facebookIDKey = "facebookID";
    public const string countryCodeKey = "countryCode";
    public const string pictureUrlKey = "pictureUrl";
    public const string rankInfo = "Toskel";

    /// <summary>So many seconds a list is shown again without a request.</summary>
    public const int pullInterval = 60;

    /// <summary>So many seconds a list waits for its answer.</summary>
    public const int pullingDuration = 5;
    public const int pullingSmallDuration = 3;
}
