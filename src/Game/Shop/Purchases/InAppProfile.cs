using static Laneway.Characters;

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

    /// <summary>
    /// Grants all that is in it, and tells what that is. Tokens beyond those that bring Lee come as keys, and so do all when he has every
    /// outfit.
    /// </summary>
    public (RewardType type, int amount)[] CheckPay(string source)
    {
        var tokens = FreeRewardManager.Useful(RewardType.leeSymbol) == RewardType.keys ? 0
            : Math.Clamp(
                characterData[CharacterType.lee].Price - PlayerInfo.Instance.GetCollectedSymbols(CharacterType.lee), 0, amountOfLeeSymbols);
        (RewardType type, int amount)[] content =
        [
            (RewardType.coins, amountOfCoins), (RewardType.keys, amountOfKeys + amountOfLeeSymbols - tokens),
            (RewardType.leeSymbol, tokens),
            (RewardType.helmet, amountOfHelmets), (RewardType.headstart2000, amountOfHeadstarts),
        ];
        content = Array.FindAll(content, static reward => reward.amount > 0);
        FreeRewardManager.GetAwards(source, content);
        return content;
    }
}
