/*
 * Turns dictionaries into flat texts and back. The plain maps share one form,
 * "key,value,key,value", written by Join and read by Split, and each public method only chooses
 * how keys and values are converted. Maps to integer arrays have a form of their own with ';', '-'
 * and ','. Nothing is escaped, so keys and values must not contain the separators. Reading drops
 * pairs whose key or value cannot be read instead of failing.
 */
using System.Text;

namespace Laneway;

public static partial class Globals
{
    /// <summary>
    /// Func has no out parameters; this shape lets methods such as TryRead and bool.TryParse be
    /// handed to Split as they are.
    /// </summary>
    delegate bool Reader<T>(string text, out T value);

    public static string convertStringStringDictionaryToString(IReadOnlyDictionary<string, string> map) => Join(map, static value => value);

    public static string convertStringIntDictionaryToString(IReadOnlyDictionary<string, int> map) => Join(map, Write);

    public static string convertEnumBoolDictionaryToString<T>(IReadOnlyDictionary<T, bool> map)
        where T : struct, Enum => Join(map, static value => value.ToString());

    public static string convertEnumIntDictionaryToString<T>(IReadOnlyDictionary<T, int> map)
        where T : struct, Enum => Join(map, Write);

    public static string convertEnumStingDictionaryToString<T>(IReadOnlyDictionary<T, string> map)
        where T : struct, Enum => Join(map, static value => value);

    public static Dictionary<string, string> convertStringToStringStringDictionary(string text) => Split<string, string>(text, Same, Same);

    public static Dictionary<string, int> convertStringToStringIntDictionary(string text) => Split<string, int>(text, Same, TryRead);

    public static Dictionary<T, bool> convertStringToEnumBoolDictionary<T>(string text)
        where T : struct, Enum => Split<T, bool>(text, TryName, bool.TryParse);

    public static Dictionary<T, int> convertStringToEnumIntDictionary<T>(string text)
        where T : struct, Enum => Split<T, int>(text, TryName, TryReadOrSay);

    public static Dictionary<T, string> convertStringToEnumStringDictionary<T>(string text)
        where T : struct, Enum => Split<T, string>(text, TryName, Same);

    /// <summary>Name-1,2;Other-3. No list may be empty, no number below 0: the text has no form for them.</summary>
    public static string convertEnumIntArrayDictionaryToString<T>(IReadOnlyDictionary<T, int[]> map)
        where T : struct, Enum =>
        string.Join(
            ';',
            map.Select(static pair =>
                pair.Value.Length > 0
                    ? $"{Enum.GetName(pair.Key)}-{string.Join(',', convertAllIntToString(pair.Value))}"
                    : throw new ArgumentException($"{pair.Key} has no numbers.", nameof(map))));

    public static Dictionary<T, int[]> convertStringToEnumIntArrayDictionary<T>(string text)
        where T : struct, Enum
    {
        var map = new Dictionary<T, int[]>();
        // "A-1,x;B" gives A the numbers 1 and 0: an unreadable number becomes 0 so that later ones
        // keep their positions, while B has no '-' and is skipped. "A-" would read as a single 0,
        // which is why the writer refuses empty arrays.
        foreach (var piece in text.Split(';'))
            if (piece.Split('-') is [var name, var numbers] && TryName<T>(name, out var key))
                map[key] = Array.ConvertAll(numbers.Split(','), static number => TryRead(number, out var value) ? value : 0);
        return map;
    }

    static string Join<TKey, TValue>(IReadOnlyDictionary<TKey, TValue> map, Func<TValue, string> write)
    {
        var text = new StringBuilder();
        // GetName yields null for an enum value without a name, so the key is written empty and
        // TryName rejects it on reading.
        foreach (var (key, value) in map)
            text.Append(key is Enum member ? Enum.GetName(member.GetType(), member) : key).Append(',').Append(write(value)).Append(',');
        // Cuts the trailing comma; Max covers an empty map, where the length would be -1.
        return text.ToString(0, Math.Max(0, text.Length - 1));
    }

    static Dictionary<TKey, TValue> Split<TKey, TValue>(string text, Reader<TKey> readKey, Reader<TValue> readValue)
        where TKey : notnull
    {
        var pieces = text.Split(',');
        var map = new Dictionary<TKey, TValue>(pieces.Length / 2);
        // Steps over whole pairs: "a,1,b" gives a=1 and ignores the lone b, and an empty text is
        // one piece and so no pair. A repeated key keeps its last value.
        for (var i = 0; i + 1 < pieces.Length; i += 2)
            if (readKey(pieces[i], out var key) && readValue(pieces[i + 1], out var value))
                map[key] = value;
        return map;
    }

    static bool Same(string text, out string value)
    {
        value = text;
        return true;
    }

    /// <summary>The exact name of a member, never its number.</summary>
    static bool TryName<T>(string name, out T value)
        where T : struct, Enum => Enum.TryParse(name, out value) && Enum.GetName(value) == name;

    /// <summary>
    /// Split calls this only once the key has been read, so a pair with an unknown name is dropped
    /// without a log entry.
    /// </summary>
    static bool TryReadOrSay(string text, out int value)
    {
        if (TryRead(text, out value))
            return true;
        World.Current.Log.Error("Source string could not parse int");
        return false;
    }
}
