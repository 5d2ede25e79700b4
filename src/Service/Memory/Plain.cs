/*
 * Turns records into JSON nodes and JSON bytes back into records by reflection; Store keeps its
 * players this way, and Calendar its plan. ToJson and the inner Read call themselves for nested
 * values and must agree on each form, such as enums by name. A property that is null, false or an
 * empty collection is not written, so on reading it keeps what its initializer gave it.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Service;

/// <summary>
/// Records as JSON and back, each property under its name. The serializer of .NET can do more, but takes longer to get going than the rest
/// of the game's start.
/// </summary>
static class Plain
{
    /// <summary>What is not set is left out.</summary>
    public static JsonNode? ToJson(object? value) =>
        value switch
        {
            null => null,
            string text => text,
            int number => number,
            float number => number,
            double number => number,
            bool flag => flag,
            DateTime time => time.ToString("O", CultureInfo.InvariantCulture),
            Enum member => member.ToString(),
            IDictionary map => new JsonObject(
                map.Keys.Cast<object>().Select(key => KeyValuePair.Create(key.ToString()!, ToJson(map[key])))),
            IEnumerable list => new JsonArray([.. list.Cast<object?>().Select(ToJson)]),
            _ => new JsonObject(
                Properties(value.GetType())
                    .Select(property => (property.Name, Value: property.GetValue(value)))
                    .Where(static field => field.Value is not (null or false or ICollection { Count: 0 }))
                    .Select(static field => KeyValuePair.Create(field.Name, ToJson(field.Value)))),
        };

    /// <exception cref="InvalidDataException">The text is no such record.</exception>
    public static T Read<T>(ReadOnlyMemory<byte> json)
        where T : class
    {
        try
        {
            using var document = JsonDocument.Parse(json);
            return (T)Read(typeof(T), document.RootElement);
        }
        catch (Exception e)
            when (e is JsonException or FormatException or InvalidOperationException or ArgumentException or NullReferenceException)
        {
            // Broken syntax, a wrong kind of value, a number out of range and an unknown enum name
            // all reach the caller as this one exception, with the cause inside.
            throw new InvalidDataException(e.Message, e);
        }
    }

    static object Read(Type type, JsonElement json)
    {
        // A boxed int also fits an int? property, so History.Told is read as a plain int.
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string))
            return json.GetString()!;
        if (type == typeof(int))
            return json.GetInt32();
        if (type == typeof(float))
            return json.GetSingle();
        if (type == typeof(double))
            return json.GetDouble();
        if (type == typeof(bool))
            return json.GetBoolean();
        if (type == typeof(DateTime))
            return json.GetDateTime();
        // Case counts, and renaming a member makes files that hold its old name unreadable.
        if (type.IsEnum)
            return Enum.Parse(type, json.GetString()!);
        if (type.IsArray)
            return ReadList(Array.CreateInstance(type.GetElementType()!, json.GetArrayLength()), type.GetElementType()!, json);
        // This needs a constructor without parameters, which strings and arrays lack: they must be
        // handled before.
        var made = Activator.CreateInstance(type)!;
        if (made is IList list)
            return ReadList(list, type.GetGenericArguments()[0], json);
        // In a map with enum keys "board" becomes Contest.Kind.board; other keys stay text. A
        // repeated name overwrites the earlier value, and a name without a writable property is
        // skipped.
        foreach (var field in json.EnumerateObject())
            if (made is IDictionary map)
                map[type.GetGenericArguments()[0].IsEnum ? Enum.Parse(type.GetGenericArguments()[0], field.Name) : field.Name] =
                    Read(type.GetGenericArguments()[1], field.Value);
            else if (type.GetProperty(field.Name) is { CanWrite: true } property)
                property.SetValue(made, Read(property.PropertyType, field.Value));
        return made;
    }

    static IList ReadList(IList list, Type type, JsonElement json)
    {
        // An array already has its full length and throws on Add, so it is filled by place; a List
        // starts empty and grows.
        foreach (var (place, item) in json.EnumerateArray().Index())
            if (list.IsFixedSize)
                list[place] = Read(type, item);
            else
                list.Add(Read(type, item));
        return list;
    }

    /// <summary>
    /// Init setters count as writable, computed properties such as History.Best do not. Without
    /// this filter Calendar.Current, which is static and public, would be written too and load
    /// calendars without end.
    /// </summary>
    static IEnumerable<PropertyInfo> Properties(Type type) => type.GetProperties().Where(static property => property.CanWrite);
}
