namespace Gallery;

/// <summary>Real runs, played by the robot, in each stretch of each city.</summary>
static class JourneyExhibits
{
    static readonly Exhibit[] all =
    [
        new("journey-menu", world => Journey.Load(world), 4),
        .. new[] { ("Paris", 4), ("Bangkok", 2), ("NewYork", 2), ("Candy", 2), ("Mine", 1) }.SelectMany(city =>
            Enumerable.Range(0, city.Item2).Select(place =>
                new Exhibit($"journey-{city.Item1.ToLowerInvariant()}-{place + 1}", world => Run(world, city.Item1, place)))),
    ];

    /// <summary>Until he has been in that stretch for a while.</summary>
    static void Run(World world, string city, int place)
    {
        Journey.Begin(world, city);
        var runner = Character.Instance;
        world.RunUntil(() => TrackController.Instance.activeTrackPieces.Exists(piece =>
            piece.subscene == place && piece.zMinimum > 0 && runner.z > piece.Node.Position.Z - 40 && runner.z > 1200), 200);
    }
}
