namespace Laneway;

/// <summary>Makes pieces of track out of patterns.</summary>
static class StreetPieces
{
    const float EasyUntil = 30_000;
    const float EmptyUntil = 120_000;
    const float MildUntil = 200_000;
    const float LastingFrom = 2200;
    const float LastingUntil = 60_000;
    const int Easy = 4;
    const int Mild = 10;

    // against special pieces, and free street
    const int VeryOften = 6;
    const int Often = 3;
    const int Seldom = 2;
    const int SlotEvery = 3;
    const float SlotBeforeEnd = 50;

    // up to such a difficulty patterns come from such a distance on
    static readonly (int difficulty, float z)[] first =
    [
        (2, 1), (4, 3000), (8, 5000), (12, 7000), (20, 10_000), (30, 13_000), (40, 18_000), (int.MaxValue, 26_000),
    ];

    /// <summary>Every pattern of a stretch in every gear in which it may come.</summary>
    public static IEnumerable<Node> Of(Stretch stretch, int subscene, Gear[] gears)
    {
        var number = 0;
        var isForLongRuns = stretch.Patterns.Any(static pattern => pattern.From > 0);
        foreach (var gear in gears)
            foreach (var pattern in stretch.Patterns)
            {
                var from = Math.Max(gear.From, FirstOf(pattern));
                var until = Math.Min(gear.To, LastOf(pattern, isForLongRuns));
                if (from >= until)
                    continue;
                yield return Piece(
                    new TrackPiece
                    {
                        subscene = subscene,
                        probability = WeightOf(pattern, gear),
                        zMinimum = from,
                        zMaximum = until,
                        zMaximumActive = until < float.MaxValue,
                    },
                    pattern,
                    gear.Stretch,
                    stretch,
                    number++
                );
            }
    }

    /// <summary>Beginners have enough to do without having to be good, and who runs on and on meets what is new.</summary>
    static int WeightOf(Pattern pattern, Gear gear) =>
        pattern.From > 0 || gear.To < EasyUntil && Patterns.Lasting.Contains(pattern) ? VeryOften
        : Patterns.Rest.Contains(pattern) ? Seldom
        : Often;

    /// <summary>In the first seconds nobody has to answer twice in a row.</summary>
    static float FirstOf(Pattern pattern) =>
        Math.Max(
            Patterns.Lasting.Contains(pattern) ? LastingFrom : pattern.From,
            first.First(step => pattern.Difficulty <= step.difficulty).z);

    /// <summary>
    /// What is too easy ends; rests stay, but for those in which there is nothing at all. Where harder ones take over, mild ones end, too.
    /// </summary>
    static float LastOf(Pattern pattern, bool isForLongRuns) =>
        pattern.Difficulty > Mild ? float.MaxValue
        : pattern.Difficulty > Easy ? isForLongRuns ? MildUntil : float.MaxValue
        : Patterns.Lasting.Contains(pattern) ? isForLongRuns ? LastingUntil : float.MaxValue
        : !Patterns.Rest.Contains(pattern) ? EasyUntil
        : pattern.Rows == "" ? EmptyUntil
        : float.MaxValue;

    /// <param name="number">Other numbers give other houses.</param>
    public static Node Piece(TrackPiece piece, Pattern pattern, float stretch, Stretch place, int number)
    {
        piece.zSize = pattern.Length * stretch;
        var node = Bare(piece, pattern.Name, place, number);
        if (pattern.Twins.Contains('s'))
            node.Add(new Node("Twins") { new RandomizerOne(), Either(pattern), Either(pattern.Shifted()) });
        else if (pattern.Twins.Contains('m'))
            node.Add(Either(pattern));
        else
            node.Add(Contents(pattern));
        return node;

        Node Either(Pattern twin) => new("Contents") { new TrackObject(), new Mirror(), Contents(twin) };

        Node[] Contents(Pattern twin) =>
        [
            .. twin.Things(stretch).Select(thing => Obstacles.Build(thing, place.Dress)),
            .. twin.CoinShapes(stretch).Select(CoinNodes.Build),
            .. twin.Things(stretch).DistinctBy(static thing => thing.Start).Select(Instead),
            .. Slots(piece, twin, number),
        ];
    }

    /// <summary>Coins for whoever goes on after a crash: they show where a row was cleared away.</summary>
    static Node Instead(Thing thing)
    {
        var coins = CoinNodes.Line(new(Obstacles.LaneX(thing.Lane), 0, thing.Start), 45);
        coins.Add(new FadeShowFadeHide());
        return coins;
    }

    /// <summary>On free ground behind the last row, where the coins lead.</summary>
    static IEnumerable<Node> Slots(TrackPiece piece, Pattern pattern, int number)
    {
        if (piece.trackPieceType != TrackPieceType.Normal || piece.zMinimum < 1 || !pattern.CoinShapes(1).Any())
            yield break;
        var at = new Vector3(Obstacles.LaneX(pattern.CoinShapes(1).Last().Lane), 0, piece.zSize - SlotBeforeEnd);
        if (number % SlotEvery == 0)
            yield return PickupNodes.Slot(at);
        else if (number % SlotEvery == 1)
            yield return PickupNodes.SeasonSlot(at);
        else
            yield return PickupNodes.CollectSlot(at);
    }

    /// <summary>Floor and houses.</summary>
    public static Node Bare(TrackPiece piece, string name, Stretch place, int number) =>
        new(name, at: new(0, TrackPiece.ParkedY, 0))
        {
            piece,
            Floor(0, piece.zSize),
            piece.zMinimum > 0 && place.Look != "Mine" ? ChangingStreet(place, piece.zSize, number) : Street(place, piece.zSize, number),
        };

    /// <summary>Its houses change now and then, together with those of all other pieces.</summary>
    static IEnumerable<Node> ChangingStreet(Stretch place, float length, int number)
    {
        Node[] sets = [Set(number), Set(number + 2)];
        return
        [
            .. Scenery(StreetNodes.Floor(place.Look, length)),
            // there are six turns
            new("Houses") { new RandomizerHold { children = [.. sets, .. sets, .. sets] }, sets },
        ];

        Node Set(int seed) => new("Set") { Scenery(StreetNodes.HouseRow(place.Look, length, seed)) };
    }

    public static Node Floor(float start, float end) =>
        new("Floor", tag: "Ground")
        {
            new BoxCollider { Size = new(90, 10, end - start), Center = new(0, -5, (start + end) / 2) },
        };

    public static IEnumerable<Node> Street(Stretch place, float length, int number) =>
        Scenery(StreetNodes.Of(place.Look, length, number));

    static IEnumerable<Node> Scenery(IEnumerable<Node> street) =>
        street.Select(static node =>
        {
            node.Layer = Layers.Scenery;
            return node;
        });
}
