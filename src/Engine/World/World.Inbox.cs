namespace Engine;

/// <summary>Work that comes from elsewhere and waits for the next frame.</summary>
public sealed partial class World
{
    readonly Lock door = new();
    List<Action> inbox = [];
    List<Action> opened = [];
    Task drawing = Task.CompletedTask;

    /// <summary>From any thread: to be done at the start of the next frame.</summary>
    public void Post(Action action)
    {
        lock (door)
            inbox.Add(action);
    }

    /// <summary>Builds a model beside the game and hands it over in a later frame; none when there is no such model.</summary>
    public void LoadModel(string name, Action<Model?> done)
    {
        if (Scenes.InBackground)
            Task.Run(() => Catalog.Model(name)).ContinueWith(built => Post(() => done(built.Result)));
        else
            Post(() => done(Catalog.Model(name)));
    }

    /// <summary>Has a drawing made beside the game, one after the other, and tells in a later frame that it can be shown.</summary>
    public void LoadDrawing(string name, Action done)
    {
        if (Scenes.InBackground)
            drawing = drawing.ContinueWith(_ => Catalog.Drawing(name), TaskScheduler.Default)
                .ContinueWith(_ => Post(done), TaskScheduler.Default);
        else
            Post(done);
    }

    /// <summary>
    /// For work on another thread: builders may ask this world's catalog, work with files its folder and clock, and no more.
    /// </summary>
    internal void Lend(Action build)
    {
        // who waits for the work may end up doing it himself
        var own = current;
        current = this;
        build();
        current = own;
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
