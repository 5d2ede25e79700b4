using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// Closing a device takes until the thread that plays it ends, and on Linux that one may wait for a sound server that is gone. So it is
/// woken, again and again, until this is disposed.
/// </summary>
sealed partial class Waker : IDisposable
{
    const int Gap = 100;

    /// <summary>The number of <see cref="PosixSignal.SIGWINCH"/>: a signal that does no harm, and wakes only if somebody hears it.</summary>
    const int Signal = 28;
    readonly PosixSignalRegistration? hearing;
    readonly Timer? timer;

    public Waker(int thread)
    {
        if (!OperatingSystem.IsLinux())
            return;
        hearing = PosixSignalRegistration.Create(PosixSignal.SIGWINCH, static _ => { });
        timer = new(_ => Send(Environment.ProcessId, thread, Signal), null, Gap, Gap);
    }

    /// <summary>The number by which the thread that asks can be woken.</summary>
    public static int Thread => OperatingSystem.IsLinux() ? GetThread() : 0;

    public void Dispose()
    {
        timer?.Dispose();
        hearing?.Dispose();
    }

    [LibraryImport("libc", EntryPoint = "gettid")]
    private static partial int GetThread();

    [LibraryImport("libc", EntryPoint = "tgkill")]
    private static partial int Send(int process, int thread, int signal);
}
