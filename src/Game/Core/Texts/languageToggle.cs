namespace Laneway;

/// <summary>One language of the list in the settings.</summary>
public sealed class languageToggle : Component
{
    public languageInit languagekey;
    public required SettingsPopup settingsPopup;
    Toggle currenttoggle = null!;

    bool IsOffered => Strings.Speaks(languagekey.Name) && languagekey.HasLetters;

    protected override void Wake()
    {
        currenttoggle = Node.Get<Toggle>()!;
        currenttoggle.Changed += Choose;
        if (!IsOffered)
            foreach (var part in Node.AllBelow<Widget>())
                part.Alpha = .45f;
    }

    // Again after each choice: a language without texts is not taken, and the old one must be marked once more.
    protected override void TurnedOn() => currenttoggle.On = Strings.Language == languagekey.Name;

    void Choose(bool on)
    {
        if (!on || Strings.Language == languagekey.Name)
            return;
        if (IsOffered)
            Strings.Language = languagekey.Name;
        if (Strings.Language == languagekey.Name)
            Prefs.Set("InitLanguage", languagekey.Name);
        settingsPopup.Show();
        settingsPopup.Node.Active = false;
        settingsPopup.Node.Active = true;
        MainScreen.Found?.RefreshTexts();
    }
}
