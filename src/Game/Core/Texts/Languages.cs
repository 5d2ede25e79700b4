namespace Laneway;

/// <summary>For each language the name under which it is stored, the tag by which its letters are found, and its name for itself.</summary>
public static class Languages
{
    static readonly (string Name, string Tag, string Own)[] all =
    [
        ("English", "en", "English"),
        ("Chinese", "zh-CN", "简体中文"),
        ("chinese_traditional", "zh-TW", "繁體中文"),
        ("Japanese", "ja", "日本語"),
        ("Portuguese", "pt-PT", "Português"),
        ("Spanish", "es", "Español"),
        ("Turkish", "tr", "Türkçe"),
        ("Russian", "ru", "Русский язык"),
        ("Indonesian", "id", "Indonesia"),
        ("French", "fr", "Français"),
        ("German", "de", "Deutsch"),
        ("Portuguese_Brasil", "pt-BR", "Português Brasileiro"),
        ("Hindi", "hi", "हिंदी"),
    ];

    extension(languageInit language)
    {
        public string Name => all[(int)language].Name;
        public string Own => all[(int)language].Own;

        /// <summary>As systems name it.</summary>
        public string Tag => all[(int)language].Tag;

        /// <summary>Whether the machine has a typeface for it; without one there would be boxes.</summary>
        public bool HasLetters => Fonts.CanShow(language.Own, language.Tag);
    }

    /// <summary>By the name under which it is stored; none when the game does not know it.</summary>
    public static languageInit? Of(string name) =>
        Array.FindIndex(all, language => language.Name == name) is >= 0 and var index ? (languageInit)index : null;

    public static string OwnOf(string? name) => Array.Find(all, language => language.Name == name).Own ?? "";

    internal static string TagOf(string name) => Array.Find(all, language => language.Name == name).Tag ?? "en";
}
