namespace Engine;

/// <summary>Keeps the preferences of a world and saves them. Two files take turns: if the newest is damaged, one is left.</summary>
sealed class PrefStore(World world)
{
    const double Pause = 1;
    PrefValues? values;
    Task writing = Task.CompletedTask;
    double savedAt;

    public bool Changed;

    public PrefValues Values => values ??= Load();

    PrefValues Load()
    {
        PrefValues? newest = null;
        for (var i = 0; i < 2; i++)
        {
            if (world.Folder.Read(NameOf(i)) is not { } bytes)
                continue;
            if (PrefValues.From(bytes) is not { } found)
                world.Log.Warn($"{NameOf(i)} is damaged and left out.");
            else if (newest is null || found.Save > newest.Save)
                newest = found;
        }
        return newest ?? new([], [], []);
    }

    /// <summary>Once a frame; on disk another thread does the work.</summary>
    public void Step()
    {
        if (!Changed || !writing.IsCompleted || world.Clock.RealNow < savedAt + Pause)
            return;
        if (world.Folder is DiskFolder)
            writing = SaveLater();
        else
            Save();
    }

    Task SaveLater()
    {
        var (name, bytes) = Next();
        return Task.Run(() => Write(name, bytes));
    }

    /// <summary>Comes back when all is on disk.</summary>
    public void Save()
    {
        writing.Wait();
        if (!Changed)
            return;
        var (name, bytes) = Next();
        Write(name, bytes);
    }

    (string Name, byte[] Bytes) Next()
    {
        (Changed, savedAt) = (false, world.Clock.RealNow);
        Values.Save++;
        return (NameOf(Values.Save % 2), Values.ToBytes());
    }

    void Write(string name, byte[] bytes)
    {
        try
        {
            world.Folder.Write(name, bytes);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            world.Post(() =>
            {
                Changed = true;
                world.Log.Error($"Preferences not saved: {e.Message}");
            });
        }
    }

    static string NameOf(int turn) => $"preferences.{turn}";
}
