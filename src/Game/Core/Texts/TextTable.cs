/*
 * Turns the bytes of a language file into an array with each text at the number of its key.
 * FromPairs and FromRows read the two formats and look keys up through Find, which rests on
 * TryFind; Strings also calls TryFind for single names. An unknown key throws
 * InvalidDataException, which Strings.Read logs and turns into null.
 */
using System.Globalization;
using System.Text;

namespace Laneway;

/// <summary>Reads the texts of one language: one for each key, at the number of the key.</summary>
static class TextTable
{
    /// <summary>
    /// Must stand above numbers: static fields are set in written order, and Count reads this one.
    /// </summary>
    static readonly string[] names = Enum.GetNames<LanguageKey>();
    static readonly Dictionary<string, int> numbers = Count();

    /// <summary>By name, letter case ignored, or by number.</summary>
    public static bool TryFind(string name, out LanguageKey key)
    {
        // NumberStyles.None refuses signs and spaces, so "-1" fails and a parsed number needs only
        // the upper check.
        var found =
            numbers.TryGetValue(name, out var number)
            || (int.TryParse(name, NumberStyles.None, CultureInfo.InvariantCulture, out number) && number < names.Length);
        key = (LanguageKey)number;
        return found;
    }

    /// <summary>From entries "[KEY] text", one for every key.</summary>
    public static string?[] FromPairs(byte[] file)
    {
        var text = Encoding.UTF8.GetString(file);
        var values = new string?[names.Length];
        var at = StringUtility.GetNextKeyValuePair(text, 0, out var name, out var value);
        while (at >= 0)
        {
            // A key that comes twice keeps its last text. The backslash only kept the bracket from
            // opening a new entry, so it goes.
            values[Find(name!)] = value!.Replace("\\[", "[");
            at = StringUtility.GetNextKeyValuePair(text, at, out name, out value);
        }
        if (!string.IsNullOrEmpty(values[(int)LanguageKey.NULL]))
            throw new InvalidDataException("Strings.Load: String set for NULL");
        for (var key = 1; key < names.Length; key++)
            if (string.IsNullOrEmpty(values[key]))
                throw new InvalidDataException("Strings.Load: String not set for " + names[key]);
        return values;
    }

    /// <summary>From rows "KEY,text"; keys may be left out, but letter case counts.</summary>
    public static string?[] FromRows(byte[] file)
    {
        var values = new string?[names.Length];
        var rows = new CSVReader(file);
        while (rows.ReadLine() is [var key, .. var rest])
            if (key != "")
            {
                var number = Find(key);
                // A key given as a number, such as "12", has no spelling to compare.
                if (char.IsLetter(key[0]) && key != names[number])
                    throw Unknown(key);
                // A row without a second cell gives null.
                values[number] = rest is [var text, ..] ? text : null;
            }
        return values;
    }

    static Dictionary<string, int> Count()
    {
        Dictionary<string, int> result = new(names.Length, StringComparer.OrdinalIgnoreCase);
        foreach (var name in names)
            result.Add(name, result.Count);
        return result;
    }

    static int Find(string name) => TryFind(name, out var key) ? (int)key : throw Unknown(name);

    static InvalidDataException Unknown(string name) => new($"Strings.Load: There is no key {name}");
}
