namespace Gallery;

/// <summary>What carries the runner, in real runs.</summary>
static class RideExhibits
{
    static readonly Exhibit[] all =
    [
        new("ride-climb", static world => RunExhibits.Go(world, static _ => Game.Instance.StartFlypack()), Seconds: .7f),
        new("ride-flypack", static world => RunExhibits.Go(world, static _ => Game.Instance.StartFlypack()), Seconds: 4),
        new("ride-head-start", static world => RunExhibits.Go(world, static _ => Game.Instance.Megaheadstart()), Seconds: 2.5f),
        new("ride-spring", static world => RunExhibits.Go(world, static _ => Game.Instance.StartSpringJump(true)), Seconds: 3),
        new("ride-spring-end", static world => RunExhibits.Go(world, static _ => Game.Instance.StartSpringJump(true)), Seconds: 6.9f),
        new(
            "ride-bound", static world => RunExhibits.Go(world, static _ => Game.Instance.StartBoundJump(70, 400, 400, 0, 0, 0)),
            Seconds: 1.2f),
        new("ride-arrows", static world => RunExhibits.Go(world, static _ => Game.Instance.StartSpeedUp()), Seconds: .8f),
        new("ride-board", static world => Board(world, Helmets.HelmType.pop), Seconds: 1.4f),
        new("ride-manta", static world => Board(world, Helmets.HelmType.ocean), Seconds: 1.4f),
        new("ride-wall", Wall, Seconds: .8f),
        new("ride-cart", Cart, Seconds: 2),
        new("ride-portal", static world => Pass(world, "Bangkok", 1), Seconds: 1.6f),
    ];

    static void Board(World world, Helmets.HelmType board) =>
        RunExhibits.Go(world, _ =>
        {
            PlayerInfo.Instance.currentHelmet = board;
            Game.Instance.Attachment.Add(Helmet.Instance);
        });

    static void Wall(World world) =>
        RunExhibits.Go(world, static runner =>
        {
            runner.ChangeTrack(1, .1f);
            runner.World.Run(.2f);
            runner.World.Add(new Node("Wall", at: new(20, 0, runner.z - 60)) { TrackNodes.WallRun(1, 480) });
            var state = WallWalking.Instance;
            state.SetData(SwipeDir.Right, 12, runner.z + 380);
            Game.Instance.ChangeState(state);
        });

    static void Cart(World world) => Pass(world, "Mine", 3);

    static void Pass(World world, string city, int number)
    {
        RunExhibits.Run(world);
        world.Catalog.Make("Scenes/" + city, world.Root);
        Game.Instance.SetCurrentCityType(number);
        TrackController.Instance.nextTrackOrder = number;
        Game.Instance.PickupTransition();
        world.Run(1.5f);
    }
}
