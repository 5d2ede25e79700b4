using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Hears when the system asks the program to end, and holds the end back until the game has been saved.</summary>
sealed class Leaving : IDisposable
{
    readonly ManualResetEventSlim asked = new();
    readonly ManualResetEventSlim saved = new();
    readonly PosixSignalRegistration[] signals;

    public Leaving() => signals = [On(PosixSignal.SIGTERM), On(PosixSignal.SIGINT), On(PosixSignal.SIGHUP)];

    public bool Asked => asked.IsSet;

    /// <summary>Sleeps; false when woken because the program shall end.</summary>
    public bool Doze(int milliseconds) => !asked.Wait(milliseconds);

    PosixSignalRegistration On(PosixSignal signal) => PosixSignalRegistration.Create(signal, Hear);

    void Hear(PosixSignalContext signal)
    {
        // who asks again does not want to wait
        signal.Cancel = !asked.IsSet;
        asked.Set();
        // Windows ends the program as soon as this returns
        if (signal.Cancel)
            saved.Wait();
    }

    public void Dispose()
    {
        saved.Set();
        foreach (var signal in signals)
            signal.Dispose();
    }
}
