using Art;

namespace Laneway;

/// <summary>Things of any length in and beside the lanes; each begins at z 0.</summary>
public static class TrackNodes
{
    /// <summary>Shuts a lane, 17 wide and 45 high; the look is that of a <see cref="Dress"/>.</summary>
    public static IEnumerable<Node> Wall(string look, float length)
    {
        var blocks = Row("Models/Walls/" + look, length, Walls.Length);
        return look == "Rock" ? [new("Closed") { new Renderer("Models/Walls/Closed") }, .. blocks] : blocks;
    }

    /// <summary>Runs along the outer side of a lane, -1 left or 1 right; the face is 8 beside the middle of the lane, 36 high.</summary>
    public static IEnumerable<Node> WallRun(int side, float length) =>
        Row(side < 0 ? "Models/Wall run/Left" : "Models/Wall run/Right", length, Art.WallRun.Length);

    /// <summary>Covers all lanes from house to house; its ceiling is 52 high.</summary>
    public static IEnumerable<Node> Tunnel(float length) =>
        [new Node("Mouth") { new Renderer("Models/Tunnel/Mouth") }, .. Row("Models/Tunnel/Inside", length, Art.Tunnel.Length)];

    /// <summary>Steps over all lanes from the street to a deck that is 20 high.</summary>
    public static IEnumerable<Node> StairsUp(float length) => [Stretched("Models/Stairs/Up", length / Stairs.Length)];

    public static IEnumerable<Node> StairsDown(float length) => [Stretched("Models/Stairs/Down", length / Stairs.Length)];

    /// <summary>Three lanes at a height of 20.</summary>
    public static IEnumerable<Node> Deck(float length) => Row("Models/Stairs/Deck", length, Stairs.Deck);

    /// <summary>A lane between two fences that one cannot leave.</summary>
    public static IEnumerable<Node> OneWay(float length) =>
        [new Node("Gate") { new Renderer("Models/One way/Gate") }, .. Row("Models/One way/Fences", length, Art.OneWay.Length)];

    /// <summary>Arrows on the ground of a lane that make the runner faster.</summary>
    public static IEnumerable<Node> SpeedStrip(float length) => Row("Models/Speed strip", length, Art.SpeedStrip.Length);

    static IEnumerable<Node> Row(string model, float length, float block)
    {
        var count = Math.Max(1, (int)MathF.Round(length / block));
        for (var i = 0; i < count; i++)
        {
            var node = Stretched(model, length / count / block);
            node.LocalPosition = new(0, 0, i * length / count);
            yield return node;
        }
    }

    static Node Stretched(string model, float stretch)
    {
        var node = new Node("Model") { new Renderer(model) };
        node.LocalScale = new(1, 1, stretch);
        return node;
    }
}
