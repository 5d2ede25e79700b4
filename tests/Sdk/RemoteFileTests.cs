namespace Tests;

/// <summary>Players may write what they like into the file of settings.</summary>
public sealed class RemoteFileTests
{
    const string Curve = """{"speed_curve":{"normal":{"time":1,"maxspeed":200}}}""";

    /// <summary>The speed of a run after some seconds: 200 where the file is understood.</summary>
    [Theory]
    [InlineData(Curve, 200)]
    [InlineData("\ufeff" + Curve, 200)]
    [InlineData("""{"speed_curve":{"normal":{"time":1}}}""", 220)]
    [InlineData("", 113)]
    [InlineData("null", 113)]
    [InlineData("[1]", 113)]
    [InlineData("""{"Inter_old":{},"Inter_old":{}}""", 113)]
    [InlineData("""{"speed_curve":{"normal":{"time":1,"maxspeed":200},"normal":{}}}""", 113)]
    [InlineData("""{"speed_curve":"{\"normal\":{\"time\":1,\"maxspeed\":200},\"normal\":{}}"}""", 113)]
    [InlineData("""{"speed_curve":"\ud800"}""", 113)]
    [InlineData("""{"speed_curve":{"normal":{"time":1,"maxspeed":2000000000}}}""", 113)]
    [InlineData("""{"speed_curve":{"normal":{"time":1,"maxspeed":1}}}""", 113)]
    [InlineData("""{"speed_curve":{"normal":{"time":1,"maxspeed":200},"advanced":{"enable":true,"time":1,"maxspeed":2147483647}}}""", 113)]
    [InlineData("""{"Saveme":{"show":9,"interval":-1},"Inter_old":7,"Inter_GlobalFrequencyControl":{"limits":null},"role_sale":[]}""", 113)]
    public void AGameStartsAndRunsWithAnyOfIt(string remote, int speed)
    {
        using var run = new TestRun(remote: remote);
        run.World.Run(4);
        Assert.Equal(speed, run.Game.currentSpeed, 3f);
        Assert.True(run.Place.Z > 400);
        Assert.Empty(run.World.Log.Errors);
    }
}
