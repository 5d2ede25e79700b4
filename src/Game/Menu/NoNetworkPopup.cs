namespace Laneway;

/// <summary>Tells in passing that something needs the network, and leaves by itself.</summary>
public sealed class NoNetworkPopup : UIBaseScreen
{
    const string Name = "NoNetworkPopup";

    /// <summary>Seconds.</summary>
    public float duartion = 1.5f;

    public override void Show()
    {
        base.Show();
        StopRoutines();
        StartRoutine(Leave());
    }

    // Another popup may have come over it.
    Steps Leave()
    {
        yield return Wait.RealSeconds(duartion);
        UIScreenController.Instance.ClosePopupplus(Name);
    }

    /// <summary>The template "Prefabs/popups/NoNetworkPopup".</summary>
    public static Node Build()
    {
        var note = Kit.Box("tray/deep", Canvas.At(360, 600), new(440, 116));
        return Kit.Popup(
            Name,
            new NoNetworkPopup(),
            note.With([
                Kit.Icon("info", new(-164, 0, 0), 64), Kit.Text(LanguageKey.UI_POPUP_NO_NETWORK_TIP_TITLE, new(30, 0, 0), 38, room: 300),
            ]));
    }
}
