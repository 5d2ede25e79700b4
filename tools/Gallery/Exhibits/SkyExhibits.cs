using Art;

namespace Gallery;

/// <summary>Sky and shadows as the game sets them.</summary>
static class SkyExhibits
{
    static readonly Exhibit[] all =
    [
        new("sky-arrival", world => Arrive(world, "Bangkok", Lights.Bangkok, 1), Seconds: .1f),
        new("sky-tunnel", world => Arrive(world, "Paris", Lights.Paris, .35f), Seconds: .1f),
        new("sky-mine", world => Arrive(world, "Mine", Lights.Mine, 0), Seconds: .1f),
    ];

    /// <summary>Far along the street, so that skylines have to come along.</summary>
    static void Arrive(World world, string city, Daylight light, float rate)
    {
        const float Far = 9000;
        world.Follow(new(0, 0, Far));
        var eye = world.FindObject<Camera>()!.Node;
        eye.Add(new CharacterCamera());
        eye.Add(Skylines.Build());
        var assets = new InitAssets();
        world.Add(new("InitAssets") { assets });
        world.Step();
        assets.SetDifferentSky(Place(city, light), rate);

        world.Add(new Node(city, at: new(0, 0, Far - 80)) { StreetNodes.Of(city, 800, 2) });
        assets.SetCharacterShadowLight(0);
        Jump(world, new(0, 0, Far));
        Jump(world, new(-20, 8, Far + 20));
        Jump(world, new(20, 20, Far + 40));
    }

    static City Place(string name, Daylight light) =>
        new()
        {
            cityName = name,
            sceneName = name,
            subScenes = [],
            fogGradientTop = new(light.SkyTop, 1),
            fogGradientBottom = new(light.Horizon, 1),
            fogSilhouetteColor = Vector4.One,
        };

    static void Jump(World world, Vector3 at)
    {
        var runner = world.Pose("slick", at, at.Y > 0 ? "jump" : "run", .4f);
        runner.Find("Shadow")!.Destroy();
        runner.Add(GroundShadow.Build());
    }
}
