/*
 * Pins down the text forms of maps and statistics, and above all what reading does with bad
 * entries: they are dropped or replaced while the good ones stay. A world is made where the log is
 * examined.
 */
namespace Tests;

public sealed class CodecTests
{
    enum Kind
    {
        Foo,
        Bar,
    }

    [Fact]
    public void MapsReadWhatTheyCan()
    {
        using var world = new World();
        Assert.Equal("a,5,b,-2", Globals.convertStringIntDictionaryToString(new Dictionary<string, int> { ["a"] = 5, ["b"] = -2 }));
        // x is no number and c has no partner, so both pairs fall away.
        Assert.Equal(new Dictionary<string, int> { ["a"] = 5 }, Globals.convertStringToStringIntDictionary("a,5,b,x,c"));
        // Names have to match in case, and a number does not pass for a name.
        Assert.Equal(
            new Dictionary<Kind, bool> { [Kind.Foo] = true },
            Globals.convertStringToEnumBoolDictionary<Kind>("Foo,True,bar,False,1,True"));
        Assert.Equal(new Dictionary<Kind, int> { [Kind.Foo] = 9 }, Globals.convertStringToEnumIntDictionary<Kind>("Foo,7,Foo,9"));
        Assert.Empty(Globals.convertStringToEnumStringDictionary<Kind>(""));
        Assert.Empty(world.Log.Errors);
        Assert.Empty(Globals.convertStringToEnumIntDictionary<Kind>("Foo,abc"));
        Assert.Single(world.Log.Errors);
    }

    [Fact]
    public void ListsInMaps()
    {
        var map = new Dictionary<Kind, int[]> { [Kind.Foo] = [1, 2], [Kind.Bar] = [3] };
        Assert.Equal("Foo-1,2;Bar-3", Globals.convertEnumIntArrayDictionaryToString(map));
        // An unreadable number in a list becomes 0, so the others keep their places.
        Assert.Equal(
            new Dictionary<Kind, int[]> { [Kind.Foo] = [1, 0, 3] },
            Globals.convertStringToEnumIntArrayDictionary<Kind>("Foo-1,x,3;;Bar"));
        map[Kind.Foo] = [];
        Assert.Throws<ArgumentException>(() => Globals.convertEnumIntArrayDictionaryToString(map));
    }

    [Fact]
    public void StatisticsLoseOnlyWhatIsBad()
    {
        using var world = new World();
        var warnings = 0;
        world.Log.Sink = _ => warnings++;
        // Foo, many and 17 give one warning each; reading leaves the statistics unchanged in the
        // sense of dirty.
        var stats = Statistics.Parse("diamond=3;Foo=2;Goldbar=many;17;TaskCompleted=12");
        Assert.Equal(("Diamond=3;TaskCompleted=12", false, 3), (stats.ToString(), stats.dirty, warnings));
        var heard = "";
        stats.AddStatChangedHandler(Stat.Diamond, (stat, value) => heard += stat + "" + value);
        // An equal value neither makes them dirty nor calls the handler, so only Clear is heard,
        // with 0.
        stats["diamond"] = 3;
        Assert.False(stats.dirty);
        stats.Clear();
        Assert.Equal(("Diamond0", true, ""), (heard, stats.dirty, stats.ToString()));
    }

    /// <summary>
    /// The minus sign does not count, and int.MinValue has to work although its absolute value
    /// exceeds an int.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(-7, 1)]
    [InlineData(-10, 2)]
    [InlineData(int.MaxValue, 10)]
    [InlineData(int.MinValue, 10)]
    public void Digits(int number, int digits) => Assert.Equal(digits, Utility.NumberOfDigits(number));
}
