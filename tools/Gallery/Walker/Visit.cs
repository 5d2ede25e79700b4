namespace Gallery;

/// <summary>The whole game in front of somebody who may press whatever he sees, close it and open it again.</summary>
sealed class Visit : IDisposable
{
    /// <summary>Seconds in which nothing new appears: he may go on.</summary>
    const float Calm = .5f;

    /// <summary>Nothing takes longer, neither a run's beginning nor the way to the street of an event.</summary>
    const float Longest = 30;
    const float Look = .1f;

    MemoryFolder folder;
    readonly (int Width, int Height) window;
    readonly Random lot;

    public Visit(MemoryFolder folder, DateTime now, (int Width, int Height) window, Random lot)
    {
        this.folder = folder;
        this.window = window;
        this.lot = lot;
        World = Open(now);
    }

    public World World { get; private set; }

    /// <summary>He does not wait until all has come.</summary>
    public bool IsHasty { get; init; }

    public Ledger Ledger { get; } = new();

    /// <summary>Arrows or Tab have led the mark to a button of what shows.</summary>
    public bool HasChosen { get; set; }

    static UIScreenController Screens => UIScreenController.Instance;

    /// <summary>The popup that shows, or else the screen; nothing while the game still loads.</summary>
    public static string Shown =>
        UIScreenController.Found is not { } screens ? ""
        : screens.GetCurrentPopupName() is { Length: > 0 } popup ? popup
        : screens.GetTopScreenName() ?? "";

    public static bool IsInMenu => Shown == "FrontUI";

    /// <summary>The player steers.</summary>
    public static bool IsRunning => Shown == "IngameUI" && Game.Instance is { IsIntroEnd: true, isDead: false };

    /// <summary>In his first run.</summary>
    public static bool IsLearning => TrackController.Instance.IsRunningOnTutorialTrack;

    /// <summary>What a finger reaches.</summary>
    public IEnumerable<HitBox> Buttons => Canvas.Instance.Node.AllBelow<HitBox>().Where(box => World.Pointer.Reaches(box.Node));

    /// <summary>Lists of which something is reached.</summary>
    public IEnumerable<ScrollView> Lists => Buttons.Select(static box => box.Node.GetAbove<ScrollView>()).OfType<ScrollView>().Distinct();

    World Open(DateTime now)
    {
        var world = new World(Contents.Catalog, folder) { Random = lot };
        world.Clock.UtcNow = now;
        Device.Resize(window.Width, window.Height);
        world.Scenes.Load("Scenes/Start").Release();
        if (!world.RunUntil(static () => UIScreenController.Found?.GetTopScreenName() == "FrontUI", 60))
            world.Log.Error("The menu does not come.");
        return world;
    }

    /// <summary>Starts the game again a minute later, from what is on the disk.</summary>
    /// <param name="isKilled">Nobody has told it that it ends.</param>
    public void Reopen(bool isKilled = false)
    {
        var now = World.Clock.UtcNow;
        var errors = World.Log.Errors;
        if (isKilled)
            folder = folder.Copy();
        World.Dispose();
        World = Open(now.AddMinutes(1));
        World.Log.Errors.InsertRange(0, errors);
    }

    /// <summary>He crashes. In his first run he learns all that there is to learn before.</summary>
    public void EndRun()
    {
        if (IsLearning)
        {
            var robot = World.Add(new("Robot") { new Robot() });
            World.RunUntil(static () => !IsLearning, 120);
            robot.Destroy();
        }
        Game.Instance.WillDie();
    }

    /// <summary>None when the deed cannot be done.</summary>
    public Step? Take(Deed deed)
    {
        var from = Spot.Now;
        var hasChosen = HasChosen;
        Ledger.Begin();
        if (!deed.Do(this))
            return null;
        if (World.Closing)
            Reopen();
        if (!IsHasty || deed is Deed.Back)
            return new(this, from, deed, hasChosen, Settle());
        World.Run(Look);
        return new(this, from, deed, hasChosen, null);
    }

    /// <summary>Until all that came by itself has come. False when there is nothing left to press, and no run either.</summary>
    public bool Settle()
    {
        var shown = "";
        var quiet = 0f;
        for (var time = 0f; time < Longest; time += Look)
        {
            World.Run(Look);
            Ledger.Read();
            Draw();
            quiet = shown == Shown ? quiet + Look : 0;
            HasChosen &= shown == Shown || time == 0;
            shown = Shown;
            if (quiet >= Calm && (IsRunning || Buttons.Any()))
                return true;
        }
        return false;
    }

    /// <summary>As far as the window could fail.</summary>
    static void Draw()
    {
        foreach (var label in Canvas.Instance.Node.AllBelow<Label>())
            _ = label.Layout;
    }

    public void Dispose() => World.Dispose();
}
