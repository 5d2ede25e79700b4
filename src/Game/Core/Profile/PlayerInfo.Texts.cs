/*
 * Writes single values of the profile into a dictionary of texts and reads them back. Each Load
 * method mirrors a Save method, so the two must change together. Numbers and dates use the
 * invariant culture, so that a profile reads the same on a device set to another language. The
 * Load methods fall back to the default instead of throwing.
 */
using System.Globalization;

namespace Laneway;

/// <summary>Each value as a text. One that is missing or makes no sense gives its default, and the rest is kept.</summary>
public sealed partial class PlayerInfo
{
    /// <summary>
    /// Whole seconds only: fractions are lost on saving.
    /// </summary>
    const string DateForm = "MM/dd/yyyy HH:mm:ss";
    static readonly CultureInfo invariant = CultureInfo.InvariantCulture;

    delegate bool TryParse<T>(string text, out T value);

    static void SaveInt(Dictionary<Key, string> dict, Key key, int value) => dict[key] = value.ToString(invariant);

    static void SaveBool(Dictionary<Key, string> dict, Key key, bool value) => dict[key] = value.ToString();

    static void SaveDateTime(Dictionary<Key, string> dict, Key key, DateTime value) => dict[key] = value.ToString(DateForm, invariant);

    static void SaveString(Dictionary<Key, string> dict, Key key, string value) => dict[key] = value;

    /// <summary>
    /// Null and an empty array both become an empty text, which LoadArray answers with the default.
    /// </summary>
    static void SaveIntArray(Dictionary<Key, string> dict, Key key, int[]? value) =>
        dict[key] = string.Join(',', Globals.convertAllIntToString(value ?? []));

    static void SaveBoolArray(Dictionary<Key, string> dict, Key key, bool[] value) =>
        dict[key] = string.Join(',', Globals.convertAllBoolToString(value));

    /// <summary>
    /// Saved by name, so members may be reordered, but a renamed one loads as the default.
    /// </summary>
    static void SaveEnum<T>(Dictionary<Key, string> dict, Key key, T value)
        where T : struct, Enum => dict[key] = value.ToString();

    static int LoadInt(Dictionary<Key, string> dict, Key key, int defaultValue) =>
        TryInt(LoadString(dict, key, ""), out var value) ? value : defaultValue;

    static bool LoadBool(Dictionary<Key, string> dict, Key key, bool defaultValue) =>
        bool.TryParse(LoadString(dict, key, ""), out var value) ? value : defaultValue;

    static DateTime LoadDateTime(Dictionary<Key, string> dict, Key key, DateTime defaultValue) =>
        Utils.StringToDateTime(LoadString(dict, key, ""), defaultValue);

    static string LoadString(Dictionary<Key, string> dict, Key key, string defaultValue) => dict.GetValueOrDefault(key, defaultValue);

    static int[]? LoadIntArray(Dictionary<Key, string> dict, Key key, int[]? defaultValue) => LoadArray(dict, key, defaultValue, TryInt);

    static bool[] LoadBoolArray(Dictionary<Key, string> dict, Key key, bool[] defaultValue) =>
        LoadArray(dict, key, defaultValue, bool.TryParse)!;

    /// <summary>
    /// TryParse also accepts any number, such as 99, so IsDefined has to turn away values the enum
    /// does not have.
    /// </summary>
    static T LoadEnum<T>(Dictionary<Key, string> dict, Key key, T defaultValue)
        where T : struct, Enum =>
        Enum.TryParse<T>(LoadString(dict, key, ""), out var value) && Enum.IsDefined(value) ? value : defaultValue;

    static bool TryInt(string text, out int value) => int.TryParse(text, NumberStyles.Integer, invariant, out value);

    // Filled up with the default where the list is shorter, as after an update; what is longer is kept.
    static T[]? LoadArray<T>(Dictionary<Key, string> dict, Key key, T[]? defaultValue, TryParse<T> tryParse)
    {
        // The default itself is returned here, not a copy; a caller that changes the array changes
        // the default too.
        if (LoadString(dict, key, "") is not { Length: > 0 } text)
            return defaultValue;
        var pieces = text.Split(',');
        var result = new T[Math.Max(pieces.Length, defaultValue?.Length ?? 0)];
        defaultValue?.CopyTo(result, 0);
        // A piece that cannot be read keeps the default at its place: 5,x with the default 1,2,3
        // gives 5,2,3. Beyond the default's length it stays 0 or false.
        for (var i = 0; i < pieces.Length; i++)
            if (tryParse(pieces[i], out var value))
                result[i] = value;
        return result;
    }
}
