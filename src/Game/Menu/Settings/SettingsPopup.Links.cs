/*
 * Shows the player's number with a button to copy it, and the links to web pages named by remote
 * settings. ShowLinks resets the copy tip and hides each link whose setting is empty, while
 * ShowNumber reads the number afresh and hides its row when there is none. A click on copy fills
 * the clipboard, then runs TellCopied unless the tip is already up.
 */
namespace Laneway;

/// <summary>The player's number, and pages on the web.</summary>
public sealed partial class SettingsPopup
{
    public required Label uuidShowLab;

    /// <summary>There as soon as a server has given him one.</summary>
    public required Node identity;

    /// <summary>Says for a moment that the number has been copied.</summary>
    public required Panel copyTipObj;
    /// <summary>
    /// True from the start of the tip until its fade has ended, so that two routines never drive
    /// one alpha.
    /// </summary>
    bool incopyTipShow;

    /// <summary>Each there only while the settings of the makers name its page.</summary>
    public required Node privatlab;
    public required Node termlab;
    public required Node pagelab;

    static string PageOf(string setting) => VantuSdk.Instance.GetRemoteConfigString(setting);

    void ShowLinks()
    {
        copyTipObj.Alpha = 0;
        incopyTipShow = false;
        privatlab.Active = PageOf("privacy_url") != "";
        termlab.Active = PageOf("terms_url") != "";
        pagelab.Active = PageOf("page_url") != "";
    }

    /// <summary>
    /// Runs with every refresh of the name, so a number that comes late appears then.
    /// </summary>
    void ShowNumber()
    {
        uuidShowLab.Text = SecondManager.Instance.localuuid;
        identity.Active = uuidShowLab.Text != "";
    }

    public void OnClickCopyUId()
    {
        // Copies on every click, even while the tip still shows.
        Device.Clipboard = uuidShowLab.Text;
        if (!incopyTipShow)
            StartRoutine(TellCopied());
    }

    Steps TellCopied()
    {
        copyTipObj.Alpha = 1;
        incopyTipShow = true;
        // One second at full strength, then the fade from 1 to 0.
        yield return Wait.RealSeconds(1);
        yield return Wait.For(myTween.RealtimeTo(1, 1, 0, alpha => copyTipObj.Alpha = alpha));
        incopyTipShow = false;
    }

    /// <summary>The game's own page.</summary>
    public void URL() => FacebookManger.Instance.URL();

    public void URL_Fb_private() => Device.OpenLink(PageOf("privacy_url"));

    static Node Identity(out Label number, out HitBox copy, out Panel tip)
    {
        tip = new();
        var copied = Kit.Pill(out var word, new(-10, 3, 0), 150, 24).With(tip);
        var caption = Kit.Text(out var id, new(-240, 3, 0), 26, TextStyle.Dark, align: 0);
        id.Text = "ID";
        word.Node.Add(new LocalisedText { lanKey = nameof(LanguageKey.SET_COPIED_LAB) });
        return new("Identity", Canvas.At(360, 952))
        {
            caption,
            Kit.Text(out number, new(-194, 3, 0), 26, TextStyle.Soft, 260, align: 0),
            Kit.Button(out copy, LanguageKey.SET_COPY_LAB, "Copy", "sky", new(168, 3, 0), new(180, 66), 26),
            copied,
        };
    }

    /// <summary>Stands below the window.</summary>
    static Node Link(LanguageKey text, string name, float x, Action open)
    {
        // Room of 190 keeps the words inside the 200 wide hit box.
        var words = Kit.Text(text, default, 24, room: 190);
        return new(name, Canvas.At(x, 1130)) { new HitBox { Size = new(200, 72), Click = _ => open() }, new Lift(words), words };
    }
}
