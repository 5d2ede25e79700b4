namespace Laneway;

/// <summary>
/// For who looks for a fault and sees no console: the newest lines of the log, and below them how fluent and how fine the picture is.
/// F3 shows and hides it.
/// </summary>
public sealed class DebugShow : Component
{
    const int Newest = 16;
    const float Fluent = 60;
    const float BarHeight = 20;
    static readonly PerWorld<List<string>> messages = new(static () => []);
    static readonly PerWorld<bool> willShowDebugInfoByGUI = new();

    public required Node window;
    public required Label label;
    readonly List<Sprite> bars = [];
    int shown = -1;

    public static void SetWillShowDebugInfoByGUI(bool show) => willShowDebugInfoByGUI.Value = show;

    /// <summary>Keeps nothing while it is off.</summary>
    public static void Log(string message)
    {
        if (willShowDebugInfoByGUI.Value)
            messages.Value.Add(message);
    }

    // lines come from other threads, too
    protected override void Wake() => World.Log.Sink += line => World.Post(() => Log(line));

    protected override void Step()
    {
        if (Keys.Pressed(Key.Debug))
            SetWillShowDebugInfoByGUI(!willShowDebugInfoByGUI.Value);
        window.Active = willShowDebugInfoByGUI.Value;
        if (!window.Active)
            return;
        Bar(Device.FrameRate / Fluent, 0, Tint.Of(0x6BD46B, .6f));
        Bar(Device.StageScale, 1, Tint.Of(0x4DA8FF, .6f));
        if (messages.Value.Count == shown)
            return;
        shown = messages.Value.Count;
        label.Text = string.Join(
            '\n', messages.Value.TakeLast(Newest).Select(static message => "Log:" + message).Prepend("The Messages Below:"));
    }

    /// <summary>A share of the width, in a row from below.</summary>
    public void Bar(float fraction, int row, Vector4 color)
    {
        while (bars.Count <= row)
        {
            var bar = new Sprite("white") { Pivot = default };
            var place = Canvas.At(10, Canvas.Height - 30 - BarHeight * bars.Count, Side.BottomLeft);
            window.Add(Kit.Edge(Side.BottomLeft, new Node("Bar", place) { bar }));
            bars.Add(bar);
        }
        bars[row].Size = new((Canvas.Width - 20) * Math.Clamp(fraction, 0, 1), BarHeight);
        bars[row].Color = color;
    }

    public static Node Build()
    {
        var text = Kit.Text(out var label, Canvas.At(20, 150, Side.TopLeft), 20, TextStyle.Loud, room: 680, lines: 2 * Newest, align: 0);
        label.Markup = false;
        label.Pivot = new(0, 1);
        label.Color = Tint.Of(0xFF6A5E);
        var clear = Kit.Pill(out var name, Canvas.At(100, 1180, Side.BottomLeft), 120, 22)
            .With(new HitBox { Size = new(120, 60), Click = static _ => messages.Value.Clear() });
        name.Text = "Clear";
        var window = new Node("Messages") { Kit.Edge(Side.TopLeft, text), Kit.Edge(Side.BottomLeft, clear) };
        window.Active = false;
        return new("DebugShow") { window, new DebugShow { window = window, label = label } };
    }
}
