namespace Laneway;

/// <summary>One of the children.</summary>
public sealed class RandomizerOne : Randomizer
{
    public override void PerformRandomizer(List<Node> chosen) => Choose(Node.Children, World.Random.Next(Node.Children.Count), chosen);
}
