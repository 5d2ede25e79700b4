using System.Globalization;

namespace Engine;

/// <summary>Takes the marks out of a text: [RRGGBB] begins a colour, [-] returns to the one before, a written \n breaks the line.</summary>
static class Markup
{
    /// <param name="Start">Index of the first letter in this colour.</param>
    /// <param name="Color">None is the colour of the label.</param>
    public readonly record struct Stretch(int Start, Vector3? Color);

    public static string Read(string text, List<Stretch> colors)
    {
        text = text.Replace("\\n", "\n");
        if (!text.Contains('['))
            return text;
        var plain = new System.Text.StringBuilder(text.Length);
        var open = new Stack<Vector3?>([null]);
        for (var at = 0; at < text.Length; at++)
            if (At(text, at, "[-]"))
            {
                if (open.Count > 1)
                    open.Pop();
                colors.Add(new(plain.Length, open.Peek()));
                at += 2;
            }
            else if (ColorAt(text, at) is { } color)
            {
                open.Push(color);
                colors.Add(new(plain.Length, color));
                at += 7;
            }
            else
                plain.Append(text[at]);
        return plain.ToString();
    }

    static bool At(string text, int at, string mark) => string.CompareOrdinal(text, at, mark, 0, mark.Length) == 0;

    static Vector3? ColorAt(string text, int at) =>
        at + 7 < text.Length
        && text[at] == '['
        && text[at + 7] == ']'
        && uint.TryParse(text.AsSpan(at + 1, 6), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var hex)
            ? Tint.Rgb(hex)
            : null;
}
