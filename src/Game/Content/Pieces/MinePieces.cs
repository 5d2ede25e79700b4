using Art;

namespace Laneway;

/// <summary>Pieces for the cart alone. Rocks lie in all lanes, so boards lift him over them, and a new cart waits behind.</summary>
static class MinePieces
{
    /// <summary>Daylight at the end of the way out. It fades as he comes.</summary>
    public const string Light = "Light";

    /// <summary>What a block of the vault rises on the way up.</summary>
    public const float Up = 30;

    /// <summary>What a block of the vault rises on the way down.</summary>
    public const float Down = -40;

    const float Across = 70;
    const float RockTop = 12;
    const float Rocks = 150;

    /// <summary>So far they can be touched: who jumped before the boards comes low over the last ones.</summary>
    const float Touchable = Rocks - 30;

    // the vault is low, and its beams are lower
    const float Height = 24;
    const float Way = 300;

    /// <summary>From the boards to the carts behind the rocks.</summary>
    const float Landing = Way + 34;
    const float Speed = 200;

    /// <summary>The only way out. The city behind it begins where this piece ends.</summary>
    public static Node Exit(Stretch place)
    {
        const float Length = 800;
        const float Mouth = 740;
        var touch = Touch(60);
        var node = Piece(place, new("way out", (int)Length, "", "M150-300 L345-450 R495-600 M645-720", 0), TrackPieceType.CityTransition);
        node.Get<TrackPiece>()!.nextCityOrder = 0;
        node.Add(
        [
            new("change", at: new(0, 0, 10), layer: Layers.Obstacle)
            {
                new TrackObject(), new TransltionPickup { pickupCollider = touch }, touch,
            },
            new("Mouth", at: new(0, 0, Mouth)) { new Renderer("Models/Mine/Exit") },
            new(Light, at: new(0, 0, Mouth)) { new Renderer("Models/Mine/Exit/Light") },
            new("get out", at: new(0, 0, Mouth + 10)) { new MineCarExitPickUp(), Touch(60) },
        ]);
        return node;
    }

    public static Node Leap(Stretch place)
    {
        var node = Piece(place, new("leap", 680, "", "M45-105", 0));
        node.Add(Over(120));
        node.Add(Pile(190));
        return node;
    }

    /// <summary>
    /// Over the rocks into a new cart on the very brink, down into the deep, faster and faster, and up again on the swing to boards that
    /// throw him over more rocks.
    /// </summary>
    public static Node Downhill()
    {
        const float Brink = 3 * Cave.Block;
        const float Leap = Brink - Landing - 30;
        const float Bottom = Brink + 3 * Cave.Block;
        const float Top = Bottom + 4 * Cave.Block;
        const float Length = Top + 5 * Cave.Block;
        const float Deep = 3 * Down;
        var region = new Vector3(70, 60 - Deep, Top - Brink);
        var leap = Over(Leap).ToArray();
        return new("downhill", at: new(0, TrackPiece.ParkedY, 0))
        {
            new TrackPiece { zMinimum = 1, probability = 5, zSize = Length },
            StreetPieces.Floor(0, Brink), StreetPieces.Floor(Top, Length),
            Caves("", 0, 3, 0, 0), Caves(" down", Brink, 3, 0, Down), Caves(" up", Bottom, 4, Deep, Up), Caves("", Top, 5, 0, 0),
            Slope(Brink, Bottom, 0, Deep), Slope(Bottom, Top, Deep, 0),
            Sight.Region("Downstair", new(0, Deep, Brink), region, new Tunnel { type = Tunnel.TunnelType.Downstair }),
            leap, Pile(Leap + 70), Over(Top + 150), Pile(Top + 220),
            new Node("Carts")
            {
                new TrackObject(), new MineBlackCatController { mineCarObj = [.. leap.Where(static thing => thing.Name == "cart")] },
            },
        };
    }

    static IEnumerable<Node> Caves(string kind, float z, int count, float y, float rise) =>
        Enumerable.Range(0, count).Select(i =>
            new Node("Street", at: new(0, y + i * rise, z + i * Cave.Block), layer: Layers.Scenery)
            {
                new Renderer($"Models/Mine/Cave{kind} {((int)(z / Cave.Block) + i) % StreetNodes.Caves + 1}"),
            });

