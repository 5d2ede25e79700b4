namespace Laneway;

partial class AudioPlayer
{
    const float Recovery = .5f;
    Speaker? currentMusicAudioSource;
    Routine? fade;

    /// <summary>The fade makes room for an effect, whatever song plays meanwhile.</summary>
    bool isDucking;

    bool isFading => fade is { Done: false };

    /// <summary>At once. In the middle of a fade the song begins as loud as the old one was just then, and comes up in its time.</summary>
    public void PlayMusic(string name)
    {
        if (GetAudioSource(name) is not { } source)
            return;
        if (source != currentMusicAudioSource)
            Switch(source, currentMusicAudioSource?.Volume ?? 1);
        if (isFading && !isDucking)
            Begin(Fade(1, Recovery));
    }

    /// <summary>The old music fades out and, after a pause, the new one in.</summary>
    public void PlayMusic(string name, float down, float pause, float up)
    {
        if (isFading || currentMusicAudioSource is null)
            PlayMusic(name, up);
        else if (GetAudioSource(name) is { } source)
            Begin(MusicFader(source, down, pause, up));
    }

    public void PlayMusic(string name, float up)
    {
        if (isFading)
            PlayMusic(name);
        else if (GetAudioSource(name) is { } source)
        {
            Switch(source, 0);
            Begin(Fade(1, up));
        }
    }

    /// <summary>It stays the current one.</summary>
    public void StopMusic() => currentMusicAudioSource?.Stop();

    public void RestartMusic()
    {
        if (currentMusicAudioSource is { IsPlaying: false } music)
            music.Play();
    }

    /// <param name="lead">Seconds that nobody hears: a verse begins after them, and the end of the one before leads into it.</param>
    void Switch(Speaker source, float volume, float lead = 0)
    {
        // a song that is asked for again goes on with its next verse, or nobody would ever hear more than the first
        var place = source == currentMusicAudioSource ? source.Sound!.Verses.FirstOrDefault(start => start > source.Position) : 0;
        if (currentMusicAudioSource is { } old && old != source)
        {
            old.Stop();
            old.Sound!.Forget();
        }
        currentMusicAudioSource = source;
        source.IsMusic = true;
        source.Volume = volume;
        source.Position = place < lead ? place - lead + source.Sound!.Length : place - lead;
        if (!source.IsPlaying)
            source.Play();
    }

    // Two at a time would pull the music to and fro.
    void Begin(Steps steps, bool ducks = false)
    {
        isDucking = ducks;
        fade?.Stop();
        fade = StartRoutine(steps);
    }

    Steps MusicFader(Speaker source, float down, float pause, float up)
    {
        source.Sound!.Prepare();
        yield return Wait.For(Fade(0, down));
        yield return Wait.Seconds(pause);
        Switch(source, 0, lead: pause + up / 2);
        yield return Wait.Seconds(pause);
        yield return Wait.For(Fade(1, up));
    }

    Steps PlaySoundFade_C(float down, float pause, float up)
    {
        yield return Wait.For(Fade(0, down));
        yield return Wait.Seconds(pause);
        yield return Wait.For(Fade(1, up));
    }

    /// <summary>Ends at once when the music is switched off.</summary>
    Steps Fade(float to, float seconds)
    {
        var from = currentMusicAudioSource!.Volume;
        for (var share = 0f; share < 1 && MusicVolume > 0; share += Clock.Delta / seconds)
        {
            currentMusicAudioSource!.Volume = float.Lerp(from, to, Ease.InOut(share));
            yield return Wait.Frame;
        }
        currentMusicAudioSource!.Volume = MusicVolume > 0 ? to : 0;
    }
}
