namespace Gallery;

/// <summary>A runner over the river of the second city.</summary>
static class RiverExhibits
{
    static readonly Exhibit[] all =
    [
        new("river-floats", world => Cross(world, 150)),
        new("river-lurker", world => Cross(world, 500)),
        .. new[] { .45f, 1.3f }.Select((time, i) => new Exhibit($"river-drowning-{i}", Drown, time)),
    ];

    /// <summary>The floats come next, and he is so far on them.</summary>
    static void Cross(World world, float way)
    {
        var runner = RunExhibits.Run(world);
        var track = TrackController.Instance;
        var city = world.Catalog.Make("Scenes/Bangkok", world.Root)!;
        track.SetCharacterPosition(track.ChangeCity(city.Get<Track>()!));
        var start = Journey.Lay(world, "floats");
        world.RunUntil(() =>
        {
            track.RemovePieceObstacles(start);
            return runner.z > start + way;
        });
    }

    /// <summary>He has missed the raft.</summary>
    static void Drown(World world)
    {
        Cross(world, 200);
        var runner = Character.Instance;
        foreach (var board in world.Root.AllBelow<WaterBoard>())
            board.target.Active = false;
        runner.Node.Position = runner.Node.Position with { Y = -8 };
        runner.touchWater = true;
        CharacterRendering.Instance.SetPYFallIntoWaterPs(-5);
        runner.NotifyOnFallIntoWater();
        Game.Instance.WillDie();
    }
}
