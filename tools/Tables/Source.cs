using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text;

namespace Tables;

/// <summary>The tables that people edit: "NAME.csv" in one folder, a line with the names of the fields first.</summary>
public sealed class Source(string folder)
{
    public List<Mistake> Mistakes { get; } = [];

    /// <summary>All rows without a mistake. The first field is the key, the others are properties of the record.</summary>
    public Sheet<TKey, T> Read<TKey, T>(string name)
        where TKey : notnull
    {
        var file = name + ".csv";
        var lines = File.ReadAllLines(Path.Combine(folder, file));
        var names = Fields(lines[0]);
        var properties = names.Select(static field => typeof(T).GetProperty(field)).ToArray();
        for (var i = 1; i < names.Length; i++)
            if (properties[i] is null)
                Mistakes.Add(new(file, 1, names[i], "there is no such field."));

        var rows = new Sheet<TKey, T>(file, names[0], Mistakes);
        for (var line = 1; line < lines.Length; line++)
        {
            var before = Mistakes.Count;
            var fields = Fields(lines[line]);
            var key = Read(typeof(TKey), 0);
            var record = Make(typeof(T));
            for (var i = 1; i < names.Length; i++)
                if (properties[i] is { } property && Read(property.PropertyType, i) is { } value)
                    property.SetValue(record, value);
            if (fields.Length > names.Length)
                Mistakes.Add(new(file, line + 1, fields[names.Length], "there are more fields than names."));
            if (Mistakes.Count == before)
                rows.Add(new((TKey)key!, (T)record, file, line + 1, Mistakes));

            // An empty field leaves the default.
            object? Read(Type type, int i)
            {
                var text = i < fields.Length ? fields[i] : "";
                if (text == "" && i > 0)
                    return null;
                var value = Field.Read(type, text);
                if (value is null)
                    Mistakes.Add(new(file, line + 1, names[i], $"\"{text}\" is no {Field.NameOf(type)}."));
                return value;
            }
        }
        return rows;
    }

    static string[] Fields(string line) => [.. new CSVReader(Encoding.UTF8.GetBytes(line)).ReadLine() ?? []];

    // records that want all their values at once begin with none
    static object Make(Type type) =>
        type.IsValueType || type.GetConstructor(BindingFlags.Public | BindingFlags.Instance, []) is not null
            ? Activator.CreateInstance(type)!
            : RuntimeHelpers.GetUninitializedObject(type);
}
