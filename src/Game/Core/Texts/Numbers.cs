using System.Globalization;

namespace Laneway;

/// <summary>Numbers as the player reads them.</summary>
static class Numbers
{
    /// <summary>1,234,567 in English, 1.234.567 in German.</summary>
    public static string Grouped(this int number) => number.ToString("N0", Strings.Culture);

    /// <summary>Of hundred: 20% in English, 20 % in German, %20 in Turkish.</summary>
    public static string Percent(this int number) => (number / 100f).ToString("P0", Strings.Culture);
}
