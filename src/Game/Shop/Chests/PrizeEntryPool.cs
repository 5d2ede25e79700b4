namespace Laneway;

/// <summary>One of these is won.</summary>
public sealed record PrizeEntryPool(PrizeEntry[] prizeEntries)
{
    const int CoinsForPoint = 5;

    /// <summary>Draws a kind of prize, its amount still open.</summary>
    public PrizeEntry Roll() => Substitute(World.Current.Random.Pick(prizeEntries, static entry => entry.weight));

    /// <summary>Who has no use for a prize gets keys or coins.</summary>
    public static PrizeEntry Substitute(PrizeEntry prize)
    {
        var player = PlayerInfo.Instance;
        return ChestsData.GetPrizeEntryTemplate(prize.itemType) switch
        {
            { isSymbol: true, characterType: var character } when player.CheckSymbol(character) =>
                prize with { itemType = PrizeEntryType.Key },
            { isExp: true, ExpPoint: var points } when player.amountOfLevel >= PlayerInfo.MaxLevel => prize with
            {
                itemType = PrizeEntryType.Coin,
                min = prize.min * points * CoinsForPoint,
                max = prize.max * points * CoinsForPoint,
            },
            _ => prize,
        };
    }
}
