/*
 * Starts and stops a group of particle effects together: Wake collects those below its node,
 * hidden ones included, and Play and Stop walk that same array.
 */
namespace Laneway;

/// <summary>Several effects that play as one.</summary>
public sealed class PaticlesHelper : Component
{
    Particles[] particles = [];

    public bool IsPlaying { get; private set; }

    protected override void Wake() => particles = [.. Node.AllBelow<Particles>(hidden: true)];

    public void Play()
    {
        IsPlaying = true;
        foreach (var effect in particles)
            effect.Play();
    }

    public void Stop()
    {
        IsPlaying = false;
        foreach (var effect in particles)
            effect.Stop();
    }
}
