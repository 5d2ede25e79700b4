namespace Laneway;

/// <summary>What makes each city special.</summary>
static class Sights
{
    /// <summary>Arrows in all lanes, and a long free way to enjoy them.</summary>
    public static readonly Sight SpeedStrips = new(
        "speed strips", 5000, 1060, "", "M220-360 L420-560 M620-700 R760-900",
        static () =>
        [
            .. Enumerable.Range(0, 3).Select(static lane => Sight.At(Obstacles.LaneX(lane), 80, TrackNodes.SpeedStrip(120))),
            Sight.Region("Speedup", 80, 120, 50),
        ]
    );

    /// <summary>Between two fences there is no way but over or under what comes.</summary>
    public static readonly Sight OneWay = new(
        "one way", 4000, 600, "140 #.#, 270 #j#, 285 #.#, 420 ...", "M90-200 M^270 M330-405",
        static () =>
        [
            Sight.At(0, 140, TrackNodes.OneWay(280)),
            Sight.Region("OneWay", new(0, 0, 145), new(17, 60, 270)),
        ]
    );

    /// <summary>The flight is 800 long; below it there is an easy street for who runs past.</summary>
    public static readonly Sight Trampoline = new(
        "trampoline", 1500, 1200, "280 .#., 310 ..., 500 j.j, 720 .r.", "M30-75 L240-330 M465-540 M690-750",
        static () => [PickupNodes.SpringJump(new(0, 0, 100))]
    );

    /// <summary>A smaller one: an arc of coins to a place ahead.</summary>
    public static readonly Sight Bound = new(
        "bound", 1500, 700, "240 #.#, 270 ...", "L30-90",
        static () => [PickupNodes.BoundJump(new(-20, 0, 110)), new("Coins", at: new(-20, 0, 110)) { new TrackObject(), new BoundJumpCoins() }]
    );

    /// <summary>One behind each question.</summary>
    public static readonly Sight CoinBags = new(
        "coin bags", 1500, 560, "150 jrj, 340 rjr", "M120-180",
        static () => [PickupNodes.CoinBag(new(-20, 0, 250)), PickupNodes.CoinBag(new(20, 0, 250)), PickupNodes.CoinBag(new(0, 0, 440))]
    );
}
