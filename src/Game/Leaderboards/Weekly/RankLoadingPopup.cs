/*
 * Shows a note with a moving trophy over an area that closes it on a click. GlobalScrollView opens
 * it by name when a request takes long, and closes it by the same name; closing it by hand does
 * not stop the request.
 */
namespace Laneway;

/// <summary>Waits with the player for a ranking; whoever has opened it closes it, or the player does.</summary>
public sealed class RankLoadingPopup : UIBaseScreen
{
    const string Name = "RankLoadingPopup";
    /// <summary>
    /// Circles its place at a distance of 9 and ends where it began, so the loop has no jump.
    /// </summary>
    static readonly Clip look = new(1.6f, Wrap.Loop)
    {
        Motion.Move("", (0, new(-9, 0, 0)), (.4f, new(0, 9, 0)), (.8f, new(9, 0, 0)), (1.2f, new(0, -9, 0)), (1.6f, new(-9, 0, 0))),
    };

    /// <summary>The template "Prefabs/popups/RankLoadingPopup".</summary>
    public static Node Build()
    {
        var note = Kit.Box("tray/deep", Canvas.At(360, 600), new(520, 116));
        var icon = new Node("Icon", new(-196, 0, 0))
        {
            Kit.Icon("trophy", default, 72).With(new ClipPlayer(realTime: true) { { "look", look } }).With(new Starter()),
        };
        return Kit.Popup(
            Name,
            new RankLoadingPopup(),
            new Node("Close")
            {
                new HitBox
                {
                    Size = new(Canvas.Widest, 4 * Canvas.Height),
                    Click = static _ => UIScreenController.Instance.ClosePopupplus(Name),
                },
            },
            note.With([icon, Kit.Text(LanguageKey.UI_POPUP_RANK_LOADING_CONTENT, new(36, 0, 0), 34, room: 370)]));
    }
}
