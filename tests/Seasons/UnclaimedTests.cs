/*
 * Lets seasons, marathons, team days and collections run out and checks what the player is paid
 * and told. Begin opens a game on a folder in memory, Live moves the clock to a day and keeps the
 * menu open for a while, and Stock takes the numbers that are compared before and after an end.
 * The payment shows up in Stock as soon as Greeting names the notice, before Claim or Close is
 * tapped. A test has to call Begin before anything else, since the game it makes is also what
 * Dispose closes.
 */
using static Laneway.RewardType;

namespace Tests;

/// <summary>Whatever ends pays what was reached in it, with its own prizes, once, and the menu tells it once.</summary>
public sealed class UnclaimedTests : IDisposable
{
    const string Notice = "SeasonOverTip";
    static readonly Season season = Season.At(new(2026, 6, 1));
    readonly MemoryFolder folder = new();
    Interface game = null!;

    static PlayerInfo Player => PlayerInfo.Instance;
    static GameStats Stats => GameStats.Instance;

    void Begin(DateTime now)
    {
        game = new(folder: folder, now: now);
        game.BeginSeason();
        ServerDate.Set(null);
        Player.amountOfLevel = 5;
        Player.tutorialStep = TutorialStep.Taught;
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ASeason(bool isClosedMeanwhile)
    {
        Begin(season.End.AddMinutes(-2));
        // the tokens of the race fill the last tier
        Stats.BattlePassCollectNum = 301;
        Stats.BattlePassRewardIdx = 12;
        Prefs.Set("CrazyRunnerLevel", 4);
        Stats.score = 2_000_000;
        CrazyRunner.Instance.CDandAddScore();
        Stats.score = 50_000;
        TeamWorkData.Instance.CDandAddScore();
        Player.amountOfDaibi = 250;
        var before = Stock();
        if (isClosedMeanwhile)
        {
            Player.SaveIfDirty();
            game.Dispose();
            // The second game reads the same folder, so what was reached has to come from there.
            // It starts a minute before the end, so the end still comes while the menu is open.
            game = new(folder: folder, now: season.End.AddMinutes(-1));
        }
        game.World.Run(31);
        game.World.Clock.UtcNow = season.End.AddMinutes(1);
        Assert.Equal(Notice, game.Greeting());
        // Differences in the order of Stock, except the last: amountOfDaibi is compared as it
        // stands, because the 250 from before must be gone, which as a difference would be -250.
        Assert.Equal([5450, 6, 7, 7, 9, 0], Stock().Zip(before, static (now, before) => now - before).SkipLast(1).Append(Player.amountOfDaibi));
        var prizes = season.Prizes;
        var next = Season.Current.Prizes;
        Assert.All([prizes.passRunner, prizes.ladderRunner], static who => Assert.True(Player.IsUnlockCharacterType(who)));
        Assert.All([next.passRunner, next.ladderRunner], static who => Assert.False(Player.IsUnlockCharacterType(who)));
        Assert.True(HelmetManager.Instance.isHelmetUnlocked(prizes.passBoard));
        Assert.True(game.Tap(Notice, "Claim"));
        game.Tap(Notice, "Claim");
        game.World.Run(2);
        Assert.Equal(
            (true, 0, 0), (BattlePassManager.Instance.IsInBattlePass(), Stats.BattlePassCollectNum, CrazyRunner.Instance.Score));
        // Nothing more may be paid by another look at the menu.
        var paid = Stock();
        Assert.NotEqual(Notice, game.Greeting());
        Assert.Equal(paid, Stock());
    }

    [Fact]
    public void TheTeamsDaysAMarathonAndACollection()
    {
        Begin(season.Start.AddDays(9));
        Live(day: 13);
        var marathon = MarathonChallengeDatas.Instance;
        var finds = CollectUpgradeManager.Instance;
        var prizes = marathon.Prizes!;
        TeamWorkData.Instance.SetTeamWork();
        Stats.score = 1_200_000;
        marathon.CDandAddScore();
        Stats.score = 50_000;
        TeamWorkData.Instance.CDandAddScore();
        // This prize is taken by hand ahead of the first Stock below, so it does not show in the
        // differences there.
        Assert.NotEmpty(TeamWorkData.Instance.Claim(0));
        var collection = CollectUpgradeManager.GetCollect(finds.GetActiveRolePack()!.title)!;
        finds[collection.title] = 41;

        // The days rise so that one thing ends at a time: the team's on day 17, the marathon on
        // 24, the collection on 38, where 41 finds left over bring 41 * 30 = 1230 coins.
        foreach (var (title, day, stock) in ((LanguageKey, int, int[])[])[
            (LanguageKey.TEMAWORK_TITLE, 17, [0, 0, 0, 1, 1, 0]),
            (LanguageKey.EVENT_MARATHON_TITLE, 24, [1600, 5, 3, 1, 1, 0]),
            (collection.key, 38, [41 * 30, 0, 0, 0, 0, 0]),
        ])
        {
            var before = Stock();
            Live(day);
            Assert.Equal((Notice, title), (game.Greeting(), Unclaimed.Ended));
            Assert.Equal(stock, Stock().Zip(before, static (now, before) => now - before));
            Assert.True(game.Tap(Notice, "Close"));
            game.World.Run(2);
            Assert.NotEqual(Notice, game.Greeting());
        }
        Assert.Equal((true, false), (HelmetManager.Instance.isHelmetUnlocked(prizes.board), Player.IsCollectionComplete(prizes.runner)));
    }

    /// <summary>With a season a marathon, the team's days and those of every day have ended.</summary>
    [Fact]
    public void WhoComesBackAfterWeeksIsToldAllAtOnceAsTheSeasonsEnd()
    {
        Begin(season.Start.AddDays(14));
        Live(day: 15);
        TeamWorkData.Instance.SetTeamWork();
        Stats.score = 60_000;
        TeamWorkData.Instance.CDandAddScore();
        MarathonChallengeDatas.Instance.CDandAddScore();
        Assert.Equal(DayState.Running, DailyChallengeDatas.Instance.Renew());
        DailyChallengeDatas.Instance.Ran(60_000, coins: 0);
        Stats.BattlePassCollectNum = 4;
        var before = Stock();
        Live(day: 40);
        Assert.Equal((Notice, LanguageKey.SEASON_OVER_TITLE), (game.Greeting(), Unclaimed.Ended));
        // Several payments lie in one notice, so the differences are their sum and the title is
        // the season's.
        Assert.Equal([1100, 0, 1, 2, 1, 0], Stock().Zip(before, static (now, before) => now - before));
    }

    [Fact]
    public void WhatIsPaidWhileTheNoticeIsOpenIsToldThere()
    {
        Begin(season.Start.AddDays(1));
        Unclaimed.Pay(LanguageKey.EVENT_MARATHON_TITLE, [(RewardType.coins, 7600)]);
        Assert.Equal(Notice, game.Greeting());
        Unclaimed.Pay(LanguageKey.UI_LAB_RANK_CAPITAL, [(RewardType.coins, 2000)]);
        game.World.Run(.1f);
        // 7,600 and 2,000 coins have to stand as one sum in a tile that is visible; a hidden label
        // with the same text does not count.
        Assert.Contains(game.Of(Notice).Node.AllBelow<RewardTile>(), static tile => tile.Node.AllBelow<Label>().Exists(IsAll));
        Assert.True(game.Tap(Notice, "Claim"));
        Assert.False(Unclaimed.IsUntold);

        static bool IsAll(Label label) => label is { Text: "9,600", Node.ActiveInTree: true };
    }

    /// <summary>The menu is open for a while on a day of the season.</summary>
    void Live(int day)
    {
        // Days count from 1 and are met half way: day 13 is the start plus 12.5 days.
        game.World.Clock.UtcNow = season.Start.AddDays(day - .5);
        ServerDate.Set(game.World.Clock.UtcNow);
        game.Greeting();
        game.World.Run(31);
        game.Greeting();
        game.World.Run(1);
    }

    /// <summary>
    /// The expected arrays of the tests rely on this order.
    /// </summary>
    static int[] Stock() =>
        [
            Player.amountOfCoins, Player.amountOfKeys, Player.GetUpgradeAmount(PropType.helmet),
            Player.GetUpgradeAmount(PropType.headstart2000), Player.GetUpgradeAmount(PropType.scorebooster), Player.amountOfDaibi,
        ];
}
