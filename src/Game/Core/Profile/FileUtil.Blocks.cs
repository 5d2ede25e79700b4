/*
 * Stores each key by its member's name, so a payload can still be read after the members are
 * renumbered. The typed methods only choose how a value is written or read and how strictly names
 * are compared; the private Write and Read hold the layout and must change together. A block does
 * not tell the type of its values, so blocks must be read in the order and with the types in which
 * they were written.
 */
namespace Laneway;

/// <summary>Blocks of a payload: a count, then so many names of an enumeration, each with its value.</summary>
public static partial class FileUtil
{
    public static void WriteEnumStringDictionary<TKey>(BinaryWriter writer, Dictionary<TKey, string> dict)
        where TKey : struct, Enum => Write(writer, dict, static (writer, value) => writer.Write(value));

    public static void WriteEnumIntDictionary<TKey>(BinaryWriter writer, Dictionary<TKey, int> dict)
        where TKey : struct, Enum => Write(writer, dict, static (writer, value) => writer.Write(value));

    /// <summary>Names that are unknown, or differ in letter case, are left out.</summary>
    public static Dictionary<TKey, string> ReadEnumStringDictionary<TKey>(BinaryReader reader)
        where TKey : struct, Enum => Read<TKey, string>(reader, static reader => reader.ReadString(), ignoreCase: false);

    /// <summary>Names that are unknown are left out.</summary>
    public static Dictionary<TKey, int> ReadEnumIntDictionary<TKey>(BinaryReader reader)
        where TKey : struct, Enum => Read<TKey, int>(reader, static reader => reader.ReadInt32(), ignoreCase: true);

    static void Write<TKey, TValue>(BinaryWriter writer, Dictionary<TKey, TValue> dict, Action<BinaryWriter, TValue> writeValue)
        where TKey : struct, Enum
    {
        writer.Write(dict.Count);
        foreach (var (key, value) in dict)
        {
            writer.Write(NameOf(key));
            writeValue(writer, value);
        }
    }

    static Dictionary<TKey, TValue> Read<TKey, TValue>(BinaryReader reader, Func<BinaryReader, TValue> readValue, bool ignoreCase)
        where TKey : struct, Enum
    {
        var result = new Dictionary<TKey, TValue>();
        // Names and values come in the same order, so an index found in one fits the other.
        var names = Enum.GetNames<TKey>();
        var members = Enum.GetValues<TKey>();
        var comparison = ignoreCase ? StringComparison.OrdinalIgnoreCase : StringComparison.Ordinal;
        // A count of 0 or less gives an empty dictionary; a stream that ends too early throws.
        for (var left = reader.ReadInt32(); left > 0; left--)
        {
            var name = reader.ReadString();
            // Read even when the name is unknown, or the next name would start in the middle of
            // this value.
            var value = readValue(reader);
            if (Array.FindIndex(names, member => member.Equals(name, comparison)) is >= 0 and var index)
                result[members[index]] = value;
        }
        return result;
    }

    /// <summary>
    /// A number that no member bears throws, since Read could not find it again by name.
    /// </summary>
    static string NameOf<TKey>(TKey key)
        where TKey : struct, Enum => Enum.GetName(key) ?? throw new ArgumentException("Key is not enum constant");
}
