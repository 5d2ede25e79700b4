namespace Laneway;

/// <summary>The hum of the magnet, each time a little different.</summary>
public sealed class MagnetLoop : Jingle
{
    public float magnetMinPitch = .8f;
    public float magnetMaxPitch = 1.1f;

    public MagnetLoop()
    {
        volume = .4f;
        Source.Loop = true;
    }

    public override void Play()
    {
        Source.Pitch = World.Random.Range(magnetMinPitch, magnetMaxPitch);
        Source.Play();
    }
}
