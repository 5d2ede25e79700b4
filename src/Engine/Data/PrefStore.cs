namespace Engine;

/// <summary>Keeps the preferences of a world and saves them. Two files take turns: if the newest is damaged, one is left.</summary>
sealed class PrefStore(World world)
{
    const double Pause = 1;
    const string Trouble = "Preferences not saved: ";
    PrefValues? values;
    bool writing;
    double savedAt;

    public bool Changed;

    /// <summary>Why the last save has failed; null when it has not.</summary>
    public Exception? Fault { get; private set; }

    public PrefValues Values => values ??= Load();

    PrefValues Load()
    {
        PrefValues? newest = null;
        for (var i = 0; i < 2; i++)
        {
            if (Files.Read(NameOf(i)) is not { } bytes)
                continue;
            if (PrefValues.From(bytes) is not { } found)
                world.Log.Warn($"{NameOf(i)} is damaged and left out.");
            else if (newest is null || found.Save > newest.Save)
                newest = found;
        }
        return newest ?? new([], [], []);
    }

    /// <summary>Once a frame.</summary>
    public void Step()
    {
        if (Changed && !writing && world.Clock.RealNow >= savedAt + Pause)
            Save();
    }

    public void Save()
    {
        if (!Changed)
            return;
        (Changed, writing, savedAt) = (false, true, world.Clock.RealNow);
        Values.Save++;
        var (name, bytes) = (NameOf(Values.Save % 2), Values.ToBytes());
        world.DiskWork.Add(() => world.Folder.Write(name, bytes), Written);
    }

    void Written(Exception? fault)
    {
        (writing, Fault) = (false, fault);
        if (fault is null)
        {
            world.Log.Forget(Trouble);
            return;
        }
        Changed = true;
        world.Log.Error(Trouble + fault.Message);
    }

    static string NameOf(int turn) => $"preferences.{turn}";
}
