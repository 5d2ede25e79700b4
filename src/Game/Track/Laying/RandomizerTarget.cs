namespace Laneway;

/// <summary>One of a list. What is visited anyway, because it hangs elsewhere, is always there.</summary>
public sealed class RandomizerTarget : Randomizer
{
    public List<Node> Targets = [];

    public override void PerformRandomizer(List<Node> chosen) => Choose(Targets, World.Random.Next(Targets.Count), chosen);
}
