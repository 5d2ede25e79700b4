using System.Globalization;

namespace Tables;

/// <summary>One value in a table.</summary>
static class Field
{
    /// <summary>Null when the text says no such value. Lists stand as "5-6-7".</summary>
    public static object? Read(Type type, string text) =>
        type == typeof(string) ? text
        : type == typeof(int)
            ? int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : null
        : type == typeof(float)
            ? float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var real) ? real : null
        : type == typeof(bool) ? text is "yes" ? true : text is "no" ? false : null
        : type == typeof(DateTime) ? DateTime.TryParse(text, CultureInfo.InvariantCulture, out var date) ? date : null
        : type.IsEnum ? Enum.IsDefined(type, text) ? Enum.Parse(type, text) : null
        : type.IsArray ? ReadList(type.GetElementType()!, text.Split('-'))
        : throw new NotSupportedException($"Tables know no {type}.");

    public static string NameOf(Type type) =>
        type == typeof(int) ? "whole number"
        : type == typeof(float) ? "number"
        : type == typeof(bool) ? "yes or no"
        : type.IsArray ? "list of " + type.GetElementType()!.Name
        : type.Name;

    static Array? ReadList(Type type, string[] texts)
    {
        var list = Array.CreateInstance(type, texts.Length);
        for (var i = 0; i < texts.Length; i++)
            if (Read(type, texts[i]) is { } value)
                list.SetValue(value, i);
            else
                return null;
        return list;
    }
}
