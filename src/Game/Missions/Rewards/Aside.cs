using System.Globalization;

namespace Laneway;

/// <summary>
/// Where counters stay of what has ended. Nobody looks at them again, unless only the clock was wrong: then it goes on as it was, and what
/// it has paid meanwhile stays marked as paid.
/// </summary>
/// <param name="key">Under it lie the last ones, each with its name.</param>
/// <param name="counters">Whole numbers among the preferences. New ones come last, for games that were saved without them.</param>
sealed class Aside(string key, params string[] counters)
{
    const int Most = 12;

    string[] Kept => Prefs.Get(key, "").Split(';', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>To be called before the counters are cleared.</summary>
    public void Put(string name)
    {
        var numbers = counters.Select(static counter => Prefs.Get(counter, 0).ToString(CultureInfo.InvariantCulture));
        Keep([.. Kept.TakeLast(Most - 1), string.Join(' ', [name, .. numbers])]);
    }

    /// <summary>Does nothing for what has never ended before.</summary>
    public void TakeBack(string name)
    {
        if (Array.FindLast(Kept, one => one.StartsWith(name + ' ', StringComparison.Ordinal)) is not { } last)
            return;
        Keep(Array.FindAll(Kept, one => one != last));
        foreach (var (counter, number) in counters.Zip(last[(name.Length + 1)..].Split(' ')))
            Prefs.Set(counter, int.Parse(number, CultureInfo.InvariantCulture));
    }

    void Keep(string[] all) => Prefs.Set(key, string.Join(';', all));
}
