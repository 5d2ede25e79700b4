namespace Laneway;

/// <summary>Chooses which power-up lies in a slot of the track.</summary>
public sealed class SpawnUpgradeManager : IService
{
    public void Restart() { }
}
