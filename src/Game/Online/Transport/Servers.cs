using Service;

namespace Laneway;

/// <summary>Where the game's servers are. The makers' settings name them; without an address the game answers itself.</summary>
public static class Servers
{
    public static string Ranking => At("ranking_server");
    public static string Time => At("time_server");
    public static string Country => At("country_server");

    /// <summary>Shared by game and server, and part of each token.</summary>
    public static string TokenWord => VantuSdk.Instance.GetRemoteConfigString("token_word");

    /// <param name="setting">The name of its address.</param>
    public static string At(string setting) =>
        VantuSdk.Instance.GetRemoteConfigString(setting) is { Length: > 0 } address ? address.TrimEnd('/') : InGameService.Origin;

    /// <summary>What identifies the player leaves this computer only under a seal.</summary>
    public static bool IsSafe(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var place)
        && (place.Scheme == Uri.UriSchemeHttps || place is { Scheme: "http", IsLoopback: true });
}
