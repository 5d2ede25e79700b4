using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>How tables keep records: as objects written into texts, where a field that is left out has its default.</summary>
static class TableFields
{
    static readonly JsonSerializerOptions plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    extension(JsonElement record)
    {
        public string? Text(string field) => record.TryGetProperty(field, out var value) ? value.GetString() : null;

        /// <summary>A whole number; what does not fit is cut to its low 32 bits.</summary>
        public int Number(string field) => record.TryGetProperty(field, out var value) ? (int)value.GetInt64() : 0;

        public float Real(string field) => record.TryGetProperty(field, out var value) ? value.GetSingle() : 0;

        public bool Flag(string field) => record.TryGetProperty(field, out var value) && value.GetBoolean();

        public T Member<T>(string field)
            where T : struct, Enum => record.TryGetProperty(field, out var value) ? Member<T>(value.GetString()) : default;

        /// <summary>Empty when it is left out.</summary>
        public T[] List<T>(string field, Func<JsonElement, T> read)
        {
            if (!record.TryGetProperty(field, out var list))
                return [];
            var values = new T[list.GetArrayLength()];
            for (var i = 0; i < values.Length; i++)
                values[i] = read(list[i]);
            return values;
        }
    }

    /// <summary>All rows of an object that has a text for each; null when the file holds no object.</summary>
    public static T[]? Rows<T>(byte[] file, Func<string, string, T> read)
    {
        using var document = Open(file, JsonValueKind.Object);
        if (document is null)
            return null;
        var rows = new T[document.RootElement.GetPropertyCount()];
        var count = 0;
        foreach (var row in document.RootElement.EnumerateObject())
            rows[count++] = read(row.Name, TextOf(row.Value));
        return rows;
    }

    /// <summary>All rows of a list of texts; null when the file holds none.</summary>
    public static T[]? Rows<T>(byte[] file, Func<string, T> read)
    {
        using var document = Open(file, JsonValueKind.Array);
        if (document is null)
            return null;
        var rows = new T[document.RootElement.GetArrayLength()];
        for (var i = 0; i < rows.Length; i++)
            rows[i] = read(TextOf(document.RootElement[i]));
        return rows;
    }

    /// <summary>The member with this name, letter case counts, or this number.</summary>
    public static T Member<T>(string? name)
        where T : struct, Enum =>
        TryMember<T>(name, out var member) ? member : throw new InvalidDataException($"\"{name}\" is no {typeof(T).Name}.");

    public static bool TryMember<T>(string? name, out T member)
        where T : struct, Enum
    {
        var found = Find(typeof(T), name);
        member = found is null ? default : (T)found;
        return found is not null;
    }

    /// <summary>In one line, quotes escaped as short as can be: these texts stand inside others.</summary>
    public static string ToText(this JsonNode node) => node.ToJsonString(plain);

    public static string ToText(this DateTime date) => date.ToString("yyyy/MM/dd HH:mm:ss", CultureInfo.InvariantCulture);

    static JsonDocument? Open(byte[] file, JsonValueKind kind)
    {
        var document = file is [] ? null : JsonDocument.Parse(file);
        return document?.RootElement.ValueKind == kind ? document : null;
    }

    static string TextOf(JsonElement row) => row.GetString() ?? throw new InvalidDataException("A row is missing.");

    // Not generic: to compile this for every enumeration takes longer than to read all tables.
    internal static object? Find(Type type, string? name) =>
        Enum.TryParse(type, name, out var member) && Enum.IsDefined(type, member) ? member : null;
}
