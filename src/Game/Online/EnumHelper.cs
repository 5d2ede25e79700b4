using System.ComponentModel;
using System.Globalization;
using System.Reflection;

namespace Laneway;

/// <summary>Texts that stand beside the members of enumerations.</summary>
public static class EnumHelper
{
    /// <summary>Its own, or what its enumeration says of all its members, with {0} for their names; null without either.</summary>
    public static string? GetDescription(Enum value)
    {
        var type = value.GetType();
        var name = value.ToString();
        return type.GetField(name) is not { } member ? null
            : TextOf(member) ?? (TextOf(type) is { } all ? string.Format(CultureInfo.InvariantCulture, all, name) : null);
    }

    static string? TextOf(MemberInfo member) => member.GetCustomAttribute<DescriptionAttribute>()?.Description;
}
