namespace Laneway;

/// <summary>What is put together from several texts; the language says how.</summary>
static class Phrases
{
    /// <summary>Ellen, Frank, Lee.</summary>
    public static string List(params ReadOnlySpan<string> names) => Chain(LanguageKey.LIST_OF_NAMES, names);

    /// <summary>What follows each other: Chinese and Japanese write no spaces between words.</summary>
    public static string Join(params ReadOnlySpan<string> parts) => Chain(LanguageKey.WORDS_IN_A_ROW, parts);

    /// <summary>3× Board.</summary>
    public static string Count(int amount, string name) => Strings.Fill(LanguageKey.UI_CELEBRATION_GE, amount.Grouped(), name);

    static string Chain(LanguageKey link, ReadOnlySpan<string> parts)
    {
        var all = "";
        foreach (var part in parts)
            all = all == "" ? part : Strings.Fill(link, all, part);
        return all;
    }
}
