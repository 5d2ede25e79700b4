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
        public string? Text(string field) => record.Read(field, static value => value.GetString());

        /// <summary>A whole number; what does not fit is cut to its low 32 bits.</summary>
        public int Number(string field) => record.Read(field, static value => (int)value.GetInt64());

        public float Real(string field) => record.Read(field, static value => value.GetSingle());

        /// <summary>Empty when it is left out.</summary>
        public T[] List<T>(string field, Func<JsonElement, T> read) =>
            record.TryGetProperty(field, out var list) ? [.. list.EnumerateArray().Select(read)] : [];

        public bool Flag(string field) => record.Read(field, static value => value.GetBoolean());

        public DateTime Date(string field) =>
            record.Read(field, static value => DateTime.Parse(value.GetString()!, CultureInfo.InvariantCulture));

        public T Member<T>(string field)
            where T : struct, Enum => record.Read(field, static value => Member<T>(value.GetString()));

        /// <param name="otherwise">Answers for a name that no member has.</param>
        public T Member<T>(string field, Func<string?, T> otherwise)
            where T : struct, Enum =>
            record.Read(field, value => TryMember<T>(value.GetString(), out var member) ? member : otherwise(value.GetString()));

        T? Read<T>(string field, Func<JsonElement, T> read)
        {
            if (!record.TryGetProperty(field, out var value))
                return default;
            try
            {
                return read(value);
            }
            catch (Exception fault) when (fault is FormatException or InvalidOperationException or InvalidDataException)
            {
                throw new InvalidDataException($"{field} cannot be {value.GetRawText()}.", fault);
            }
        }
    }

    /// <summary>A file that says nothing is like one that says null.</summary>
    public static JsonDocument Open(byte[] file) => JsonDocument.Parse(file is [] ? "null"u8.ToArray() : file);

    /// <summary>The member with this name, letter case counts, or this number.</summary>
    public static T Member<T>(string? name)
        where T : struct, Enum =>
        TryMember<T>(name, out var member) ? member : throw new InvalidDataException($"\"{name}\" is no {typeof(T).Name}.");

    public static bool TryMember<T>(string? name, out T member)
        where T : struct, Enum => Enum.TryParse(name, out member) && Enum.IsDefined(member);

    /// <summary>In one line, quotes escaped as short as can be: these texts stand inside others.</summary>
    public static string ToText(this JsonNode node) => node.ToJsonString(plain);

    public static string ToText(this DateTime date) => date.ToString("yyyy/MM/dd HH:mm:ss", CultureInfo.InvariantCulture);
}
