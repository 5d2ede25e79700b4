namespace Laneway;

/// <summary>What the player shows to others online.</summary>
public sealed class ServerManager : IService
{
    /// <summary>None without an online identity.</summary>
    public CountryCode? CountryCode { get; set; }

    /// <summary>Does nothing without an online identity.</summary>
    public void UploadPlayerLevel(string value) { }
}
