namespace Laneway;

/// <summary>Hands values on to the player who is shown now; before the login nothing happens.</summary>
public sealed partial class ServerManager
{
    public void SynchronisePlayerName(string name) => PlayerName?.Synchronise(name);

    /// <summary>He is called so as soon as the server has heard of it.</summary>
    /// <param name="failed">The old name stays.</param>
    public void UploadPlayerName(string name, Action? failed = null) => PlayerName?.UploadKeyValue(name, force: false, failed);

    public void UploadPlayerNameWhenOutofExpire() => PlayerName?.UploadWithLocalValue();

    public void RequestPlayerName()
    {
        if (PlayerName is { } name && name.rule.Check())
            name.GetStringValue();
    }

    public void SynchroniseCountryCode(string code) => CountryCode?.Synchronise(code);

    /// <summary>False while nobody can hear of it.</summary>
    public bool UploadCountryCodeWhenOutofExpire()
    {
        if (CountryCode is not { } country || !SecondManager.Instance.hasInited)
            return false;
        country.UploadWithLocalValue();
        return true;
    }

    public void SynchronisePictrueUrl(string url) => PictureUrl?.Synchronise(url);

    public void UploadPictrueUrlWhenOutofExpire() => PictureUrl?.UploadWithLocalValue();

    /// <param name="value">yes or no.</param>
    public void UploadSubscription(string value) => currentServerData?.subscription?.UploadKeyValue(value, force: true);

    public void UploadPlayerLevel(string value) => currentServerData?.playerLevel?.UploadKeyValue(value, force: true);

    public void SynchroniseRankIDGlobal(int place)
    {
        if (currentServerData is { } player)
            player.rankID_global = place;
    }

    /// <summary>Puts together anew what lists show of him.</summary>
    public void UpdateMedals()
    {
        if (currentServerData is not { medals: { } medals } player)
            return;
        medals.playerName = player.playerName?.Value ?? "";
        medals.countryCode = player.countryCode?.Value ?? "";
        medals.playerLvl = player.playerLevel?.Value ?? "";
        medals.subscription = player.subscription?.Value ?? "";
        medals.picturlurl = player.pictureUrl?.Value ?? "";
        medals.facebookID = player.facebookID?.Value ?? "";
        medals.UploadJsonData();
    }

    /// <summary>What goes up with a score of the season; none before the login.</summary>
    public string? UpdateHornorRankInfo()
    {
        if (currentServerData is not { hornorRankInfo: var info } player)
            return null;
        info.playerName = player.playerName?.Value ?? "";
        info.playerLvl = player.playerLevel?.Value ?? "";
        info.subscription = player.subscription?.Value ?? "";
        info.hornorlevel = Text(player.hornorlevel);
        info.headiconID = Text(player.headiconID);
        info.country = CountryCodeUpdate.Instance.Code;
        return info.ToJson();
    }

    /// <summary>What goes up with a score of the scoring challenge; none before the login.</summary>
    public string? UpdateScoringChallengeDate()
    {
        if (currentServerData is not { scoringChallengeRankInfo: var info } player)
            return null;
        info.playerName = player.playerName?.Value ?? "";
        info.headiconID = Text(player.headiconID);
        info.country = CountryCodeUpdate.Instance.Code;
        return info.ToJsonScoringChallenge();
    }

    static string Text(int number) => number.ToString(System.Globalization.CultureInfo.InvariantCulture);
}
