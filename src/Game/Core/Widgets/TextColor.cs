using System.Globalization;

namespace Laneway;

/// <summary>Texts of the game with numbers in a colour of their own. Colours are written as 70A0FF.</summary>
public static class TextColor
{
    /// <summary>The pattern in one colour, the number at its {0} in another.</summary>
    /// <param name="asTags">With tags such as "color=#70A0FF" in place of the marks that our labels read.</param>
    public static string SetTwoColorText_Mixed(string pattern, int number, string colorA, string colorB, bool asTags = false) =>
        Paint(Fill(pattern, Paint(number.ToString(CultureInfo.InvariantCulture), colorB, asTags)), colorA, asTags);

    /// <summary>Fills {0} and {1} of a pattern, each in its colour.</summary>
    /// <param name="asTags">With tags such as "color=#70A0FF" in place of the marks that our labels read.</param>
    public static string SetTwoColorText_InOneLanguageKey(
        string pattern, string textA, string textB, string colorA, string colorB, bool asTags = false) =>
        Fill(pattern, Paint(textA, colorA, asTags), Paint(textB, colorB, asTags));

    static string Fill(string pattern, params ReadOnlySpan<object?> values) => string.Format(CultureInfo.InvariantCulture, pattern, values);

    static string Paint(string text, string color, bool asTags) => asTags ? $"<color=#{color}>{text}</color>" : $"[{color}]{text}[-]";
}
