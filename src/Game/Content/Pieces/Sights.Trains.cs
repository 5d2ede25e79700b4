/*
 * Adds two kinds of sights: a platform beside a train, and a tram that crosses the track, once
 * from either side. TramCrossing takes the side as -1 or 1, which sets the coin lane at once and,
 * when the sight's things are built, the tram's place and heading.
 */
namespace Laneway;

static partial class Sights
{
    /// <summary>
    /// Shared by gates and tram, so that the tram comes out where the gates stand.
    /// </summary>
    const float Crossing = 260;

    /// <summary>Up to a platform beside a standing train.</summary>
    public static readonly Sight Platform = new(
        "platform", 2000, 640, "", "M30-75",
        static () =>
        [
            new("Station")
            {
                new TrackObject(),
                new Mirror(),
                Obstacles.Platform(new(-20, 0, 110), 320),
                CoinNodes.Line(new(-20, Art.Platform.Height + 1, 160), 240),
                Obstacles.Build(new('T', 1, 190, 350), Dress.Of("Paris/Yard")),
                Obstacles.Build(new('j', 2, 150, 150), Dress.Of("Paris/Yard")),
                Obstacles.Build(new('r', 2, 320, 320), Dress.Of("Paris/Yard")),
            },
        ]
    );

    /// <summary>A tram comes out of its gate and stops across two lanes.</summary>
    public static readonly Sight[] TramCrossings = [TramCrossing(-1), TramCrossing(1)];

    /// <param name="side">From which it comes.</param>
    static Sight TramCrossing(int side) => new(
        "tram crossing", 2500, 440, "", side > 0 ? "M30-75 L120-330" : "M30-75 R120-330",
        () => [new("Gates", at: new(0, 0, Crossing)) { new Renderer("Models/Tram gates") }, Tram(side)]
    );

    static Node Tram(int side)
    {
        const float Waggon = 50;
        // Made first because the tram needs it twice, as its child and as childFollow. The offset
        // of 51 leaves a gap of 1 behind the first waggon.
        var second = new Node("Second") { new Node("Waggon", at: new(0, 0, Waggon + 1)) { TrainNodes.Train("Express", Waggon) } };
        var tram = new Node("tram", at: new(side * -8.5f, 0, Crossing), "HitTrain", Layers.Obstacle)
        {
            new FlagObject(),
            new BoxCollider { Size = new(17, Art.Train.Roof, 42), Center = new(0, Art.Train.Roof / 2, 21) },
            new TrackObject(),
            new MovingTrain { type = MovingTrain.Type.Across, willStop = true, distanceWhenStop = 160, speed = .6f, childFollow = second },
            new Node("First") { TrainNodes.Train("Express", Waggon) },
            second,
        };
        // Turns box and waggons sideways. For side 1 the box, 42 long, reaches from x -8.5 to
        // 33.5: middle and right lane are shut, and the coins run on the left.
        tram.LocalRotation = Angles.ToQuaternion(new(0, side * 90, 0));
        return tram;
    }
}
