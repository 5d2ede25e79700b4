namespace Engine.Desktop;

/// <summary>One sound in the mix. The game sets where it is going, the sound thread goes there.</summary>
sealed class Voice(Speaker speaker)
{
    /// <summary>How fast the muffled sound follows the bright one: it keeps what is below 700 Hz.</summary>
    const float Dullness = .1f;

    readonly short[] samples = speaker.Sound!.Samples;
    readonly bool loops = speaker.Loop;
    double cursor = speaker.From * Sound.Rate;
    float left;
    float right;
    Vector2 dull;
    bool fresh = speaker.From == 0;

    public readonly Speaker Speaker = speaker;
    public readonly int Take = speaker.Take;

    /// <summary>Loudness on both sides; both 0 ends the voice without a click when <see cref="Leaving"/>.</summary>
    public volatile float WantedLeft;
    public volatile float WantedRight;
    public volatile float Pitch = 1;
    public volatile bool Leaving;

    /// <summary>Nothing more will come.</summary>
    public volatile bool Done;

    /// <summary>Adds the next stretch to the mix: left and right in turn.</summary>
    public void Add(Span<float> mix)
    {
        var pairs = mix.Length / 2;
        var goalLeft = Leaving ? 0 : WantedLeft;
        var goalRight = Leaving ? 0 : WantedRight;
        if (fresh)
        {
            left = goalLeft;
            right = goalRight;
            fresh = false;
        }
        var stepLeft = (goalLeft - left) / pairs;
        var stepRight = (goalRight - right) / pairs;
        var end = samples.Length / 2;
        var pitch = Math.Max(0, Pitch);
        for (var i = 0; i < mix.Length; i += 2)
        {
            if (cursor >= end)
            {
                if (!loops || end == 0)
                {
                    Done = true;
                    return;
                }
                cursor %= end;
            }
            var at = (int)cursor;
            var share = (float)(cursor - at);
            var next = at + 1 < end ? at + 1
                : loops ? 0
                : at;
            Vector2 sample = new(
                float.Lerp(samples[2 * at], samples[2 * next], share),
                float.Lerp(samples[2 * at + 1], samples[2 * next + 1], share)
            );
            dull += (sample - dull) * Dullness;
            if (Speaker.Muffled)
                sample = dull;
            mix[i] += sample.X * left;
            mix[i + 1] += sample.Y * right;
            cursor += pitch;
            left += stepLeft;
            right += stepRight;
        }
        left = goalLeft;
        right = goalRight;
        Done |= Leaving;
    }
}
