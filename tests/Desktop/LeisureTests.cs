using Engine.Desktop;

namespace Tests;

public sealed class LeisureTests
{
    /// <param name="painting">Seconds that a picture takes.</param>
    /// <param name="pictures">In a second.</param>
    [Theory]
    [InlineData("looks on", .002, 30)]
    [InlineData("looks on", .014, 30)]
    [InlineData("looks on", .04, 25)]
    [InlineData("moves the mouse", .014, 60)]
    [InlineData("runs", .014, 60)]
    [InlineData("looks on, with a graphics card", .002, 60)]
    public void EverySecondPictureWillDoForWhoOnlyLooks(string player, double painting, int pictures)
    {
        const int Seconds = 10;
        using var world = new World { InAction = player == "runs" };
        var leisure = new Leisure(world, isHardware: player.EndsWith("card"));
        var painted = 0;
        var from = 2d;
        for (var now = from; now < from + Seconds;)
        {
            if (player.StartsWith("moves"))
                leisure.Touch(now);
            var skips = leisure.Skips(now);
            painted += skips ? 0 : 1;
            // the next step comes on time, or as soon as the picture is done
            now += Math.Max(Clock.FixedStep, skips ? 0 : painting);
        }
        Assert.Equal(pictures, (double)painted / Seconds, 1d);
    }
}
