namespace Laneway;

/// <summary>
/// Who the player is for others: a number that the ranking server gives to the computer's own, or to his account elsewhere.
/// </summary>
public sealed partial class SecondManager : Component
{
    const string Stored = "localuserid";
    const int _min_interval = 300;
    readonly LoginIn _guestLoginIn = new(PlatFormType.guest);
    readonly LoginIn _facebookLoginIn = new(PlatFormType.facebook);
    GrowingWait wait = new(_min_interval);

    public static SecondManager Instance => Lasting.Of<SecondManager>();

    public PlatFormType platType { get; private set; }

    /// <summary>The server knows the player.</summary>
    public bool hasInited => Current.hasInited;

    /// <summary>He has come with his account on a social network.</summary>
    public bool facebook => platType == PlatFormType.facebook && hasInited;

    /// <summary>Before the login that of an earlier game; empty when there was none.</summary>
    public string userId => platType == PlatFormType.facebook ? _facebookLoginIn.userId : localuuid;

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

    LoginIn Current => platType == PlatFormType.facebook ? _facebookLoginIn : _guestLoginIn;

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
            Request(Current);
    }

    public void RequestGuestUserID() => Request(_guestLoginIn);

    /// <param name="platId">The player's number on the social network.</param>
    public void RequestFacebookUserID(string platId)
    {
        _facebookLoginIn.platId = platId;
        platType = PlatFormType.facebook;
        Request(_facebookLoginIn);
    }

    void Request(LoginIn login)
    {
        ResetTime();
        NetworkRequest.Instance.Request_AES(
            NetworkConnect.RequestCommand.GetUniqueUid,
            NetworkConnect.Instance.GetUserLoginDict(login._platType, login.platId),
            login.GetUserIDListener
        );
    }

    public void ResetTime()
    {
        wait.Restart();
        Enabled = true;
    }
}
