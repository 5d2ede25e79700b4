namespace Laneway;

partial class AudioPlayer
{
    readonly Dictionary<string, AudioSoundRecycle> audioSoundRecycles = [];

    /// <summary>The last frame in which there was more to hear than the press of a button.</summary>
    long spoken = -1;
    string? modest;
    long modestSince;

    /// <param name="restart">From the beginning, also while it plays.</param>
    public void PlaySound(string name, bool restart = false)
    {
        if (GetAudioSource(name) is not { } source)
            return;
        if (name is not ("ui_button" or "ui_tab"))
            spoken = Clock.Frame;
        if (restart)
            Restart(source);
        else if (!source.IsPlaying)
            source.Play();
    }

    /// <summary>It is not heard when what happens in this frame has a sound of its own.</summary>
    public void PlaySoundAlone(string name)
    {
        modest = name;
        modestSince = Clock.Frame;
    }

    protected override void LateStep()
    {
        if (modest is { } name && spoken < modestSince)
            PlaySound(name, restart: true);
        modest = null;
    }

    public void PlaySoundRestart(string name)
    {
        StopSound(name);
        PlaySound(name);
    }

    public void PlaySoundDelay(string name, float delay, bool restart = false) =>
        DelayInvoke.delayDo(() => PlaySound(name, restart), delay);

    /// <summary>Pushes the music down while the effect plays.</summary>
    public void PlaySound(string name, float down, float pause, float up)
    {
        if (isFading || GetAudioSource(name) is null)
        {
            PlaySound(name, restart: true);
            return;
        }
        PlaySound(name);
        if (currentMusicAudioSource is not null)
            Begin(PlaySoundFade_C(down, pause, up), ducks: true);
    }

    /// <summary>
    /// A copy of its own, so that it cuts no earlier one off; at most 20 of a kind sound together. Each is a little higher or lower than
    /// the last.
    /// </summary>
    public void PlaySound(string name, Vector3 position) => PlaySound(name, 1 + .05f * MathF.Sin(Clock.Frame), position);

    public void PlaySound(string name, float pitch, Vector3 position)
    {
        if (EffectVolume == 0
            || GetAudioSource(name) is not { } source
            || GetOrNewAudioSourceRecycle(source).Retain()?.audio is not { } copy)
            return;
        copy.Node.Position = position;
        copy.Pitch = pitch;
    }

    public void PlaySoundASRDelay(string name, float delay, float pitch, Vector3 position) =>
        DelayInvoke.delayDo(() => PlaySound(name, pitch, position), delay);

    public void StopSound(string name) => sources.GetValueOrDefault(name)?.Stop();

    public void StopSoundDelay(string name, float delay) => DelayInvoke.delayDo(() => StopSound(name), delay);

    public void PauseSound(string name) => sources.GetValueOrDefault(name)?.Pause();

    /// <summary>Sounds as long as it is on.</summary>
    public void PlayLoop(string name, bool on)
    {
        if (on)
            PlaySound(name);
        else
            StopSound(name);
    }

    /// <summary>What hums and rolls falls silent while the run stands still; music plays on.</summary>
    public void PauseLoops(bool paused)
    {
        foreach (var source in sources.Values)
            if (!source.Loop || source == currentMusicAudioSource)
                continue;
            else if (paused)
                source.Pause();
            else if (!source.IsPlaying && source.Position > 0)
                source.Play();
    }

    public void Loop(string name)
    {
        if (GetAudioSource(name) is { } source)
            source.Loop = true;
    }

    // A loop starts anew where its last round would have ended.
    static void Restart(Speaker source)
    {
        var rest = source.Loop && source.IsPlaying ? source.Sound!.Length : 0;
        source.Stop();
        if (rest > 0)
            DelayInvoke.delayDo(source.Play, rest);
        else
            source.Play();
    }

    /// <summary>The copies of a sound; null when none was ever needed.</summary>
    public AudioSoundRecycle? GetAudioSourceRecycle(string name) => audioSoundRecycles.GetValueOrDefault(name);

    public AudioSoundRecycle AddAudioSourceRecycle(Speaker source)
    {
        var pool = new AudioSoundRecycle { origGo = source };
        Node.Add(new Node(source.Node.Name + "_recycle") { pool });
        return audioSoundRecycles[source.Node.Name] = pool;
    }

    public AudioSoundRecycle GetOrNewAudioSourceRecycle(Speaker source) =>
        GetAudioSourceRecycle(source.Node.Name) ?? AddAudioSourceRecycle(source);

    void WarmUp(string name)
    {
        if (GetAudioSource(name) is { } source)
            GetOrNewAudioSourceRecycle(source).WarmUp();
    }
}
