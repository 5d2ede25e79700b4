namespace Laneway;

/// <summary>Pieces that every stretch of a city has beside its patterns: where it begins, ends and is flown over.</summary>
static class SpecialPieces
{
    const float FirstOpener = 400;
    const float Opener = 200;
    const float Flight = 1000;

    // enough for the longest flight at top speed
    const int Flights = 7;

    static readonly Pattern opener = new("opener", 0, "", "", 0);
    static readonly Pattern chest = new("chest", 340, "90 j.j", "M60-240", 0);
    static readonly Pattern transition = new("way on", 240, "", "M45-195", 0);
    static readonly Pattern portal = new("portal", 400, "", "M60-240", 0);

    // a flight may begin before the last one has ended
    static readonly Pattern[] landings =
    [
        new("landing", 400, "", "L255-345 M300-390", 0, "m"), new("soft landing", 400, "", "M255-390", 0),
    ];

    /// <param name="isFirst">Runs and visits of the city begin here.</param>
    /// <param name="isOnly">It has no neighbour to go on to.</param>
    /// <param name="portals">Numbers of the cities to which ways lead from here.</param>
    public static IEnumerable<Node> Of(Stretch place, int subscene, bool isFirst, bool isOnly, int[] portals)
    {
        foreach (var coins in new[] { "M75-180", "L60-105 M120-180" })
            yield return Begin(place, subscene, coins, isFirst);
        yield return Piece(TrackPieceType.Chest, chest, ChestNodes.Build(new(0, 0, 270)));
        if (!isOnly)
            yield return Piece(TrackPieceType.SubsceneTransition, transition);
        foreach (var city in portals)
        {
            var piece = Piece(TrackPieceType.CityTransition, portal, PortalNodes.Build(new(0, 0, 280)));
            piece.Get<TrackPiece>()!.nextCityOrder = city;
            yield return piece;
        }
        for (var i = 0; i < Flights; i++)
            yield return StreetPieces.Bare(
                new() { subscene = subscene, trackPieceType = TrackPieceType.Jetpack, zSize = Flight },
                "flight",
                place,
                i
            );
        foreach (var landing in landings)
            yield return Piece(TrackPieceType.Jetpacklanding, landing);

        Node Piece(TrackPieceType type, Pattern pattern, params Node[] things)
        {
            var piece = new TrackPiece { subscene = subscene, trackPieceType = type };
            var node = StreetPieces.Piece(piece, pattern, 1, place, (int)type);
            node.Add(things);
            return node;
        }
    }

    /// <summary>Free street. The first one of a run begins where nothing lies behind the runner, so it shows a little more there.</summary>
    static Node Begin(Stretch place, int subscene, string coins, bool isFirst)
    {
        var length = isFirst ? FirstOpener : Opener;
        var piece = new TrackPiece { subscene = subscene, zMaximum = 1, zMaximumActive = true };
        var pattern = opener with { Length = (int)length, Coins = coins };
        var node = StreetPieces.Piece(piece, pattern, 1, place, coins.Length);
        node.Add(
        [
            AnyLane(length - 60, Surprises.Kick("Can")),
            AnyLane(length - 100, Surprises.Kick("Cone")),
            Surprises.Bin(new(-36, 0, length - 40)),
        ]);
        if (place.Look != "Mine")
            node.Add(new Node("Crossing") { new Renderer("Models/Crossing") });
        if (isFirst)
            node.Add(StartEdge.Build(place));
        return node;
    }

    static Node AnyLane(float z, Node thing) => new("Lane", at: new(0, 0, z)) { new SelectorOffset(), thing };
}
