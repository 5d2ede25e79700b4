namespace Engine;

/// <summary>Brings scenes of the catalog into the world, several side by side, and takes them out again.</summary>
public sealed class Scenes(World world)
{
    const float Built = .1f;
    const float Ready = .9f;
    readonly List<SceneLoad> coming = [];
    readonly List<SceneLoad> here = [];

    /// <summary>
    /// Other threads build the scenes with all that they will show, so that the loading screen runs smoothly. Tests see nothing:
    /// there a scene is built within a frame, without its models.
    /// </summary>
    internal bool InBackground { get; set; }

    /// <summary>Names of the scenes that are awake, in order.</summary>
    public IReadOnlyList<string> Loaded => here.ConvertAll(static scene => scene.Name);

    /// <summary>Begins in a later frame; released scenes wake in the order of these calls.</summary>
    public SceneLoad Load(string name)
    {
        if (!world.Catalog.HasTemplate(name))
            throw new ArgumentException($"No scene '{name}'.");
        var load = new SceneLoad(name);
        coming.Add(load);
        return load;
    }

    /// <summary>Destroys a scene at the end of the frame.</summary>
    public void Unload(string name)
    {
        bool Named(SceneLoad scene) => scene.Name.Equals(name, StringComparison.OrdinalIgnoreCase);
        foreach (var scene in here.FindAll(Named))
            scene.Root.Destroy();
        here.RemoveAll(Named);
        coming.RemoveAll(Named);
    }

    /// <summary>Lets an object outlive its scene.</summary>
    public void Keep(Node node) => node.SetParent(world.Root);

    internal void Step()
    {
        if (coming.Find(static load => load.Building is null) is { } next)
            Begin(next);
        while (coming.Find(static load => load.Released) is { Building.IsCompleted: true } load)
        {
            coming.Remove(load);
            here.Add(load);
            load.Progress = 1;
            world.Add(load.Root);
        }
    }

    void Begin(SceneLoad load)
    {
        // on a thread of its own: the pool may be busy with sounds and faces
        if (InBackground)
            load.Building = Task.Factory.StartNew(
                () => world.Lend(() => Build(load)), CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);
        else
        {
            Build(load);
            load.Building = Task.CompletedTask;
        }
    }

    // What fails is left out, so that whoever waits for the scene goes on.
    void Build(SceneLoad load)
    {
        Try(load, () => load.Root = world.Catalog.Build(load.Name)!);
        var parts = InBackground ? load.Root.AllBelow<Component>(hidden: true) : [];
        for (var i = 0; i < parts.Count; i++)
        {
            load.Progress = float.Lerp(Built, Ready, (float)i / parts.Count);
            var part = parts[i];
            Try(load, () => part.Prepare(world.Catalog));
        }
        load.Progress = Ready;
    }

    void Try(SceneLoad load, Action build)
    {
        try
        {
            build();
        }
        catch (Exception e)
        {
            world.Post(() => world.Log.Error($"Scene {load.Name}: {e}"));
        }
    }
}
