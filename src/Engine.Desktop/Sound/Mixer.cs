namespace Engine.Desktop;

/// <summary>Adds up what the speakers of a world play.</summary>
sealed class Mixer
{
    const float Knee = .7f;

    // The sound thread reads the array while the game makes the next one; neither waits for the other.
    volatile Voice[] voices = [];
    readonly List<Voice> next = [];

    /// <summary>Nothing sounds, and all goes on later from where it was.</summary>
    public volatile bool Resting;

    /// <summary>On the way to rest and back the wave is not cut off.</summary>
    float level = 1;

    public IReadOnlyList<Voice> Voices => voices;

    /// <summary>Takes over what the speakers do now; once a picture.</summary>
    public void Follow(World world)
    {
        next.Clear();
        foreach (var voice in voices)
        {
            if (voice.Done)
                continue;
            next.Add(voice);
            voice.Leaving |= !voice.Speaker.IsPlaying || voice.Speaker.Take != voice.Take;
        }
        for (var i = 0; i < world.Speakers.Count; i++)
            Follow(world.Speakers[i], world);
        if (next.Count != voices.Length || !next.SequenceEqual(voices))
            voices = [.. next];
    }

    void Follow(Speaker speaker, World world)
    {
        if (!speaker.IsPlaying || speaker.Sound is not { } sound)
            return;
        if (Find(speaker) is not { } voice)
        {
            if (!sound.Ready)
            {
                sound.Prepare();
                return;
            }
            next.Add(voice = new(speaker));
        }
        var (left, right) = Loudness(speaker, world);
        voice.WantedLeft = left;
        voice.WantedRight = right;
        voice.Pitch = speaker.Pitch;
    }

    Voice? Find(Speaker speaker)
    {
        foreach (var voice in next)
            if (voice.Speaker == speaker && voice.Take == speaker.Take)
                return voice;
        return null;
    }

    static (float Left, float Right) Loudness(Speaker speaker, World world)
    {
        var volume = speaker.Loudness / short.MaxValue;
        if (speaker.Blend <= 0 || world.Cameras.Count == 0)
            return (volume, volume);
        var place = world.Cameras[0].Node.ToLocal(speaker.Node.Position);
        var distance = place.Length();
        volume *= 1 - speaker.Blend * Math.Min(1, distance / speaker.Reach);
        var side = speaker.Blend * place.X / Math.Max(distance, 20);
        return (volume * Math.Min(1, 1 - side), volume * Math.Min(1, 1 + side));
    }

    /// <summary>The next stretch, left and right in turn; on the sound thread.</summary>
    public void Fill(Span<float> mix)
    {
        mix.Clear();
        var goal = Resting ? 0 : 1;
        if (level == 0 && goal == 0)
            return;
        foreach (var voice in voices)
            if (!voice.Done)
                voice.Add(mix);
        foreach (ref var sample in mix)
            if (Math.Abs(sample) is > Knee and var height)
                sample = MathF.CopySign(Knee + (1 - Knee) * (height - Knee) / (height - Knee + 1 - Knee), sample);
        var step = (goal - level) * 2 / mix.Length;
        for (var i = 0; i < mix.Length; i++)
            mix[i] *= level + step * (i / 2 + 1);
        level = goal;
    }
}
