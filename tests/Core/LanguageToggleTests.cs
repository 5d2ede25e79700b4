/*
 * Taps through the language panel of the settings and compares the marked toggle, the remembered
 * choice and the shown texts after each tap. The made-up French table is complete and the German
 * one is not, so the test sees a change, a refusal and a change back.
 */
namespace Tests;

public sealed class LanguageToggleTests
{
    [Fact]
    public void TheLanguageOfTheGameIsMarkedAndAChoiceIsRemembered()
    {
        using var folder = new TextFolder();
        folder.Write("Text/French_locale.txt", TextFolder.AllKeys("Oui"));
        folder.Write("Text/German_locale.txt", "[TAP_TO_PLAY] Ja");
        using var world = new World(folder.Catalog);
        Strings.Language = "English";
        var popup = SettingsPopup.Build();
        var settings = popup.Get<SettingsPopup>()!;
        world.Add(new Node("Interface") { new Canvas(), popup });
        settings.Show();
        settings.OnClickChangeLanguage();
        world.Run(.3f);
        Assert.Equal("English", Marked());

        Choose("French");
        Assert.Equal(("French", "French", "Français"), (Marked(), Prefs.Get("InitLanguage", ""), settings.languagelable.Text));
        Assert.Contains(popup.AllBelow<Label>(), static label => label.Text == "Oui");

        // The refusal leaves mark and preference at French, and accounts for the single error
        // expected at the end.
        Choose("German"); // lacks texts
        Assert.Equal(("French", "French"), (Marked(), Prefs.Get("InitLanguage", "")));

        Choose("English");
        Assert.Equal(("English", "English"), (Marked(), settings.languagelable.Text));
        Assert.Single(world.Log.Errors);

        // Assert.Single also fails when two toggles are on or none is.
        string Marked() => Assert.Single(settings.changLanguagePanel.AllBelow<Toggle>(), static toggle => toggle.On).Node.Name;

        void Choose(string language)
        {
            Assert.True(world.Pointer.Tap(settings.changLanguagePanel.Find("Languages/" + language)!));
            // Gives the tap time to take effect before anything is compared.
            world.Run(.3f);
        }
    }
}
