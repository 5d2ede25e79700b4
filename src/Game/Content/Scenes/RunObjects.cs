namespace Laneway;

/// <summary>All that takes part in a run, whatever the city.</summary>
static class RunObjects
{
    // Who moves first stands first: the track and the runner before the director, who steps the rest.
    public static Node[] Build() =>
    [
        new("Light") { new InitAssets(), new DynamicResolution() },
        new("Track") { new TrackController() },
        CoinPools.Build(),
        RunnerObject.Build(),
        CameraRig.Build(),
        GuardObject.Build(),
        .. StateObjects.Build(),
        new("Services")
        {
            new Revive(), new UIModelController(), new HelmetModelPreviewFactory(),
        },
        Director(),
    ];

    static Node Director()
    {
        var worlds = new Node[] { new("Endless"), new("CrazyRunner"), new("TeamWork"), new("Marathon") };
        var (menu, follow) = (new TopMenuAnimations(), new FollowZ());
        return new("Director")
        {
            new Game
            {
                endless = worlds[0], crazy = worlds[1], teamwork = worlds[2], marathon = worlds[3],
                topMenu = menu, PointsManagers = [], followZ = follow,
            },
            worlds,
            new Node("Menu") { menu },
            new Node("FollowZ") { follow },
        };
    }
}
