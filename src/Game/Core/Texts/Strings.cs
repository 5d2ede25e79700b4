using System.Globalization;

namespace Laneway;

/// <summary>Every text that the player reads, in the language of the game.</summary>
public static class Strings
{
    public enum DocumentFormat
    {
        TXT,
        CSV,
    }

    const string LOCALE_FILES_MANDATORY_ENDING = "_locale";
    static readonly PerWorld<DocumentFormat> _documentFormat = new();
    static readonly PerWorld<string?> language = new();
    static readonly PerWorld<string?[]> values = new();
    static readonly PerWorld<CultureInfo> culture = new(static () => CultureInfo.InvariantCulture);

    /// <summary>How the language of the game writes numbers.</summary>
    public static CultureInfo Culture => culture.Value;

    public static DocumentFormat documentFormat
    {
        set => _documentFormat.Value = value;
    }

    /// <summary>The name of the language, null before the first one; setting it loads its texts.</summary>
    public static string? Language
    {
        get => language.Value;
        set => Take(value ?? "", _documentFormat.Value);
    }

    /// <summary>Null only for <see cref="LanguageKey.NULL"/> and unfinished rows; to say so would make every caller ask.</summary>
    public static string Get(LanguageKey key)
    {
        if (language.Value is null)
        {
            LogWarning("Strings not loaded. Loading default language. Tried to get string: " + key);
            Language = languageInit.English.Name;
        }
        return values.Value[(int)key]!;
    }

    /// <summary>A text with values in place of its {0}, {1} and so on.</summary>
    public static string Fill(LanguageKey key, params ReadOnlySpan<object?> values) =>
        string.Format(Culture, Get(key), values);

    /// <summary>By the name of the key, letter case ignored; null for an empty name.</summary>
    public static string Get(string? key) =>
        string.IsNullOrEmpty(key) ? null!
        : TextTable.TryFind(key, out var found) ? Get(found)
        : throw new ArgumentException($"There is no text {key}.", nameof(key));

    /// <summary>Whether <see cref="Get(string)"/> knows the name.</summary>
    public static bool Exists(string? key) => string.IsNullOrEmpty(key) || TextTable.TryFind(key, out _);

    /// <summary>Whether the game has texts in a language.</summary>
    public static bool Speaks(string language) => World.Current.Catalog.Has(Resource(language, _documentFormat.Value));

    /// <summary>Takes a language from entries "[KEY] text".</summary>
    public static void Load(string language) => Take(language, DocumentFormat.TXT);

    /// <summary>Takes a language from rows; false when it stays as it was.</summary>
    public static bool LoadCSV(string language) => Take(language, DocumentFormat.CSV);

    public static void LogWarning(string message, object? context = null) =>
        World.Current.Log.Warn(context is null ? message : $"{context}: {message}");

    // A language without sound texts leaves the old one, or English at the start.
    static bool Take(string name, DocumentFormat format)
    {
        if (language.Value == name)
            return true;
        if (Read(name, format) is { } texts)
        {
            ShowLetters(name);
            language.Value = name;
            values.Value = texts;
            culture.Value = CultureOf(Languages.TagOf(name));
            return true;
        }
        var english = languageInit.English.Name;
        if (name == english && language.Value is null)
            throw new InvalidDataException($"{Resource(english, format)} is missing or makes no sense.");
        if (language.Value is null)
            Take(english, format);
        return false;
    }

    // The narrow space between thousands gets lost in thick letters.
    static CultureInfo CultureOf(string tag)
    {
        var culture = (CultureInfo)CultureInfo.GetCultureInfo(tag).Clone();
        if (culture.NumberFormat.NumberGroupSeparator == "\u202f")
            culture.NumberFormat.NumberGroupSeparator = "\u00a0";
        return culture;
    }

    static string?[]? Read(string name, DocumentFormat format)
    {
        var file = Resource(name, format);
        try
        {
            var read = format == DocumentFormat.CSV ? (Func<byte[], string?[]>)TextTable.FromRows : TextTable.FromPairs;
            var texts = World.Current.Catalog.Read(file, read);
            if (texts is null)
                LogWarning($"No texts in {name}: {file} is missing.");
            return texts;
        }
        catch (InvalidDataException fault)
        {
            World.Current.Log.Error(fault.Message);
            return null;
        }
    }

    static string Resource(string language, DocumentFormat format) =>
        $"{(format == DocumentFormat.CSV ? "CSV" : "Text")}/{language}{LOCALE_FILES_MANDATORY_ENDING}";

    // Fonts are left alone while the letters stay the same: to ask for them takes longer than the texts.
    static void ShowLetters(string name)
    {
        var tag = Languages.TagOf(name);
        if (tag != Languages.TagOf(language.Value ?? ""))
            Fonts.Language = tag;
    }
}
