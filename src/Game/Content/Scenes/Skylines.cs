using Art;

namespace Laneway;

/// <summary>What stands behind the cities, far away: it goes along with the camera above it but never turns.</summary>
public sealed class Skylines : Component
{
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
            Skyline("Paris", Lights.Paris),
            Skyline("Bangkok", Lights.Bangkok),
            Skyline("NewYork", Lights.NewYork),
            Skyline("Candy", Lights.Candy),
            Skyline("Mine", Lights.Mine),
        };

    static Node Skyline(string city, Daylight light) =>
        new(city, active: city == "Paris") { new Renderer($"Models/{city}/Horizon"), new CityLight { light = light } };
}
