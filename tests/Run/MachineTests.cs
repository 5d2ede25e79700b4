/*
 * Checks that the weaker of cores and memory decides: 4 cores stay at level 0 even with 64000
 * megabytes.
 */
namespace Tests;

public sealed class MachineTests
{
    [Theory]
    [InlineData(4, 64000, 0)]
    [InlineData(8, 3999, 0)]
    [InlineData(8, 4000, 1)]
    [InlineData(8, 7999, 1)]
    [InlineData(8, 8000, 2)]
    public void AMachineIsAsStrongAsItsWeakerPart(int cores, long megabytes, int level) =>
        Assert.Equal(level, DevicePerformanceUtil.GetDevicePerformanceLevel(cores, megabytes));
}
