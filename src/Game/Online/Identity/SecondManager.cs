namespace Laneway;

/// <summary>Who the player is for others: a number that the ranking server gives to the computer's own.</summary>
public sealed partial class SecondManager : Component
{
    const string Stored = "localuserid";
    const int _min_interval = 300;
    readonly LoginIn _guestLoginIn = new(PlatFormType.guest);
    GrowingWait wait = new(_min_interval);

    public static SecondManager Instance => Lasting.Of<SecondManager>();

    public PlatFormType platType { get; private set; }

    /// <summary>The server knows the player.</summary>
    public bool hasInited => Current.hasInited;

    /// <summary>Before the login that of an earlier game; empty when there was none.</summary>
    public string userId => platType == PlatFormType.guest ? localuuid : Current.userId;

    /// <summary>The player's number as a guest.</summary>
    public string localuuid
    {
        get
        {
            if (_guestLoginIn.userId is { Length: > 0 } known)
                Prefs.Set(Stored, known);
            return Prefs.Get(Stored, "");
        }
    }

    LoginIn Current => _guestLoginIn;

    protected override void Wake() => World.Current.Scenes.Keep(Node);

    protected override void FirstStep() => ServerManager.Instance.TempUserInformation();

    protected override void Step()
    {
        if (hasInited)
        {
            Enabled = false;
            wait = new(_min_interval);
            ServerManager.Instance.RequestUserInformation(platType, Current.userId);
        }
        else if (wait.IsOver())
            RequestGuestUserID();
    }

    public void RequestGuestUserID()
    {
        ResetTime();
        NetworkRequest.Instance.Request_AES(
            NetworkConnect.RequestCommand.GetUniqueUid,
            NetworkConnect.Instance.GetUserLoginDict(PlatFormType.guest, ""),
            _guestLoginIn.GetUserIDListener
        );
    }

    public void ResetTime()
    {
        wait.Restart();
        Enabled = true;
    }
}
