namespace Laneway;

/// <summary>Brings one scene, or takes it away, and tells when that is done.</summary>
public static class TrackSceneManager
{
    /// <param name="update">Called in each frame until then.</param>
    public static Steps LoadSceneAsync(string name, Action? update = null, Action? finish = null)
    {
        var load = World.Current.Scenes.Load(name);
        load.Release();
        return Follow(() => load.Done, update, finish);
    }

    /// <param name="update">Called in each frame until then.</param>
    public static Steps UnloadSceneAsync(string name, Action? update = null, Action? finish = null)
    {
        var scenes = World.Current.Scenes;
        scenes.Unload(name);
        return Follow(() => !scenes.Loaded.Contains(name), update, finish);
    }

    static Steps Follow(Func<bool> isDone, Action? update, Action? finish)
    {
        while (!isDone())
        {
            update?.Invoke();
            yield return Wait.Frame;
        }
        finish?.Invoke();
    }
}
