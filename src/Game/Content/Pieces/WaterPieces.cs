namespace Laneway;

/// <summary>The street ends at a quay: rafts wait there, and crocodiles in the water.</summary>
static class WaterPieces
{
    const string Look = "Bangkok/Water";

    /// <summary>A little above the water, where a raft swims.</summary>
    const float Deck = -4.2f;
    const float Quay = 110;
    const float Bank = 510;

    // a hop takes the runner from the raft to the bank
    const float Hop = 20;

    static readonly Pattern crossing = new("crossing", 640, "240 a.., 340 .a., 440 a.a", "M130-250 R275-365 M395-470", 0, "m");

    public static Node Build(Stretch place, int subscene, Gear gear)
    {
        var quay = Quay * gear.Stretch;
        var bank = Bank * gear.Stretch;
        var length = crossing.Length * gear.Stretch;
        var piece = new TrackPiece
        {
            subscene = subscene, zSize = length, zMinimum = Math.Max(gear.From, 3000), zMaximum = gear.To, zMaximumActive = true,
        };
        return new(crossing.Name, at: new(0, TrackPiece.ParkedY, 0))
        {
            piece,
            StreetPieces.Floor(0, quay + Art.Raft.Length),
            StreetPieces.Floor(bank, length),
            Water(quay, bank),
            Murmur(quay, bank),
            Edge(quay),
            At(0, StreetPieces.Street(place, quay, 1)),
            At(quay, StreetPieces.Street(place with { Look = Look }, bank - quay, 2)),
            At(bank, StreetPieces.Street(place, length - bank, 3)),
            Enumerable.Range(0, 3).Select(lane => PickupNodes.Raft(new(Obstacles.LaneX(lane), 0, quay), Deck)),
            new Node("landing", at: new(0, 0, bank - Hop))
            {
                new BoxCollider { Size = new(90, 120, 2), Center = new(0, 50, 0), Trigger = true },
                new RaftLanding(),
            },
            new Node("Contents", at: new(0, Deck, 0))
            {
                new TrackObject(),
                new Mirror(),
                crossing.Things(gear.Stretch).Select(static thing => Crocodile(new(Obstacles.LaneX(thing.Lane), 0, thing.Start))),
                crossing.CoinShapes(gear.Stretch).Select(CoinNodes.Build),
            },
        };
    }

    static Node Water(float start, float end) =>
        new("Water", at: new(0, Deck, 0), tag: "Ground")
        {
            new BoxCollider { Size = new(90, 10, end - start), Center = new(0, -5, (start + end) / 2) },
        };

    /// <summary>Where the street ends, so light that nobody takes the water for more of it.</summary>
    public static Node Edge(float z) => new("Edge", at: new(0, 0, z)) { new Renderer("Models/Water edge") };

    /// <summary>Water that ripples between two banks.</summary>
    public static Node Murmur(float start, float end) =>
        new("Murmur", at: new(0, 0, (start + end) / 2))
        {
            new TrackObject(),
            new AudioSourceActivator(),
            new Speaker { Sound = Contents.Catalog.Sound("water_loop"), Loop = true, Blend = 1, Reach = end - start },
        };

    static Node Crocodile(Vector3 at)
    {
        var body = AnimalNodes.Coming("Crocodile");
        body.Children[0].Add(new Node("Foam") { new Renderer("Models/Foam") });
        return new("crocodile", at, "HitBarrier", Layers.Obstacle)
        {
            new FlagObject(),
            new BoxCollider { Size = new(17, 9, 8), Center = new(0, 4.5f, 0) },
            new TrackObject(),
            new MovingOCrocodile(),
            body,
        };
    }

    static Node At(float z, IEnumerable<Node> street) => new("Street", at: new(0, 0, z), layer: Layers.Scenery) { street };
}
