/*
 * Builds a piece of track cut in three: street, open water, street. Build scales the banks and the
 * length by gear.Stretch and passes the results on, so that streets, water, floats and bridge
 * agree on where the water begins and ends. Ride makes one float with the trigger that starts it,
 * Water the volume below that catches a fall, and Rescue the bridge over the same gap. Float is
 * not scaled, and so the helpers reckon with it separately.
 */
namespace Laneway;

/// <summary>
/// Water over which floats carry the runner, side by side in two lanes. In the third, now left, now right, there is none.
/// </summary>
static class River
{
    /// <summary>
    /// At a stretch of 1 the water runs from 90 to 400 of 640, which is 310 long. The ranges in
    /// coins are written in the same unscaled measure, so moving a bank means moving the coins too.
    /// </summary>
    const float Shore = 90;
    const float Far = 400;
    const float Float = Art.Raft.Length;
    const float Depth = 5;

    // he is well on it when it sets out
    const float Aboard = 14;

    // mirrored with the floats
    static readonly Pattern coins = new("floats", 640, "", "M45-75 M120-165 L205-265 M305-365 M430-520", 0);

    public static Node Build(Stretch place, int subscene, Gear gear)
    {
        var shore = Shore * gear.Stretch;
        var far = Far * gear.Stretch;
        var length = coins.Length * gear.Stretch;
        return new(coins.Name, at: new(0, TrackPiece.ParkedY, 0))
        {
            new TrackPiece
            {
                subscene = subscene, zSize = length, zMinimum = Math.Max(gear.From, 2000), zMaximum = gear.To, zMaximumActive = true,
            },
            StreetPieces.Floor(0, shore),
            StreetPieces.Floor(far, length),
            At(0, StreetPieces.Street(place, shore, 0)),
            At(shore, StreetPieces.Street(place with { Look = "Bangkok/Water" }, far - shore, 1)),
            At(far, StreetPieces.Street(place, length - far, 2)),
            Water(shore, far),
            WaterPieces.Murmur(shore, far),
            WaterPieces.Edge(shore),
            new Node("Floats")
            {
                new TrackObject(),
                new Mirror(),
                Enumerable.Range(0, 2).Select(lane => Ride(lane, shore, far - shore)),
                new Node("Buoy", at: new(Obstacles.LaneX(2), 0, shore + Float)) { new FlagObject(), new Renderer("Models/Buoy") },
                coins.CoinShapes(gear.Stretch).Select(CoinNodes.Build),
            },
            Rescue(shore, far),
            Surprises.Lurker(1, far + 130 * gear.Stretch),
        };
    }

    /// <summary>All floats set out together, whichever he steps on.</summary>
    static Node Ride(int lane, float z, float way)
    {
        // The box is 3 high and centred at -1.5, so its top lies at 0, level with the street. The
        // planks are a node apart from the trigger, which therefore does not travel with them.
        var planks = new Node("Planks", tag: "Ground")
        {
            new Renderer("Models/Float"), new BoxCollider { Size = new(20, 3, Float), Center = new(0, -1.5f, Float / 2) },
        };
        return new("float", at: new(Obstacles.LaneX(lane), 0, z))
        {
            new FlagObject(),
            planks,
            new Node("Ride", layer: Layers.Obstacle)
            {
                new TrackObject(),
                new WaterBoard { target = planks, MoveZ = way - Float, distance = way + Aboard },
                new BoxCollider { Size = new(130, 60, 2 * way), Center = new(0, 30, 0), Trigger = true },
            },
        };
    }

    /// <summary>Whoever was drawn out of the water finds a bridge.</summary>
    static Node Rescue(float start, float end)
    {
        // Rounding down and then stretching leaves no gap: if 3.4 floats would fit, 3 are laid,
        // each scaled by 3.4 / 3. The water must be at least one Float long, or count is 0 and
        // there is no bridge.
        var count = (int)((end - start) / Float);
        var length = (end - start) / count;
        return new("Rescue", at: new(0, 0, start))
        {
            new FadeShowFadeHide(),
            Sights.Solid(default, end - start),
            from lane in Enumerable.Range(0, 3)
            from i in Enumerable.Range(0, count)
            select new Node("Planks", at: new(Obstacles.LaneX(lane), 0, i * length))
            {
                LocalScale = new(1, 1, length / Float),
            }.With(new Renderer("Models/Float")),
        };
    }

    /// <summary>
    /// With a Depth of 5 the box is centred at -8 and reaches from -10 to -6, well below the
    /// floats, so that riding on them does not touch it.
    /// </summary>
    static Node Water(float start, float end) =>
        new("water", tag: "FallIntoWater", layer: Layers.Obstacle)
        {
            new FlagObject(),
            new BoxCollider { Size = new(90, 4, end - start), Center = new(0, -Depth - 3, (start + end) / 2), Trigger = true },
        };

    static Node At(float z, IEnumerable<Node> street) => new("Street", at: new(0, 0, z)) { street };
}
