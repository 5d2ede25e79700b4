namespace Laneway;

/// <summary>The player: all that outlives the game, and a few marks that screens share while it runs.</summary>
public sealed partial class PlayerInfo : IService
{
    const float SavePause = 1;
    const float PauseInRun = 60;
    const float FirstSave = 3;
    bool _dirty;
    bool _immediatelySave;
    double _lastImmediatelySaveTime;

    public PlayerInfo()
    {
        Load();
        Prefs.BelongTo(() => IsUnsaved, SaveIfDirty);
        // code that runs for the first time is slow: made ready aside, it does not stop the game at the first save
        Files.Later(() => ToPayload(""), static _ => { });
    }

    static Clock Clock => World.Current.Clock;

    /// <summary>Also while it is on its way to disk, which may refuse it.</summary>
    bool IsUnsaved => _immediatelySave || _dirty || _saving > 0;

    /// <summary>
    /// Once a frame: saves what has changed at most once a second, and not in the bustle of the start. In a run always once a minute; one
    /// that the disk has refused is made up for as soon as it can be.
    /// </summary>
    public void CheckSave(bool isInRun = false)
    {
        var isSteady = isInRun && SaveFault is null;
        // the game's time stands still in a pause, in which much can be bought
        if (Clock.RealNow <= _lastImmediatelySaveTime + (isSteady ? PauseInRun : SavePause))
            return;
        _lastImmediatelySaveTime = Clock.RealNow;
        if (Clock.RealNow > FirstSave && _saving == 0 && (isSteady || _immediatelySave || _dirty))
            SaveIfDirty();
    }

    /// <summary>Saves now what has changed.</summary>
    public void SaveIfDirty()
    {
        Owed.Note();
        if (IsUnsaved || stats.dirty)
            Save();
        else
            Prefs.Save();
    }

    /// <summary>Asks for a save at the next occasion.</summary>
    public void SaveIfImmediatelyDirty() => _immediatelySave = true;

    public static void LogError(string msg, object? context = null) =>
        World.Current.Log.Error(context is null ? msg : $"{context}: {msg}");

    /// <summary>For setters: true when the value is another than before.</summary>
    bool Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return false;
        Keep(ref field, value);
        return true;
    }

    void Keep<T>(ref T field, T value)
    {
        field = value;
        _dirty = true;
    }
}
