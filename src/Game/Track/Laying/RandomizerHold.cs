namespace Laneway;

/// <summary>Shows the same variant everywhere on a long stretch of the run, so that a street keeps its look.</summary>
public sealed class RandomizerHold : Randomizer
{
    const float distance = 3000;
    static readonly int[] randomIndices = [0, 1, 2, 3, 0, 4, 5, 1, 0, 2, 4, 1, 3, 2, 0, 5, 1, 0, 3, 1, 3];
    static readonly PerWorld<int> startIndex = new();

    public Node[] children = [];

    /// <summary>Each run and each city begins elsewhere in the sequence.</summary>
    public static void Initialize() => startIndex.Value = World.Current.Random.Next(randomIndices.Length);

    public override void PerformRandomizer(List<Node> chosen)
    {
        var stretch = (int)MathF.Floor(Node.Position.Z / distance);
        Choose(children, randomIndices[(stretch + 2 * startIndex.Value) % randomIndices.Length], chosen);
    }
}
