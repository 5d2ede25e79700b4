using Service;

namespace Tables;

/// <summary>What comes by date: campaigns, marathons, letters, codes and contests, with those who run along.</summary>
static class CalendarTables
{
    sealed record Names(string names);

    /// <summary>No two of these are offered at the same time: they come in the same place.</summary>
    static readonly string[] afterRuns = ["002", "003", "004", "005", "012"];

    public static void Make(Source source)
    {
        var campaigns = source.Read<string, Campaign>("campaigns");
        var marathons = source.Read<string, Dated>("marathons");
        var letters = source.Read<string, Gift>("letters");
        var codes = source.Read<string, Gift>("codes");
        var contests = source.Read<Contest.Kind, Contest>("contests");
        var places = source.Read<int, Prize>("places");
        var honours = source.Read<string, Prize>("honours");
        var people = source.Read<string, Names>("people");

        CheckDays(campaigns);
        CheckDays(marathons);
        CheckDays(letters);
        CheckDays(codes);
        contests.CheckKeys(Enum.GetValues<Contest.Kind>());
        people.CheckKeys([]);
        foreach (var (row, other) in from row in campaigns from other in campaigns where row.Number > other.Number select (row, other))
        {
            row.Check(row.Value.cgid != other.Value.cgid, "cgid", $"{other.Key} has the same.");
            row.Check(
                !afterRuns.Contains(row.Key) || !afterRuns.Contains(other.Key) || !Meet(row.Value, other.Value),
                "firstDay", $"{other.Key} runs on the same days.");
        }
        foreach (var row in letters)
        {
            CheckGoods(row, row.Value.goods, row.Value.amounts);
            row.Check(row.Value.from != "" && Strings.Exists(row.Value.from), "from", "nobody has such a name.");
            foreach (var text in new[] { $"MAIL_{row.Key}_TITLE", $"MAIL_{row.Key}" })
                row.Check(Strings.Exists(text), "letter", $"there is no text {text}.");
        }
        var greetings = letters.Where(static row => row.Value.since == Since.comeback).ToList();
        foreach (var (row, other) in from row in greetings from other in greetings where row.Number > other.Number select (row, other))
            row.Check(row.Value.firstDay != other.Value.firstDay, "firstDay", $"{other.Key} greets after as many days.");
        foreach (var row in codes)
        {
            CheckGoods(row, row.Value.goods, row.Value.amounts);
            row.Check(row.Value.goods.All(static goods => goods is Goods.coins or Goods.keys), "goods", "codes bring coins and keys.");
            row.Check(row.Key == row.Key.ToUpperInvariant(), "code", "is written in capital letters.");
        }
        foreach (var (place, row) in places.Index())
        {
            CheckGoods(row, row.Value.goods, row.Value.amounts);
            row.Check(place == 0 || row.Key > places[place - 1].Key, "last", "the best places come first.");
        }
        foreach (var (place, row) in honours.Index())
        {
            CheckGoods(row, row.Value.goods, row.Value.amounts);
            row.Check(row.Value.goods.Length < 2, "goods", "there is one prize.");
            row.Check(place == 0 || row.Value.score < honours[place - 1].Value.score, "score", "the best come first.");
        }
        var crowd = people.ToDictionary(static row => row.Key, static row => row.Value.names.Split(' '));
        foreach (var row in contests)
            row.Check(row.Value.rivals < crowd.Values.Sum(static names => names.Length), "rivals", "there are fewer people.");

        if (source.Mistakes is [])
            new Calendar
            {
                Campaigns = campaigns.ToDictionary(),
                Marathons = marathons.ToDictionary(),
                Letters = letters.ToDictionary(),
                Codes = codes.ToDictionary(),
                Contests = contests.ToDictionary(),
                Places = [.. places.Select(static row => row.Value with { last = row.Key })],
                Honours = honours.ToDictionary(),
                People = crowd,
            }.Save();
    }

    static void CheckDays<T>(Sheet<string, T> rows)
        where T : Dated
    {
        rows.CheckKeys([]);
        foreach (var row in rows)
        {
            row.Check(row.Value.firstDay >= 1, "firstDay", "the first day is 1.");
            row.Check(row.Value.days >= 1, "days", "it lasts a day at least.");
            row.Check(row.Value.since != Since.season || row.Value.firstDay <= SeasonDates.Days, "firstDay",
                $"a season has {SeasonDates.Days} days.");
        }
    }

    static void CheckGoods<TKey, T>(Row<TKey, T> row, Goods[] goods, int[] amounts) =>
        row.Check(
            goods.Length == amounts.Length && amounts.All(static amount => amount > 0), "amounts", "there is one for each of the goods.");

    static bool Meet(Dated one, Dated other) =>
        one.firstDay < other.firstDay + other.days && other.firstDay < one.firstDay + one.days;
}
