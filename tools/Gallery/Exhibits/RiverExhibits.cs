namespace Gallery;

/// <summary>A runner over the river of the second city.</summary>
static class RiverExhibits
{
    static readonly Exhibit[] all =
    [
        .. new[] { -110, 0, 70 }.Select((way, i) => new Exhibit($"river-quay-{i}", world => Cross(world, way))),
        new("river-floats", world => Cross(world, 150)),
        new("river-lurker", world => Cross(world, 500)),
        .. new[] { .45f, .8f, 1.3f }.Select((time, i) => new Exhibit($"river-drowning-{i}", Drown, time)),
        new("river-guard", world =>
        {
            Cross(world, 150);
            Character.Instance.StartStumble();
            world.Run(.8f);
            Fall();
        }, 1.5f),
        .. new[] { .5f, 1.2f }.Select((time, i) => new Exhibit($"river-saved-{i}", world =>
        {
            Cross(world, 100);
            Game.Instance.Attachment.Add(Helmet.Instance);
            world.Run(.5f);
            Fall();
        }, time)),
        new("river-again", world =>
        {
            Drown(world);
            world.Run(2);
            Revive.Instance.SendRevive();
        }, .6f),
    ];

    /// <summary>The floats come next, and he is so far on them.</summary>
    static void Cross(World world, float way)
    {
        var runner = RunExhibits.Run(world);
        var track = TrackController.Instance;
        var city = world.Catalog.Make("Scenes/Bangkok", world.Root)!;
        track.SetCharacterPosition(track.ChangeCity(city.Get<Track>()!));
        runner.allowWater = true;
        var start = Journey.Lay(world, "floats");
        track.RemovePieceObstacles(start);
        world.RunUntil(() => runner.z > start + way);
    }

    static void Drown(World world)
    {
        Cross(world, 150);
        Fall();
    }

    /// <summary>Into the lane that has no float.</summary>
    static void Fall()
    {
        var runner = Character.Instance;
        var floats = TrackController.Instance.activeTrackPieces.SelectMany(static piece => piece.Node.AllBelow<WaterBoard>());
        runner.ChangeTrack(-Math.Sign(floats.Sum(static ride => ride.target.Position.X)), .25f);
    }
}
