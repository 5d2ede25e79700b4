using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>How tables keep records: as objects written into texts, where a field that is left out has its default.</summary>
static class TableFields
{
    public const string DateForm = "yyyy/MM/dd HH:mm:ss";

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

        /// <summary>The member with this name, letter case counts.</summary>
        public T Member<T>(string field)
            where T : struct, Enum => record.Read(field, static value => Enum.Parse<T>(value.GetString()!));

        T? Read<T>(string field, Func<JsonElement, T> read)
        {
            if (!record.TryGetProperty(field, out var value))
                return default;
            try
            {
                return read(value);
            }
            catch (Exception fault) when (fault is FormatException or InvalidOperationException or ArgumentException)
            {
                throw new InvalidDataException($"{field} cannot be {value.GetRawText()}.", fault);
            }
        }
    }

    /// <summary>In one line, quotes escaped as short as can be: these texts stand inside others.</summary>
    public static string ToText(this JsonNode node) => node.ToJsonString(plain);

    public static string ToText(this DateTime date) => date.ToString(DateForm, CultureInfo.InvariantCulture);
}
