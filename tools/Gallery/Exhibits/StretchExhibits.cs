using Art;

namespace Gallery;

/// <summary>Each stretch of each city with the same scene in it, dressed as it is there.</summary>
static class StretchExhibits
{
    static readonly Exhibit[] all =
    [
        new("run-train-yard", world => Run(world, "Paris/Yard", Lights.Paris, "slick")),
        new("run-boulevard", world => Run(world, "Paris/Boulevard", Lights.Paris, "slick")),
        new("run-arcades", world => Run(world, "Paris/Arcades", Lights.Paris, "slick")),
        new("run-market", world => Run(world, "Bangkok", Lights.Bangkok, "headset")),
        new("run-quay", world => Run(world, "Bangkok/Quay", Lights.Bangkok, "headset")),
        new("run-new-york", world => Run(world, "NewYork", Lights.NewYork, "spike")),
        new("run-elevated", world => Run(world, "NewYork/Elevated", Lights.NewYork, "spike")),
        new("run-candy-land", world => Run(world, "Candy", Lights.Candy, "yutani")),
        new("run-event-race", world => Run(world, "NewYork/Elevated", Lights.Dusk, "crazyRunner02")),
        new("run-event-team", world => Run(world, "Paris/Boulevard", Lights.Morning, "rugby")),
        new("run-event-marathon", world => Run(world, "Bangkok/Quay", Lights.Dawn, "RunnerSydney")),
        new("run-toy-railway", world => Run(world, "Candy/Railway", Lights.Candy, "yutani")),
        .. Cities.All.SelectMany(static city => city.Stretches).Select(static place => place.Look).Distinct().Select(static stretch =>
            new Exhibit("flight-" + stretch.ToLowerInvariant().Replace('/', '-'), world => Fly(world, stretch), 0, 1600, 900)),
    ];

    /// <summary>What a runner sees with the flypack.</summary>
    static void Fly(World world, string stretch)
    {
        var breadth = Device.Breadth;
        var eye = new Vector3(0, 119, -CameraConfig.Back * breadth);
        world.Look(eye, new(0, 101 + CameraConfig.Up * breadth, 70), CameraState.Fit(71, Device.Screen.X / Device.Screen.Y));
        var city = Dress.Of(stretch).City;
        world.Daylight = city switch
        {
            "Bangkok" => Lights.Bangkok,
            "NewYork" => Lights.NewYork,
            "Candy" => Lights.Candy,
            "Mine" => Lights.Mine,
            _ => Lights.Paris,
        };
        world.Put(city + "/Horizon", eye with { Y = 0 });
        world.Add(new Node("Street", at: new(0, 0, -80)) { StreetNodes.Of(stretch, 1200, 1) });
    }

    static void Run(World world, string stretch, Daylight light, string runner)
    {
        var dress = Dress.Of(stretch);
        world.Follow();
        world.Daylight = light;
        world.Put(dress.City + "/Horizon", Vector3.Zero);
        world.Add(new Node("Street", at: new(0, 0, -80)) { StreetNodes.Of(stretch, 800, 1) });
        Put(world, dress.Cars[0], -20, 66);
        world.Train(dress.Trains[0], new(-20, 0, 122), 140);
        world.Train("Express", new(20, 0, 150), 140);
        Put(world, dress.Jump, 0, 92);
        Put(world, dress.Roll, 0, 200);
        Put(world, dress.Soft, 20, 96);
        world.Pickup(dress.City == "Bangkok" ? "Teal" : "Violet", new(-20, 0, 28));
        world.Pose(runner, Vector3.Zero, "run", 0.08f);
        world.CoinLine(0, 22, 3);
        world.CoinArc(0, 66, 5);
    }

    static void Put(World world, string model, float x, float z) => world.Add(new Node(model, at: new(x, 0, z)) { new Renderer(model) });
}
