/*
 * LocalisedText fills its label when its node becomes active, so a new Strings.Language shows only
 * after the node has been switched off and on.
 */
namespace Tests;

public sealed class LocalisedTextTests
{
    [Fact]
    public void ALabelFollowsTheLanguageWhenItIsShownAgain()
    {
        using var folder = new TextFolder();
        folder.Write("Text/French_locale.txt", TextFolder.AllKeys("Niveau {0}"));
        using var world = new World(folder.Catalog);
        Strings.Language = "English";
        var level = Add("rank_screen_lv_label", "7");
        // No text has this key in capitals: the label keeps "old", and the one error logged names
        // the key.
        var odd = Add("RANK_SCREEN", "");
        Assert.Equal(("Level 7", "old"), (level.Text, odd.Text));
        Assert.Contains("RANK_SCREEN", Assert.Single(world.Log.Errors));

        Strings.Language = "French";
        Assert.Equal("Level 7", level.Text);
        level.Node.Active = false;
        level.Node.Active = true;
        Assert.Equal("Niveau 7", level.Text);

        Label Add(string key, string number)
        {
            var label = new Label("old");
            world.Add(new Node("Label") { label, new LocalisedText { lanKey = key, keyNUM = number } });
            return label;
        }
    }
}
