using System.Globalization;

namespace Laneway;

/// <summary>Texts of the game with numbers in a colour of their own. Colours are written as 70A0FF.</summary>
public static class TextColor
{
    /// <summary>The pattern in one colour, the number at its {0} in another.</summary>
    public static string SetTwoColorText_Mixed(string pattern, int number, string colorA, string colorB) =>
        Paint(string.Format(CultureInfo.InvariantCulture, pattern, Paint(number.ToString(CultureInfo.InvariantCulture), colorB)), colorA);

    /// <summary>Fills {0} and {1} of a pattern, each in its colour.</summary>
    public static string SetTwoColorText_InOneLanguageKey(string pattern, string textA, string textB, string colorA, string colorB) =>
        string.Format(CultureInfo.InvariantCulture, pattern, Paint(textA, colorA), Paint(textB, colorB));

    static string Paint(string text, string color) => $"[{color}]{text}[-]";
}
