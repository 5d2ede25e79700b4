using System.Text;

namespace Engine;

/// <summary>The files that come with the game: read only, letter case ignored, with or without the ending of their names.</summary>
sealed class ShippedFiles(string folder)
{
    readonly Lazy<Dictionary<string, string>> paths = new(() => Index(folder));

    public bool Has(string path) => paths.Value.ContainsKey(path);

    public byte[]? Bytes(string path) => paths.Value.TryGetValue(path, out var file) ? File.ReadAllBytes(file) : null;

    public string? Text(string path) => paths.Value.TryGetValue(path, out var file) ? File.ReadAllText(file, Encoding.UTF8) : null;

    static Dictionary<string, string> Index(string folder)
    {
        var result = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            var path = Path.GetRelativePath(folder, file).Replace('\\', '/');
            result[path] = file;
            result.TryAdd(path[..^Path.GetExtension(path).Length], file);
        }
        return result;
    }
}
