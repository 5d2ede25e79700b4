namespace Laneway;

/// <summary>A bubble that explains what was tapped; another tap there takes it away.</summary>
public sealed class DayTip(Label text) : Component
{
    const float Width = 380;
    Node? shown;

    public void Tap(Node thing, string words)
    {
        if (shown == thing)
        {
            Close();
            return;
        }
        shown = thing;
        text.Text = words;
        var place = Node.Parent!.ToLocal(thing.Position);
        // it stays inside of the window
        Node.LocalPosition = new(Math.Clamp(place.X, Width / 2 - 320, 320 - Width / 2), place.Y + 108, 0);
        Node.LocalScale = Vector3.One;
    }

    public void Close()
    {
        shown = null;
        Node.LocalScale = default;
    }

    public static Node Build(out DayTip tip) =>
        new Node("Tip") { new Panel { Depth = 3, Deaf = true } }
            .With(Kit.Box("bubble", default, new(Width, 76)).With(Kit.Text(out var text, new(0, 2, 0), 26, TextStyle.Dark, Width - 30)))
            .With(tip = new(text));
}
