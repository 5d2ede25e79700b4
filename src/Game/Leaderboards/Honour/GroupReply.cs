using System.Globalization;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>
/// Reads what a server tells of a group of runners. A value that is not there has its default; one that makes no sense is a
/// <see cref="FormatException"/>, so that nothing is taken from half an answer.
/// </summary>
static class GroupReply
{
    /// <summary>As a number or as a text; an empty place is 0.</summary>
    public static int Number(JsonObject from, string name, int missing = 0) =>
        !from.TryGetPropertyValue(name, out var value) ? missing
        : value is null ? 0
        : int.Parse(value.ToString(), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture);

    /// <summary>A value that has to be there.</summary>
    public static int Needed(JsonObject from, string name) =>
        from.ContainsKey(name) ? Number(from, name) : throw new FormatException($"The answer has no {name}.");

    public static IEnumerable<JsonObject> List(JsonObject from, string name) =>
        from[name] is JsonArray list
            ? list.Select(entry => entry as JsonObject ?? throw new FormatException($"{name} holds what is no record."))
            : throw new FormatException($"{name} is no list.");

    /// <summary>The runners of a group; others only with a score of their own.</summary>
    public static List<HornorRankInfo> Runners(JsonObject data, int leastScore) =>
        [.. List(data, "rank_data").Select(Runner).Where(runner => runner.IsME || runner.score >= leastScore)];

    static HornorRankInfo Runner(JsonObject row)
    {
        var info = row["uinfo"] as JsonObject ?? [];
        var id = row["uuid"]?.ToString();
        return new()
        {
            userId = id ?? "-",
            IsME = id is { Length: > 0 } && id == SecondManager.Instance.localuuid,
            playerName = NameTools.Fitting(Text("playerName", "-")),
            playerLvl = Text("playerLvl", "1"),
            subscription = Text("subscription", "no"),
            headiconID = Text("headiconID", "1"),
            country = Text("country", "US"),
            pictureUrl = Text("pictureUrl", ""),
            score = FromServer.Points(Number(row, "score")),
            last_season_score = FromServer.Points(Number(row, "last_season_score")),
            last_season_rank = Number(row, "last_season_rank"),
            IsChampion = Number(row, "is_last_champion") == 1,
        };

        string Text(string name, string missing) => info[name]?.ToString() ?? missing;
    }

    /// <summary>The best first. Of equals, who stood behind comes to stand in front.</summary>
    public static void Order(List<HornorRankInfo> runners) => Order(runners, static runner => runner.score);

    public static void Order<T>(List<T> runners, Func<T, int> score)
    {
        for (var last = runners.Count - 1; last > 0; last--)
            for (var i = 0; i < last; i++)
                if (score(runners[i + 1]) >= score(runners[i]))
                    (runners[i], runners[i + 1]) = (runners[i + 1], runners[i]);
    }
}
