namespace Gallery;

/// <summary>Real runs, played by the robot, in each stretch of each city.</summary>
static class JourneyExhibits
{
    /// <summary>In each city, how many of its stretches there are.</summary>
    static readonly (string City, int Stretches)[] cities = [("Paris", 4), ("Bangkok", 2), ("NewYork", 2), ("Candy", 2), ("Mine", 1)];

    /// <summary>Pieces of track, and how far on them the runner is in each picture. Patterns are seen as he comes to them.</summary>
    static readonly (string City, string Piece, int[] Ways)[] pieces =
    [
        ("Paris", "tunnel", [20]),
        ("Paris", "wall run", [60, 260]),
        ("Paris", "tram crossing", [20, 100]),
        ("Paris", "platform", [40, 200]),
        ("Paris", "upper street", [20, 340]),
        ("Paris", "roof dance", [340, 560]),
        ("Paris", "sewer", [20, 120, 260, 560]),
        ("Paris", "portal", [225]),
        ("Paris", "chest", [225]),
        ("Bangkok", "stampede", [90]),
        ("Bangkok", "market day", [20, 180]),
        ("Bangkok", "crossing", [20, 180]),
        ("Bangkok", "floats", [0]),
        ("NewYork", "stairs", [20, 200]),
        ("NewYork", "speed strips", [20]),
        ("NewYork", "one way", [80]),
        ("Candy", "trampoline", [40, 480]),
        ("Candy", "bound", [40]),
        ("Candy", "coin bags", [180]),
        ("Mine", "leap", [60, 260]),
        ("Mine", "black cat", [280, 330]),
        ("Mine", "downhill", [410, 450, 480, 560, 870, 1330]),
        ("Mine", "way out", [-500, -300, -100, 100, 300, 500, 640, 790]),
        .. Cities.All.SelectMany(static city =>
            city.Stretches.SelectMany(static place => place.Patterns).Select(pattern => (city.Name, pattern.Name, new[] { 20 }))),
    ];

    static readonly Exhibit[] all =
    [
        new("journey-menu", static world => Journey.Load(world), 4),
        new("journey-back", Return),
        new("journey-high-five", HighFive, .42f),
        .. new[] { .7f, 1.2f, 2.5f }.Select((time, i) => new Exhibit($"journey-out-of-sewer-{i + 1}", LeaveSewer, time)),
        .. new[] { .2f, .8f, 1.4f, 2, 2.8f }.Select((time, i) => new Exhibit($"journey-start-{i + 1}", world => SetOut(world, time))),
        .. cities.SelectMany(static place => Enumerable.Range(0, place.Stretches).Select(stretch =>
            new Exhibit($"journey-{place.City.ToLowerInvariant()}-{stretch + 1}", world => Run(world, place.City, stretch)))),
        .. pieces.DistinctBy(static place => place.Piece).SelectMany(static place => place.Ways.Select((way, i) =>
            new Exhibit($"piece-{place.Piece.Replace(' ', '-')}-{i + 1}", world => See(world, place.City, place.Piece, way)))),
    ];

    /// <summary>So many seconds after Play.</summary>
    static void SetOut(World world, float time)
    {
        Journey.Load(world);
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        world.Run(4);
        Game.Instance.StartGame();
        world.Run(time);
        Rehearsal.HideInterface(world);
    }

    static void HighFive(World world)
    {
        Journey.Load(world);
        world.Run(5);
        var hand = CharacterCamera.Instance.Camera.ToScreen(Character.Instance.characterModel.rightHand.Position);
        world.Pointer.Set(new(hand.X, hand.Y), true);
        world.Pointer.Set(new(hand.X, hand.Y), false);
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

    /// <summary>Through its ceiling.</summary>
    static void LeaveSewer(World world)
    {
        See(world, "Paris", "sewer", 260);
        Game.Instance.StartFlypack();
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
