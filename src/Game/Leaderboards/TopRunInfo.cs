namespace Laneway;

/// <summary>What a player shows of himself in lists.</summary>
public sealed class TopRunInfo
{
    public string playerName = "player";
    public string facebookName = "player";
    public string countryCode = "NotSet";

    /// <summary>yes or no.</summary>
    public string isVip = "no";
    public string playerLevel = "1";
    public string pictureUrl = "";
}
