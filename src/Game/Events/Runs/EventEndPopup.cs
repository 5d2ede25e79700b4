/*
 * Congratulates the player at the end of an event and offers another run. Build ties the popup to
 * one mode and has RunnerNote set title and stage; Show fills both at each opening, so the face is
 * the mode's current one.
 */
using static Engine.Canvas;

namespace Laneway;

/// <summary>Everything of an event is won; whoever likes may run on.</summary>
public sealed class EventEndPopup(EventMode mode) : UIBaseScreen
{
    Label title = null!;
    Node stage = null!;

    public override void Show()
    {
        base.Show();
        title.Text = Strings.Get(LanguageKey.EVENT_CRAZY_RUNNER_POPUP_WELL_DONE);
        stage.Present(mode.Face(), "proud");
    }

    /// <summary>The templates "CrazyRunnerEndPopup" and "TeamWorkEndPopup".</summary>
    public static Node Build(string name, EventMode mode, LanguageKey info, Action run)
    {
        var popup = new EventEndPopup(mode);
        var on = Kit.Button(
            out var press, LanguageKey.EVENT_CRAZY_RUNNER_EVENT_PLAY_ANYWAY, "Run", "sun", At(360, 880), new(400, 108), 44, "play");
        // Nothing here closes the popup; that is left to run.
        press.Click = _ => run();
        return RunnerNote.Build(
            name, popup, mode.View, out popup.title, out popup.stage, Kit.Text(info, At(360, 706), 32, TextStyle.Dark, 560, 3), on);
    }
}
