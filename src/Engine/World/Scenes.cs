namespace Engine;

/// <summary>Brings scenes of the catalog into the world, several side by side, and takes them out again.</summary>
public sealed class Scenes(World world)
{
    const float Built = .1f;
    const float Ready = .9f;
    readonly List<SceneLoad> coming = [];
    readonly List<SceneLoad> here = [];

    /// <summary>Builds what a scene shows before it wakes, on other threads. Tests see nothing and do without.</summary>
    internal bool Prepares { get; set; }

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
            scene.Root!.Destroy();
        here.RemoveAll(Named);
        coming.RemoveAll(Named);
    }

    /// <summary>Lets an object outlive its scene.</summary>
    public void Keep(Node node) => node.SetParent(world.Root);

    internal void Step()
    {
        if (coming.Find(static load => load.Root is null) is { } next)
            Build(next);
        while (coming.Find(static load => load.Released) is { Root: { } root, Prepared.IsCompleted: true } load)
        {
            coming.Remove(load);
            here.Add(load);
            load.Progress = 1;
            world.Add(root);
        }
    }

    // A scene that fails is empty, so that whoever waits for it goes on.
    void Build(SceneLoad load)
    {
        try
        {
            load.Root = world.Catalog.Build(load.Name);
        }
        catch (Exception e)
        {
            load.Root = new(load.Name);
            world.Log.Error($"Scene {load.Name}: {e}");
        }
        load.Progress = Prepares ? Built : Ready;
        if (Prepares)
            load.Prepared = Task.Run(() => Prepare(load));
    }

    void Prepare(SceneLoad load)
    {
        var parts = load.Root!.AllBelow<Component>(hidden: true);
        for (var i = 0; i < parts.Count; i++)
        {
            load.Progress = float.Lerp(Built, Ready, (float)i / parts.Count);
            try
            {
                parts[i].Prepare(world.Catalog);
            }
            catch (Exception e)
            {
                world.Post(() => world.Log.Error($"Scene {load.Name}: {e}"));
            }
        }
        load.Progress = Ready;
    }
}
