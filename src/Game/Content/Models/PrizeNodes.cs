/*
 * Registers the rewards that a chest can show, each under "Prefabs/rewards/". Key, rocket and
 * booster get a model and a prefab whose renderer names that model, while the coins are put
 * together from the coin model that the catalog holds elsewhere.
 */
using Art;

namespace Laneway;

/// <summary>What rises out of a chest, as things that turn.</summary>
static class PrizeNodes
{
    public static void AddTo(Catalog catalog)
    {
        Add("rewardKey", Prizes.Key);
        Add("rewardPowerupHeadstart2000", Prizes.Rocket);
        Add("rewardPowerupScoreBooster", Prizes.Booster);
        catalog.Add("Prefabs/rewards/rewardCoins", Coins);

        void Add(string name, Action<Sketch> draw)
        {
            catalog.Add("Models/Prizes/" + name, () => Sketch.Model(draw));
            catalog.Add("Prefabs/rewards/" + name, () => new Node(name) { new Renderer("Models/Prizes/" + name) });
        }
    }

    /// <summary>A large one in a ring of others.</summary>
    static Node Coins()
    {
        // Made before the ring because it is used twice: as the target that is to be copied 7
        // times at radius 7, and as a child beside that component.
        var small = Coin(.8f);
        var large = Coin(1.9f);
        var ring = new CelebrationClone { _targetObject = small, _copyCount = 7, _radius = 7, _axis = CalcCircularPoint.Axis.Y };
        return new("rewardCoins") { large, new Node("Ring") { ring, small } };
    }

    static Node Coin(float size)
    {
        var coin = new Node("Coin") { new Renderer("Models/Coin") };
        coin.LocalScale = new(size);
        return coin;
    }
}
