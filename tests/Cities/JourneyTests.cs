using Gallery;

namespace Tests;

public sealed class JourneyTests
{
    /// <summary>Who sees one and a half seconds ahead and moves in time is never caught, and the street never ends.</summary>
    [Theory]
    [InlineData("Paris", 24_000)]
    [InlineData("Bangkok", 24_000)]
    [InlineData("NewYork", 24_000)]
    [InlineData("Candy", 24_000)]
    [InlineData("CrazyRunner", 12_000)]
    [InlineData("TeamWork", 12_000)]
    [InlineData("Marathon", 12_000)]
    public void AGoodPlayerGetsThroughWhateverComes(string city, float length)
    {
        using var world = new World(Contents.Catalog);
        var robot = Journey.Begin(world, city);
        HashSet<int> places = [];
        LongRun.Play(world, robot, length, () => places.Add(TrackController.Instance.GetCurrentSubScene()!.order));
        Assert.Equal(TrackController.Instance.GetCurrentCity()!.subScenes.Length, places.Count);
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
        Assert.Equal(1, robot.Crashes);
        Assert.Equal(TutorialStep.EndTutorial, PlayerInfo.Instance.tutorialStep);
        Assert.False(TrackController.Instance.IsRunningOnTutorialTrack);
        Assert.Empty(world.Log.Errors);
    }
}
