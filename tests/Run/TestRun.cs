using System.Globalization;

namespace Tests;

/// <summary>A run on a street that a test builds, played with swipes.</summary>
sealed class TestRun : IDisposable
{
    const int Stretches = 4;
    const float Length = 600;

    static readonly Vector2 middle = new(360, 640);
    static readonly Catalog catalog = MakeCatalog();

    public World World { get; }
    public Game Game => Game.Instance;
    public Character Runner => Character.Instance;
    public Vector3 Place => Runner.Node.Position;
    public bool OnGround => Runner.characterController.Grounded;

    /// <summary>What the player sees over the run.</summary>
    public int Score => int.Parse(IngameScreen.Instance.scoreLabel.Text, CultureInfo.InvariantCulture);
    public int Multiplier => int.Parse(IngameScreen.Instance.multiplierLabel.Text[1..], CultureInfo.InvariantCulture);

    /// <summary>What sounds until somebody ends it: the song of the place, and all that hums or rolls.</summary>
    public string[] Loops =>
    [
        .. AudioPlayer.Instance.Node.AllBelow<Speaker>().Where(static speaker => speaker is { IsPlaying: true, Loop: true })
            .Select(static speaker => speaker.Node.Name),
    ];

    /// <param name="things">Stand on the street; the player takes over at z 0.</param>
    /// <param name="speed">At which he runs, from 110 to 220.</param>
    /// <param name="now">In UTC; some things come on certain days.</param>
    /// <param name="city">A real one in place of the plain street.</param>
    /// <param name="pieces">Follow the first stretch of that street.</param>
    /// <param name="remote">Values that the makers of the game have changed, as JSON.</param>
    /// <param name="folder">What earlier games have left behind.</param>
    public TestRun(
        IEnumerable<Node>? things = null,
        float speed = 110,
        DateTime? now = null,
        string? city = null,
        IEnumerable<Node>? pieces = null,
        string? remote = null,
        Folder? folder = null
    )
    {
        World = new(catalog, folder);
        KnownDevice.Settle();
        if (remote is not null)
            Files.Write(DesktopPlatform.Settings, remote);
        World.Clock.UtcNow = now ?? World.Clock.UtcNow;
        World.Add(new Node("GlobalInit") { new GlobalInit() });
        World.Catalog.Make("Scenes/Merge", World.Root);
        if (city is null)
            World.Add(City([.. pieces ?? []]));
        else
            World.Catalog.Make("Scenes/" + city, World.Root);
        foreach (var thing in things ?? [])
            World.Add(thing);
        World.Step();
        Begin();
        Game.ChangeCurrentSpeed((speed - 110) / .55f);
        Runner.StopStumble();
    }

    /// <summary>The next run, up to where the player takes over.</summary>
    public void Begin()
    {
        Game.StartGame();
        Assert.True(World.RunUntil(() => Game.IsIntroEnd), string.Join("\n", World.Log.Errors.Take(5)));
    }

    /// <summary>A line of coins as high as he is; five by default.</summary>
    /// <param name="x">From the middle of the street.</param>
    /// <param name="ahead">How far before him it begins.</param>
    public void LayCoins(float x = 0, float ahead = 60, float length = 75)
    {
        var coins = new Node("Coins", at: new(x, Place.Y, Place.Z + ahead)) { new TrackObject(), new CoinLine { length = length } };
        World.Add(coins).Get<TrackObject>()!.Activate();
    }

    /// <summary>Up to the end of the frame in which the swipe counts.</summary>
    public void Swipe(SwipeDir direction)
    {
        if (World.Pointer.Down)
            World.Step();
        Touch(middle, true);
        Touch(middle + 60 * direction switch
        {
            SwipeDir.Up => Vector2.UnitY,
            SwipeDir.Down => -Vector2.UnitY,
            SwipeDir.Left => -Vector2.UnitX,
            _ => Vector2.UnitX,
        }, true);
        World.Pointer.Set(middle, false);
    }

    /// <summary>False when the button could not be reached.</summary>
    public bool Tap(string screen, string button) => World.Pointer.Tap(Interface.Button(screen, button, hidden: true));

    /// <summary>Into what stands in his way, up to the offer to go on.</summary>
    public void Crash()
    {
        Assert.True(World.RunUntil(static () => UIScreenController.Instance.GetCurrentPopupName() == "SaveMePopup", 10));
        World.Run(1.2f);
    }

    /// <summary>By way of the pause, up to the result.</summary>
    public void Leave()
    {
        Tap("IngameUI", "Pause");
        World.Run(1);
        Tap("PauseUI", "Leave");
        Tap("PauseUI", "Ok");
        World.Run(2);
    }

    /// <summary>After a crash, from where he lies.</summary>
    public void Continue()
    {
        Revive.Instance.NotifyOnRevive();
        Game.Revive1();
    }

    static Catalog MakeCatalog()
    {
        var catalog = new Catalog();
        Contents.AddTo(catalog);
        // silent, for a real song takes long to record
        foreach (var song in (string[])["street", "next street"])
            catalog.Add(song, static () => new Sound(static () => [], 60) { Loops = true });
        catalog.AddFiles(Path.Combine(AppContext.BaseDirectory, "streets"));
        return catalog;
    }

    /// <summary>Plain floor that is laid again and again, also below a flight and where it ends.</summary>
    static Node City(Node[] pieces)
    {
        var left = new Node("TrackLeft", at: new(-20, 0, 0));
        var right = new Node("TrackRight", at: new(20, 0, 0));
        return new("Street")
        {
            new Track { cityName = "Street", trackLeft = left, trackRight = right, cleanUpDistance = 300 },
            left,
            right,
            Enumerable.Range(0, Stretches).Select(_ => Floor(TrackPieceType.Normal)),
            Enumerable.Range(0, 2 * Stretches).Select(_ => Floor(TrackPieceType.Jetpack)),
            Floor(TrackPieceType.Jetpacklanding),
            pieces,
        };

        Node Floor(TrackPieceType type) =>
            new("Floor", at: new(0, -1000, 0))
            {
                new TrackPiece { zSize = Length, trackPieceType = type, zMaximum = 1, zMaximumActive = pieces.Length > 0 },
                Box("Floor", "Ground", new(0, -5, Length / 2 - 30), new(60, 10, Length + 60), Layers.Default),
            };
    }

    void Touch(Vector2 pixel, bool down)
    {
        World.Pointer.Set(pixel, down);
        World.Step();
    }

    public static Node Box(string name, string tag, Vector3 center, Vector3 size, int layer = Layers.Obstacle, bool trigger = false) =>
        new(name, center, tag, layer) { new BoxCollider { Size = size, Trigger = trigger } };

    public void Dispose() => World.Dispose();
}
