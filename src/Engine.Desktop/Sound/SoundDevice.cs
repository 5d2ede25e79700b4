using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine.Desktop;

/// <summary>Lets the machine sound. Without a device the game is silent until there is one.</summary>
sealed class SoundDevice : IDisposable
{
    /// <summary>Milliseconds in which any device asks for sound many times: one that does not is gone.</summary>
    const int Silence = 2000;

    /// <summary>Without a device the game looks for one at least so often.</summary>
    const int Hour = 3_600_000;

    /// <summary>Milliseconds to wait for a device that may be gone: it must not keep the game from being saved.</summary>
    const int Patience = 1000;

    // The library calls back without saying for whom.
    static readonly Mixer mixer = new();
    static volatile bool sounds;
    static volatile int player;
    readonly AutoResetEvent news = new(false);
    readonly Task keeping;
    volatile bool isMute;
    volatile bool leaving;

    public SoundDevice() => keeping = Task.Factory.StartNew(Keep, TaskCreationOptions.LongRunning);

    /// <summary>Beside the game, as a device may take seconds to open or to close.</summary>
    void Keep()
    {
        Hush();
        var wait = Silence;
        while (!leaving)
        {
            // once is enough to say that there is none
            SetTraceLogLevel(isMute ? TraceLogLevel.Error : TraceLogLevel.Warning);
            var stream = Open();
            isMute = stream is null;
            // a search in vain costs a little memory for good
            wait = isMute ? Math.Min(wait * 2, Hour) : Silence;
            do
                sounds = false;
            while (!news.WaitOne(wait) && sounds);
            if (stream is { } gone)
                Close(gone);
        }
    }

    static unsafe AudioStream? Open()
    {
        InitAudioDevice();
        if (!IsAudioDeviceReady())
            return null;
        var stream = LoadAudioStream(Sound.Rate, 32, 2);
        SetAudioStreamCallback(stream, &Fill);
        PlayAudioStream(stream);
        return stream;
    }

    static void Close(AudioStream stream)
    {
        StopAudioStream(stream);
        UnloadAudioStream(stream);
        using var waker = new Waker(player);
        CloseAudioDevice();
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
    static unsafe void Fill(void* buffer, uint pairs)
    {
        mixer.Fill(new(buffer, (int)pairs * 2));
        player = Waker.Thread;
        sounds = true;
    }

    /// <summary>Once a picture. While the game stands still so does its sound.</summary>
    public void Follow(World world)
    {
        var isBack = mixer.Resting && !world.Away;
        mixer.Resting = world.Away;
        if (!isMute)
            mixer.Follow(world);
        else if (isBack)
            // whoever comes back may have plugged in headphones
            news.Set();
    }

    public void Dispose()
    {
        leaving = true;
        news.Set();
        keeping.Wait(Patience);
    }
}
