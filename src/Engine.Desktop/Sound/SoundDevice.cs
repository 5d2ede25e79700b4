using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine.Desktop;

/// <summary>Lets the machine sound. Without a device the game is silent.</summary>
sealed class SoundDevice : IDisposable
{
    /// <summary>Milliseconds to wait for a device that may be gone: it must not keep the game from being saved.</summary>
    const int Patience = 1000;

    // The library calls back without saying for whom.
    static readonly Mixer mixer = new();
    Task<AudioStream?> opening = Task.Run(Open);

    static unsafe AudioStream? Open()
    {
        Hush();
        InitAudioDevice();
        if (!IsAudioDeviceReady())
            return null;
        var stream = LoadAudioStream(Sound.Rate, 32, 2);
        SetAudioStreamCallback(stream, &Fill);
        PlayAudioStream(stream);
        return stream;
    }

    // Linux tells the console at length when there is no device.
    static unsafe void Hush()
    {
        if (
            NativeLibrary.TryLoad("libasound.so.2", out var library)
            && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var setHandler)
        )
            ((delegate* unmanaged<delegate* unmanaged<void>, int>)setHandler)(&Ignore);
    }

    [UnmanagedCallersOnly]
    static void Ignore() { }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static unsafe void Fill(void* buffer, uint pairs) => mixer.Fill(new(buffer, (int)pairs * 2));

    /// <summary>Once a picture. While the game stands still so does its sound.</summary>
    public void Follow(World world)
    {
        if (!opening.IsCompleted)
            return;
        var isBack = mixer.Resting && !world.Away;
        mixer.Resting = world.Away;
        if (opening.Result is not null)
            mixer.Follow(world);
        else if (isBack)
            // whoever comes back may have plugged in headphones
            opening = Task.Run(Open);
    }

    public void Dispose() => Task.Run(Close).Wait(Patience);

    void Close()
    {
        if (opening.Result is not { } stream)
            return;
        StopAudioStream(stream);
        UnloadAudioStream(stream);
        CloseAudioDevice();
    }
}
