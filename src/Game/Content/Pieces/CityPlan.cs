namespace Laneway;

/// <summary>A city in short. Its rules stand in the file "City/" with its name.</summary>
/// <param name="Portals">Numbers of the cities to which ways lead from here; the mine has its own way out.</param>
sealed record CityPlan(string Name, int[] Portals, params Stretch[] Stretches)
{
    public Gear[] Gears { get; init; } = Gear.Street;

    /// <summary>The first run of a player leads through here.</summary>
    public bool Teaches { get; init; }

    /// <summary>Only event runs lead here; it is loaded when one begins.</summary>
    public bool IsForEvents { get; init; }

    /// <summary>The scene with all its pieces, parked far below.</summary>
    public Node Build()
    {
        var left = new Node("TrackLeft", at: new(-20, 0, 0));
        var right = new Node("TrackRight", at: new(20, 0, 0));
        var wayOut = Gears == Gear.Mine ? MinePieces.Exit(Stretches[0]) : null;
        return new(Name)
        {
            new Track
            {
                cityName = Name, trackLeft = left, trackRight = right, cleanUpDistance = 300,
                changeCity = wayOut?.Find(MinePieces.Light)!.Get<Renderer>(),
            },
            left,
            right,
            wayOut is null ? [] : new[] { wayOut },
            Stretches.Select((place, i) => new Node("Sub" + i)
            {
                SpecialPieces.Of(place, i, isFirst: i == 0, isOnly: Stretches.Length == 1, Portals),
                StreetPieces.Of(place, i, Gears),
                Gears.SelectMany(gear => FeaturePieces.Of(place, i, gear)),
                place.Sights.Select((sight, number) => sight.Build(place, i, number)),
                Teaches && i == 0 ? [FirstRun.Build(place)] : Array.Empty<Node>(),
            }),
        };
    }
}
