namespace Laneway;

/// <summary>A bubble that explains what was tapped; another tap there takes it away.</summary>
/// <param name="above">So much higher than the thing it stands.</param>
public sealed class StepTip(Label text, float above) : Component
{
    const float Width = 390;
    Node? shown;

    protected override void TurnedOn() => Close();

    /// <param name="words">None when there is nothing to explain.</param>
    public void Tap(Node thing, string words)
    {
        if (shown == thing || words == "")
        {
            Close();
            return;
        }
        shown = thing;
        text.Text = words;
        var place = Node.Parent!.ToLocal(thing.Position);
        // it stays inside of the window
        Node.LocalPosition = new(Math.Clamp(place.X, Width / 2 - 320, 320 - Width / 2), place.Y + above, 0);
        Node.LocalScale = Vector3.One;
    }

    public void Close()
    {
        shown = null;
        Node.LocalScale = default;
    }

    public static Node Build(out StepTip tip, float above)
    {
        var bubble = Kit.Box("bubble", default, new(Width, 76)).With(Kit.Text(out var text, new(0, 2, 0), 26, TextStyle.Dark, Width - 30));
        var node = new Node("Tip") { new Panel { Depth = 3, Deaf = true }, bubble, (tip = new(text, above)) };
        // else it would count as the upper end of a list
        tip.Close();
        return node;
    }
}
