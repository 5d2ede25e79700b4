namespace Laneway;

partial class GlobalInit
{
    /// <summary>
    /// What the player has chosen, else what the device speaks. English is not remembered: the device may learn another. A choice without
    /// letters on this computer waits for one that has them.
    /// </summary>
    public static string SelectLanguage()
    {
        var chosen = Prefs.Get("InitLanguage", "");
        if (Languages.Of(chosen) is { HasLetters: true })
            return chosen;
        var device = Device.Language;
        languageInit? known = device.TwoLetterISOLanguageName switch
        {
            "zh" when device.Name.Contains("Hant") || device.Name is "zh-TW" or "zh-HK" or "zh-MO" => languageInit.Chinese_Traditional,
            "zh" => languageInit.Chinese,
            "ja" => languageInit.Japanese,
            "es" => languageInit.Spanish,
            "tr" => languageInit.Turkish,
            "ru" => languageInit.Russian,
            "id" => languageInit.Indonesian,
            "fr" => languageInit.French,
            "de" => languageInit.German,
            "pt" when device.Name == "pt-PT" => languageInit.Portuguese,
            "pt" => languageInit.Portuguese_Brasil,
            "hi" => languageInit.Hindi,
            _ => null,
        };
        if (known is not { HasLetters: true } language)
            return languageInit.English.Name;
        if (chosen == "")
            Prefs.Set("InitLanguage", language.Name);
        return language.Name;
    }
}
