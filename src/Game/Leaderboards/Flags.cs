namespace Laneway;

/// <summary>The flag that stands beside a player's name.</summary>
public static class Flags
{
    public const string Unknown = "NotSet@2x";

    /// <summary>The picture of a country; servers may send any code.</summary>
    public static string Of(string? code) => World.Current.Catalog.Has(code + "@2x") ? code + "@2x" : Unknown;

    /// <summary>The player's own, as his card shows it.</summary>
    public static string OfPlayer(string? code) => Of(code is "HK" or "TW" or "MAC" ? "CN" : code);

    /// <summary>Somebody else's in a group.</summary>
    public static string OfRival(string? code) => Of(code is "HK" ? "CN" : string.IsNullOrEmpty(code) ? "US" : code);
}
