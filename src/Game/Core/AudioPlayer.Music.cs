/*
 * Keeps one speaker as the current music and moves between pieces at once or through fades. The
 * PlayMusic overloads choose the way, the fader routines run over many frames, and Switch hands
 * over the speaker. isFading spans a whole routine, pauses included; a request in that time
 * switches directly, and Fade then lets go of the old speaker.
 */
namespace Laneway;

partial class AudioPlayer
{
    Speaker? currentMusicAudioSource;
    bool isFading;

    /// <summary>The music's own loudness, which fades come back to.</summary>
    float currentMusicMaxVolume = 1;

    /// <summary>At once.</summary>
    public void PlayMusic(string name)
    {
        // The new music takes over the old one's share: if a fade has reached .4, it starts at .4.
        // Asking for the current music changes nothing.
        if (GetAudioSource(name) is { } source && source != currentMusicAudioSource)
            Switch(source, currentMusicAudioSource is { } old ? old.Volume / currentMusicMaxVolume : 1);
    }

    /// <summary>The old music fades out and, after a pause, the new one in.</summary>
    public void PlayMusic(string name, float down, float pause, float up)
    {
        // With no current music there is nothing to fade out, so down and pause are dropped.
        if (isFading)
            PlayMusic(name);
        else if (currentMusicAudioSource is null)
            PlayMusic(name, up);
        else if (GetAudioSource(name) is { } source)
            StartRoutine(MusicFader(source, down, pause, up));
    }

    public void PlayMusic(string name, float up)
    {
        if (isFading)
            PlayMusic(name);
        else if (GetAudioSource(name) is { } source)
            StartRoutine(MusicFader(source, up));
    }

    /// <summary>It stays the current one.</summary>
    public void StopMusic() => currentMusicAudioSource?.Stop();

    public void RestartMusic()
    {
        if (currentMusicAudioSource is { IsPlaying: false } music)
            music.Play();
    }

    /// <param name="share">Of its own loudness.</param>
    void Switch(Speaker source, float share)
    {
        // A speaker that is already current must not be stopped or forgotten here.
        if (currentMusicAudioSource is { } old && old != source)
        {
            old.Stop();
            // Must come before the maximum is reset below, or the old loudness is lost.
            old.Volume = currentMusicMaxVolume;
            old.Sound!.Forget();
        }
        currentMusicAudioSource = source;
        currentMusicMaxVolume = 1;
        source.Volume = share;
        source.Play();
    }

    Steps MusicFader(Speaker source, float down, float pause, float up)
    {
        isFading = true;
        source.Sound!.Prepare();
        yield return Wait.For(Fade(currentMusicAudioSource!, currentMusicAudioSource!.Volume, 0, down));
        yield return Wait.Seconds(pause);
        Switch(source, 0);
        // The new music already plays at volume 0 here, so the change takes down + 2 * pause + up.
        yield return Wait.Seconds(pause);
        yield return Wait.For(Fade(source, 0, currentMusicMaxVolume, up));
        isFading = false;
    }

    Steps MusicFader(Speaker source, float up)
    {
        isFading = true;
        Switch(source, 0);
        yield return Wait.For(Fade(source, 0, currentMusicMaxVolume, up));
        isFading = false;
    }

    /// <summary>
    /// Returns to the volume found at the start, not to the maximum.
    /// </summary>
    Steps Duck(Speaker music, float down, float pause, float up)
    {
        var start = music.Volume;
        isFading = true;
        yield return Wait.For(Fade(music, start, 0, down));
        yield return Wait.Seconds(pause);
        yield return Wait.For(Fade(music, 0, start, up));
        isFading = false;
    }

    /// <summary>Ends at once when the music is switched off or another one has taken its place.</summary>
    Steps Fade(Speaker music, float from, float to, float seconds)
    {
        // With zero seconds, share jumps past 1 after one frame.
        for (var share = 0f; share < 1 && MusicVolume > 0 && music == currentMusicAudioSource; share += Clock.Delta / seconds)
        {
            music.Volume = float.Lerp(from, to, Ease.InOut(share));
            yield return Wait.Frame;
        }
        // The loop stops short of share 1, so the exact target is set here.
        if (music == currentMusicAudioSource)
            music.Volume = MusicVolume > 0 ? to : 0;
    }
}
