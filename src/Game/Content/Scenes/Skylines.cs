using Art;

namespace Laneway;

/// <summary>What stands behind the cities, far away: it goes along with the camera above it but never turns.</summary>
public sealed class Skylines : Component
{
    static readonly Clip drift = new(120, Wrap.Loop)
    {
        Motion.Move("Clouds", (0, default), (30, new(110, 0, 0)), (60, default), (90, new(-110, 0, 0)), (120, default)),
        Motion.Move(
            "Balloons",
            [.. Enumerable.Range(0, 13).Select(static i => (i * 10f, new Vector3(i % 6 is > 0 and < 4 ? 24 : -24, i % 2 * 26, 0)))]),
    };

    protected override void LateStep()
    {
        Node.Position = Node.Parent!.Position with { Y = 0 };
        Node.Rotation = Quaternion.Identity;
    }

    /// <summary>Belongs below the runner's camera; one child for each city, named after it, and that of the first one shows.</summary>
    public static Node Build() =>
        new("Silhouette")
        {
            new Skylines(),
            Skyline("Paris", Lights.Paris, "Clouds", "Balloons"),
            Skyline("Bangkok", Lights.Bangkok, "Clouds"),
            Skyline("NewYork", Lights.NewYork, "Clouds", "Balloons"),
            Skyline("Candy", Lights.Candy, "Clouds", "Balloons"),
            Skyline("Mine", Lights.Mine).With(new FarLight()),
            // events run in the same cities at other hours
            At("CrazyRunner", "NewYork", Lights.Dusk, "Clouds"),
            At("TeamWork", "Paris", Lights.Morning, "Clouds", "Balloons"),
            At("Marathon", "Bangkok", Lights.Dawn, "Clouds"),
        };

    static Node Skyline(string city, Daylight light, params string[] drifting) => At(city, city, light, drifting);

    static Node At(string name, string city, Daylight light, params string[] drifting) =>
        new(name, active: name == "Paris")
        {
            new Renderer($"Models/{city}/Horizon"),
            new CityLight { light = light },
            new CityAir(city + "_air"),
            new ClipPlayer { { "drift", drift } },
            new Starter(),
            drifting.Select(thing => new Node(thing) { new Renderer($"Models/{city}/{thing}") }),
        };
}
