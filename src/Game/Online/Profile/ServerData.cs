namespace Laneway;

/// <summary>What others see of one player on this computer. It comes together over some frames.</summary>
/// <param name="userId">His number on the ranking server.</param>
public sealed class ServerData(string userId)
{
    public string userId { get; } = userId;
    public FacebookID? facebookID { get; private set; }
    public PlayerName? playerName { get; private set; }
    public CountryCode? countryCode { get; private set; }
    public Subscription? subscription { get; private set; }
    public PlayerLevel? playerLevel { get; private set; }
    public PictureUrl? pictureUrl { get; private set; }
    public Medals? medals { get; private set; }

    /// <summary>What goes up with each score.</summary>
    public HornorRankInfo hornorRankInfo { get; } = new();
    public HornorRankInfo scoringChallengeRankInfo { get; } = new();
    public int hornorlevel { get; } = 0;
    public int headiconID { get; private set; }

    /// <summary>His place among friends; -1 for none.</summary>
    public int rankID_global { get; set; } = -1;

    /// <param name="former">What he was called before he had this number.</param>
    /// <param name="account">Elsewhere; none for a guest.</param>
    public Steps Load(string former, FaceBookPerson? account = null)
    {
        headiconID = NameTools.GetHeadID();
        playerName = new(userId, former);
        if (account is not null)
        {
            playerName.Adopt(account.name);
            facebookID = new(userId);
            facebookID.Adopt(account.id);
        }
        ServerManager.Instance.OnPlayerNameChange();
        yield return Wait.Frame;
        countryCode = new(userId);
        ServerManager.Instance.OnCountryCodeChange();
        yield return Wait.Frame;
        // all that others pay for is the player's anyway
        subscription = new(userId);
        subscription.UploadKeyValue("yes", force: false);
        yield return Wait.Frame;
        playerLevel = new(userId);
        yield return Wait.Frame;
        pictureUrl = new(userId);
        if (account is not null)
        {
            pictureUrl.Adopt(account.picture);
            pictureUrl.DownloadImage();
        }
        yield return Wait.Frame;
        medals = new();
    }
}
