/*
 * Checks what the slots of the track hand out while the runner himself stands still: the tests
 * move a slot or the metre count by hand and note what appears. Offers takes an ordinary slot
 * through a new game, and Filled does the same for a season slot, metre by metre. Both work on the
 * singletons of the current world, so a TestRun must exist before they are called, and the weekday
 * given to it decides what may come.
 */
namespace Tests;

/// <summary>What the slots of the track offer over a long run.</summary>
public sealed class SpawnTests
{
    /// <summary>
    /// Noon in UTC; the tests add days to it, so 1 is Thursday, 2 Friday and 3 Saturday.
    /// </summary>
    static readonly DateTime wednesday = new(2026, 3, 4, 12, 0, 0, DateTimeKind.Utc);

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>What lies in a slot every 100 units of a new run.</summary>
    static List<(float Z, string Name)> Offers(float length)
    {
        var slot = World.Current.Add(PickupNodes.Slot(default));
        List<(float, string)> offers = [];
        List<Node> shown = [];
        Game.Instance.StartGame();
        for (var z = 100f; z < length; z += 100)
        {
            slot.Position = new(0, 0, z);
            shown.Clear();
            slot.Get<SpawnUpgrade>()!.PerformRandomizer(shown);
            Assert.All(slot.Children.Except(shown), static hidden => Assert.False(hidden.Active));
            foreach (var thing in shown)
            {
                offers.Add((z, thing.Name));
                // Switched on so that the check in the next round means something: the randomizer
                // itself has to hide what it does not choose again.
                thing.Active = true;
            }
        }
        return offers;
    }

    [Fact]
    public void PickupsKeepTheirDistancesAndAllKindsCome()
    {
        using var run = new TestRun(now: wednesday);
        // A short run first, so that the second one also shows that distances are counted afresh
        // from StartGame.
        Offers(20_000);
        var offers = Offers(1_000_000);
        // a letter is sure, and the rest comes as if it were not there
        Assert.Equal([(2100, "dailyWord"), (2200, offers[1].Name)], offers[..2]);
        // Slots come every 100 units, so 2500 is the one distance this range lets through; the
        // letter at the front is left out.
        Assert.All(offers.Skip(1).Zip(offers.Skip(2)), static pair => Assert.InRange(pair.Second.Z - pair.First.Z, 2401, 2500));
        var flights = offers.FindAll(static offer => offer.Name == "flypackPickup");
        // With 2500 between pickups this means at least one other pickup between two flights.
        Assert.All(flights.Zip(flights.Skip(1)), static pair => Assert.True(pair.Second.Z - pair.First.Z > 3200));
        // The or belongs to the pattern, so equal names are required for all three kinds; two gems
        // in a row are allowed.
        Assert.DoesNotContain(
            offers.Zip(offers.Skip(1)),
            static pair => pair.First.Name == pair.Second.Name
                && pair.Second.Name is "doubleScoreMultiplier" or "superShoes" or "magnetBooster");
        Assert.Superset(
            new HashSet<string> { "doubleScoreMultiplier", "superShoes", "magnetBooster", "gem", "helmet" },
            offers.Select(static offer => offer.Name).ToHashSet()
        );
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void BoardsLieThereOnWednesdaysUnlessOneIsUp(int daysLater, bool mayCome)
    {
        using var run = new TestRun(now: wednesday.AddDays(daysLater));
        Assert.Equal(mayCome, Offers(300_000).Exists(static offer => offer.Name == "helmet"));
        run.Game.Attachment.Add(Helmet.Instance);
        Assert.DoesNotContain(Offers(300_000), static offer => offer.Name == "helmet");
    }

    /// <summary>Metres at which the weekend hides something, when a place for it comes every 10 metres.</summary>
    [Theory]
    [InlineData(2, 3, new int[] { })]
    [InlineData(3, 2, new int[] { })]
    [InlineData(3, 3, new[] { 500, 1130, 2130, 3630 })]
    public void OnWeekendsFindsLieFartherAndFartherApart(int daysLater, int level, int[] expected)
    {
        // In these rows finds need both a Saturday and level 3. The gaps are 500, 630, 1000 and
        // 1500 metres.
        using var run = new TestRun(now: wednesday.AddDays(daysLater));
        Player.tutorialStep = TutorialStep.Taught;
        Player.amountOfLevel = level;
        BattlePassManager.OnLineSeasonName = "";
        Assert.Equal(expected, Filled(run));
    }

    [Theory]
    [InlineData(0, new[] { 180, 440, 790, 1230, 1840, 2720, 3590, 4470 })]
    [InlineData(100, new[] { 270, 660, 1190, 1840, 2760, 4070 })] // he is ahead of the calendar
    public void InASeasonTokensLieFartherAndFartherApart(int tokens, int[] expected)
    {
        using var run = new TestRun(now: wednesday);
        Player.tutorialStep = TutorialStep.Taught;
        // With 100 tokens each gap is about half as long again: 270 for 180, then 390 for 260.
        GameStats.Instance.BattlePassCollectNum = tokens;
        Assert.Equal(expected, Filled(run));
    }

    static List<int> Filled(TestRun run)
    {
        var slot = run.World.Add(PickupNodes.SeasonSlot(default));
        List<int> found = [];
        for (var meters = 0; meters < 5000; meters += 10)
        {
            GameStats.Instance.meters = meters;
            slot.Get<TrackObject>()!.Activate();
            if (slot.Children.Count > 0)
                found.Add(meters);
            // This has to empty the slot, or the same find would be counted again 10 metres on.
            slot.Get<TrackObject>()!.Deactivate();
        }
        return found;
    }

    [Fact]
    public void EveryFindOfTheWeekendCountsUntilThereIsEnoughOfBoth()
    {
        using var run = new TestRun(now: wednesday.AddDays(3));
        var stats = GameStats.Instance;
        var found = 0;
        var find = BattlePassPool.Instance.GetWeelyCollectPickup().Node.Get<WeeklyPickup>()!;
        // The limit of 30 turns a count that never fills up into a failed check below instead of
        // an endless loop.
        for (; found < 30 && !stats.WeeklyCollectTaskAllCompeleted; found++)
        {
            find.Activate();
            find.Freshpickup();
            find.NotifyPickup(run.Runner.CharacterPickupParticleSystem);
        }
        Assert.Equal((stats.WeeklyCollectTaskMaxNum1, stats.WeeklyCollectTaskMaxNum2), (stats.WeeklyCollectNum1, stats.WeeklyCollectNum2));
        Assert.Equal(stats.WeeklyCollectNum1 + stats.WeeklyCollectNum2, found);
        run.World.Run(1);
        Assert.True(IngameScreen.Instance.weeklycollectFlyHelper.Compeleted.ActiveInTree);
        Assert.Empty(run.World.Log.Errors);
    }
}
