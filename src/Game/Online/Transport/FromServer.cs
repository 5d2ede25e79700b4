using System.Globalization;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>Keeps what a server says within limits that the game can bear. Names have theirs in <see cref="NameTools.Fitting"/>.</summary>
static class FromServer
{
    /// <summary>Nobody gives away more of a thing at once.</summary>
    const int MostGoods = 1_000_000;

    /// <summary>Further runs still fit on top.</summary>
    const int MostPoints = 1_000_000_000;
    static readonly long LastSecond = (long)(DateTime.MaxValue - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>How much several entries give of one thing; those that make no sense give nothing.</summary>
    public static int Amount(IEnumerable<string> entries) => (int)Math.Min(MostGoods, entries.Sum(Amount));

    static long Amount(string entry) =>
        int.TryParse(entry, NumberStyles.None, CultureInfo.InvariantCulture, out var amount) && amount <= MostGoods ? amount : 0;

    public static int Points(int told) => Math.Min(told, MostPoints);

    /// <summary>The points of somebody on a board; none when his record does not tell them.</summary>
    public static int? Score(JsonObject record) =>
        int.TryParse(record["score"]?.ToString(), CultureInfo.InvariantCulture, out var score) ? Points(score) : null;

    /// <summary>Empty for what is not there.</summary>
    /// <param name="most">So many letters at most.</param>
    public static string Text(JsonNode? told, int most) => string.Concat((told?.ToString() ?? "").EnumerateRunes().Take(most));

    /// <summary>Two capital letters; none for what is no country.</summary>
    public static string? Country(string? told) => told is { Length: 2 } && told.All(char.IsAsciiLetter) ? told.ToUpperInvariant() : null;

    /// <summary>Seconds since 1970; 0 for what is no time.</summary>
    public static long Seconds(string told) =>
        long.TryParse(told, CultureInfo.InvariantCulture, out var seconds) ? Math.Clamp(seconds, 0, LastSecond) : 0;

    /// <summary>A date as people write it into settings.</summary>
    /// <param name="otherwise">What it is when they say nothing of it.</param>
    /// <exception cref="FormatException">It makes no sense.</exception>
    public static DateTime Date(JsonObject settings, string field, DateTime otherwise)
    {
        if (settings[field] is not { } told)
            return otherwise;
        const DateTimeStyles utc = DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal;
        return DateTime.TryParse(told.ToString(), CultureInfo.InvariantCulture, utc, out var date)
            ? date
            : throw new FormatException($"Parse '{field}:{told}' Error, Please Check this config!");
    }

    /// <param name="time">Milliseconds since 1970, as a number or as its text.</param>
    public static DateTime Date(JsonNode time) =>
        DateTime.UnixEpoch.AddMilliseconds(double.Parse(time.ToString(), CultureInfo.InvariantCulture));
}
