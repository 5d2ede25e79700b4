using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>The awards of a player's first days, and those that come round after them.</summary>
public static class DailyLandingAwards
{
    const string path = "Text/dailyLanding";
    static readonly PerWorld<DailyLandingAward[]> _firstAwards = new(static () => []);
    static readonly PerWorld<DailyLandingAward[]> _awards = new(static () => []);

    public static DailyLandingAward[] firstAwards => _firstAwards.Value;
    public static DailyLandingAward[] awards => _awards.Value;

    /// <summary>False when there is no table.</summary>
    public static bool LoadFile()
    {
        if (World.Current.Catalog.Read(path, Parse) is not { Length: > 1 } all)
            return false;
        // An odd last one belongs to neither list.
        Take(all[..(all.Length / 2)], all[(all.Length / 2)..(all.Length / 2 * 2)]);
        return true;
    }

    /// <summary>Two lists of the same length.</summary>
    public static void Take(DailyLandingAward[] first, DailyLandingAward[] regular)
    {
        _firstAwards.Value = first;
        _awards.Value = regular;
    }

    public static void SaveFile()
    {
        var texts = firstAwards.Concat(awards).Select(static award => (JsonNode?)award.ToJson());
        Files.Write(path + ".txt", new JsonArray([.. texts]).ToText());
    }

    /// <summary>By day from 1; null when the list is shorter.</summary>
    public static DailyLandingAward? GetDailyLandingAwardByID(int day, bool isFirst) =>
        (isFirst ? firstAwards : awards).ElementAtOrDefault(day - 1);

    static DailyLandingAward[]? Parse(byte[] file) => TableFields.Rows(file, DailyLandingAward.Parse);
}
