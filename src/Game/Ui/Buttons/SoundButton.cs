namespace Laneway;

/// <summary>Silences the whole game with one tap, and lets it be heard again.</summary>
public sealed class SoundButton : Component
{
    /// <summary>One of the two shows; a tap leads to the other.</summary>
    public required Node on;
    public required Node off;

    protected override void TurnedOn() => Refresh();

    // the switches beside it may end the silence
    protected override void Step() => Refresh();

    public void ClickON() => Set(true);

    public void ClickOFF() => Set(false);

    void Set(bool isHeard)
    {
        Settings.optionSound = isHeard;
        Refresh();
    }

    void Refresh()
    {
        on.Active = Settings.optionSound;
        off.Active = !Settings.optionSound;
    }

    public static Node Build(Vector3 at)
    {
        var on = Face(out var silence, "Silence", "sky", "sound", LanguageKey.UI_POPUP_SETTING_MUSIC_OPEN);
        var off = Face(out var listen, "Listen", "steel", "sound-off", LanguageKey.UI_POPUP_SETTING_MUSIC_CLOSE);
        var button = new SoundButton { on = on, off = off };
        silence.Click = _ => button.ClickOFF();
        listen.Click = _ => button.ClickON();
        return new("SoundButton", at) { button, on, off };
    }

    static Node Face(out HitBox box, string name, string tone, string icon, LanguageKey state)
    {
        var caption = Kit.Pill(out var words, new(0, -40, 0), 84, 22);
        words.Node.Add(new LocalisedText { lanKey = state.ToString() });
        return Kit.Pressable(out box, name, "round", tone, default, new(62), Kit.Icon(icon, new(0, 3, 0), 38)).With(caption);
    }
}
