using Art;

namespace Gallery;

/// <summary>Puts models of the catalog into a world.</summary>
static class Staging
{
    public static Node Put(this World world, string model, Vector3 at, Vector3 turn = default, float size = 1)
    {
        var node = new Node(model, at) { new Renderer("Models/" + model) };
        node.LocalRotation = Angles.ToQuaternion(turn);
        node.LocalScale = new(size);
        return world.Add(node);
    }

    public static void Pickup(this World world, string color, Vector3 at)
    {
        world.Put("Pickups/" + color, at with { Y = 9 }, new(-12, 28, 0));
        world.Put("Pickups/Halo", at with { Y = 9 });
        world.Put("Shadow", at with { Y = 0.2f }, size: 5);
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

    /// <summary>Coins of both outer lanes on their way to a magnet, with pale streaks behind them.</summary>
    public static void FlyingCoins(this World world, Vector3 magnet, float height)
    {
        var streaks = new MeshBuilder { Glow = 1 };
        foreach (var side in Shorthand.Sides)
            for (var i = 0; i < 5; i++)
            {
                var share = 0.16f + i * 0.165f;
                world.Put("Coin", At(share), new(0, 20 + i * 50, i * 31), 0.95f);
                streaks.Streak(At(share - 0.02f), At(share - 0.2f), 3, Shorthand.Rgb(0xFFD030), 0.9f);

                Vector3 At(float t)
                {
                    var bend = new Vector3(side * 16 + 2, height + 16, 26);
                    return Vector3.Lerp(Vector3.Lerp(new(side * 24, height, 66), bend, t), Vector3.Lerp(bend, magnet, t), t);
                }
            }
        world.Show(new Model(new ModelPart(Pass.Pale, streaks.ToMesh())));
    }

    static void Coin(World world, Vector3 at, float ground, int number)
    {
        world.Put("Coin", at, new(0, 20 + number * 24, 0));
        world.Put("Shadow", at with { Y = ground + 0.2f }, size: 2.4f);
    }
}
