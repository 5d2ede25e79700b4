namespace Laneway;

/// <summary>What makes each city special.</summary>
static partial class Sights
{
    const float WallHeight = 16;
    const float Beside = 7.2f;
    const float DeckHeight = 20;
    const float Steps = 100;

    /// <summary>Where a trampoline carries him. Coins there show when he jumps.</summary>
    const float HighUp = 95;

    /// <summary>Under the houses, with little room above.</summary>
    public static readonly Sight Tunnel = new(
        "tunnel", 2000, 480, "180 j.j, 320 .r.", "M75-225 M275-365",
        static () =>
        [
            Sight.At(0, 60, TrackNodes.Tunnel(320)),
            Sight.Region("Quorvel", 60, 320, 52, new Tunnel { type = Laneway.Tunnel.TunnelType.Tunnel }),
        ]
    );

    /// <summary>A swipe towards it leads onto the wall, past the bars and along the coins.</summary>
    public static readonly Sight[] WallRuns = [WallRun(-1, "j.."), WallRun(1, "..j")];

    /// <summary>Up to a bridge over all lanes and down again.</summary>
    public static readonly Sight Stairs = new(
        "stairs", 3000, 680, "", "L15-60",
        static () =>
        [
            .. Climb("Upstair", 70, 0, DeckHeight, TrackNodes.StairsUp(Steps)),
            Sight.At(0, 70 + Steps, TrackNodes.Deck(240)),
            Solid(new(0, DeckHeight, 70 + Steps), 240),
            new("OnDeck", at: new(0, DeckHeight, 0))
            {
                Obstacles.Build(new('j', 0, 300, 300), Dress.Of("NewYork")),
                Obstacles.Build(new('r', 2, 300, 300), Dress.Of("NewYork")),
                CoinNodes.Line(new(0, 0, 200), 180),
            },
            .. Climb("Downstair", 310 + Steps, DeckHeight, 0, TrackNodes.StairsDown(Steps)),
        ]
    );

    /// <summary>Arrows in all lanes, and a long free way to enjoy them.</summary>
    public static readonly Sight SpeedStrips = new(
        "speed strips", 5000, 1060, "", "M220-360 L420-560 M620-700 R760-900",
        static () =>
        [
            .. Enumerable.Range(0, 3).Select(static lane => Sight.At(Obstacles.LaneX(lane), 80, TrackNodes.SpeedStrip(120))),
            Sight.Region("Speedup", 80, 120, 50),
        ]
    );

    /// <summary>Between two fences there is no way but over or under what comes. Boards lead whoever is beside it inwards.</summary>
    public static readonly Sight OneWay = new(
        "one way", 4000, 600, "140 #.#, 270 #j#, 285 #.#, 420 ...", "M90-200 M^270 M330-405",
        static () =>
        [
            Sight.At(0, 140, TrackNodes.OneWay(280)),
            Sight.Region("OneWay", new(0, 0, 145), new(17, 60, 270)),
            Guide(-1, "left", "HitLeftBoundSide"),
            Guide(1, "right", "HitRightBoundSide"),
        ]
    );

    /// <summary>The flight is 800 long; below it there is an easy street for who runs past.</summary>
    public static readonly Sight Trampoline = new(
        "trampoline", 1500, 1200, "280 .#., 310 ..., 500 j.j, 720 .r.", "M30-75 L240-330 M465-540 M690-750",
        static () =>
        [
            PickupNodes.SpringJump(new(0, 0, 100)),
            CoinNodes.Line(new(0, HighUp, 430), 105),
            CoinNodes.Line(new(-20, HighUp, 595), 105),
            CoinNodes.Line(new(0, HighUp, 760), 105),
            PickupNodes.SuperChest(new(0, HighUp, 882), new PickupSuperChest()),
        ]
    );

    /// <summary>A smaller one: an arc of coins to a place ahead.</summary>
    public static readonly Sight Bound = new(
        "bound", 1500, 700, "240 #.#, 270 ...", "L30-90",
        static () =>
        [
            PickupNodes.BoundJump(new(-20, 0, 110)),
            new("Coins", at: new(-20, 0, 110)) { new TrackObject(), new BoundJumpCoins() },
            PickupNodes.SuperChest(new(-20, 78, 310), new SuperChestPickup()),
        ]
    );

    /// <summary>One behind each question.</summary>
    public static readonly Sight CoinBags = new(
        "coin bags", 7000, 560, "150 jrj, 340 rjr", "M120-180",
        static () => [PickupNodes.CoinBag(new(-20, 0, 250)), PickupNodes.CoinBag(new(20, 0, 250)), PickupNodes.CoinBag(new(0, 0, 440))]
    );

    static Node Guide(int side, string name, string tag) =>
        new("bound", at: new(side * 20, 0, 92), tag, Layers.Obstacle)
        {
            new FlagObject(),
            new BoxCollider { Size = new(17, 24, 2), Center = new(0, 12, 3) },
            new Renderer("Models/One way/Bound " + name),
        };

    static Sight WallRun(int side, string bars) => new(
        "wall run", 2500, 560, $"210 {bars}, 350 {bars}", "M90-150",
        () =>
        [
            Sight.At(side * 20, 90, TrackNodes.WallRun(side, 320)),
            Sight.Region(
                "Wall", new(side * 20, 0, 90), new(17, 44, 320), new TrackObject(),
                new Wall
                {
                    trackIndex = 1 + side, swipeDir = side < 0 ? SwipeDir.Left : SwipeDir.Right, height = WallHeight, meshDir = side * 90,
                }
            ),
            CoinNodes.Line(new(side * (20 + Beside), WallHeight, 160), 240),
        ]
    );

    /// <summary>Ground over all lanes; its surface begins there.</summary>
    public static Node Solid(Vector3 at, float length) =>
        new("Ramp", at, "Ground") { new BoxCollider { Size = new(70, 4, length), Center = new(0, -2, length / 2) } };

    /// <summary>Ground over all lanes that leads from one height to another.</summary>
    public static Node Slope(float start, float end, float from, float to)
    {
        var way = end - start;
        var rise = to - from;
        var node = Solid(new(0, from, start), MathF.Sqrt(way * way + rise * rise));
        node.LocalRotation = Angles.ToQuaternion(new(-MathF.Atan2(rise, way) * 180 / MathF.PI, 0, 0));
        return node;
    }

    static IEnumerable<Node> Climb(string name, float z, float from, float to, IEnumerable<Node> steps)
    {
        var start = new Node("Start", at: new(0, from, z));
        var end = new Node("End", at: new(0, to, z + Steps));
        return
        [
            Sight.At(0, z, steps),
            Slope(z, z + Steps, from, to), start, end,
            Sight.Region(name, z, Steps, 60, new Tunnel { type = Enum.Parse<Tunnel.TunnelType>(name), start = start, end = end }),
        ];
    }
}
