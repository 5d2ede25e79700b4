using System.Reflection;

namespace Tests;

public sealed class RunStatsTests
{
    /// <summary>What belongs to more than one run, or to the runner.</summary>
    static readonly string[] lasting =
    [
        nameof(GameStats.reviveCount), nameof(GameStats.scoreMultiple), nameof(GameStats.pausePowerups), nameof(GameStats.superSneakerTime),
        nameof(GameStats.inBattlePassPop),
    ];

    static readonly FieldInfo[] numbers =
    [
        .. typeof(GameStats)
            .GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(static field => field.FieldType.IsPrimitive && !lasting.Any(name => field.Name.Contains(name))),
    ];

    [Fact]
    public void EveryRunBeginsWithoutAnythingOfTheLast()
    {
        using var world = new World(Contents.Catalog);
        GlobalInit.LoadTables();
        var stats = GameStats.Instance;
        stats.Reset();
        var fresh = Values();
        foreach (var field in numbers)
            field.SetValue(stats, Convert.ChangeType(7, field.FieldType));
        stats.Reset();
        Assert.Equal(fresh, Values());

        string[] Values() => [.. numbers.Select(field => $"{field.Name}: {field.GetValue(stats)}")];
    }

    /// <summary>Older games kept them in a float, which cannot hold one more.</summary>
    [Fact]
    public void WhoHasRunSixteenMillionMetresGoesOnCounting()
    {
        using var run = new TestRun();
        Prefs.Set("TolHighDis", 16_777_216f);
        var before = GameStats.Instance.meters;
        run.World.Run(5);
        Assert.Equal(16_777_216 + (int)(GameStats.Instance.meters - before), Prefs.Get("TolHighDis", 0));
        Assert.True(GameStats.Instance.meters > before + 20);
    }
}
