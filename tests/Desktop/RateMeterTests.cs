/*
 * Feeds RateMeter two seconds of evenly spaced pictures and reads Device.FrameRate: it stays at 60
 * while the pictures keep up with the monitor, even at 50, whereas a reported refresh of 0 or 1
 * excuses nothing.
 */
using Engine.Desktop;

namespace Tests;

public sealed class RateMeterTests
{
    [Theory]
    [InlineData(60, 60, 60)]
    [InlineData(144, 144, 60)]
    [InlineData(50, 50, 60)]
    [InlineData(60, 30, 30)]
    [InlineData(0, 45, 45)]
    [InlineData(1, 45, 45)]
    public void OnlyAMachineThatFallsBehindIsSlow(int refresh, int pictures, float rate)
    {
        using var world = new World();
        var meter = new RateMeter();
        meter.Restart(0);
        for (var i = 1; i <= 2 * pictures; i++)
            meter.Count((double)i / pictures, () => refresh);
        Assert.Equal(rate, Device.FrameRate, 1f);
    }
}
