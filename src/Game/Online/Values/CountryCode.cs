namespace Laneway;

/// <summary>The player's country as others see it: two letters, or "NotSet".</summary>
public sealed class CountryCode : StringKeyValue
{
    const string Unknown = "NotSet";

    public CountryCode(string userId)
        : base("countryCode", "Network_CountryCode_" + userId, static () => Unknown)
    {
        if (IsNew)
            GetStringValue();
    }

    /// <summary>Whoever looks while it is not known has the server asked, now and then.</summary>
    public override string Value
    {
        get
        {
            if (base.Value == Unknown && rule.Check())
                GetStringValue();
            return base.Value;
        }
        set => base.Value = value;
    }

    protected override string? Read(string told) => FromServer.Country(told);

    /// <summary>Where the player is now counts before where he was.</summary>
    public override void UploadWithLocalValue()
    {
        var code = CountryCodeUpdate.Instance.Code is { Length: > 0 } found ? found : base.Value;
        if (code != Unknown)
            UploadKeyValue(code, force: true);
    }

    protected override void OnValueChange()
    {
        base.OnValueChange();
        ServerManager.Instance.OnCountryCodeChange();
    }
}
