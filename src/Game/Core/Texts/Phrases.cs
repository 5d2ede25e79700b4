namespace Laneway;

/// <summary>What is put together from several texts.</summary>
static class Phrases
{
    /// <summary>Chinese and Japanese write no spaces between words.</summary>
    public static string Join(params ReadOnlySpan<string> parts) =>
        string.Join(Strings.Culture.TwoLetterISOLanguageName is "zh" or "ja" ? "" : " ", parts);
}
