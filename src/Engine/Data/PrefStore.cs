namespace Engine;

/// <summary>Keeps the preferences of a world and saves them. Two files take turns: if the newest is damaged, one is left.</summary>
sealed class PrefStore(World world)
{
    const double Pause = 1;
    const string Trouble = "Preferences not saved: ";
    PrefValues? values;
    byte[]? packed;
    bool writing;
    double savedAt;
    Func<bool> waits = static () => false;
    Action saveOwner = static () => { };

    /// <summary>Something is not on its way to disk yet.</summary>
    public bool Changed { get; private set; }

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

    public void Change()
    {
        Changed = true;
        packed = null;
    }

    /// <summary>All values as the next save writes them.</summary>
    public byte[] Pack()
    {
        if (packed is null && Changed)
            Values.Save++;
        return packed ??= Values.ToBytes();
    }

    /// <summary>See <see cref="Engine.Prefs.Unpack"/>.</summary>
    public void Unpack(byte[] bytes, int owner)
    {
        if (PrefValues.From(bytes) is not { } found || found.Save <= Values.Save && Values.Owner <= owner)
            return;
        // newer than the files whose place it takes
        found.Save = Math.Max(found.Save, Values.Save);
        values = found;
        Change();
    }

    /// <summary>See <see cref="Engine.Prefs.KeepOnly"/>.</summary>
    public void KeepOnly(string[] keys)
    {
        Keep(Values.Ints);
        Keep(Values.Floats);
        Keep(Values.Texts);
        Change();

        void Keep<T>(Dictionary<string, T> values)
        {
            foreach (var key in values.Keys)
                if (!Array.Exists(keys, start => key.StartsWith(start, StringComparison.Ordinal)))
                    values.Remove(key);
        }
    }

    /// <summary>Once a frame.</summary>
    public void Step()
    {
        if (Changed && !writing && world.Clock.RealNow >= savedAt + Pause)
            Save();
    }

    /// <summary>See <see cref="Engine.Prefs.BelongTo"/>.</summary>
    public void BelongTo(Func<bool> isUnsaved, Action save)
    {
        waits = isUnsaved;
        saveOwner = save;
    }

    /// <summary>Saves first what they wait for.</summary>
    public void SaveOwner()
    {
        if (waits())
            saveOwner.Raise();
    }

    public void Save()
    {
        if (Changed && !waits())
            Write();
    }

    void Write()
    {
        var bytes = Pack();
        var name = NameOf(Values.Save % 2);
        Changed = false;
        writing = true;
        savedAt = world.Clock.RealNow;
        world.DiskWork.Add(() => world.Folder.Write(name, bytes), Written);
    }

    void Written(Exception? fault)
    {
        writing = false;
        Fault = fault;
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
