namespace Gallery;

/// <summary>
/// Plays a run as a good player would: it sees what comes in the next one and a half seconds and moves as late as is safe. What it
/// runs into is written down, and it goes on.
/// </summary>
class Robot : Component
{
    const float Sight = 1.5f;
    protected const float Moment = 1 / 20f;
    const int Steps = (int)(Sight / Moment);
    const float RollTime = .7f;

    // frames from one look ahead to the next
    const int Pause = 12;
    const int ShortPause = 6;

    // solid ground that is higher is more than a street
    const float Street = 3;

    // seconds by which it would like to be early, and what it takes in a pinch
    static readonly float[] margins = [.08f, .03f, 0];
    protected static readonly SwipeDir[] moves = [SwipeDir.None, SwipeDir.Up, SwipeDir.Down, SwipeDir.Left, SwipeDir.Right];

    // it goes for nothing that would make it hurry
    const float Leisure = .2f;

    protected readonly List<Block> blocks = [];
    readonly HashSet<int> seen = [];
    readonly Dictionary<TrackPiece, List<Collider>> things = [];

    /// <summary>The lane in which something waits to be taken.</summary>
    protected int? wish;
    Game game = null!;
    Character runner = null!;
    double rolled;
    protected float speed;
    protected float floor;
    float height;
    long next;
    int reached;

    /// <summary>It moves only when it must, and leaves what waits to be taken.</summary>
    public bool IsLazy { get; init; }

    /// <summary>It knows only of what these have seen; null for one who sees through everything.</summary>
    public Eyes? Eyes { get; init; }

    /// <summary>So many seconds later.</summary>
    public float Lateness { get; init; }

    /// <summary>Where it crashed and stumbled, and into what.</summary>
    public List<string> Mishaps { get; } = [];

    public int Crashes { get; private set; }

    /// <summary>Up to so many seconds ahead it knows what comes.</summary>
    protected virtual float View => Sight + Lateness;

    /// <summary>What it did, by frames: the same again makes the same run.</summary>
    public List<(long Frame, SwipeDir Move)> Moves { get; } = [];

    protected override void FirstStep()
    {
        game = Game.Instance;
        runner = Character.Instance;
        runner.OnCriticalHit += type =>
        {
            Crashes++;
            Note("crash " + type);
        };
        runner.OnStumble += (type, across, height, name) => Note($"stumble {type} {across} {height} {name}");
        runner.OnRoll += () => rolled = Clock.Now;
    }

    protected override void Step()
    {
        if (game.CharacterState is not (Running or MineCar) || Running.Instance.intro || game.isDead)
            return;
        // 30 looks a second are enough
        if (Clock.Frame % 2 == 0)
            return;
        speed = game.currentSpeed;
        if (runner.characterController.Grounded)
            floor = Math.Min(0, runner.Node.Position.Y);
        if (Clock.Frame >= next)
            Look();
        var now = new Pace(
            runner.Node.Position.X,
            runner.TrackIndexTarget,
            runner.Node.Position.Y,
            runner.characterController.Grounded ? 0 : Rise(),
            runner.IsRolling ? Math.Max(.05f, RollTime - (float)(Clock.Now - rolled)) : 0,
            runner.characterController.Grounded,
            runner.z,
            runner.IsJumpingHigher ? runner.jumpHeightSuperShoes : runner.jumpHeightNormal
        );
        height = runner.Node.Position.Y;
        var move =
            runner.CanWallWithSwipeDir(SwipeDir.Left) is not null ? SwipeDir.Left
            : runner.CanWallWithSwipeDir(SwipeDir.Right) is not null ? SwipeDir.Right
            : Choose(now);
        if (move == SwipeDir.None)
            return;
        Moves.Add((Clock.Frame, move));
        game.CharacterState.HandleSwipe(move);
    }

