/*
 * Runs the pass for sixty days in several time zones and compares it after each step with a small
 * model written in the test. Open moves the clock, sometimes with a restart, Run pays tokens,
 * Claim takes rewards, and Compare holds tokens, claimed index and goods against the model. The
 * model is tokens, taken and owned; Reached, Opened, Need and RewardsOf restate the rules without
 * asking the game. A change to the tiers or rewards in the game therefore has to be made here too.
 */
namespace Tests;

/// <summary>Somebody plays three runs a day for two months. What he must have is counted here again, in whole days of UTC.</summary>
public sealed class SeasonLifeTests : IDisposable
{
    /// <summary>Found by a practised player in a run; one less when he is ahead of the calendar.</summary>
    const int TokensInRun = 5;

    static readonly DateTime firstSeason = new(2026, 1, 5, 0, 0, 0, DateTimeKind.Utc);
    /// <summary>
    /// The player joins on the twelfth day, so he sees 17 days of the first season, all 28 of the
    /// second and 15 of the third.
    /// </summary>
    static readonly DateTime firstDay = firstSeason.AddDays(11);
    static readonly RewardType[] goods =
        [RewardType.coins, RewardType.keys, RewardType.helmet, RewardType.scorebooster, RewardType.headstart2000];

    readonly MemoryFolder folder = new();
    readonly Random random = new(7);
    readonly Dictionary<RewardType, int> owned = [];
    World? world;
    int season = -1;
    int tokens;
    /// <summary>
    /// Number of tiers claimed this season, one more than the index that the game keeps.
    /// </summary>
    int taken;

    static GameStats Stats => GameStats.Instance;
    static PlayerInfo Player => PlayerInfo.Instance;

    public void Dispose() => world?.Dispose();

    /// <param name="zone">Hours that the player's clock is ahead of UTC.</param>
    /// <param name="summer">Hours that are added from day 20 to day 45.</param>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(-11, 0)]
    [InlineData(14, 0)]
    [InlineData(5.5, 0)]
    [InlineData(1, 1)]
    [InlineData(-5, -1)]
    public void ThreeRunsADayWinThePrizesAndEachRewardIsPaidOnce(double zone, double summer)
    {
        var second = new Season(52);
        var board = 0;
        var runner = 0;
        for (var day = 0; day < 60; day++)
        {
            // just after midnight, some time, and just before the next midnight
            foreach (var hours in (double[])[.001, 4 + 16 * random.NextDouble(), 23.999])
            {
                Open(firstDay.AddDays(day).AddHours(hours), TimeSpan.FromHours(zone + (day is >= 20 and < 45 ? summer : 0)));
                Run();
                if (random.Next(3) > 0)
                    Claim();
                Compare();
            }
            // Each day ends with a claim, so a season that ends overnight leaves no reached reward
            // for the game to pay by itself.
            Claim();
            Compare();
            board += HelmetManager.Instance.isHelmetUnlocked(second.Prizes.passBoard) ? 0 : 1;
            runner += Player.IsUnlockCharacterType(second.Prizes.passRunner) ? 0 : 1;
        }
        // days of the whole season between the two that he saw in part
        var before = (firstSeason.AddDays(28) - firstDay).Days;
        // A day counts while the prize is missing at its end. The board is missing on days 0 to
        // 30, which is 31; less 17, plus one for the day it is won, gives day 15. The runner comes
        // on day 25 in the same way.
        Assert.Equal((15, 25), (board - before + 1, runner - before + 1));
    }

    /// <summary>Often he has closed the game since the last time; else it has stood open.</summary>
    void Open(DateTime utc, TimeSpan zone)
    {
        if (world is not null && random.Next(2) > 0)
        {
            Player.SaveIfDirty();
            world.Dispose();
            world = null;
        }
        var isNew = world is null;
        world ??= new(Contents.Catalog, folder);
        world.Clock.Zone = zone;
        world.Clock.UtcNow = utc;
        if (isNew)
            world.Add(new("GlobalInit") { new GlobalInit() });
        else
            world.Run(31);
        // Set again because the 31 seconds above moved the clock; at 23.999 hours they would have
        // carried it into the next day.
        world.Clock.UtcNow = utc;
        BattlePassManager.Instance.RequestBattlePassInfo();
        Assert.True(world.RunUntil(static () => BattlePassManager.Instance.IsInBattlePass(), 1), $"{utc} {zone}");

        var now = (int)((utc - firstSeason).TotalDays / 28);
        if (now != season)
        {
            // The model follows the calendar alone, so the Compare below fails if the game changes
            // season early, late or twice.
            season = now;
            tokens = 0;
            taken = 0;
        }
        // Only at the first opening: from then on owned grows by what the model grants.
        if (owned.Count == 0)
            foreach (var type in goods)
                owned[type] = Stock(type);
        Compare();
    }

