/*
 * Checks how Placement chooses the first window and judges a saved one. First gets a screen and
 * its density; Parse reads a saved line, IsOn compares the result with a screen, and ToString must
 * give the same line back.
 */
using Engine.Desktop;

namespace Tests;

public sealed class PlacementTests
{
    static readonly Placement large = new(0, 0, 1920, 1080);

    [Theory]
    [InlineData(1920, 1080, 1, 1600, 900)]
    [InlineData(3840, 2160, 2, 3200, 1800)]
    [InlineData(1366, 768, 1, 1187, 668)]
    [InlineData(1080, 1920, 1, 506, 900)]
    [InlineData(540, 960, 1, 483, 860)]
    public void TheFirstWindowHasTheShapeOfTheScreenAndFitsIt(int width, int height, float density, int ownWidth, int ownHeight)
    {
        // The screen does not begin at 0, 0, so the window has to be placed relative to its
        // corner. The expected heights are 900 times the density, or 100 less than a low screen:
        // 768 gives 668.
        var screen = new Placement(100, 50, width, height);
        var place = Placement.First(screen, density);
        Assert.Equal((ownWidth, ownHeight), (place.Width, place.Height));
        Assert.True(place.IsOn(screen));
    }

    [Theory]
    [InlineData("-200 40 540 960 ", true)]
    [InlineData("100 100 540 960 maximized", true)]
    [InlineData("100 100 540 960 full", true)]
    [InlineData("2000 100 540 960 ", false)]
    [InlineData("100 -30 540 960 ", false)]
    [InlineData("100 1070 540 960 ", false)]
    [InlineData("100 100 540", null)]
    [InlineData("", null)]
    [InlineData(null, null)]
    public void ALostWindowIsNotLookedForWhereNobodySeesIt(string? saved, bool? seen)
    {
        var place = Placement.Parse(saved);
        // Null stands for a line that Parse turns down. A window may stick out on the left, but
        // not above the top, nor with just 10 rows left at the bottom.
        Assert.Equal(seen, place?.IsOn(large));
        if (place is not null)
            Assert.Equal(saved, place.ToString());
    }
}
