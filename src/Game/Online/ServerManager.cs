namespace Laneway;

/// <summary>What the player shows to others; without an online identity it stays on this computer.</summary>
public sealed class ServerManager : IService
{
    public event Action? OnPlayerNameChange;

    /// <summary>None without an online identity.</summary>
    public CountryCode? CountryCode { get; set; }

    public string PlayerName => Prefs.Get(NameKey, "player");

    static string NameKey => "Network_PlayerName_" + Prefs.Get("UserID", "");

    public void UploadPlayerName(string name)
    {
        Prefs.Set(NameKey, name);
        OnPlayerNameChange.Raise();
    }

    /// <summary>Does nothing without an online identity.</summary>
    public void UploadPlayerLevel(string value) { }
}