    void Run()
    {
        BattlePassBtn.SetStartState();
        // Judged before the tokens are paid, by the tiers full and open at that moment.
        var found = Reached() > Opened() ? TokensInRun - 1 : TokensInRun;
        FreeRewardManager.PayReward(RewardType.bp_icon, found);
        tokens += found;
    }

    /// <summary>Takes whatever can be taken, each twice.</summary>
    void Claim()
    {
        LadderRow.Build(out var row, default);
        for (var tier = 0; tier < 31; tier++)
        {
            var cell = new BattlePassCell(tier, row);
            cell.Reward(static () => { });
            cell.Reward(static () => { });
        }
        var loop = new BattlepassLoopCell(row);
        do
        {
            // One cell serves the tiers after 30. If the claimed index has come up to the cell's
            // own, a tier was taken and the next is tried; otherwise the loop ends.
            loop.fresh();
            loop.Reward(static () => { });
        }
        while (Stats.BattlePassRewardIdx == loop.curIdx);

        // Tiers go in order, so both limits bind: ten full and eight open make eight to claim.
        for (; taken < Math.Min(Reached(), Opened()); taken++)
            foreach (var (type, amount) in RewardsOf(taken))
                owned[type] += amount;
    }

    void Compare()
    {
        Assert.Equal((tokens, taken - 1), (Stats.BattlePassCollectNum, Stats.BattlePassRewardIdx));
        Assert.All(owned, static have => Assert.Equal(have.Value, Stock(have.Key)));
    }

    int Reached()
    {
        var tier = 0;
        var left = tokens;
        for (; left >= Need(tier); tier++)
            left -= Need(tier);
        return tier;
    }

    int Opened()
    {
        // Seven tiers are open on the first day and one more on each later day, until from the
        // 25th day on nothing is held back.
        var days = (int)(world!.Clock.UtcNow - firstSeason).TotalDays % 28;
        return days >= 24 ? int.MaxValue : 7 + days;
    }

    static int Need(int tier) => tier switch { < 5 => 4, < 10 => 6, < 20 => 10, < 30 => 14, 30 => 16, _ => 20 };

    /// <summary>
    /// The exceptions stand before the pattern of five: 16 would give helmets by its remainder of
    /// 1, but gives a score booster. Tiers 20 and 30 bring the board and the runner, which are not
    /// counted as stock.
    /// </summary>
    static (RewardType, int)[] RewardsOf(int tier) =>
        tier switch
        {
            10 => [(RewardType.coins, 5000)],
            20 or 30 => [],
            > 30 => [(RewardType.coins, 200), (RewardType.keys, 1)],
            6 or 16 or 26 => [(RewardType.scorebooster, 1)],
            _ => (tier % 5) switch
            {
                0 => [(RewardType.coins, 300)],
                1 => [(RewardType.helmet, 2)],
                2 => [(RewardType.keys, 2)],
                3 => [(RewardType.scorebooster, 1)],
                _ => [(RewardType.headstart2000, 1)],
            },
        };

    /// <summary>
    /// The last arm takes any other type for headstart2000, so a type added to goods needs an arm
    /// of its own.
    /// </summary>
    static int Stock(RewardType type) =>
        type switch
        {
            RewardType.coins => Player.amountOfCoins,
            RewardType.keys => Player.amountOfKeys,
            RewardType.helmet => Player.GetUpgradeAmount(PropType.helmet),
            RewardType.scorebooster => Player.GetUpgradeAmount(PropType.scorebooster),
            _ => Player.GetUpgradeAmount(PropType.headstart2000),
        };
}
