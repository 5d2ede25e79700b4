namespace Laneway;

/// <summary>Money and experience above the chest: they know of no more than the player has seen.</summary>
public sealed partial class OpenBoxPopup
{
    const float LeastSeconds = 1.5f;

    /// <summary>So many prizes are counted.</summary>
    int counted;

    /// <summary>Counts the first prizes in; the others are still in the chest.</summary>
    void Count(int seen, bool isAtOnce = false)
    {
        // what flies longer may land later than the prize after it
        if (!isAtOnce && seen <= counted)
            return;
        counted = seen;
        var (coins, keys, points) = (0, 0, 0);
        foreach (var prize in prizes.AsSpan(seen))
            if (prize.itemType == PrizeEntryType.Coin)
                coins += prize.min;
            else if (prize.itemType == PrizeEntryType.Key)
                keys += prize.min;
            else
                points += prize.min * ChestsData.GetPrizeEntryTemplate(prize.itemType)!.ExpPoint;
        if (isAtOnce)
        {
            purse.Show(coins, keys);
            levels.Show(points);
            return;
        }
        purse.CountTo(coins, keys);
        levels.CountTo(points, LeastSeconds);
    }

    void CountDouble(PrizeEntry[] paid)
    {
        Count(0, isAtOnce: true);
        Count(paid.Length);
        endPs.Play();
    }
}
