/*
 * Tests the rules of the battle pass below its screen: how tokens become tiers, what state the
 * button reports, which server replies are accepted, and what a change of season keeps or clears.
 * Begin starts a game in season 51 at noon of a given day, and the tests then write tokens and
 * claimed index straight into GameStats. A MemoryFolder handed from one game to another stands for
 * closing and reopening. Where a season has to change, the clock is moved first and BeginSeason
 * called after it.
 */
using static Laneway.BattlePassBtn.btnState;

namespace Tests;

public sealed class PassTests
{
    /// <summary>
    /// The first day of season 51, which lasts 28 days, so season 52 begins on 2 February.
    /// </summary>
    static readonly DateTime start = new(2026, 1, 5, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// As a value, Season means the manager in this class; after new it is still the type, as in
    /// new Season(52).
    /// </summary>
    static BattlePassManager Season => BattlePassManager.Instance;
    static GameStats Stats => GameStats.Instance;

    static Interface Begin(int day = 1, Folder? folder = null)
    {
        var game = new Interface(folder: folder);
        game.BeginSeason();
        game.World.Clock.UtcNow = start.AddDays(day - 1).AddHours(12);
        return game;
    }

    /// <summary>
    /// The values go in bare, so a caller who wants JSON text has to bring the quotes. The blanks
    /// near the end keep the closing braces of the JSON apart from those of the interpolation.
    /// </summary>
    static string Reply(string season, string start, string end) =>
        $$"""{"msg":"success","data":{"season":{{season}},"start_time":{{start}},"end_time":{{end}} } }""";

    [Theory]
    [InlineData(0, 0, 0, 4)]
    [InlineData(3, 0, 3, 4)]
    [InlineData(4, 1, 0, 4)]
    [InlineData(305, 30, 15, 16)]
    [InlineData(306, 31, 0, 20)]
    [InlineData(405, 35, 19, 20)]
    [InlineData(406, 36, 0, 20)]
    [InlineData(430, 37, 4, 20)]
    public void TokensFillOneTierAfterAnother(int tokens, int level, int left, int need)
    {
        using var game = Begin();
        Stats.BattlePassCollectNum = tokens;
        Assert.Equal((level, left, need), BattlePassDatas.Instance.GetRewardLevelByCollectNum());
    }

    [Theory]
    [InlineData(1, 0, -1, Normal, null)]
    [InlineData(1, 1, -1, GetReward, 0)]
    [InlineData(1, 5, 1, GetReward, 2)]
    [InlineData(1, 9, 6, Time, 7)] // the eighth tier opens on the second day
    [InlineData(2, 9, 6, GetReward, 7)]
    [InlineData(1, 6, 5, Normal, null)]
    [InlineData(25, 31, 30, Normal, null)]
    [InlineData(25, 32, 30, GetReward, 31)]
    [InlineData(25, 40, 37, GetReward, 38)]
    [InlineData(29, 5, 0, Finish, null)]
    public void TheStateTellsWhatIsToBeDone(int day, int level, int claimed, BattlePassBtn.btnState state, int? tier)
    {
        using var game = Begin(day);
        // Adds the needs of tiers 0 to level - 1, which fills exactly that many tiers and leaves
        // no token over.
        Stats.BattlePassCollectNum = Enumerable.Range(0, level).Sum(BattlePassDatas.Instance.GetDistanceNum);
        Stats.BattlePassRewardIdx = claimed;
        Assert.Equal(state, BattlePassBtn.btstate);
        if (tier is not null)
            Assert.Equal(tier, BattlePassBtn.ShowIdx);
    }

    [Theory]
    [InlineData("")]
    [InlineData("no object")]
    [InlineData("""{"msg":"failure","data":{"season":52,"start_time":1769990400,"end_time":1772409600}}""")]
    [InlineData("""{"msg":"success"}""")]
    [InlineData("""{"msg":"success","data":{"season":52,"start_time":1769990400}}""")]
    [InlineData("""{"msg":"success","data":{"season":52,"start_time":1769990400,"end_time":"soon"}}""")]
    [InlineData("""{"msg":"success","data":{"season":52,"start_time":17699904,"end_time":1772409600}}""")]
    [InlineData("""{"msg":5,"data":[1,2]}""")]
    public void WhatTheServerSaysByHalvesChangesNothing(string reply)
    {
        using var game = Begin();
        Stats.BattlePassCollectNum = 7;
        Assert.False(Season.Analysis(reply));
        Assert.Equal((7, "Season51", true), (Stats.BattlePassCollectNum, BattlePassManager.OnLineSeasonName, Season.IsInBattlePass()));
    }

    [Fact]
    public void ASeasonBeginsOnceAndTakesNothingThatWasWon()
    {
        var folder = new MemoryFolder();
        using (Begin(20, folder))
        {
            Stats.BattlePassCollectNum = 90;
            Stats.BattlePassRewardIdx = 12;
            Stats.BattlePassNewSeaon = false;
            PlayerInfo.Instance.UnlockHelmet(Helmets.HelmType.wave);
            Stats.teamHistoryScore = 500;
            // the same season in milliseconds, as text
            Assert.True(Season.Analysis(Reply("\"51\"", "\"1767571200000\"", "\"1769990400000\"")));
            Assert.Equal((90, 12, false), (Stats.BattlePassCollectNum, Stats.BattlePassRewardIdx, Stats.BattlePassNewSeaon));
            Assert.Equal(new DateTime(2026, 2, 2), Season.endPackTime);
            // The second game reads only what lies in the folder, so the progress has to be
            // written before this one closes.
            PlayerInfo.Instance.SaveIfDirty();
        }
        using (var game = new Interface(folder: folder))
        {
            // Thirty days after the start is the third day of season 52.
            game.World.Clock.UtcNow = start.AddDays(30);
            new Season(52).Begin();
            Assert.Equal((false, Finish), (Season.IsInBattlePass(), BattlePassBtn.btstate));
            game.BeginSeason();
            // Tokens, claims and the team score start afresh, while the helmet unlocked in the old
            // season stays.
            Assert.Equal((0, -1, 0), (Stats.BattlePassCollectNum, Stats.BattlePassRewardIdx, Stats.teamHistoryScore));
            Assert.Equal((true, Normal), (Season.IsInBattlePass(), BattlePassBtn.btstate));
            Assert.True(HelmetManager.Instance.isHelmetUnlocked(Helmets.HelmType.wave));
        }
    }

    /// <summary>The clock of the computer goes wrong, and somebody sets it right.</summary>
    [Theory]
    [InlineData(400)]
    [InlineData(-400)]
    public void ASeasonOutlivesAWrongClock(int days)
    {
        using var game = Begin(20);
        // 90 tokens are 5 x 4 + 5 x 6 + 4 x 10, fourteen full tiers with 13 as the last index.
        // With 12 claimed, one reward is still open when the clock jumps.
        Stats.BattlePassCollectNum = 90;
        Stats.BattlePassRewardIdx = 12;
        Prefs.Set("CrazyRunnerScore", 70_000);
        var player = PlayerInfo.Instance;
        var coins = player.amountOfCoins;
        Assert.Equal((0, -1, 0), Look(start.AddDays(days)));
        // what was reached by then came with the first end, and not again
        Assert.Equal((90, 13, 70_000), Look(start.AddDays(20)));
        // Season 51 ends here for the second time, and the sum below shows that it pays only once.
        Assert.Equal((0, -1, 0), Look(start.AddDays(29)));
        Assert.Equal((coins + 650, 0), (player.amountOfCoins, player.amountOfDaibi));

        (int Tokens, int Claimed, int Score) Look(DateTime now)
        {
            game.World.Run(31);
            game.World.Clock.UtcNow = now;
            game.BeginSeason();
            return (Stats.BattlePassCollectNum, Stats.BattlePassRewardIdx, CrazyRunner.Instance.Score);
        }
    }

    [Fact]
    public void WhoHasThePrizeAlreadyGetsMoneyAndWhoWinsItHereSeesIt()
    {
        using var game = Begin();
        var tiers = BattlePassDatas.Instance;
        // The board is owned before the tiers are read, so tier 20 offers coins in its place. The
        // runner is won only after tier 30 was read, and that tier goes on naming him.
        PlayerInfo.Instance.UnlockHelmet(Season51.passBoard);
        Assert.Equal(
            (RewardType.coins, 10_000),
            (tiers.GetBattlePassItemData(20)!.Freereward, tiers.GetBattlePassItemData(20)!.FreerewardNum));
        Assert.Equal(RewardType.bp_role, tiers.GetBattlePassItemData(30)!.Freereward);
        PlayerInfo.Instance.CollectSymbol(Season51.passRunner, Characters.characterData[Season51.passRunner].Price);
        Assert.Equal(RewardType.bp_role, tiers.GetBattlePassItemData(30)!.Freereward);
    }

    /// <summary>The game is killed in the frame in which a reward is taken.</summary>
    [Fact]
    public void ARewardAndItsMarkAreSavedTogether()
    {
        var folder = new MemoryFolder();
        var left = new MemoryFolder();
        int coins;
        using (Begin(folder: folder))
        {
            // Four tokens fill tier 0, whose reward is coins.
            Stats.BattlePassCollectNum = 4;
            LadderRow.Build(out var row, default);
            new BattlePassCell(0, row).Reward(static () => { });
            coins = PlayerInfo.Instance.amountOfCoins;
            // The files are copied before anything else is saved and before the game closes, so
            // the copy holds just what Reward itself wrote. Coins without the mark would let the
            // reward be taken twice; the mark without coins would lose it.
            foreach (var file in folder.List())
                left.Write(file, folder.Read(file));
        }
        using (Begin(folder: left))
            Assert.Equal((coins, 0), (PlayerInfo.Instance.amountOfCoins, Stats.BattlePassRewardIdx));
    }

    [Fact]
    public void WithEachSeasonItsRunnersMayBeTriedAndEverybodyIsOfferedAnew()
    {
        using var game = Begin();
        var trial = TryCharacterSystem.Instance;
        Assert.Contains(trial.canUseTryCharacters, static one => one.character == Season51.passRunner);
        // Uses up the offers, so that the full count after the change can only come from the new
        // season.
        trial.TryCharacters.ForEach(static one => one.NotUseCount = 0);
        Assert.All(trial.canUseTryCharacters, static one => Assert.Equal(0, one.NotUseCount));

        game.World.Run(31);
        game.World.Clock.UtcNow = start.AddDays(28);
        game.BeginSeason();
        Assert.All(trial.canUseTryCharacters, static one => Assert.Equal(OneTryCharacter.Uses, one.NotUseCount));
        Assert.Contains(trial.canUseTryCharacters, static one => one.character == new Season(52).Prizes.ladderRunner);
        // Adding the runners of a new season must not list one of them twice.
        Assert.Distinct(trial.TryCharacters.Select(static one => one.character));
    }

    static SeasonPrizes Season51 => new Season(51).Prizes;
}
