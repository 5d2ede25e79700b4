using Art;

namespace Gallery;

/// <summary>The special things of the track where a runner meets them.</summary>
static class FeatureExhibits
{
    static readonly Exhibit[] all =
    [
        new("way-tunnel", world => Show(world, "Paris", Lights.Paris, place => place(0, 130, TrackNodes.Tunnel(240)))),
        new("way-wall", WallWalk),
        new("way-stairs", world => Show(world, "NewYork", Lights.NewYork, place =>
        {
            place(0, 70, TrackNodes.StairsUp(60));
            place(0, 130, TrackNodes.Deck(80));
            place(0, 210, TrackNodes.StairsDown(60));
        })),
        new("way-speed", world => Show(world, "NewYork", Lights.NewYork, place =>
        {
            place(0, 20, TrackNodes.SpeedStrip(120));
            place(20, 70, TrackNodes.OneWay(160));
        })),
        new("way-spring", Spring),
        new("way-portal", Gate),
        new("way-water", Water),
        new("way-out-of-mine", MineExit),
        new("animals", Animals, 0, 1100, 900, 2),
    ];

    static void WallWalk(World world)
    {
        Show(world, "Paris", Lights.Paris, place => place(20, -60, TrackNodes.WallRun(1, 260)), new(14, 12, 0));
        world.Pose("slick", new(27.2f, 12, 0), "run", 0.1f).LocalRotation = Angles.ToQuaternion(new(0, 0, 50));
    }

    static void Spring(World world)
    {
        Show(world, "Candy", Lights.Candy, _ => { });
        world.Put("Trampoline", new(0, 0, 50));
        world.Put("Coin bag", new(-20, 0, 40), new(0, 20, 0));
        world.Put("Chests/Wood", new(20, 0, 50));
        world.Put("Chests/Light", new(20, 0, 50));
        world.Put("Chests/Star", new(20, 0, 100));
        world.Put("Chests/Light", new(20, 0, 100));
        foreach (var (i, name) in new[] { "Magnet", "Shoes", "Multiplier", "Flypack" }.Index())
            world.Put("Pickups/" + name, new(i % 2 * 40 - 20, 9, 90 + i * 30), new(0, 16, 0));
    }

    static void Water(World world)
    {
        world.Follow();
        world.Daylight = Lights.Bangkok;
        world.Put("Bangkok/Horizon", Vector3.Zero);
        world.Add(new Node("Street", at: new(0, 0, -80)) { StreetNodes.Of("Bangkok/Quay", 120, 1) });
        world.Add(new Node("Water", at: new(0, 0, 40)) { StreetNodes.Of("Bangkok/Water", 240, 2) });
        world.Add(new Node("Street", at: new(0, 0, 280)) { StreetNodes.Of("Bangkok/Quay", 480, 1) });
        foreach (var (x, z) in new[] { (0, 40), (0, 74), (20, 60), (-20, 120), (0, 130), (20, 160), (0, 220) })
            world.Put("Float", new(x, 0, z));
        world.Put("Raft", new(-20, -2.4f, 78));
        Pose(world, "Crocodile", "run", 0.3f, new(20, -4.4f, 120), 180);
        world.Pose("headset", Vector3.Zero, "run", 0.08f);
    }

    static void MineExit(World world)
    {
        world.Follow();
        world.Daylight = Lights.Mine;
        world.Add(new Node("Mine", at: new(0, 0, -60)) { StreetNodes.Of("Mine", 312, 1) });
        world.Put("Mine/Exit", new(0, 0, 252));
        world.Put("Mine/Cart", Vector3.Zero);
        world.Pose("slick", new(0, 2.7f, -0.5f), "cool");
    }

    static void Animals(World world)
    {
        world.Daylight =
            new() { Bend = 0, SkyTop = Shorthand.Rgb(0xCDE8DC), SkyMiddle = Shorthand.Rgb(0xCDE8DC), Horizon = Shorthand.Rgb(0xCDE8DC) };
        world.Look(new(0, 44, -130), new(0, 2, 0), 23);
        string[] names = ["Dog", "Goat", "Lamb", "Cat"];
        for (var i = 0; i < names.Length; i++)
        {
            Pose(world, names[i], "idle", 0.3f, new(i * 16 - 24, 0, 14), 150);
            Pose(world, names[i], "run", i * 0.25f, new(i * 16 - 24, 0, -4), 120);
        }
        Pose(world, "Crocodile", "run", 0, new(-16, 0, -24), 125);
        Pose(world, "Crocodile", "snap", 0.4f, new(18, 0, -24), 150);
    }

    static void Pose(World world, string name, string clip, float phase, Vector3 at, float turn)
    {
        var animal = AnimalNodes.Build(name);
        animal.LocalPosition = at;
        animal.LocalRotation = Angles.ToQuaternion(new(0, turn, 0));
        world.Add(animal);
        var player = animal.Get<ClipPlayer>()!;
        player.Play("idle");
        player.Play(clip);
        player[clip].Phase = phase;
        player[clip].Speed = 0;
        player.Sample();
    }

    static void Gate(World world)
    {
        Show(world, "Paris/Boulevard", Lights.Paris, _ => { });
        world.Put("Portal", new(0, 0, 90));
        world.Put("Portal/Light", new(0, Portal.Middle, 90));
        world.CoinLine(0, 22, 4);
    }

    static void Show(World world, string stretch, Daylight light, Action<Action<float, float, IEnumerable<Node>>> fill, Vector3? eye = null)
    {
        world.Follow(eye ?? default);
        world.Daylight = light;
        world.Put(Dress.Of(stretch).City + "/Horizon", Vector3.Zero);
        world.Add(new Node("Street", at: new(0, 0, -80)) { StreetNodes.Of(stretch, 800, 1) });
        fill((x, z, nodes) => world.Add(new Node("Way", at: new(x, 0, z)) { nodes }));
        if (eye is null)
            world.Pose("slick", Vector3.Zero, "run", 0.08f);
    }
}
