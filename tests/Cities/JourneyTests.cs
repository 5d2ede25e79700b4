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
        var (runner, places, from) = (Character.Instance, new HashSet<int>(), 0f);
        while (runner.z < length)
        {
            for (var i = 0; i < 60; i++)
            {
                world.Step();
                var isOverFloor = world.Physics.RayCast(runner.Node.Position + Vector3.UnitY, -Vector3.UnitY, 200, out _, runner.Node);
                Assert.True(isOverFloor && robot.Mishaps.Count == 0, $"{runner.Node.Position}\n{string.Join('\n', robot.Mishaps)}");
            }
            Assert.True(runner.z > from + 50, $"Stands at {runner.Node.Position}, {Game.Instance.CharacterState}");
            from = runner.z;
            places.Add(TrackController.Instance.GetCurrentSubScene()!.order);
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

    [Theory]
    [InlineData("NewYork", "speed strips", nameof(SpeedUp))]
    [InlineData("NewYork", "one way", nameof(Running))]
    [InlineData("Candy", "trampoline", nameof(SpringJump))]
    [InlineData("Candy", "bound", nameof(BoundJump))]
    [InlineData("Candy", "coin bags", nameof(Running))]
    public void EachSightWorksAtTheLowestAndTheHighestSpeed(string city, string piece, string state)
    {
        using var world = new World(Contents.Catalog);
        var robot = Journey.Begin(world, city);
        var runner = Character.Instance;
        foreach (var later in new[] { 0, 200 })
        {
            Game.Instance.ChangeCurrentSpeed(later);
            var end = Journey.Lay(world, piece) + 1500;
            var states = new HashSet<string>();
            Assert.True(world.RunUntil(() => (states.Add(Game.Instance.CharacterState!.GetType().Name) || true) && runner.z > end), $"Stands at {runner.z}");
            Assert.True(states.Contains(state) && robot.Mishaps.Count == 0, $"{string.Join(' ', states)}\n{string.Join('\n', robot.Mishaps)}");
        }
        Assert.Empty(world.Log.Errors);
    }
}
