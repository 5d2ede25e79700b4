namespace Laneway;

/// <summary>The name under which each language is chosen and stored, and the tag by which its letters are found.</summary>
public static class Languages
{
    static readonly (string Name, string Tag)[] all =
    [
        ("English", "en"),
        ("Chinese", "zh-CN"),
        ("chinese_traditional", "zh-TW"),
        ("Japanese", "ja"),
        ("Portuguese", "pt"),
        ("Spanish", "es"),
        ("Turkish", "tr"),
        ("Russian", "ru"),
        ("Indonesian", "id"),
        ("French", "fr"),
        ("German", "de"),
        ("Portuguese_Brasil", "pt-BR"),
        ("Hindi", "hi"),
    ];

    extension(languageInit language)
    {
        public string Name => all[(int)language].Name;
    }

    internal static string TagOf(string name) => Array.Find(all, language => language.Name == name).Tag ?? "en";
}
