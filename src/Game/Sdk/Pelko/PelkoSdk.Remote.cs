/*
 * Asks the platform for values kept outside the game, and has a default ready for each question.
 * The single getters go through Ask, whose first argument is both the fallback and the type that
 * is expected. getAdConfigJson builds on GetRemoteConfigString: it parses that text as a JSON
 * record and picks numbers out of it by name.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>Values that the makers of the game can change without a new version.</summary>
public sealed partial class PelkoSdk
{
    public int GetRemoteConfigInt(string key) => _class.Ask(0, "getRemoteConfigInt", key);

    /// <summary>
    /// The 0L makes this a question for a long: an answer that arrives boxed as an int does not
    /// match and gives 0.
    /// </summary>
    public long GetRemoteConfigLong(string key) => _class.Ask(0L, "getRemoteConfigLong", key);

    public double GetRemoteConfigDouble(string key) => _class.Ask(0d, "getRemoteConfigDouble", key);

    public bool GetRemoteConfigBoolean(string key) => _class.Ask(false, "getRemoteConfigBoolean", key);

    public string GetRemoteConfigString(string key) => _class.Ask("", "getRemoteConfigString", key);

    /// <summary>The numbers under these names of a record; all defaults when one of them cannot be read.</summary>
    public int[] getAdConfigJson(string key, string[] names, int[] defaults)
    {
        var log = World.Current.Log;
        if (names.Length != defaults.Length)
        {
            log.Error("keys长度不匹配");
            return defaults;
        }
        try
        {
            // Names ["a", "b"] with defaults [5, 7] and the text {"a": "3"} give [3, 7]; "b": "x"
            // would give back [5, 7] whole.
            return GetRemoteConfigString(key) is { Length: > 0 } text && ForeignJson.Parse(text) is JsonObject record
                ? [.. names.Select((name, i) => Number(record, name) ?? defaults[i])]
                : defaults;
        }
        catch (Exception e) when (e is JsonException or FormatException or OverflowException)
        {
            log.Warn($"Remote value {key}: {e.Message}");
            return defaults;
        }

        int? Number(JsonObject record, string name)
        {
            if (record[name] is { } value)
                return int.Parse(value.ToString(), CultureInfo.InvariantCulture);
            log.Warn($"{key}: 找不到给予key {name}");
            return null;
        }
    }
}
