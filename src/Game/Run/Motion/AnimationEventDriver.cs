namespace Laneway;

/// <summary>Lets clips of its object set off particles.</summary>
public sealed class AnimationEventDriver : Component
{
    public required Particles ps;

    public void PlayParticleSystem() => ps.Play();
}
