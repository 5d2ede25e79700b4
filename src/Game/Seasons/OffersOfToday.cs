using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>Tells of the offers of a season as a server would.</summary>
static class OffersOfToday
{
    /// <summary>The remote value with this name; null when there is no such offer today.</summary>
    public static string? Find(string key)
    {
        if (!TableFields.TryMember<SeasonOffer.Kind>(key, out var kind) || SeasonOffer.Of(kind) is not { } offer)
            return null;
        var now = World.Current.Clock.UtcNow;
        var season = Season.At(now);
        var start = season.Start.AddDays(offer.firstDay - 1);
        var end = start.AddDays(offer.days);
        if (now < start || now >= end || (now - PlayerInfo.Instance.firstInstallDate).Days + 1 < offer.minDay)
            return null;

        var config = new JsonObject { ["start_date"] = start.ToText(), ["end_date"] = end.AddSeconds(-1).ToText() };
        if (kind == SeasonOffer.Kind.role_sale)
        {
            var sale = RunnerSale.In(season);
            var runner = Characters.characterData[sale.role];
            config["role"] = sale.role.ToString();
            config["type"] = runner.unlockType.ToString();
            config["price"] = runner.Price;
            config["off"] = sale.off;
        }
        return config.ToText();
    }
}
