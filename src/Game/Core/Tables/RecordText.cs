using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>
/// Records as tables keep them: a text with an object that has a field for each property that can be set. What is empty or left
/// out keeps its default.
/// </summary>
static class RecordText
{
    const char Between = '-';

    /// <param name="unknown">Takes field and text of what its enumeration lacks, and says what stands instead; null is the default.</param>
    public static T Read<T>(string text, Func<string, string, object?>? unknown = null)
    {
        using var document = JsonDocument.Parse(text);
        var record = Fields<T>.Make();
        if (document.RootElement.ValueKind == JsonValueKind.Object)
            foreach (var field in Fields<T>.All)
                if (document.RootElement.TryGetProperty(field.Name, out var value) && Read(field, value, unknown) is { } read)
                    field.SetValue(record, read);
        return (T)record;
    }

    /// <param name="withNumbers">Members of enumerations stand as numbers, not by name.</param>
    public static string Write<T>(T record, bool withNumbers = false)
    {
        var text = new JsonObject();
        foreach (var field in Fields<T>.All)
            text[field.Name] = field.GetValue(record) switch
            {
                null when field.PropertyType.IsArray => "",
                Enum member when withNumbers => Convert.ToInt32(member),
                var value => Write(value),
            };
        return text.ToText();
    }

    static object? Read(PropertyInfo field, JsonElement value, Func<string, string, object?>? unknown)
    {
        var type = field.PropertyType;
        if (value.ValueKind == JsonValueKind.Null)
            return null;
        if (type == typeof(int))
            return (int)value.GetInt64(); // what does not fit is cut to its low 32 bits
        if (type == typeof(bool))
            return value.GetBoolean();
        var text = value.ToString();
        if (type == typeof(string))
            return text;
        if (text == "")
            return null;
        return type == typeof(float) ? Real(text)
            : type == typeof(int[]) ? Array.ConvertAll(text.Split(Between), Number)
            : type == typeof(float[]) ? Array.ConvertAll(text.Split(Between), Real)
            : type == typeof(DateTime) ? DateTime.Parse(text, CultureInfo.InvariantCulture)
            : TableFields.Find(type, text) is { } member ? member
            : unknown is not null ? unknown(field.Name, text)
            : throw new InvalidDataException($"\"{text}\" is no {type.Name}.");
    }

    static JsonNode? Write(object? value) =>
        value switch
        {
            null => null,
            int number => number,
            bool flag => flag,
            DateTime date => date.ToText(),
            int[] numbers => string.Join(Between, numbers.Select(static number => number.ToString(CultureInfo.InvariantCulture))),
            float[] numbers => string.Join(Between, numbers.Select(static number => number.ToString(CultureInfo.InvariantCulture))),
            _ => Convert.ToString(value, CultureInfo.InvariantCulture),
        };

    static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    static float Real(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    static class Fields<T>
    {
        static readonly bool wantsValues = !typeof(T).IsValueType && typeof(T).GetConstructor([]) is null;

        public static readonly PropertyInfo[] All =
            Array.FindAll(typeof(T).GetProperties(BindingFlags.Public | BindingFlags.Instance), static property => property.CanWrite);

        // records that want all their values at once begin with none
        public static object Make() =>
            wantsValues ? RuntimeHelpers.GetUninitializedObject(typeof(T)) : Activator.CreateInstance(typeof(T))!;
    }
}
