namespace Laneway;

/// <summary>The one button of runners, boards and outfits: what it takes to have and to use them.</summary>
public sealed class UnlockButton : Component
{
    public required Node press;
    public required Node chosen;
    public required Label chosenText;
    public required Sprite icon;
    public required Label text;

    /// <param name="tone">Sun chooses, leaf pays, sky leads to where it is won.</param>
    /// <param name="icon">None for a word alone.</param>
    /// <param name="isOff">The player's level is too low, or it cannot be had now.</param>
    public void Show(string tone, string text, string icon = "", bool isOff = false)
    {
        press.Active = true;
        chosen.Active = false;
        var face = press.Get<ButtonFace>()!;
        face.Tone = tone;
        face.Off = isOff;
        this.icon.Enabled = icon != "";
        this.icon.Name = "icon/" + icon;
        this.text.Text = text;
    }

    /// <summary>What is exchanged for finds, as long as they lie on the track.</summary>
    public void Show(int price, CollectUpgradeManager.Collect? collect)
    {
        if (collect?.Running is null)
            Show("steel", Strings.Get(LanguageKey.UI_SCREEN_CHARACTER_UNLOCK_ACTIVITE_NO), "lock", isOff: true);
        else if (CollectUpgradeManager.Instance[collect.title] is var found && found < price)
            Show("sky", $"{found.Grouped()} / {price.Grouped()}", collect.icon);
        else
            Show("leaf", price.Grouped(), collect.icon);
    }

    /// <summary>
    /// False when something has ended since the button was last looked at: then it says what holds now, and this press does nothing.
    /// </summary>
    public bool IsRight(Action renew)
    {
        var said = text.Text;
        renew();
        return text.Text == said;
    }

    /// <summary>There is nothing left to do.</summary>
    /// <param name="word">Runners and boards have their own.</param>
    public void ShowChosen(LanguageKey word)
    {
        press.Active = false;
        chosen.Active = true;
        chosenText.Text = Strings.Get(word);
    }

    public static Node Build(out UnlockButton button, Vector3 at, Vector2 size, Action click, int fontSize = 46)
    {
        var press = Kit.Button(out var box, out var label, "Choose", "leaf", default, size, fontSize, "coin");
        box.Click = _ => click();
        var chosen = Kit.Box("cell/done", default, size)
            .With([
                Kit.Icon(out var tick, "tick", new(0, 3, 0), 60),
                Kit.Text(out var word, new(0, 3, 0), 38, TextStyle.Dark, size.X - 160),
            ])
            .With(new HitBox { Click = _ => click(), Lead = -1 });
        chosen.Add(new Row(tick, word, 16));
        var icon = press.AllBelow<Sprite>(hidden: true).First(static sprite => sprite.Name == "icon/coin");
        button = new() { press = press, chosen = chosen, chosenText = word, icon = icon, text = label };
        return new("Unlock", at) { press, chosen, button };
    }
}
