namespace Laneway;

/// <summary>A pack of the shop: what is in it, and what it costs.</summary>
public sealed record InAppProfile(InAppData.DataType type, string iconName = "")
{
    public int amountOfCoins { get; init; }
    public int amountOfKeys { get; init; }
    public int amountOfHelmets { get; init; }
    public int amountOfHeadstarts { get; init; }
    public int amountOfLeeSymbols { get; init; }

    /// <summary>Null where the offer that shows the pack names it.</summary>
    public Price? Price { get; init; }
}
