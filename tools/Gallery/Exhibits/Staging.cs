namespace Gallery;

/// <summary>Puts models of the catalog into a world.</summary>
static class Staging
{
    public static Node Put(this World world, string model, Vector3 at, Vector3 turn = default, float size = 1)
    {
        var node = new Node(model, at) { new Renderer("Models/" + model) };
        (node.LocalRotation, node.LocalScale) = (Angles.ToQuaternion(turn), new(size));
        return world.Add(node);
    }

    public static void Train(this World world, string look, Vector3 at, float length) =>
        world.Add(new Node("Train", at) { TrainNodes.Train(look, length) });

    /// <summary>Coins 8 above the ground or a roof.</summary>
    public static void CoinLine(this World world, float x, float start, int count, float ground = 0)
    {
        for (var i = 0; i < count; i++)
            Coin(world, new(x, ground + 8, start + i * 15), ground, i);
    }

    /// <summary>Coins as a jump would take them.</summary>
    public static void CoinArc(this World world, float x, float start, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var t = i / (count - 1f) * 2 - 1;
            Coin(world, new(x, 8 + 13 * (1 - t * t), start + i * 13), 0, i);
        }
    }

    static void Coin(World world, Vector3 at, float ground, int number)
    {
        world.Put("Coin", at, new(0, 20 + number * 24, 0));
        world.Put("Shadow", at with { Y = ground + 0.2f }, size: 2.4f);
    }
}
