namespace Tests;

/// <summary>Does what a test tells it to.</summary>
sealed class Doer : Component
{
    public Action<Node>? woke;
    public Action? stepped;
    public Action? destroyed;

    protected override void Wake() => woke?.Invoke(Node);

    protected override void Step() => stepped?.Invoke();

    protected override void Destroyed() => destroyed?.Invoke();
}