    /// <summary>The first move of a way without a scratch, or of the longest one.</summary>
    protected virtual SwipeDir Choose(in Pace now)
    {
        var aside = wish < now.Lane ? SwipeDir.Left : wish > now.Lane ? SwipeDir.Right : SwipeDir.None;
        seen.Clear();
        if (aside != SwipeDir.None && Survives(now, aside, 0, Leisure * speed))
            return aside;
        var best = SwipeDir.None;
        var longest = 0;
        foreach (var margin in margins)
        {
            seen.Clear();
            foreach (var move in moves)
            {
                reached = 0;
                if (Survives(now, move, 0, margin * speed))
                    return move;
                if (reached > longest)
                {
                    best = move;
                    longest = reached;
                }
            }
        }
        return best;
    }

    bool Survives(in Pace pace, SwipeDir move, int step, float margin)
    {
        if (pace.After(move)?.Go(blocks, speed, Moment, margin, floor) is not { } later || !seen.Add(later.Key(step)))
            return false;
        reached = Math.Max(reached, ++step);
        if (step == Steps)
            return true;
        foreach (var next in moves)
            if (Survives(later, next, step, margin))
                return true;
        return false;
    }

    // shoes lift him by other rules than his own speed
    float Rise() => Math.Max(runner.verticalSpeed, runner.InSuperShoesJump ? (runner.Node.Position.Y - height) / (2 * Clock.Delta) : -1000);

    /// <summary>What he may run into stays where it is, even when it seems to move.</summary>
    void Look()
    {
        next = Clock.Frame + (Eyes is null ? Pause : ShortPause);
        blocks.Clear();
        wish = null;
        var nearest = float.MaxValue;
        var from = runner.z - 5;
        var to = runner.z + (View + Pause / 60f) * speed;
        foreach (var piece in TrackController.Instance.activeTrackPieces)
        {
            var start = piece.Node.Position.Z;
            if (start > to || start + piece.zSize < from - 400)
                continue;
            if (!things.TryGetValue(piece, out var solid))
            {
                solid = [
                    .. piece.Node.AllBelow<Collider>(hidden: true)
                        .Where(static thing => thing.Node.Tag != "Ground" || thing.Bounds.Max.Y > Street),
                ];
                things[piece] = solid;
            }
            foreach (var thing in solid)
            {
                if (!thing.Node.ActiveInTree || !thing.Enabled || thing.Bounds is var place && (place.Max.Z < from || place.Min.Z > to))
                    continue;
                if (Eyes is not null && !(Eyes.Since(thing.Node) + Lateness <= Clock.Now))
                    continue;
                if (thing.Node.Name == "water")
                    blocks.AddRange(OpenWater(piece, place));
                else if (!IsSought(thing.Node) && Block.Of(thing) is { } block)
                    blocks.Add(block);
                else if (!IsLazy && place.Min.Z < nearest && place.Min.Y < 5 && (IsSought(thing.Node) || IsWelcome(thing.Node)))
                {
                    nearest = place.Min.Z;
                    wish = (int)MathF.Round(place.Center.X / 20) + 1;
                }
            }
        }
    }

    /// <summary>In lanes without a float nobody gets across.</summary>
    static IEnumerable<Block> OpenWater(TrackPiece piece, Bounds water) =>
        from lane in Enumerable.Range(-1, 3)
        where !piece.Node.AllBelow<WaterBoard>().Exists(ride => MathF.Abs(ride.target.Position.X - 20 * lane) < 1)
        select new Block(20 * lane - 8.5f, 20 * lane + 8.5f, water.Min.Z, water.Max.Z, -100, 100, 0);

    /// <summary>It means to run into this.</summary>
    protected virtual bool IsSought(Node thing) => false;

    static bool IsWelcome(Node thing) =>
        thing.Get<IPickup>() is not null || thing.Get<ChestPickup>() is not null || thing.Get<Wall>() is not null;

    void Note(string what)
    {
        var piece = TrackController.Instance.activeTrackPieces.FindLast(piece => piece.Node.Position.Z <= runner.z);
        Mishaps.Add(
            $"{piece?.Track.cityName} {piece?.subscene} {piece?.Node.Name} ({piece?.zSize}) at {runner.z - piece?.Node.Position.Z:0}, "
                + $"z {runner.z:0}, x {runner.Node.Position.X:0}, y {runner.Node.Position.Y:0.0}, speed {speed:0}: {what}"
        );
    }
}
