/*
 * Announces an event with its face, its countdown and a button to its page. Build sets the fields
 * through out parameters and so must come first; Show fills them from the mode at each opening.
 */
using static Engine.Canvas;

namespace Laneway;

/// <summary>Tells once that an event has begun, and leads to it.</summary>
public sealed class EventStartPopup(EventMode mode) : UIBaseScreen
{
    Label title = null!;
    Node stage = null!;
    Countdown time = null!;

    public override void Show()
    {
        base.Show();
        title.Text = Strings.Get(mode.Title);
        time.End = mode.End();
        stage.Present(mode.Face(), "hello");
    }

    void OnClick()
    {
        UIScreenController.Instance.ClosePopup();
        // Asked at the press, as the event may have ended while the popup stood open. A player at
        // exactly LeastLevel gets in; below it, the press only closes.
        if (PlayerInfo.Instance.amountOfLevel >= CrazyRunner.LeastLevel && mode.IsOn())
            EventScreen.Open();
    }

    /// <summary>The templates "CrazyRunnerStartPopup", "TeamWorkStartPopup" and "MarethonStartPopup".</summary>
    public static Node Build(string name, EventMode mode)
    {
        var popup = new EventStartPopup(mode);
        var look = Kit.Button(out var open, LanguageKey.EVENT_TAP_TIP, "Look", "sun", At(360, 880), new(400, 108), 44);
        open.Click = _ => popup.OnClick();
        return RunnerNote.Build(
            name, popup, mode.View, out popup.title, out popup.stage,
            Countdown.Build(out popup.time, At(360, 622), 210),
            Kit.Text(mode.Info, At(360, 716), 30, TextStyle.Dark, 560, 3),
            look);
    }
}
