namespace Engine;

/// <summary>Work that comes from elsewhere and waits for the next frame.</summary>
public sealed partial class World
{
    readonly Lock door = new();
    List<Action> inbox = [];
    List<Action> opened = [];

    /// <summary>From any thread: to be done at the start of the next frame.</summary>
    public void Post(Action action)
    {
        lock (door)
            inbox.Add(action);
    }

    /// <summary>Builders on another thread may ask this world's catalog, and nothing else of it.</summary>
    internal void Lend(Action build)
    {
        current = this;
        build();
        current = null;
    }

    // what is posted meanwhile waits again
    void OpenInbox()
    {
        lock (door)
            (inbox, opened) = (opened, inbox);
        foreach (var action in opened)
            action.Raise();
        opened.Clear();
    }
}
