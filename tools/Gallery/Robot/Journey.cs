namespace Gallery;

/// <summary>The whole game, loaded as the player's is, with a robot that plays it.</summary>
static class Journey
{
    static readonly EventMode[] events = [EventMode.Race, EventMode.Team, EventMode.Marathon];

    /// <summary>Up to the menu.</summary>
    /// <param name="city">Only this one, to start in; null loads all.</param>
    public static void Load(World world, string? city = null)
    {
        var start = new Node("Start");
        var game = world.Catalog.Make("Scenes/Start", start)!.GetBelow<GlobalInit>()!;
        game.debug = city is not null;
        game.cityScenename = city ?? "";
        world.Add(start);
        Wait(world, static () => LoadScene.finished);
    }

    /// <summary>Up to the moment when the player may steer.</summary>
    /// <param name="city">May be the street of an event, too.</param>
    /// <param name="learns">It is the player's first run.</param>
    public static Robot Begin(World world, string? city = null, bool learns = false, Robot? player = null)
    {
        var mode = Array.Find(events, mode => mode.Scene == city);
        // in the middle of a season all of them are on
        if (mode is not null)
            world.Clock.UtcNow = Season.Current.Start.AddDays(14);
        Load(world, mode is null ? city : "Paris");
        PlayerInfo.Instance.tutorialStep = learns ? TutorialStep.Begin : TutorialStep.Taught;
        var robot = player ?? new Robot();
        world.Add(new Node("Robot") { robot });
        if (mode is null)
            Game.Instance.StartGame();
        else
        {
            Wait(world, mode.IsOn);
            CrazyRunnerLoading.Run(mode);
        }
        Wait(world, () => Game.Instance.IsIntroEnd && CrazyRunner.Instance.InCrazyRunnerGame == mode is not null);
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
