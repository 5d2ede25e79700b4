namespace Laneway;

/// <summary>Says how long something is still there; its label changes only when the text does.</summary>
public sealed class Countdown(Label label) : Component
{
    const int None = -1;
    const int Unknown = -2;
    long shown = Unknown;
    string? language;
    bool isTold;

    /// <summary>It has hidden itself.</summary>
    bool isGone;

    /// <summary>In UTC.</summary>
    public DateTime End
    {
        get;
        set
        {
            field = value;
            shown = Unknown;
            isTold = value == default || Over is null;
            // it comes back when there is something to count
            if (isGone && value > Clock.UtcNow)
            {
                isGone = false;
                Node.Active = true;
            }
            Show();
            if (isTold && shown == None)
                Leave();
        }
    }

    /// <summary>What is said around the time.</summary>
    public LanguageKey Form { private get; init; }

    /// <summary>
    /// Called once when the time is over: from the next frame on, never while somebody sets the end or shows the page. The countdown hides
    /// itself then, unless it is given a new end.
    /// </summary>
    public Action? Over;

    protected override void TurnedOn() => Show();

    protected override void Step()
    {
        Show();
        // who has just asked for a cheer gets it before anything is cleared away
        if (shown != None || VideoLoadingPopup.IsOpen)
            return;
        if (!isTold)
        {
            isTold = true;
            Over.Raise();
        }
        if (isTold)
            Leave();
    }

    void Leave()
    {
        isGone = true;
        Node.Active = false;
    }

    void Show()
    {
        if (!Node.ActiveInTree)
            return;
        var left = End > Clock.UtcNow ? End - Clock.UtcNow : default;
        // the last second is not the end
        var now = left == default
            ? None
            : left.Ticks / (left.Days > 0 ? TimeSpan.TicksPerHour : left.Hours > 0 ? TimeSpan.TicksPerMinute : TimeSpan.TicksPerSecond);
        if (now == shown && language == Strings.Language)
            return;
        shown = now;
        language = Strings.Language;
        label.Text = Form == LanguageKey.NULL ? TimeCoolDown.Text(left) : Strings.Fill(Form, TimeCoolDown.Text(left));
    }

    /// <summary>On a dark capsule with a clock.</summary>
    public static Node Build(out Countdown time, Vector3 at, float width = 190) =>
        Kit.Timer(out var label, at, width).With(time = new(label));

    /// <summary>On the lower edge of one of the menu's buttons, which stand close together.</summary>
    public static Node OnEdge(out Countdown time, float edge = -54, Action? over = null) =>
        Kit.Pill(out var label, new(0, edge, 0), 124).With(time = new(label) { Over = over });
}
