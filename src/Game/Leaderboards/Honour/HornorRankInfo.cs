using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>One player of a group that competes for a season, and what goes up with each score.</summary>
public sealed class HornorRankInfo
{
    public string playerName = "player";
    public string playerLvl = "1";

    /// <summary>yes or no.</summary>
    public string subscription = "no";

    /// <summary>From 1 for the champion to 6 for none.</summary>
    public string hornorlevel = "6";
    public string headiconID = "1";
    public string country = "US";
    public string userId = "000";
    public string facebookName = "";
    public string pictureUrl = "";
    public string FacebookID = "";
    public bool IsME;
    public int score;
    public int last_season_score;
    public int last_season_rank;

    /// <summary>He was the champion of the last season.</summary>
    public bool IsChampion;

    public string ToJson() =>
        new JsonObject
        {
            ["playerName"] = playerName,
            ["hornorlevel"] = hornorlevel,
            ["playerLvl"] = playerLvl,
            ["subscription"] = subscription,
            ["headiconID"] = headiconID,
            ["country"] = country,
        }.ToText();

    public string ToJsonScoringChallenge() =>
        new JsonObject
        {
            ["playerName"] = playerName,
            ["headiconID"] = headiconID,
            ["country"] = country,
            ["pictureUrl"] = pictureUrl,
        }.ToText();
}
