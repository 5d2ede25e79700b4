namespace Laneway;

/// <summary>Finds out where the player lives.</summary>
public sealed class CountryCodeUpdate : Component
{
    /// <summary>Empty until it is known.</summary>
    public string code = "";
}
