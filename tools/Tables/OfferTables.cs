using static Laneway.Characters;

namespace Tables;

/// <summary>What is on offer on which days of a season, and who is sold for less in which season.</summary>
static class OfferTables
{
    const int SeasonDays = 28;

    sealed record Sale(float off);

    public static void Make(Source source)
    {
        var offers = source.Read<SeasonOffer.Kind, SeasonOffer>("offers");
        offers.CheckKeys(Enum.GetValues<SeasonOffer.Kind>());
        foreach (var (place, row) in offers.Index())
        {
            var offer = row.Value;
            row.Check(offer.firstDay is >= 1 and <= SeasonDays, "firstDay", $"a season has the days 1 to {SeasonDays}.");
            row.Check(
                offer.days >= 1 && offer.LastDay <= SeasonDays, "days", "it ends with the season at the latest, and not before it begins.");
            foreach (var other in offers.Take(place))
                row.Check(
                    offer.firstDay > other.Value.LastDay || other.Value.firstDay > offer.LastDay, "firstDay",
                    $"{other.Key} runs on the same days.");
        }
        SeasonOffer.Save(offers.ToDictionary());

        var sales = source.Read<CharacterType, Sale>("sales");
        sales.CheckKeys([]);
        if (sales.Count == 0)
            sales.Miss("role", "somebody is on sale in every season.");
        foreach (var row in sales)
        {
            row.Check(row.Value.off is > 0 and < 1, "off", "is the part of the price that is left, between 0 and 1.");
            row.Check(characterData[row.Key].unlockType is UnlockType.coins or UnlockType.keys, "role", $"{row.Key} is not for sale.");
        }
        RunnerSale.Save(sales.Select(static row => new RunnerSale(row.Key, row.Value.off)));
    }
}
