namespace Laneway;

/// <summary>Trains and ramps of any length: the model that fits best, stretched a little.</summary>
public static class TrainNodes
{
    internal static readonly int[] Lengths = [40, 50, 62, 78, 98, 122, 152, 190, 240, 300];

    /// <summary>A train from z 0 to the length, 28 high. Express is the coming one; Teal, Blue, Orange and Violet stand.</summary>
    public static Node Train(string look, float length)
    {
        var nearest = Lengths.MinBy(known => MathF.Abs(MathF.Log(known / length)));
        return Stretched($"Models/Trains/{look} {nearest}", length / nearest);
    }

    /// <summary>A way up to the roof of such a train, which stands at its end.</summary>
    public static Node Ramp(string look, float length) => Stretched("Models/Ramps/" + look, length / Art.Ramp.Length);

    static Node Stretched(string model, float stretch)
    {
        var node = new Node("Model") { new Renderer(model) };
        node.LocalScale = new(1, 1, stretch);
        return node;
    }
}
