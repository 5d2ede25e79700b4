namespace Engine;

/// <summary>A scene on its way into the world.</summary>
public sealed class SceneLoad
{
    internal SceneLoad(string name)
    {
        Name = name;
        Root = new(name);
    }

    internal Node Root;
    internal Task? Building;
    internal bool Released;

    public string Name { get; }

    /// <summary>Climbs to 0.9, where it waits for <see cref="Release"/>; 1 once the scene is awake.</summary>
    public float Progress { get; internal set; }
    public bool Done => Progress >= 1;

    /// <summary>Lets the scene wake as soon as it is ready.</summary>
    public void Release() => Released = true;
}
