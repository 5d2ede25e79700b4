namespace Gallery;

/// <summary>Real runs, played by the robot, in each stretch of each city.</summary>
static class JourneyExhibits
{
    static readonly Exhibit[] all =
    [
        new("journey-menu", world => Journey.Load(world), 4),
        new("journey-back", Return),
        .. new[] { .2f, .8f, 1.4f, 2, 2.8f }.Select(static (time, i) => new Exhibit($"journey-start-{i + 1}", world => SetOut(world, time))),
        .. new[] { ("Paris", 4), ("Bangkok", 2), ("NewYork", 2), ("Candy", 2), ("Mine", 1) }.SelectMany(city =>
            Enumerable.Range(0, city.Item2).Select(place =>
                new Exhibit($"journey-{city.Item1.ToLowerInvariant()}-{place + 1}", world => Run(world, city.Item1, place)))),
        .. new[]
        {
            ("Paris", "alley"), ("Paris", "double gate"), ("Paris", "three roofs"), ("Paris", "keyhole"), ("Bangkok", "hurdle lane"),
            ("Bangkok", "stampede"), ("Bangkok", "soft side"), ("NewYork", "traffic"), ("NewYork", "roof change"), ("Candy", "gold alley"),
            ("Candy", "hedge"),
        }
            .Select(static piece => new Exhibit($"piece-{piece.Item2.Replace(' ', '-')}", world => See(world, piece.Item1, piece.Item2, piece.Item2 == "stampede" ? 90 : 20))),
        new("sight-tunnel", world => See(world, "Paris", "tunnel", 20)),
        new("sight-wall-run", world => See(world, "Paris", "wall run", 60)),
        new("sight-on-the-wall", world => See(world, "Paris", "wall run", 260)),
        new("sight-stairs", world => See(world, "NewYork", "stairs", 20)),
        new("sight-bridge", world => See(world, "NewYork", "stairs", 200)),
        new("sight-speed-strips", world => See(world, "NewYork", "speed strips", 20)),
        new("sight-one-way", world => See(world, "NewYork", "one way", 80)),
        new("sight-trampoline", world => See(world, "Candy", "trampoline", 40)),
        new("sight-trampoline-air", static world => See(world, "Candy", "trampoline", 480)),
        new("sight-bound", world => See(world, "Candy", "bound", 40)),
        new("sight-coin-bags", world => See(world, "Candy", "coin bags", 180)),
        new("sight-cart-leap", world => See(world, "Mine", "leap", 60)),
        new("sight-cart-air", world => See(world, "Mine", "leap", 260)),
        new("sight-black-cat", world => See(world, "Mine", "black cat", 280)),
        new("sight-black-cat-2", world => See(world, "Mine", "black cat", 330)),
        .. Enumerable.Range(0, 6).Select(i => new Exhibit($"sight-downhill-{i + 1}", world => See(world, "Mine", "downhill", 100 + i * 230))),
        new("sight-way-out", world => See(world, "Mine", "way out", 640)),
        new("sight-way-out-2", world => See(world, "Mine", "way out", 400)),
        new("sight-way-out-3", world => See(world, "Mine", "way out", 790)),
        new("sight-portal", world => See(world, "Paris", "portal", 225)),
        new("sight-chest", world => See(world, "Paris", "chest", 225)),
    ];

    /// <summary>So many seconds after Play.</summary>
    static void SetOut(World world, float time)
    {
        Journey.Load(world);
        PlayerInfo.Instance.tutorialStep = 6;
        world.Run(4);
        Game.Instance.StartGame();
        world.Run(time);
        Rehearsal.HideInterface(world);
    }

    /// <summary>The menu after a run that ended in another city.</summary>
    static void Return(World world)
    {
        Journey.Begin(world);
        Journey.Enter(world, 1);
        world.Run(3);
        Game.Instance.StartTopMenu();
        world.Run(3);
        Rehearsal.HideInterface(world);
    }

    /// <summary>A piece that comes next, and the runner so far on it.</summary>
    static void See(World world, string city, string piece, float way)
    {
        if (city == "Mine")
        {
            Journey.Begin(world);
            Journey.Enter(world, 3);
        }
        else
            Journey.Begin(world, city);
        var start = Journey.Lay(world, piece);
        var runner = Character.Instance;
        world.RunUntil(() => runner.z >= start + way);
        Rehearsal.HideInterface(world);
    }

    /// <summary>Until he has been in that stretch for a while.</summary>
    static void Run(World world, string city, int place)
    {
        Journey.Begin(world, city);
        var runner = Character.Instance;
        world.RunUntil(() => TrackController.Instance.activeTrackPieces.Exists(piece =>
            piece.subscene == place && piece.zMinimum > 0 && runner.z > piece.Node.Position.Z - 40 && runner.z > 1200), 200);
        Rehearsal.HideInterface(world);
    }
}
