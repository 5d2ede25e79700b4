using System.Globalization;
using System.Text.Json.Nodes;

namespace Service;

/// <summary>Somebody made up, always with the same country, face and level.</summary>
sealed record Person(int Number, string Name, string Country)
{
    const int Faces = 24;

    /// <summary>One in three has a gem beside his name.</summary>
    public bool IsVip => Lot.Of(1, Number) < 1 / 3d;

    public string Id => string.Create(CultureInfo.InvariantCulture, $"r{Number}");

    public JsonObject ToJson() =>
        new()
        {
            ["playerName"] = Name,
            ["country"] = Country,
            ["playerLvl"] = Draw(5, 30),
            ["subscription"] = IsVip ? "yes" : "no",
            ["headiconID"] = Draw(1, Faces),
            ["picturlurl"] = "",
            ["pictureUrl"] = "",
        };

    string Draw(int from, int to) => (from + (int)((to - from + 1) * Lot.Of((ulong)to, Number))).ToString(CultureInfo.InvariantCulture);

    /// <summary>Different people for a contest. The first third stays for a whole season.</summary>
    public static Person[] Draw(ulong seed, Contest.Kind kind, int period, int season, int count)
    {
        List<Person> left = [];
        foreach (var (country, names) in Calendar.Current.People)
            foreach (var name in names)
                left.Add(new(left.Count, name, country));
        return [.. Enumerable.Range(0, count).Select(i =>
        {
            var at = (int)(left.Count * Lot.Of(seed, (int)kind, i < count / 3 ? season : 1000 + period, i));
            var person = left[at];
            left.RemoveAt(at);
            return person;
        })];
    }
}
