namespace Laneway;

/// <summary>What the player shows to others, and what others show to him.</summary>
public sealed partial class ServerManager : IService
{
    const string UserKey = "UserID";
    readonly Dictionary<string, ServerData> serverDatas = [];
    ServerData? currentServerData;

    /// <summary>None before the first login.</summary>
    public PlayerName? PlayerName => currentServerData?.playerName;
    public CountryCode? CountryCode => currentServerData?.countryCode;
    public PictureUrl? PictureUrl => currentServerData?.pictureUrl;
    public int RankID_Global => currentServerData?.rankID_global ?? 0;
    public int headiconID => currentServerData?.headiconID ?? 1;

    static FaceBookPerson? Account => FacebookManger.Instance.me;

    static string StoredName => Prefs.Get("Network_PlayerName_" + Prefs.Get(UserKey, ""), "");

    /// <summary>Shows the player of this number; waits for the server's time if that is not known yet.</summary>
    public void RequestUserInformation(PlatFormType platform, string userId)
    {
        if (!ServeTimeUpdate.Instance.ChechCanRequestDatas())
            return;
        if (serverDatas.TryGetValue(userId, out var known))
        {
            currentServerData = known;
            return;
        }
        var former = StoredName;
        currentServerData = new(userId);
        serverDatas[userId] = currentServerData;
        Prefs.Set(UserKey, userId);
        World.Current.StartRoutine(currentServerData.Load(former, platform == PlatFormType.facebook ? Account : null));
    }

    /// <summary>Until the login, he is who he was in the last game.</summary>
    public void TempUserInformation()
    {
        if (Prefs.Get(UserKey, "") is not { Length: > 0 } last)
            return;
        currentServerData = new(last);
        World.Current.StartRoutine(currentServerData.Load(""));
    }

    public string GetPlayerName() =>
        Account is { } person && SecondManager.Instance.facebook ? person.name
        : PlayerName?.Value ?? (StoredName is { Length: > 0 } name ? name : "player04525");

    /// <summary>Others can hear of a new name. That of an account elsewhere is changed there.</summary>
    public bool CanUploadPlayerName() => SecondManager.Instance is { hasInited: true, facebook: false } && PlayerName is not null;
}
