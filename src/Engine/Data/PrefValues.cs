using System.Globalization;
using System.Text.Json;

namespace Engine;

/// <summary>All preferences, as they lie on disk: sealed JSON.</summary>
sealed record PrefValues(Dictionary<string, int> Ints, Dictionary<string, float> Floats, Dictionary<string, string> Texts)
{
    /// <summary>Counts the saves.</summary>
    public int Save { get; set; }

    /// <summary>The number of the save that they belong to; 0 in the files of older games.</summary>
    public int Owner { get; set; }

    // Written and read by hand: the serializer takes longer to get going than the rest of the game's start.
    public byte[] ToBytes()
    {
        using var stream = new MemoryStream();
        using (var writer = new Utf8JsonWriter(stream, new() { Indented = true }))
        {
            writer.WriteStartObject();
            writer.WriteNumber(nameof(Save), Save);
            writer.WriteNumber(nameof(Owner), Owner);
            Write(writer, nameof(Ints), Ints, writer.WriteNumberValue);
            Write(writer, nameof(Floats), Floats, value => Write(writer, value));
            Write(writer, nameof(Texts), Texts, writer.WriteStringValue);
            writer.WriteEndObject();
        }
        return Sealed.Close(stream.ToArray());
    }

    /// <summary>None when a single bit is not as it was written.</summary>
    public static PrefValues? From(byte[] bytes)
    {
        if (Sealed.Open(bytes) is not { } json)
            return null;
        using var document = JsonDocument.Parse(json);
        var root = document.RootElement;
        return new(
            Read(root, nameof(Ints), static value => value.GetInt32()),
            Read(root, nameof(Floats), ReadFloat),
            Read(root, nameof(Texts), static value => value.GetString()!)
        )
        {
            Save = root.GetProperty(nameof(Save)).GetInt32(),
            Owner = root.TryGetProperty(nameof(Owner), out var owner) ? owner.GetInt32() : 0,
        };
    }

    static void Write<T>(Utf8JsonWriter writer, string name, Dictionary<string, T> values, Action<T> write)
    {
        writer.WriteStartObject(name);
        foreach (var (key, value) in values)
        {
            writer.WritePropertyName(key);
            write(value);
        }
        writer.WriteEndObject();
    }

    // JSON has no number for infinite ones.
    static void Write(Utf8JsonWriter writer, float value)
    {
        if (float.IsFinite(value))
            writer.WriteNumberValue(value);
        else
            writer.WriteStringValue(value.ToString(CultureInfo.InvariantCulture));
    }

    static float ReadFloat(JsonElement value) =>
        value.ValueKind == JsonValueKind.Number ? value.GetSingle() : float.Parse(value.GetString()!, CultureInfo.InvariantCulture);

    static Dictionary<string, T> Read<T>(JsonElement root, string name, Func<JsonElement, T> read) =>
        root.GetProperty(name).EnumerateObject().ToDictionary(static pair => pair.Name, pair => read(pair.Value));
}
