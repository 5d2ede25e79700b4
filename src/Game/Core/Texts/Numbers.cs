using System.Globalization;

namespace Laneway;

/// <summary>Numbers as the player reads them.</summary>
static class Numbers
{
    /// <summary>1,234,567 in English, 1.234.567 in German.</summary>
    public static string Grouped(this int number) => number.ToString("N0", Strings.Culture);
}
