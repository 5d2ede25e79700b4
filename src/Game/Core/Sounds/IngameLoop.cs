namespace Laneway;

/// <summary>The music of a run: muffled in the menu, and out of the way of every <see cref="Jingle"/>.</summary>
public sealed class IngameLoop : Component, SoundLoop
{
    readonly Speaker backgroundMusic = new() { Loop = true, IsMusic = true };
    public string bgclip = "";
    public float menuMusicVolume = .3f;
    public float ingameMusicVolume = .3f;
    public float fadeDownTime = .5f;
    bool hasPlayedIntro;
    bool infading;

    /// <summary>Waits for the end of a fade.</summary>
    Sound? nextClip;

    protected override void Wake()
    {
        backgroundMusic.Sound = Catalog.Sound(bgclip);
        backgroundMusic.Volume = ingameMusicVolume;
        Node.Add(backgroundMusic);
        backgroundMusic.Play();
    }

    /// <summary>The run begins: from the start of the song, unless it has only just begun to play.</summary>
    public void Play()
    {
        if (hasPlayedIntro)
            backgroundMusic.Position = 0;
        hasPlayedIntro = true;
        backgroundMusic.Muffled = false;
        backgroundMusic.Volume = ingameMusicVolume;
        ResetAudioClip();
    }

    public void Stop()
    {
        if (hasPlayedIntro)
        {
            backgroundMusic.Muffled = true;
            backgroundMusic.Volume = menuMusicVolume;
        }
    }

    public void ResetAudioClip() => ChangeAudioClip(bgclip);

    public void ChangeAudioClip(string clip)
    {
        nextClip = Catalog.Sound(clip);
        if (!infading)
            SetNextClip();
    }

    /// <summary>Fades the music out and, after a pause, in again.</summary>
    public void Duck(float fadeUp, float pause)
    {
        StopRoutines();
        StartRoutine(MusicFader(fadeUp, pause));
    }

    public void FadeUp(float seconds)
    {
        StopRoutines();
        infading = false;
        SetNextClip();
        StartRoutine(Fade(ingameMusicVolume, seconds));
    }

    Steps MusicFader(float fadeUp, float pause)
    {
        infading = true;
        yield return Wait.For(Fade(0, fadeDownTime));
        infading = false;
        yield return Wait.Seconds(pause);
        SetNextClip();
        yield return Wait.For(Fade(ingameMusicVolume, fadeUp));
    }

    Steps Fade(float to, float seconds)
    {
        var from = backgroundMusic.Volume;
        for (var share = 0f; share < 1; share += Clock.Delta / seconds)
        {
            backgroundMusic.Volume = float.Lerp(from, to, Ease.InOut(share));
            yield return Wait.Frame;
        }
        backgroundMusic.Volume = to;
    }

    void SetNextClip()
    {
        if (nextClip is not { } clip || clip == backgroundMusic.Sound)
            return;
        backgroundMusic.Stop();
        backgroundMusic.Sound = clip;
        backgroundMusic.Play();
        nextClip = null;
    }
}
