/*
 * Lets one list of calls serve both saving and loading, so the two directions can't drift apart in
 * key or type. Each call names a key and passes a field by reference; the flag given at
 * construction decides whether the field goes into the shared dictionary as text or is replaced by
 * what is read from there. Simple types go straight to the matching save or load helper,
 * dictionaries pass through Text with a pair of converters, and scores travel as an int array.
 */
namespace Laneway;

public sealed partial class PlayerInfo
{
    /// <summary>Writes fields into texts, or texts into fields.</summary>
    sealed class Values(Dictionary<Key, string> texts, bool writing)
    {
        public bool Writing => writing;

        public void Int(Key key, ref int value, int fallback = 0)
        {
            if (writing)
                SaveInt(texts, key, value);
            else
                value = LoadInt(texts, key, fallback);
        }

        public void Bool(Key key, ref bool value, bool fallback = false)
        {
            if (writing)
                SaveBool(texts, key, value);
            else
                value = LoadBool(texts, key, fallback);
        }

        public void Date(Key key, ref DateTime value, DateTime fallback)
        {
            if (writing)
                SaveDateTime(texts, key, value);
            else
                value = LoadDateTime(texts, key, fallback);
        }

        /// <summary>
        /// The length counts only in loading, where it sizes the array of zeros handed over as the
        /// fallback; in writing the array goes out at whatever length it has.
        /// </summary>
        public void Ints(Key key, ref int[] value, int length)
        {
            if (writing)
                SaveIntArray(texts, key, value);
            else
                value = LoadIntArray(texts, key, new int[length])!;
        }

        public void Bools(Key key, ref bool[] value, bool[] fallback)
        {
            if (writing)
                SaveBoolArray(texts, key, value);
            else
                value = LoadBoolArray(texts, key, fallback);
        }

        public void Name<T>(Key key, ref T value, T fallback)
            where T : struct, Enum
        {
            if (writing)
                SaveEnum(texts, key, value);
            else
                value = LoadEnum(texts, key, fallback);
        }

        /// <summary>
        /// The two converters must undo each other, since one writes what the other reads at the
        /// next load. In loading, fromText also receives the fallback text when that is what
        /// LoadString returns.
        /// </summary>
        public void Text<T>(Key key, ref T value, Func<T, string> toText, Func<string, T> fromText)
        {
            if (writing)
                SaveString(texts, key, toText(value));
            else
                value = fromText(LoadString(texts, key, ""));
        }

        /// <summary>
        /// The overload is picked by the value type of the dictionary, so changing a field's type
        /// also changes its stored format.
        /// </summary>
        public void Map<T>(Key key, ref Dictionary<T, bool> value)
            where T : struct, Enum =>
            Text(key, ref value, Globals.convertEnumBoolDictionaryToString, Globals.convertStringToEnumBoolDictionary<T>);

        public void Map<T>(Key key, ref Dictionary<T, int> value)
            where T : struct, Enum =>
            Text(key, ref value, Globals.convertEnumIntDictionaryToString, Globals.convertStringToEnumIntDictionary<T>);

        public void Map<T>(Key key, ref Dictionary<T, string> value)
            where T : struct, Enum =>
            Text(key, ref value, Globals.convertEnumStingDictionaryToString, Globals.convertStringToEnumStringDictionary<T>);

        public void Map<T>(Key key, ref Dictionary<T, int[]> value)
            where T : struct, Enum =>
            Text(key, ref value, Globals.convertEnumIntArrayDictionaryToString, Globals.convertStringToEnumIntArrayDictionary<T>);

        public void Map(Key key, ref Dictionary<string, int> value) =>
            Text(key, ref value, Globals.convertStringIntDictionaryToString, Globals.convertStringToStringIntDictionary);

        /// <summary>Only the whole part of scores is kept.</summary>
        public void Scores(Key key, ref List<float> value)
        {
            // The cast cuts toward zero: 1234.9 is stored as 1234 and comes back as 1234. This
            // line runs in loading too, where its result is only replaced, so the list must not be
            // null even then.
            int[] whole = [.. value.Select(static score => (int)score)];
            Ints(key, ref whole, 0);
            // Writing leaves the list in memory with its fractions; loading puts a new list in its
            // place.
            if (!writing)
                value = [.. whole.Select(static score => (float)score)];
        }
    }
}
