using Gallery;

namespace Tests;

public sealed class TourTests
{
    /// <summary>Portals lead from city to city, and a cart through the mine and out again.</summary>
    [Fact]
    public void OneRunLeadsThroughTheCities()
    {
        using var world = new World(Contents.Catalog) { Random = new(2) };
        Prefs.Set("NewPlayCanEnterMineAmount", 9);
        PlayerInfo.Instance.amountOfLevel = 30;
        // a city that has just opened comes first
        PlayerInfo.Instance.forceNextCityOrder = 2;
        var robot = Journey.Begin(world);
        HashSet<string> cities = [];
        LongRun.Play(world, robot, 40_000, Look);
        var nodes = Count(world.Root);
        LongRun.Play(world, robot, 120_000, Look);
        // which portal stands where is drawn by lot
        for (var length = 160_000; length < 400_000 && !HasToured(); length += 40_000)
            LongRun.Play(world, robot, length, Look);
        Assert.True(Count(world.Root) < 1.02 * nodes, $"{nodes} objects have become {Count(world.Root)}");
        Assert.True(HasToured(), string.Join(' ', cities));

        bool HasToured() => cities.Count > 3 && cities.Contains("Mine");

        void Look() => cities.Add(TrackController.Instance.GetCurrentCity()!.sceneName);
    }

    static int Count(Node node) => 1 + node.Children.Sum(Count);
}
