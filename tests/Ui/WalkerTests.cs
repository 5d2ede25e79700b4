using Gallery;

namespace Tests;

/// <summary>What a player may rely on holds wherever he goes. The benchmarks walk on for as long as one likes.</summary>
public sealed class WalkerTests
{
    const int Deeds = 60;

    /// <param name="who">His place among the profiles.</param>
    [Theory]
    [InlineData(0, false)]
    [InlineData(2, false)]
    [InlineData(5, true)]
    public void NoRoadLeadsIntoADeadEnd(int who, bool isHasty)
    {
        var breach = new Walker(new(who)).Walk(Profile.All[who], who, Deeds, isHasty).FirstOrDefault();
        Assert.True(breach is null, breach is null ? "" : Road.Shorten(breach).ToString());
    }
}
