namespace Laneway;

/// <summary>How the levels of honour are called and look, from 1 for the champion to 6 for none.</summary>
public static class Honours
{
    public const int Levels = 6;

    static readonly (LanguageKey Name, string Tone, string Icon)[] looks =
    [
        (LanguageKey.RANK_HONOR01, "sun", "crown"),
        (LanguageKey.RANK_HONOR02, "grape", "star"),
        (LanguageKey.RANK_HONOR03, "orange", "trophy"),
        (LanguageKey.RANK_HONOR04, "steel", "medal"),
        (LanguageKey.RANK_HONOR05, "coral", "medal"),
        (LanguageKey.RANK_HONOR06, "sky", "super-shoes"),
    ];

    public static string NameOf(int level) => Strings.Get(Of(level).Name);

    /// <summary>The sprite of the disc on which the icon lies.</summary>
    public static string DiscOf(int level) => "disc/" + Of(level).Tone;

    public static string PodiumOf(int level) => "podium/" + Of(level).Tone;

    /// <summary>A sprite.</summary>
    public static string IconOf(int level) => "icon/" + Of(level).Icon;

    static (LanguageKey Name, string Tone, string Icon) Of(int level) => looks[level is > 0 and < Levels ? level - 1 : Levels - 1];
}
