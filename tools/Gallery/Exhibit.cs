using System.Reflection;

namespace Gallery;

/// <summary>Something worth a picture: it is staged in a fresh world, which then plays for some seconds.</summary>
/// <param name="Scale">So many times larger it is drawn, then averaged; the interface is sharp by itself.</param>
sealed record Exhibit(string Name, Action<World> Stage, float Seconds = 0, int Width = 540, int Height = 960, int Scale = 3)
{
    /// <summary>That of the pictures; English without it.</summary>
    public static string Language { get; set; } = "";

    /// <summary>All lines in static fields of type Exhibit[].</summary>
    public static List<Exhibit> All { get; } =
    [
        .. Assembly
            .GetExecutingAssembly()
            .GetTypes()
            .SelectMany(type => type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
            .Where(field => field.FieldType == typeof(Exhibit[]))
            .SelectMany(field => (Exhibit[])field.GetValue(null)!)
            .OrderBy(exhibit => exhibit.Name),
    ];
}
