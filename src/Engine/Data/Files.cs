using System.Text;

namespace Engine;

/// <summary>The files of the running game.</summary>
public static class Files
{
    static Folder Folder => World.Current.Folder;

    /// <summary>The folder, as the player finds it on his disk.</summary>
    public static string Place => Folder.Place;

    /// <summary>None when there is no such file, or one that the disk does not give back.</summary>
    public static byte[]? Read(string name)
    {
        try
        {
            return Folder.Read(name);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            World.Current.Log.Warn($"{name} cannot be read: {e.Message}");
            return null;
        }
    }

    /// <summary>In UTF-8, unless the first bytes tell of another encoding: players edit files with what they have.</summary>
    public static string? ReadText(string name)
    {
        if (Read(name) is not { } bytes)
            return null;
        using var reader = new StreamReader(new MemoryStream(bytes), Encoding.UTF8);
        return reader.ReadToEnd();
    }

    /// <summary>The old file or the new one is there whole, whatever happens meanwhile.</summary>
    public static void Write(string name, ReadOnlySpan<byte> bytes, DateTime? at = null) => Folder.Write(name, bytes, at);

    public static void Write(string name, string text) => Write(name, Encoding.UTF8.GetBytes(text));

    public static void Delete(string name) => Folder.Delete(name);

    public static void Rename(string name, string newName) => Folder.Rename(name, newName);

    /// <summary>The names that begin with this, in order.</summary>
    public static IReadOnlyList<string> List(string prefix = "") => Folder.List(prefix);

    /// <summary>When the file was last written, in UTC.</summary>
    public static DateTime WrittenAt(string name) => Folder.WrittenAt(name);

    public static void SetWrittenAt(string name, DateTime utc) => Folder.SetWrittenAt(name, utc);

    /// <summary>Whether a write has failed because there is no room left.</summary>
    public static bool IsFull(Exception fault) =>
        fault is IOException && (OperatingSystem.IsWindows() ? (fault.HResult & 0xffff) is 39 or 112 : fault.HResult is 28 or 69 or 122);

    /// <summary>Slow work with files on another thread, after all that was asked for before. Closing the game waits for it.</summary>
    /// <param name="done">Hears in a later frame what went wrong, or null.</param>
    public static void Later(Action work, Action<Exception?> done) => World.Current.DiskWork.Add(work, done);
}
