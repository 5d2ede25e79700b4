namespace Laneway;

/// <summary>Lets the events of a clip send out particles.</summary>
public sealed class AnimationEventDriver : Component
{
    public required Particles ps;

    public void PlayParticleSystem() => ps.Play();
}
