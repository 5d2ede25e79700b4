using System.Runtime.InteropServices;

namespace Engine;

public sealed partial class DiskFolder
{
    /// <summary>
    /// Brings the names of a folder to disk: after a power cut a file has its new one. Windows keeps names safe by itself.
    /// </summary>
    static void Flush(string folder)
    {
        if (OperatingSystem.IsWindows() || Open(folder, 0) is not (>= 0 and var handle))
            return;
        // a disk that cannot do this has done its best
        _ = Sync(handle);
        _ = Close(handle);
    }

    [LibraryImport("libc", EntryPoint = "open", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int Open(string path, int flags);

    [LibraryImport("libc", EntryPoint = "fsync")]
    private static partial int Sync(int handle);

    [LibraryImport("libc", EntryPoint = "close")]
    private static partial int Close(int handle);
}
