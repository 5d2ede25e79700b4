namespace Laneway;

/// <summary>
/// Lets something that explains come and go: the next press anywhere takes it away, one on what it explains too, and so does the end of its
/// page.
/// </summary>
public sealed class Bubble() : Tweener(.16f)
{
    /// <summary>What it explains; none while it is away.</summary>
    Node? subject;

    /// <summary>What it explained when the last press began: the end of that press does not bring it back.</summary>
    Node? dismissed;

    protected override void Show(float share) => Node.LocalScale = new(share);

    /// <param name="thing">What it explains, if that is not always the same.</param>
    /// <returns>False when this very press has taken it away.</returns>
    public bool Open(Node? thing = null)
    {
        thing ??= Node;
        if (thing == dismissed)
            return false;
        subject = thing;
        Reset();
        Forward();
        return true;
    }

    public void Close()
    {
        subject = null;
        Reverse();
    }

    protected override void Step()
    {
        if (!World.Pointer.WentDown && !Keys.Any)
            return;
        dismissed = subject;
        if (subject is not null)
            Close();
    }

    protected override void TurnedOff()
    {
        subject = null;
        dismissed = null;
        Reset();
    }

    /// <param name="content">Stands on its ground.</param>
    public static Node Build(
        out Bubble bubble, out Sprite ground, string name, Vector3 at, Vector2 size, params ReadOnlySpan<Node> content)
    {
        bubble = new();
        var node = new Node(name, at) { new Panel { Depth = 4 }, bubble, Kit.Box(out ground, "bubble", default, size) }.With(content);
        // it is away from the beginning: a list would count it as its upper end
        node.LocalScale = default;
        return node;
    }
}
