using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>A folder on disk that belongs to one running game.</summary>
public sealed partial class DiskFolder : Folder
{
    const string Unfinished = "~";

    // a folder of the system, such as lost+found, may be closed to us
    static readonly EnumerationOptions all = new() { RecurseSubdirectories = true, IgnoreInaccessible = true, AttributesToSkip = 0 };
    readonly string root;
    readonly FileStream claim;

    /// <summary>Makes the folder; fails with an <see cref="IOException"/> while another game has it.</summary>
    public DiskFolder(string path)
    {
        root = Path.TrimEndingDirectorySeparator(Directory.CreateDirectory(path).FullName);
        claim = new(Path.Combine(root, Unfinished + "lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
    }

    public override string Place => root;

    /// <summary>
    /// The path of a file that is there and that the system does not open: another program has it, or it belongs to somebody else. Who
    /// went on without it would lose what it holds.
    /// </summary>
    public string? FindRefused()
    {
        foreach (var path in Directory.EnumerateFiles(root))
            try
            {
                if (!IsUnfinished(path))
                    File.OpenHandle(path, share: FileShare.ReadWrite | FileShare.Delete).Dispose();
            }
            catch (Exception e) when (e is IOException and not FileNotFoundException or UnauthorizedAccessException)
            {
                return path;
            }
        return null;
    }

    public override byte[]? Read(string name)
    {
        var path = PathOf(name);
        return File.Exists(path) ? File.ReadAllBytes(path) : null;
    }

    public override void Write(string name, ReadOnlySpan<byte> bytes, DateTime? at = null)
    {
        var path = PathOf(name);
        var folder = Path.GetDirectoryName(path)!;
        var unfinished = Path.Combine(folder, Unfinished + Path.GetFileName(path));
        Directory.CreateDirectory(folder);
        try
        {
            using (var file = File.OpenHandle(unfinished, FileMode.Create, FileAccess.Write))
            {
                RandomAccess.Write(file, bytes, 0);
                if (at is { } time)
                    SetTime(file, time);
                RandomAccess.FlushToDisk(file);
            }
            File.Move(unfinished, path, overwrite: true);
            Flush(folder);
        }
        catch
        {
            // on a full disk the rest would lie in the way of the next try
            File.Delete(unfinished);
            throw;
        }
    }

    // Not every disk allows it. The file is worth more than its date.
    static void SetTime(SafeFileHandle file, DateTime time)
    {
        try
        {
            File.SetLastWriteTimeUtc(file, time);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }
    }

    public override void Delete(string name)
    {
        if (PathOf(name) is var path && File.Exists(path))
            File.Delete(path);
    }

    public override void Rename(string name, string newName) => File.Move(PathOf(name), PathOf(newName), overwrite: true);

    public override IReadOnlyList<string> List(string prefix = "") =>
        [
            .. Directory
                .EnumerateFiles(root, "*", all)
                .Where(static path => !IsUnfinished(path))
                .Select(path => Path.GetRelativePath(root, path).Replace('\\', '/'))
                .Where(name => name.StartsWith(prefix, StringComparison.Ordinal))
                .Order(StringComparer.Ordinal),
        ];

    public override DateTime WrittenAt(string name) => File.GetLastWriteTimeUtc(PathOf(name));

    public override void SetWrittenAt(string name, DateTime utc) => File.SetLastWriteTimeUtc(PathOf(name), utc);

    public override void Dispose() => claim.Dispose();

    static bool IsUnfinished(string path) => Path.GetFileName(path).StartsWith(Unfinished, StringComparison.Ordinal);

    // names may come from a server
    string PathOf(string name)
    {
        var path = Path.GetFullPath(Path.Combine(root, name));
        return path.StartsWith(root + Path.DirectorySeparatorChar, StringComparison.Ordinal)
            ? path
            : throw new ArgumentException($"'{name}' lies outside the data folder.");
    }
}
