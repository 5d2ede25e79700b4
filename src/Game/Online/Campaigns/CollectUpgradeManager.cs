namespace Laneway;

/// <summary>Campaigns of the server: packs that are there for some days, and collections whose finds lie on the track.</summary>
public sealed partial class CollectUpgradeManager : IService
{
    public const string packageTitle = "001";
    public const string blackTitle = "002";
    public const string comboGiftTitle = "003";
    public const string sambaComboGiftTitle = "004";
    public const string diamondGiftTitle = "005";
    public const string HallpweentPackTitle = "006";
    public const string role1Title = "007";
    public const string role2Title = "008";
    public const string role3Title = "009";
    public const string arabianLimitedTitle = "012";
    public const string globeLimitedTitle = "013";
    public const string giftTitle = "014";

    /// <summary>Under it lies the last reply, so that a new game knows its campaigns at once.</summary>
    const string CampaignKey = "010";

    /// <summary>Seconds between two requests.</summary>
    const int Pause = 30;

    /// <summary>Known for today.</summary>
    bool campaignInfoFromServer;
    DateTime? day;
    double packTime;

    public CollectUpgradeManager() => Analysis(Prefs.Get(CampaignKey, ""), server: false);

    /// <summary>What the server has told.</summary>
    public List<Pack> packs { get; } = [];

    public void RequestCampaignInfo()
    {
        var now = World.Current.Clock.Now;
        var today = World.Current.Clock.UtcNow.Date;
        campaignInfoFromServer &= today == day;
        day = today;
        if (campaignInfoFromServer || now < packTime)
            return;
        packTime = now + Pause;
        ScoreRankRequest.Instance.RequestGetCampaignInfo(reply => Analysis(reply, server: true));
    }

    /// <summary>None before any was received.</summary>
    public Pack? GetPack(string title)
    {
        foreach (var pack in packs)
            if (pack.title == title)
                return pack;
        return null;
    }

    /// <summary>None unless it is on.</summary>
    public Pack? GetActivePack(string title) => GetPack(title) is { } pack && pack.Check() ? pack : null;

    /// <summary>The first collection, whenever it is.</summary>
    public Pack? GetRolePack() => packs.Find(static pack => IsRole(pack.title));

    /// <summary>The first one that is on.</summary>
    public Pack? GetActiveRolePack() => packs.Find(static pack => IsRole(pack.title) && pack.Check());

    /// <summary>The campaign is a collection.</summary>
    public static bool IsRole(string title) => title is role1Title or role2Title or role3Title;
}
