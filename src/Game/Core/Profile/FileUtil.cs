using System.Globalization;

namespace Laneway;

/// <summary>Keeps one payload in numbered files that take turns, so that a sound older one is left whatever befalls the newest.</summary>
public static partial class FileUtil
{
    /// <summary>The candidates for loading, newest first.</summary>
    public static List<string> GetFilesForPath(string path, bool slotsOnly)
    {
        List<string> files = [.. Files.List(path)];
        files.RemoveAll(name => GetSlotForPath(name) < 0 && (slotsOnly || !name.Equals(path, StringComparison.OrdinalIgnoreCase)));
        files.Sort(static (a, b) => Files.WrittenAt(b).CompareTo(Files.WrittenAt(a)));
        return files;
    }

    /// <summary>The number at the end of the name, or -1.</summary>
    public static int GetSlotForPath(string path) =>
        int.TryParse(Path.GetExtension(path).TrimStart('.'), NumberStyles.None, CultureInfo.InvariantCulture, out var slot) ? slot : -1;

    /// <summary>The slot written last, or -1. Times that lie ahead, because the clock was set back, can be put right.</summary>
    public static int GetMostRecentSlot(string path, bool fixTimestamps)
    {
        var files = GetFilesForPath(path, slotsOnly: false);
        if (files is [])
            return -1;
        if (fixTimestamps && Files.WrittenAt(files[0]) - World.Current.Clock.UtcNow is { Ticks: > 0 } ahead)
            MoveBack(files, ahead + TimeSpan.FromMinutes(1));
        return GetSlotForPath(files[0]);
    }

    // The oldest first: their order holds even if the game ends half-way.
    static void MoveBack(List<string> files, TimeSpan shift)
    {
        foreach (var file in Enumerable.Reverse(files))
            Try(() => Files.SetWrittenAt(file, Files.WrittenAt(file) - shift));
    }

    /// <summary>Gives all candidates names under which no save will replace them; false when there are none.</summary>
    public static bool SetAside(string path)
    {
        var files = GetFilesForPath(path, slotsOnly: false);
        var time = World.Current.Clock.UtcNow.ToString("yyyyMMdd-HHmmss", CultureInfo.InvariantCulture);
        foreach (var file in files)
            if (Try(() => Files.Rename(file, $"{file}.{time}.unread")) is null)
                World.Current.Log.Error($"{file} cannot be used. It is kept as {file}.{time}.unread.");
        return files.Count > 0;
    }

    /// <summary>Tells why the disk has refused; null when it has not.</summary>
    static Exception? Try(Action work)
    {
        try
        {
            work();
            return null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return e;
        }
    }

    public static bool ArraysAreEqual(byte[]? a, byte[]? b) => a is null || b is null ? a == b : a.AsSpan().SequenceEqual(b);
}
