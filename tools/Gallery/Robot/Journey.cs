namespace Gallery;

/// <summary>The whole game, loaded as the player's is, with a robot that plays it.</summary>
static class Journey
{
    public const int Learnt = 6;

    /// <summary>Up to the menu.</summary>
    /// <param name="city">Only this one, to start in; null loads all.</param>
    public static void Load(World world, string? city = null)
    {
        var start = new Node("Start");
        var game = world.Catalog.Make("Scenes/Start", start)!.GetBelow<GlobalInit>()!;
        (game.debug, game.cityScenename) = (city is not null, city ?? "");
        world.Add(start);
        Wait(world, static () => LoadScene.finished);
    }

    /// <summary>Up to the moment when the player may steer.</summary>
    /// <param name="learns">It is the player's first run.</param>
    public static Robot Begin(World world, string? city = null, bool learns = false, Robot? player = null)
    {
        Load(world, city);
        PlayerInfo.Instance.tutorialStep = learns ? 0 : Learnt;
        var robot = player ?? new Robot();
        world.Add(new Node("Robot") { robot });
        Game.Instance.StartGame();
        Wait(world, static () => Game.Instance.IsIntroEnd);
        return robot;
    }

    /// <summary>The same in the street of an event.</summary>
    public static Robot Begin(World world, EventMode mode)
    {
        Load(world, "Paris");
        (PlayerInfo.Instance.tutorialStep, PlayerInfo.Instance.amountOfLevel) = (Learnt, CrazyRunner.LeastLevel);
        var robot = new Robot();
        world.Add(new Node("Robot") { robot });
        CrazyRunnerLoading.Run(mode);
        Wait(world, static () => CrazyRunner.Instance.InCrazyRunnerGame && Game.Instance.IsIntroEnd);
        return robot;
    }

    /// <summary>As through a portal. In the mine he sits in his cart afterwards.</summary>
    public static void Enter(World world, int city)
    {
        TrackController.Instance.nextTrackOrder = city;
        Game.Instance.SetCurrentCityType(city);
        Game.Instance.PickupTransition();
        world.Run(2);
    }

    /// <summary>Makes a piece the next one. Gives the distance at which it begins.</summary>
    public static float Lay(World world, string name)
    {
        var track = TrackController.Instance;
        var piece = world.Root.AllBelow<TrackPiece>(hidden: true).First(piece => piece.Node.Name == name);
        var start = track.trackPieceZ;
        track.LayTrackPiece(piece);
        return start;
    }

    static void Wait(World world, Func<bool> test)
    {
        if (!world.RunUntil(test))
            throw new InvalidOperationException("The game does not begin.\n" + string.Join('\n', world.Log.Errors.Take(5)));
    }
}
