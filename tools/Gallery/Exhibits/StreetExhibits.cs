using Art;

namespace Gallery;

/// <summary>Streets as a run shows them.</summary>
static class StreetExhibits
{
    static readonly Exhibit[] all =
    [
        new("run-street", RunStreet),
        new("run-board", RunBoard),
        new("run-second-city", SecondCity),
        new("mine", Mine),
        new("menu-stage", Menu),
    ];

    static void RunStreet(World world)
    {
        world.Follow();
        City(world, "Paris", 2);
        world.Put("Cars/Paris 1", new(-20, 0, 66));
        world.Train("Teal", new(-20, 0, 122), 140);
        world.Train("Express", new(20, 0, 150), 140);
        world.Put("Barriers/Paris/Jump", new(0, 0, 92));
        world.Put("Barriers/Paris/Roll", new(0, 0, 200));
        world.Pickup("Violet", new(-20, 0, 28));
        world.Pose("slick", Vector3.Zero, "run", 0.08f);
        world.CoinLine(0, 22, 3);
        world.CoinArc(0, 66, 5);
    }

    static void RunBoard(World world)
    {
        const float Roof = Train.Roof;
        world.Follow(new(0, Roof, 0));
        City(world, "Paris", 4);
        world.Train("Teal", new(0, 0, -70), 190);
        world.Train("Blue", new(0, 0, 142), 150);
        world.Train("Express", new(-20, 0, 70), 150);
        world.Train("Orange", new(20, 0, 190), 140);
        world.Put("Barriers/Paris/Jump", new(20, 0, 60));
        world.CoinLine(0, 48, 5, Roof);
        world.CoinLine(0, 156, 5, Roof);
        world.Put("Magnet", new(6.6f, Roof + 13.4f, 0), new(10, 0, 24), 1.2f);
        world.Put("Magnet waves", new(6.9f, Roof + 13.8f, 0.2f), new(0, 0, 20));
        world.Pose("slick", new(2.4f, Roof, 0), "ride", turn: 12, board: "normal");
        world.Pose("Guard", new(-5.6f, Roof, -14), "chase", 0.52f, 10);
        world.FlyingCoins(new(6.6f, Roof + 13.5f, 1), Roof + 8);
    }

    static void SecondCity(World world)
    {
        world.Follow();
        world.Daylight = Lights.Bangkok;
        City(world, "Bangkok/Quay", 0);
        world.Put("Bangkok/Bridge", new(0, 0, 330));
        world.Train("Blue", new(20, 0, 100), 120);
        world.Train("Express", new(-20, 0, 168), 120);
        world.Put("Barriers/Bangkok/Jump", new(-20, 0, 64));
        world.Put("Barriers/Bangkok/Roll", new(0, 0, 112));
        world.Pickup("Teal", new(20, 0, 40));
        world.Pose("headset", Vector3.Zero, "run", 0.58f);
        world.CoinLine(0, 24, 4);
        world.CoinArc(-20, 38, 5);
        world.CoinLine(0, 128, 7);
    }

    static void Mine(World world)
    {
        world.Follow();
        world.Daylight = Lights.Mine;
        world.Put("Mine/Horizon", Vector3.Zero);
        world.Add(new Node("Mine", at: new(0, 0, -60)) { StreetNodes.Of("Mine", 800) });
        world.Put("Mine/Cart", Vector3.Zero);
        world.Pose("slick", new(0, 2.7f, -0.5f), "cool");
        world.Put("Mine/Cart", new(20, 0, 96));
        world.Put("Barriers/Mine/Jump", new(-20, 0, 62));
        world.Put("Barriers/Mine/Roll", new(-20, 0, 170));
        world.CoinLine(0, 26, 7);
        world.CoinArc(-20, 36, 5);
    }

    static void Menu(World world)
    {
        var stage = new Vector3(0, Station.Height, -120);
        world.Look(stage + new Vector3(1.5f, 10.2f, -37), stage + new Vector3(0.3f, 7.6f, 0));
        world.Daylight = Lights.Menu;
        City(world, "Paris", 0, from: -180);
        world.Put("Menu/Station", stage);
        world.Train("Teal", new(-20, 0, -58), 50);
        world.Pose("slick", stage + new Vector3(0, 0.4f, 0), "idle", turn: 176);
        world.Board("normal", stage + new Vector3(6.2f, 5.95f, 7.5f), new(-80, 0, -9));
    }

    static void City(World world, string name, int seed, float from = -80)
    {
        world.Put(name.Split('/')[0] + "/Horizon", Vector3.Zero);
        world.Add(new Node(name, at: new(0, 0, from)) { StreetNodes.Of(name, 800, seed) });
    }
}
