using System.ComponentModel;
using System.Reflection;

namespace Laneway;

/// <summary>Texts that stand beside the members of enumerations.</summary>
public static class EnumHelper
{
    /// <summary>None for a member without a description.</summary>
    public static string? GetDescription(Enum value) =>
        value.GetType().GetField(value.ToString())?.GetCustomAttribute<DescriptionAttribute>()?.Description;
}
