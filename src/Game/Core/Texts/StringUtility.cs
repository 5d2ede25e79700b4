using System.Globalization;

namespace Laneway;

/// <summary>Small work on texts.</summary>
public static class StringUtility
{
    /// <summary>Reads the next "[KEY] text", which runs to the next bracket; gives the place to go on from, or -1.</summary>
    public static int GetNextKeyValuePair(string text, int start, out string? key, out string? value)
    {
        key = null;
        value = null;
        var open = NonEscapedIndexOf(text, start, '[');
        var close = open < 0 ? -1 : NonEscapedIndexOf(text, open + 1, ']');
        if (close < 0)
            return -1;
        var next = NonEscapedIndexOf(text, close + 1, '[');
        if (next < 0)
            next = text.Length;
        key = text[(open + 1)..close].Trim();
        value = text[(close + 1)..next].Trim();
        return next;
    }

    /// <summary>The first place from start on where the letter stands without a backslash before it, or -1.</summary>
    public static int NonEscapedIndexOf(string text, int start, char letter)
    {
        var index = text.IndexOf(letter, start);
        while (index > 0 && text[index - 1] == '\\')
            index = text.IndexOf(letter, index + 1);
        return index;
    }

    public static string ToHexString(byte[] bytes, bool lowerCase) =>
        lowerCase ? Convert.ToHexStringLower(bytes) : Convert.ToHexString(bytes);

    /// <summary>Its bytes as "alpha,blue,green,red".</summary>
    public static string Color32ToString(Vector4 color) =>
        string.Join(',', new[] { color.W, color.Z, color.Y, color.X }.Select(static part => (byte)MathF.Round(part * 255)));

    /// <summary>Nothing at all for a text that has not four parts.</summary>
    /// <exception cref="FormatException">A part is no number.</exception>
    public static Vector4 StringToColor32(string text) =>
        text.Split(',') is [var alpha, var blue, var green, var red]
            ? new Vector4(Read(red), Read(green), Read(blue), Read(alpha)) / 255
            : default;

    static byte Read(string part) => byte.Parse(part, CultureInfo.InvariantCulture);
}
