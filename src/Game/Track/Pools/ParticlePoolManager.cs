namespace Laneway;

/// <summary>Keeps effects ready, so that the first one of a run does not stall a frame.</summary>
public sealed class ParticlePoolManager : PrefabPoolPool
{
    private protected override void Register() { }
}
