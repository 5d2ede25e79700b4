namespace Gallery;

/// <summary>A runner on pieces of track that only one place has.</summary>
static class SurpriseExhibits
{
    static readonly Exhibit[] all =
    [
        new("piece-floats", world => Come(world, "Bangkok", "floats", 150)),
        new("piece-lurker", world => Come(world, "Bangkok", "floats", 440)),
        new("run-kick", Kick),
        .. new[] { .45f, 1.3f }.Select((time, i) => new Exhibit($"drowning-{i}", Drown, time)),
    ];

    /// <summary>Beside the way a bin falls over; a can and a cone wait to be kicked.</summary>
    static void Kick(World world)
    {
        var runner = RunExhibits.Run(world);
        runner.StopStumble();
        world.RunUntil(() => runner.z > 272);
    }

    /// <summary>He has missed the raft.</summary>
    static void Drown(World world)
    {
        Come(world, "Bangkok", "floats", 200);
        var runner = Character.Instance;
        foreach (var board in world.Root.AllBelow<WaterBoard>())
            board.target.Active = false;
        runner.Node.Position = runner.Node.Position with { Y = -8 };
        runner.touchWater = true;
        CharacterRendering.Instance.SetPYFallIntoWaterPs(-5);
        runner.NotifyOnFallIntoWater();
        Game.Instance.WillDie();
    }

    /// <summary>The piece comes next, and he is so far on it.</summary>
    static void Come(World world, string city, string name, float way)
    {
        var runner = RunExhibits.Run(world);
        var track = TrackController.Instance;
        if (city != "Paris")
        {
            var scene = world.Catalog.Make("Scenes/" + city, world.Root)!;
            track.SetCharacterPosition(track.ChangeCity(scene.Get<Track>()!));
        }
        var start = Journey.Lay(world, name);
        world.RunUntil(() =>
        {
            track.RemovePieceObstacles(start);
            return runner.z > start + way;
        });
    }
}
