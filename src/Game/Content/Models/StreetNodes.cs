using Art;

namespace Laneway;

/// <summary>Streets of any length from a few blocks that all pieces share, stretched a little so that they fit.</summary>
public static class StreetNodes
{
    internal const int Caves = 2;
    internal const int Houses = 5;

    /// <summary>
    /// Floor and houses from z 0 to the length; another seed gives other houses. The stretches are Paris, Paris/Yard,
    /// Paris/Boulevard, Paris/Arcades, Bangkok, Bangkok/Quay, Bangkok/Water, NewYork, NewYork/Elevated, Candy, Candy/Railway and Mine.
    /// </summary>
    public static IEnumerable<Node> Of(string stretch, float length, int seed = 0) =>
        stretch == "Mine"
            ? Row(length, Cave.Block, i => [new Renderer($"Models/Mine/Cave {(seed + i) % Caves + 1}")])
            : Row(length, Street.Block, i => [FloorOf(stretch), HouseOf(stretch, seed + i)]);

    public static IEnumerable<Node> Floor(string stretch, float length) => Row(length, Street.Block, _ => [FloorOf(stretch)]);

    public static IEnumerable<Node> HouseRow(string stretch, float length, int seed) =>
        Row(length, Street.Block, i => [HouseOf(stretch, seed + i)]);

    static Renderer FloorOf(string stretch) => new($"Models/{stretch}/Floor");

    static Renderer HouseOf(string stretch, int seed) => new($"Models/{stretch}/Houses {seed % Houses + 1}");

    static IEnumerable<Node> Row(float length, float block, Func<int, Renderer[]> show)
    {
        var count = Math.Max(1, (int)MathF.Round(length / block));
        for (var i = 0; i < count; i++)
        {
            var node = new Node("Street", at: new(0, 0, i * length / count)) { LocalScale = new(1, 1, length / count / block) };
            foreach (var renderer in show(i))
                node.Add(renderer);
            yield return node;
        }
    }
}
