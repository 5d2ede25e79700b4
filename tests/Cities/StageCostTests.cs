using Gallery;

namespace Tests;

public sealed class StageCostTests
{
    /// <summary>
    /// From the press of Play on, whoever runs and whatever he has. A wide window shows more of the menu's stage and of all who happen to
    /// stand there, for the second in which the camera passes them: it counts from the first step on the street.
    /// </summary>
    [Theory]
    [InlineData("Paris")]
    [InlineData("Bangkok")]
    [InlineData("NewYork")]
    [InlineData("Candy")]
    [InlineData("Mine")]
    public void EveryPictureOfARunIsDrawnInTime(string city)
    {
        foreach (var (seed, width) in new[] { (1, 540), (2, 1707) })
        {
            using var world = new World(Contents.Catalog);
            Device.Resize(width, 960);
            var run = new BusyRun(world, city, seed);
            var cost = new StageCost(world);
            for (var i = 0; i < 2400; i++)
            {
                run.Step();
                if (i % 3 > 0 || Device.Breadth > 0 && !Game.Instance.IsIntroEnd)
                    continue;
                cost.Look();
                Assert.True(cost.IsFair, cost.Tell());
            }
            Assert.Empty(world.Log.Errors);
        }
    }
}
