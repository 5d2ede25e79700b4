namespace Laneway;

/// <summary>The player's country as others see it.</summary>
public sealed class CountryCode
{
    public string Value { get; set; } = "NotSet";
}
