using Gallery;

namespace Tests;

public sealed class JourneyTests
{
    /// <summary>Who sees one and a half seconds ahead and moves in time is never caught, and the street never ends under his feet.</summary>
    [Theory]
    [InlineData("Paris", 120_000)]
    [InlineData("Bangkok", 30_000)]
    [InlineData("NewYork", 30_000)]
    [InlineData("Candy", 30_000)]
    [InlineData("Mine", 10_000)]
    public void AGoodPlayerGetsThroughWhateverComes(string city, float length)
    {
        using var world = new World(Contents.Catalog);
        var robot = Journey.Begin(world, city);
        var (runner, places) = (Character.Instance, new HashSet<int>());
        for (var from = runner.z; runner.z < length; from = runner.z)
        {
            world.Step();
            if (Game.Instance.CharacterState is not Running)
            {
                Game.Instance.ChangeState(Running.Instance);
                continue;
            }
            places.Add(TrackController.Instance.GetCurrentSubScene()!.order);
            var isOverFloor = world.Physics.RayCast(runner.Node.Position + Vector3.UnitY, -Vector3.UnitY, 200, out _, runner.Node);
            Assert.True(isOverFloor && robot.Mishaps.Count == 0, $"{runner.Node.Position}\n{string.Join('\n', robot.Mishaps)}");
            Assert.True(runner.z > from, $"Stands at {runner.Node.Position}");
        }
        Assert.Equal(TrackController.Instance.GetCurrentCity()!.subScenes.Length, places.Count);
        Assert.Empty(world.Log.Errors);
    }

    /// <summary>Each crash costs a new player a few steps, and at the end of the first street he is on his own.</summary>
    [Fact]
    public void TheFirstRunTeachesUntilItIsDone()
    {
        using var world = new World(Contents.Catalog);
        var robot = Journey.Begin(world, "Paris", learns: true);
        robot.Enabled = false;
        var runner = Character.Instance;
        world.RunUntil(() => robot.Mishaps.Count > 0);
        world.Run(2);
        Assert.InRange(runner.z, 0, 250);

        robot.Enabled = true;
        Assert.True(world.RunUntil(() => runner.z > 3000, 60), $"{runner.z}\n{string.Join('\n', robot.Mishaps)}");
        Assert.Single(robot.Mishaps, what => what.Contains("crash"));
        Assert.Equal((1, false), (PlayerInfo.Instance.tutorialStep, TrackController.Instance.IsRunningOnTutorialTrack));
        Assert.Empty(world.Log.Errors);
    }
}
