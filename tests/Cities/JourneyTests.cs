using Gallery;

namespace Tests;

public sealed class JourneyTests
{
    /// <summary>Who sees one and a half seconds ahead and moves in time is never caught, and the street never ends under his feet.</summary>
    [Theory]
    [InlineData("Paris", 30_000)]
    [InlineData("Bangkok", 30_000)]
    [InlineData("NewYork", 30_000)]
    [InlineData("Candy", 30_000)]
    public void AGoodPlayerGetsThroughWhateverComes(string city, float length)
    {
        using var world = new World(Contents.Catalog);
        var robot = Journey.Begin(world, city);
        HashSet<int> places = [];
        Play(world, robot, length, () => places.Add(TrackController.Instance.GetCurrentSubScene()!.order));
        Assert.Equal(TrackController.Instance.GetCurrentCity()!.subScenes.Length, places.Count);
    }

    /// <summary>Portals lead from city to city, and a cart through the mine and out again.</summary>
    [Fact]
    public void OneRunLeadsThroughTheCities()
    {
        using var world = new World(Contents.Catalog);
        Prefs.Set("NewPlayCanEnterMineAmount", 9);
        PlayerInfo.Instance.amountOfLevel = 30;
        var robot = Journey.Begin(world);
        HashSet<string> cities = [];
        Play(world, robot, 120_000, () => cities.Add(TrackController.Instance.GetCurrentCity()!.sceneName));
        // which portal stands where is drawn by lot
        Assert.True(cities.Count > 3 && cities.Contains("Mine"), string.Join(' ', cities));
    }

    static void Play(World world, Robot robot, float length, Action look)
    {
        var runner = Character.Instance;
        for (var from = runner.z; runner.z < length; from = runner.z)
        {
            for (var i = 0; i < 60; i++)
            {
                world.Step();
                var isOverFloor = world.Physics.RayCast(runner.Node.Position + new Vector3(0, 4, 0), -Vector3.UnitY, 200, out _, runner.Node);
                Assert.True(isOverFloor && robot.Crashes == 0, $"{runner.Node.Position}\n{string.Join('\n', robot.Mishaps)}\n{Way()}");
            }
            Assert.True(runner.z > from + 50, $"Stands at {runner.Node.Position}, {Game.Instance.CharacterState}");
            look();
        }
        Assert.True(robot.Mishaps.Count < 3, string.Join('\n', robot.Mishaps));
        Assert.Empty(world.Log.Errors);
    }

    static string Way() =>
        string.Join('\n', TrackController.Instance.activeTrackPieces.Select(piece => $"{piece.Track.cityName} {piece.Node.Name} {piece.Node.Position} {piece.zSize}"));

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
        Assert.Equal((1, false), (PlayerInfo.Instance.tutorialStep, TrackController.Instance.IsRunningOnTutorialTrack));
        Assert.Empty(world.Log.Errors);
    }

    [Theory]
    [InlineData("Paris", "tunnel", nameof(Running))]
    [InlineData("Paris", "wall run", nameof(WallWalking))]
    [InlineData("NewYork", "stairs", nameof(Running))]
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
            var states = new HashSet<string>();
            do
            {
                var end = Journey.Lay(world, piece) + 1500;
                Assert.True(world.RunUntil(() => (states.Add(Game.Instance.CharacterState!.GetType().Name) || true) && runner.z > end), $"Stands at {runner.z}");
            } while (states.Remove(nameof(Flypack)) && !states.Contains(state)); // he may have flown over it
            Assert.True(states.Contains(state) && robot.Mishaps.Count == 0, $"{string.Join(' ', states)}\n{string.Join('\n', robot.Mishaps)}");
        }
        Assert.Empty(world.Log.Errors);
    }
}
