namespace Tests;

public sealed class LanguageToggleTests
{
    [Fact]
    public void TheLanguageOfTheGameIsMarkedAndAChoiceIsRemembered()
    {
        using var folder = new TextFolder();
        folder.Write("Text/French_locale.txt", TextFolder.AllKeys("Oui"));
        using var world = new World(folder.Catalog);
        Strings.Language = "English";
        Label offer = new(), title = new();
        var button = new CharacterSpecialsHelper { label = offer };
        world.Add(new Node("Menu") { button, new MainScreen { characterSpecialsHelper = button } });
        var settings = new SettingsPopup();
        var popup = world.Add(
            new Node("Settings")
            {
                settings,
                new Node("Title") { title, new LocalisedText { lanKey = "UI_POPUP_SETTING_TITLE" } },
                Row(languageInit.English, -.5f),
                Row(languageInit.French, 0),
                Row(languageInit.German, .5f),
            }
        );
        Assert.Equal("English", Marked());

        Choose("French");
        Assert.Equal(("French", "French", "Oui", "Oui"), (Marked(), Prefs.Get("InitLanguage", ""), title.Text, offer.Text));

        Choose("German"); // has no texts
        Assert.Equal(("French", "French"), (Marked(), Prefs.Get("InitLanguage", "")));

        Choose("English");
        Assert.Equal(("English", "Settings"), (Marked(), title.Text));
        Assert.Empty(world.Log.Errors);

        Node Row(languageInit language, float x) =>
            new(language.Name, at: new(x, 0, 0))
            {
                new Toggle { Group = "language" },
                new HitBox { Size = new(.1f, .1f) },
                new languageToggle { languagekey = language, settingsPopup = settings },
            };

        string Marked() => Assert.Single(popup.AllBelow<Toggle>(), toggle => toggle.On).Node.Name;

        void Choose(string language) => Assert.True(world.Pointer.Tap(popup.Find(language)!));
    }
}
