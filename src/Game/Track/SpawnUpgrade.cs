namespace Laneway;

/// <summary>A place where a power-up may lie.</summary>
public sealed class SpawnUpgrade : Randomizer
{
    public override void PerformRandomizer(List<Node> chosen) { }
}