    static Node Slope(float start, float end, float from, float to)
    {
        var node = Sights.Slope(start, end, from, to);
        node.Add(Enumerable.Range(0, 3).Select(lane => CoinNodes.Line(new(Obstacles.LaneX(lane), 0, 40), end - start - 80)));
        return node;
    }

    /// <summary>She blows up the way, one and a half seconds before he is there. Twice in a ride would be no surprise.</summary>
    public static Node BlackCat(Stretch place)
    {
        const float Start = 420;
        var rocks = Pile(0);
        var barrels = Barrels();
        var cat = AnimalNodes.Coming("Cat");
        var boom = barrels.Get<ClipPlayer>()!;
        var blast = Blast.Build(new(0, 8, 6), out var fire);
        var look = new Camera { FieldOfView = 34, Order = 1, Viewport = new(new(.5f, .79f), new(.5f, .2f)) };
        cat.LocalPosition = new(29, 0, -12);
        var eye = new Node("Eye", at: new(6, 15, -52)) { look };
        eye.LocalRotation = Angles.Look(new(12, -9, 48));
        var node = Piece(place, new("black cat", 980, "", "M45-330", 0));
        var piece = node.Get<TrackPiece>()!;
        piece.probability = 2;
        piece.changeCityOnce = true;
        node.Add(Over(Start - 70));
        node.Add(
            new Node("Cat", at: new(0, 0, Start))
            {
                new TrackObject(),
                new MineBlackCatController
                {
                    hide = true, IsBalckCat = true, blackCatTrans = cat, boomCopy = rocks, cameraBC = look,
                    charAni = new(cat.GetBelow<ClipPlayer>()!, "run"), boomAni = new(boom, "burst"),
                    particleSystems = [fire],
                },
                Touch(60), cat, rocks, barrels, blast, eye,
            }
        );
        return node;
    }

    static Node Piece(Stretch place, Pattern pattern, TrackPieceType type = TrackPieceType.Normal) =>
        StreetPieces.Piece(
            new() { trackPieceType = type, zMinimum = type == TrackPieceType.Normal ? 1 : 0 }, pattern, 1, place, pattern.Length);

    /// <summary>Boards in every lane, and the carts into which they throw him.</summary>
    static IEnumerable<Node> Over(float z)
    {
        var end = new Node("Landing", at: new(0, 0, z + 20 + Way));
        var touch = Touch(30);
        return
        [
            end,
            new("leap", at: new(0, 0, z + 20), layer: Layers.Obstacle)
            {
                new TrackObject(),
                new MineBoundJumpPickUp
                {
                    pickupCollider = touch, EndTrans = end, curJumpSpeed = Speed,
                    jumpHeight = Height, jumpDistance = Way, totalDistance = Way,
                },
                touch,
            },
            .. Enumerable.Range(0, 3).SelectMany(lane => new[] { Board(lane, z), Cart(lane, z + Landing) }),
        ];
    }

    static Node Board(int lane, float z) => new("Board", at: new(Obstacles.LaneX(lane), 0, z)) { new Renderer("Models/Mine/Springboard") };

    static Node Cart(int lane, float z)
    {
        var body = new Renderer("Models/Mine/Cart");
        var touch = new BoxCollider { Size = new(19, 60, 6), Center = new(0, 30, -10), Trigger = true };
        return new("cart", at: new(Obstacles.LaneX(lane), 0, z), layer: Layers.Obstacle)
        {
            new TrackObject(), new MineCarPickUP { IsEnter = true, pickupCollider = touch, meshRenderer = body }, touch, body,
        };
    }

    static Node Pile(float z) =>
        new("rocks", at: new(0, 0, z), "HitBarrier", Layers.Obstacle)
        {
            new FlagObject(),
            new BoxCollider { Size = new(57, RockTop, Touchable), Center = new(0, RockTop / 2, Touchable / 2) },
            Enumerable.Range(0, 3).Select(static i =>
                new Node("Rocks", at: new(0, 0, i * Rocks / 3)) { new Renderer("Models/Mine/Rocks") }),
        };

    static Node Barrels() =>
        new("Barrels")
        {
            new ClipPlayer { { "burst", new Clip(.5f) { Motion.Scale("Pile", (0, 1), (.3f, 1.25f), (.5f, 0)) } } },
            new Node("Pile") { new Renderer("Models/Mine/Barrels") },
        };

    static BoxCollider Touch(float height) => new() { Size = new(Across, height, 4), Center = new(0, height / 2 - 2, 0), Trigger = true };
}
