using System.Text.RegularExpressions;

namespace Tables;

/// <summary>The words that a language has chosen, in lines like "claim, collect = recoger".</summary>
sealed partial class Glossary(string path)
{
    static readonly char[] marks = [' ', '\u00a0', '.', '!', '?', '…', '¡', '¿', '！', '«', '»'];

    readonly ILookup<string, string> words = (File.Exists(path) ? File.ReadLines(path) : [])
        .Select(static line => Remark().Replace(line, "").Split(" = "))
        .Where(static entry => entry.Length == 2)
        .SelectMany(static entry => entry[0].Split(','), static (entry, term) => (Term: Plain(term), Words: entry[1]))
        .SelectMany(static entry => entry.Words.Split(','), static (entry, word) => (entry.Term, Word: Plain(word)))
        .ToLookup(static entry => entry.Term, static entry => entry.Word);

    /// <summary>What a button may be called, or nothing when it is free.</summary>
    public IEnumerable<string> NamesOf(string key, string english) =>
        key.Contains("BUTTON", StringComparison.Ordinal) || key.Contains("BTN", StringComparison.Ordinal) ? words[Plain(english)] : [];

    /// <summary>Without what a button may add to it.</summary>
    public static string Plain(string text) => text.Trim(marks).ToLowerInvariant();

    [GeneratedRegex(@"\(.*?\)|（.*?）|^#.*")]
    private static partial Regex Remark();
}
