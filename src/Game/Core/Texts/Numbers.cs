using System.Globalization;

namespace Laneway;

/// <summary>Numbers as the player reads them.</summary>
static class Numbers
{
    /// <summary>1,234,567 in English, 1.234.567 in German.</summary>
    public static string Grouped(this int number) => number.ToString("N0", Strings.Culture);

    /// <summary>In the largest unit that fits: 930K and 1.41M in English, 93万 and 141万 in Chinese.</summary>
    public static string Short(this float number)
    {
        var text = ((int)number).Grouped();
        foreach (var entry in Strings.Get(LanguageKey.NUMBER_UNITS).Split(' '))
            if (entry.Split(':') is [var from, var unit] && float.Parse(from, CultureInfo.InvariantCulture) is var one && number >= one)
                text = string.Format(Strings.Culture, unit, (number / one).ToString("0.##", Strings.Culture));
        return text;
    }

    /// <summary>Of hundred: 20% in English, 20 % in German, %20 in Turkish.</summary>
    public static string Percent(this int number) => (number / 100f).ToString("P0", Strings.Culture);
}
