namespace Engine;

/// <summary>Small values that outlive the game. Letter case of keys counts; what was never set is told by <see cref="Has"/>.</summary>
public static class Prefs
{
    static PrefStore Store => World.Current.Prefs;

    /// <summary>Why the last save has failed; null when it has not.</summary>
    public static Exception? SaveFault => Store.Fault;

    public static int Get(string key, int fallback) => Store.Values.Ints.GetValueOrDefault(key, fallback);

    public static float Get(string key, float fallback)
    {
        var values = Store.Values;
        return values.Floats.TryGetValue(key, out var number) ? number
            : values.Ints.TryGetValue(key, out var whole) ? whole
            : fallback;
    }

    public static string Get(string key, string fallback) => Store.Values.Texts.GetValueOrDefault(key, fallback);

    public static void Set(string key, int value) => Set(Store.Values.Ints, key, value);

    public static void Set(string key, float value) => Set(Store.Values.Floats, key, value);

    public static void Set(string key, string value) => Set(Store.Values.Texts, key, value);

    static void Set<T>(Dictionary<string, T> values, string key, T value)
    {
        if (values.TryGetValue(key, out var old) && EqualityComparer<T>.Default.Equals(old, value))
            return;
        Delete(key);
        values[key] = value;
    }

    /// <summary>Does not wait for the next second.</summary>
    public static void Save() => Store.Save();

    /// <summary>They are never saved without something else, nor is the game closed before that has had a chance.</summary>
    /// <param name="isUnsaved">While this is true, they wait.</param>
    public static void BelongTo(Func<bool> isUnsaved, Action save) => Store.BelongTo(isUnsaved, save);

    /// <summary>The number of the save that they belong to.</summary>
    public static int Owner { get => Store.Values.Owner; set => Store.Values.Owner = value; }

    /// <summary>All of them, for a file that is saved in one with what they belong to.</summary>
    public static byte[] Pack() => Store.Pack();

    /// <summary>
    /// Takes what was packed once, unless there is something newer that belongs to the same save, or to one before it: to be called before
    /// anybody reads one.
    /// </summary>
    /// <param name="owner">The number of the save in which it lay.</param>
    public static void Unpack(byte[] packed, int owner) => Store.Unpack(packed, owner);

    /// <summary>Forgets all but those whose keys begin with one of these.</summary>
    public static void KeepOnly(string[] keys) => Store.KeepOnly(keys);

    public static bool Has(string key)
    {
        var values = Store.Values;
        return values.Ints.ContainsKey(key) || values.Floats.ContainsKey(key) || values.Texts.ContainsKey(key);
    }

    public static void Delete(string key)
    {
        var values = Store.Values;
        values.Ints.Remove(key);
        values.Floats.Remove(key);
        values.Texts.Remove(key);
        Store.Change();
    }
}
