/*
 * Checks that a run's statistics start clean and that its score follows the multiplier shown in
 * the menu. The first test works on the statistics alone by reflection, so new number fields are
 * covered without being listed. The others play real runs and compare score and metres with the
 * player's card and with the stored totals. Inside the second test, Promised reads the multiplier
 * from the card and Pay measures it on the street, so the two sides are obtained independently.
 */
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

    /// <summary>
    /// Primitive types only: numbers and flags, but no strings, lists or enums. Private fields are
    /// included.
    /// </summary>
    static readonly FieldInfo[] numbers =
    [
        .. typeof(GameStats)
            .GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(static field => field.FieldType.IsPrimitive && !lasting.Any(name => field.Name.Contains(name))),
    ];

    static PlayerInfo Player => PlayerInfo.Instance;

    [Fact]
    public void EveryRunBeginsWithoutAnythingOfTheLast()
    {
        using var world = new World(Contents.Catalog);
        GlobalInit.LoadTables();
        var stats = GameStats.Instance;
        stats.Reset();
        var fresh = Values();
        // Seven becomes true in a flag and 7 in a number, which differs from an ordinary starting
        // value, so a field that Reset forgets stands out by name in the comparison.
        foreach (var field in numbers)
            field.SetValue(stats, Convert.ChangeType(7, field.FieldType));
        stats.Reset();
        Assert.Equal(fresh, Values());

        string[] Values() => [.. numbers.Select(field => $"{field.Name}: {field.GetValue(stats)}")];
    }

    /// <summary>Level, runner, board and what is bought for good; the rest of a run's luck ends with it.</summary>
    [Fact]
    public void EachMetrePaysWhatTheMenuPromisesAndTheNextRunAsMuch()
    {
        using var run = new TestRun(now: new(2026, 3, 3, 12, 0, 0, DateTimeKind.Utc));
        var screens = UIScreenController.Instance;
        // The runner must add something of his own, or his share could be lost unnoticed.
        var runner = Characters.characterData.First(static who => who.Value is { scoreMultiple: > 0, BattlePassSeason: null });
        var board = Helmets.helmData.First(static board => board.Value.useMutiplier > 0);
        var before = Promised();
        Player.amountOfLevel += 6;
        Player.currentCharacter = (int)runner.Key;
        Player.currentHelmet = board.Key;
        Player.hasScoreAdd = true;
        var promised = Promised();
        // Every share is added, none multiplied, and six levels bring six.
        Assert.Equal(before + 6 + runner.Value.scoreMultiple + board.Value.useMutiplier + PlayerInfo.ScoreAdd, promised);

        Player.IncreaseUpgradeAmount(PropType.scorebooster, 2);
        var booster = (int)Player.GetPowerupDuration(PropType.scorebooster);
        // The second round repeats the same checks, so a booster or doubler left over from the
        // first would show.
        for (var runs = 0; runs < 2; runs++)
        {
            run.Game.StartTopMenu();
            var way = Prefs.Get("TolHighDis", 0);
            run.Begin();
            run.World.Run(1);
            Assert.Empty(GameStats.Instance.GetActivePowerups());
            Assert.False(CoinMagnet.Instance.IsActive || run.Runner.IsJumpingHigher);
            // The card counts the board's share, but it is paid only while he rides. With 20
            // promised and 2 from the board, a metre brings 18 before the tap.
            Assert.Equal((promised - board.Value.useMutiplier) * GameStats.Instance.meters, run.Score);
            Assert.True(run.Tap("IngameUI", "Board"));
            Assert.Equal(promised, Pay());
            Assert.True(run.Tap("IngameUI", "scorebooster"));
            Assert.Equal(promised + booster, Pay());
            foreach (var powerup in (ICharacterAttachment[])[DoubleScoreMultiplier.Instance, CoinMagnet.Instance, SuperShoes.Instance])
                run.Game.Attachment.Add(powerup);
            // The doubler applies to the whole sum, the booster included.
            Assert.Equal(2 * (promised + booster), Pay());
            Assert.Equal(way + (int)GameStats.Instance.meters, Prefs.Get("TolHighDis", 0));
        }
        // the board takes a crash, and its share with it
        run.Game.WillDie();
        run.World.Run(1);
        Assert.Equal(2 * (promised + booster - board.Value.useMutiplier), Pay());

        // Opens the card, reads it and closes it again, with time for the screens to settle. The
        // first character is the sign before the number, so "×12" gives 12.
        int Promised()
        {
            screens.PushPopup("PlayerInfo");
            run.World.Run(.5f);
            var card = (PlayerInfoPopup)screens.GetScreenFromCache("PlayerInfo")!;
            screens.CloseAllPopups();
            run.World.Run(.5f);
            return int.Parse(card.scoreMultiplier.Text[1..]);
        }

        // Measures points per metre over half a second. Differences are used, so what was earned
        // at an earlier rate does not count: 300 points on 15 metres give 20. The short run
        // beforehand lets a change take effect.
        float Pay()
        {
            run.World.Run(.1f);
            var meters = GameStats.Instance.meters;
            var points = run.Score;
            run.World.Run(.5f);
            return (run.Score - points) / (GameStats.Instance.meters - meters);
        }
    }

    /// <summary>Older games kept them in a float, which cannot hold one more.</summary>
    [Fact]
    public void WhoHasRunSixteenMillionMetresGoesOnCounting()
    {
        using var run = new TestRun();
        // This is 2^24, above which a float has steps of 2, so adding 1 changes nothing. It is
        // stored as a float and read back below as an integer, which must keep it and go on
        // counting.
        Prefs.Set("TolHighDis", 16_777_216f);
        Prefs.Set("HighDis", 9000f);
        var before = GameStats.Instance.meters;
        run.World.Run(5);
        Assert.Equal(16_777_216 + (int)(GameStats.Instance.meters - before), Prefs.Get("TolHighDis", 0));
        // Guards the check before it, which would also hold if he had not moved at all.
        Assert.True(GameStats.Instance.meters > before + 20);

        // his longest run is still an earlier one
        UIScreenController.Instance.PushPopup("PlayerInfo");
        var card = (PlayerInfoPopup)UIScreenController.Instance.GetScreenFromCache("PlayerInfo")!;
        Assert.Equal(Strings.Fill(LanguageKey.METRES, "9,000"), card.highDisNum.Text);
    }
}
