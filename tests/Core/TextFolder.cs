namespace Tests;

/// <summary>Language files of a test, beside those that come with the game.</summary>
sealed class TextFolder : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("texts");

    public TextFolder()
    {
        Catalog.AddFiles(folder.FullName);
        Catalog.AddFiles(Path.Combine(AppContext.BaseDirectory, "data"));
    }

    public Catalog Catalog { get; } = new();

    /// <summary>Before the catalog is asked for the first time.</summary>
    public void Write(string path, string text)
    {
        var file = new FileInfo(Path.Combine(folder.FullName, path));
        file.Directory!.Create();
        File.WriteAllText(file.FullName, text);
    }

    public static string AllKeys(string text) => string.Concat(Enum.GetNames<LanguageKey>().Skip(1).Select(key => $"[{key}] {text}\n"));

    public void Dispose() => folder.Delete(recursive: true);
}
