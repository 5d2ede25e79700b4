namespace Engine;

/// <summary>Plays a sound where its object is. It keeps its time also when nobody can hear it.</summary>
public sealed class Speaker : Component
{
    double position;

    public Sound? Sound { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float Volume
    {
        get;
        set => field = Math.Clamp(value, 0, 1);
    } = 1;

    /// <summary>The world's <see cref="World.EffectVolume"/> does not count for it.</summary>
    public bool IsMusic { get; set; }

    /// <summary>What is left of its volume after all that the player has turned down.</summary>
    public float Loudness => Volume * World.Volume * (IsMusic ? 1 : World.EffectVolume);

    /// <summary>Speed and pitch; 2 is an octave higher.</summary>
    public float Pitch { get; set; } = 1;
    public bool Loop { get; set; }

    /// <summary>Sounds as if it came from the next room.</summary>
    public bool Muffled { get; set; }

    /// <summary>0 is equally loud everywhere, 1 comes from the object and is silent <see cref="Reach"/> away from the camera.</summary>
    public float Blend { get; set; }
    public float Reach { get; set; } = 200;

    /// <summary>Begins whenever its object comes on.</summary>
    public bool PlayWhenOn { get; set; }
    public bool IsPlaying { get; private set; }

    /// <summary>Seconds from the beginning.</summary>
    public double Position
    {
        get => position;
        set => Begin(value);
    }

    /// <summary>Counts jumps in time, for who follows the speaker with a clock of its own.</summary>
    internal int Take { get; private set; }

    /// <summary>Where the last jump led.</summary>
    internal double From { get; private set; }

    /// <summary>From the beginning, or from where it was paused.</summary>
    public void Play()
    {
        if (Sound is null || !IsOn)
            return;
        Begin(IsPlaying ? 0 : position);
        IsPlaying = true;
    }

    public void Pause() => IsPlaying = false;

    public void Stop()
    {
        IsPlaying = false;
        position = 0;
    }

    void Begin(double place)
    {
        position = place;
        From = place;
        Take++;
    }

    // the length would be asked for in the first frame, and a recording takes several
    internal override void Prepare(Catalog catalog) => _ = Sound?.Samples;

    protected override void Copied() => Stop();

    protected internal override void TurnedOn()
    {
        World.Speakers.Add(this);
        if (PlayWhenOn)
            Play();
    }

    protected internal override void TurnedOff()
    {
        World.Speakers.Remove(this);
        Stop();
    }

    protected internal override void LateStep()
    {
        if (!IsPlaying)
            return;
        position += Clock.RealDelta * Pitch;
        if (position < Sound!.Length)
            return;
        if (Loop)
            position %= Sound.Length;
        else
            Stop();
    }
}
