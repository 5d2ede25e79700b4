using System.Globalization;
using System.Text.Json.Nodes;

namespace Service;

public sealed partial class InGameService
{
    /// <summary>
    /// What runs now, never what begins later: the game would lose count of what was found for the collection before. These forms do not
    /// say who asks; the game is one player's.
    /// </summary>
    string Campaigns()
    {
        var list = new JsonArray();
        foreach (var (title, campaign) in Calendar.Current.Campaigns)
            if (campaign.IsOn(Now, Born, out var span, out var season))
                list.Add(new JsonObject
                {
                    ["title"] = title,
                    ["position"] = "",
                    ["cgid"] = campaign.Number(season).ToString(CultureInfo.InvariantCulture),
                    ["start_time"] = 1000 * Seconds(span.Start),
                    ["end_time"] = 1000 * Seconds(span.End),
                    ["goods"] = new JsonArray(),
                });
        return Done(list);
    }

    /// <summary>The marathon that began last, also when it is over: then the game pays what was reached in it.</summary>
    string Marathon()
    {
        var all = Calendar.Current.Marathons;
        var (key, span) = all
            .Select((marathon, turn) => (marathon.Key, Span: LastOf(marathon.Value, turn, all.Count)))
            .MaxBy(static one => one.Span.Start);
        return Done(new JsonArray(new JsonObject
        {
            ["key"] = key,
            ["start_time"] = 1000 * Seconds(span.Start),
            ["end_time"] = 1000 * Seconds(span.End),
        }));
    }

    static Span LastOf(Dated marathon, int turn, int count)
    {
        var (span, season) = marathon.Last(Now, default);
        var since = ((season - SeasonDates.First - turn) % count + count) % count;
        return marathon.From(SeasonDates.Start(season - since));
    }

    /// <summary>The day on which the player of this game has begun.</summary>
    DateTime Born => terms.Born().Date;
}
