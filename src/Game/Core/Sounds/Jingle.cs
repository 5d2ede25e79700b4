namespace Laneway;

/// <summary>A sound for one occasion. The music of the run makes room for it and comes back.</summary>
public abstract class Jingle : Component, SoundLoop
{
    public string clip = "";
    public float volume = 1;
    public float pauseTime = 3;
    public float fadeUpTime = 4;

    protected Speaker Source { get; } = new() { Blend = .5f };

    protected override void Wake()
    {
        Source.Sound = Catalog.Sound(clip);
        Source.Volume = volume;
        Node.Add(Source);
    }

    public virtual void Play()
    {
        Source.Play();
        IngameLoop.Found?.Duck(fadeUpTime, pauseTime);
    }

    public virtual void Stop() => Source.Stop();
}
