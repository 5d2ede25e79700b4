namespace Laneway;

/// <summary>All that takes part in a run, whatever the city.</summary>
static class RunObjects
{
    // Who moves first stands first: the track and the runner before the director, who steps the rest.
    public static Node[] Build()
    {
        var runner = RunnerObject.Build();
        var guard = GuardObject.Build();
        var stage = StageActors.Build(runner, guard);
        return
        [
            new("Light") { new InitAssets(), new DynamicResolution() },
            new("Track") { new TrackController() },
            CoinPools.Build(),
            runner,
            CameraRig.Build(),
            guard,
            .. StateObjects.Build(),
            ReviveBurst(),
            Flock.Build(),
            Director(stage.Get<TopMenuAnimations>()!),
            stage,
        ];
    }

    /// <summary>Stars fly from the runner when he goes on.</summary>
    static Node ReviveBurst()
    {
        var stars = new Particles(new()
        {
            Burst = 70,
            Life = (.4f, .9f),
            Speed = (25, 60),
            Spread = 180,
            Drag = 2,
            Size = (.5f, 1.2f),
            Colors = [new(1, .96f, .6f, 1), new(1, .7f, .1f, 0)],
        });
        return new("Revive") { new Revive { reviveParticle = stars }, new Node("Burst") { stars } };
    }

    static Node Director(TopMenuAnimations menu)
    {
        var worlds = new Node[] { new("Endless"), new("CrazyRunner"), new("TeamWork"), new("Marathon") };
        var follow = new FollowZ();
        return new("Director")
        {
            new Game
            {
                endless = worlds[0], crazy = worlds[1], teamwork = worlds[2], marathon = worlds[3],
                topMenu = menu, PointsManagers = menu.All, followZ = follow,
            },
            worlds,
            new Node("FollowZ") { follow },
        };
    }
}
