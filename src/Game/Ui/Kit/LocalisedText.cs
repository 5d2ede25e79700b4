using System.Globalization;

namespace Laneway;

/// <summary>Gives the label beside it the text of a key, anew each time it is switched on.</summary>
public sealed class LocalisedText : Component
{
    /// <summary>The name of a <see cref="LanguageKey"/>; letter case does not matter.</summary>
    public string lanKey = "";

    /// <summary>Fills the {0} of the text.</summary>
    public string keyNUM = "";

    protected override void TurnedOn() => Refresh();

    public void Refresh()
    {
        if (lanKey == "" || Node.Get<Label>() is not { } label)
            return;
        if (!Strings.Exists(lanKey))
        {
            World.Log.Error($"{Node}: there is no text {lanKey}");
            return;
        }
        var text = Strings.Get(lanKey);
        label.Text = keyNUM == "" ? text : string.Format(CultureInfo.InvariantCulture, text, keyNUM);
    }
}
