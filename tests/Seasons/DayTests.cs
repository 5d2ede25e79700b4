namespace Tests;

public sealed class DayTests
{
    static readonly DateTime noon = new(2026, 3, 2, 12, 0, 0, DateTimeKind.Utc);

    static DailyChallengeDatas Day => DailyChallengeDatas.Instance;
    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>A player who has reached the first steps of today, and has 1100 coins.</summary>
    static Interface Begin(IPlatform? platform = null)
    {
        var game = new Interface(platform);
        game.World.Clock.UtcNow = noon;
        Player.amountOfLevel = 4;
        Assert.Equal(DayState.Running, Day.Renew());
        Prefs.Set("dailyFirstShowHowToPlay", 0);
        // the best run of a day counts, and the coins of all
        Day.Ran(25_000, coins: 700);
        Day.Ran(9_000, coins: 400);
        return game;
    }

    /// <summary>Midnight in UTC is somebody's evening. The last of these nights ends the season, too.</summary>
    [Theory]
    [InlineData("EventScreen", 7)]
    [InlineData("EventScreen", 19)]
    [InlineData("DailyTaskPopup", 7)]
    [InlineData("DailyChallengePopup", 7)]
    [InlineData("ActivityDailyPopup", 7)]
    [InlineData("VideoShopPopup", 7)]
    [InlineData("BPX2PropPopup", 19)]
    [InlineData("HolidayADPopup", 19)]
    [InlineData("CrazyRunnerPopup", 19)]
    public void NoPageThatStaysOpenStandsAtTheEndOfItsTime(string name, int day)
    {
        using var game = new Interface(now: new(2026, 7, day, 23, 59, 50, DateTimeKind.Utc));
        Player.amountOfLevel = 9;
        Player.tutorialStep = TutorialStep.Taught;
        Player.tutorialCompleted = true;
        game.BeginSeason();
        game.Screens.SwitchScreen("FrontUI");
        game.World.Run(1);
        game.Screens.CloseAllPopups();
        game.Screens.SwitchScreen(name == "EventScreen" ? name : "FrontUI");
        if (name != "EventScreen")
            game.Screens.PushPopup(name);
        game.World.Run(3);
        var times = game.Of(name).Node.AllBelow<Countdown>().FindAll(static time => time.End != default);
        Assert.NotEmpty(times);
        game.World.Run(10);
        Assert.DoesNotContain(times, time => time.Node.ActiveInTree && time.End <= game.World.Clock.UtcNow);
    }

    /// <summary>Else the first run would count for yesterday. Each way out pays, and who did not take it himself is told of it.</summary>
    [Theory]
    [InlineData("Get", "GetFreeRewardPopup")]
    [InlineData("Close", "SeasonOverTip")]
    public void WhatIsLeftOfYesterdayComesOnceAfterTheDailyGift(string way, string next)
    {
        using var game = Begin();
        Player.tutorialStep = TutorialStep.Taught;
        Player.tutorialCompleted = true;
        Player.firstInstallDate = noon.AddDays(-3);
        game.World.Clock.UtcNow = noon.AddDays(1);
        ServerDate.Set(noon.AddDays(1));
        game.Screens.SwitchScreen("FrontUI");
        game.Settle();
        Assert.Equal("DailyRewardsPopup", game.Screens.GetCurrentPopupName());
        game.Screens.ClosePopup();
        game.Settle();
        Assert.Equal(DailyTaskPopup.Name, game.Screens.GetCurrentPopupName());
        var coins = Player.amountOfCoins;
        Assert.True(game.Tap(DailyTaskPopup.Name, way));
        game.World.Run(2);
        Assert.Equal((next, coins + 250, true), (game.Screens.GetCurrentPopupName(), Player.amountOfCoins, Day.canUnLockDailyTask()));
        game.Greeting();
        Assert.False(game.Screens.PopupContains(DailyTaskPopup.Name));
    }

    static DailyTaskPopup Open(Interface game)
    {
        game.Screens.PushPopup("DailyTaskPopup");
        game.World.Run(6);
        return (DailyTaskPopup)game.Of("DailyTaskPopup");
    }

    static void Tap(Interface game, LanguageKey way, int step) =>
        game.World.Pointer.Tap(game.Of("DailyTaskPopup").Node.AllBelow<DayWay>().First(found => found.Node.Name == $"{way}")[step].Node);

    /// <summary>Who looks for the first time is told how it goes, unless he was quicker.</summary>
    [Theory]
    [InlineData("", "DailyTaskPopup HowToPlaypopup*")]
    [InlineData("close", "")]
    [InlineData("open EmailPopup", "DailyTaskPopup EmailPopup*")]
    public void HowTheDayGoesIsToldToWhoIsStillThere(string deed, string shown)
    {
        using var game = Begin();
        Prefs.Delete("dailyFirstShowHowToPlay");
        game.Screens.PushPopup("DailyTaskPopup");
        game.World.Run(.45f);
        if (deed == "close")
            game.Screens.ClosePopup();
        else if (deed != "")
            game.Screens.PushPopup(deed.Split(' ')[1]);
        game.World.Run(1);
        Assert.Equal(shown, game.Shown);
        // the next look tells it to those who have not heard it yet
        game.CloseNews();
        Open(game);
        Assert.NotEqual(shown.Contains("HowToPlaypopup"), game.Shown.Contains("HowToPlaypopup"));
    }

    /// <summary>What was done on the day, the hour after its noon at which the player comes back, and what he finds then.</summary>
    [Theory]
    [InlineData("", 11.9, DayState.Running, 25_000)]
    [InlineData("", 12.1, DayState.Waiting, 25_000)]
    [InlineData("", 35.9, DayState.Waiting, 25_000)]
    [InlineData("", 36.1, DayState.Running, 0)]
    [InlineData("claim", 12.1, DayState.Running, 0)] // only what takes a cheer is left
    [InlineData("join", 12.1, DayState.Ranked, 25_000)]
    [InlineData("claim join", 35.9, DayState.Ranked, 25_000)]
    [InlineData("join", 36.1, DayState.Running, 0)]
    public void ADayEndsAtMidnightInUtcAndWaitsForWhatIsNotClaimed(string deeds, double hours, DayState state, int best)
    {
        foreach (var zone in (int[])[-11, 0, 14])
        {
            using var game = Begin();
            game.World.Clock.Zone = TimeSpan.FromHours(zone);
            if (deeds.Contains("claim"))
                foreach (var step in (int[])[0, 2])
                {
                    Assert.NotEmpty(Day.ClaimScore(step));
                    Assert.NotEmpty(Day.ClaimCoins(step));
                }
            Day.InHighestScoreChallenge = deeds.Contains("join");
            game.World.Clock.UtcNow = noon.AddHours(hours);
            Assert.Equal((state, best), (Day.Renew(), (int)GameStats.Instance.dailyHistoryScore));
            Assert.Equal((state == DayState.Running, best > 0 ? 1 : 0), (Day.canUnLockDailyTask(), EventHelp.Waiting));
        }
    }

    [Theory]
    [InlineData(7, 150_000)]
    [InlineData(8, 300_000)]
    [InlineData(28, 1_500_000)]
    public void WhoReachesTheHighestStepMayJoinTheRanks(int level, int top)
    {
        using var game = Begin();
        // a new level counts from the next day on
        Player.amountOfLevel = level;
        game.World.Clock.UtcNow = noon.AddDays(2);
        Day.Renew();
        Assert.Equal(top, Day.Ladder.RewardsScore[^1]);
        Day.Ran(top - 1, coins: 0);
        Assert.False(Day.Has_rank_ToJoin_InTask());
        Day.Ran(top, coins: 0);
        Assert.True(Day.Has_rank_ToJoin_InTask());
    }

    [Fact]
    public void WhatIsReachedIsPaidOnceHoweverOftenItIsTapped()
    {
        using var game = Begin();
        var coins = Player.amountOfCoins;
        Open(game);
        for (var i = 0; i < 3; i++)
        {
            Tap(game, LanguageKey.DAILY_TASK_HIGH_SCORE, 0); // 100 coins
            Tap(game, LanguageKey.DAILY_TASK_HIGH_SCORE, 3); // not reached
            Tap(game, LanguageKey.COINS_TASK_TITLE, 2); // 150 coins
            game.World.Run(.3f);
        }
        Assert.Equal(coins + 250, Player.amountOfCoins);
        game.Screens.ClosePopup();
        game.Settle();
        Open(game);
        Tap(game, LanguageKey.DAILY_TASK_HIGH_SCORE, 0);
        Assert.Equal(coins + 250, Player.amountOfCoins);
        game.Screens.ClosePopup();
        game.Settle();

        // a new day, and each can be had again
        game.World.Clock.UtcNow = noon.AddDays(1);
        Day.GetLastDayReward();
        Day.Renew();
        Day.Ran(25_000, coins: 1100);
        Open(game);
        Tap(game, LanguageKey.DAILY_TASK_HIGH_SCORE, 0);
        Tap(game, LanguageKey.COINS_TASK_TITLE, 2);
        Assert.Equal(coins + 500, Player.amountOfCoins);
    }

    [Fact]
    public void EnterTakesAllThatIsReachedBeforeItStartsARun()
    {
        using var game = Begin();
        Open(game);
        for (var i = 0; i < 9 && game.World.Choice.Box?.Node.Name != "Play"; i++)
        {
            Keys.Press(Key.Enter);
            game.World.Run(.7f);
        }
        Assert.Equal((false, false), (Day.Has_chan_RewardToGet_InTask(false), Day.Has_coin_RewardToGet_InTask(false)));
        Assert.True(Day.IsClaimedCoins(0) && Day.Ladder.IsClaimed(0));
        // what takes a cheer is there for who looks for it
        Keys.Press(Key.Up);
        game.World.Run(.1f);
        Assert.Equal(1, game.World.Choice.Box!.Lead);
        Assert.NotEqual("Play", game.World.Choice.Box.Node.Name);
    }

    /// <summary>The second step of each way takes a cheer; 6 is that of points, 7 that of coins.</summary>
    [Theory]
    [InlineData(LanguageKey.DAILY_TASK_HIGH_SCORE, "7 6 6", 0, 1)]
    [InlineData(LanguageKey.COINS_TASK_TITLE, "6 7 7", 1, 0)]
    [InlineData(LanguageKey.COINS_TASK_TITLE, "midnight 7", 0, 0)]
    public void ACheerPaysOnlyTheStepThatAskedForIt(LanguageKey way, string videos, int boosters, int headStarts)
    {
        using var game = Begin(new ScriptedPlatform { Answers = { ["hasRewardedAd"] = true } });
        var before = (Player.GetUpgradeAmount(PropType.scorebooster), Player.GetUpgradeAmount(PropType.headstart2000));
        Open(game);
        Tap(game, way, ScoreLadder.ForVideo);
        game.World.Run(1.5f);
        foreach (var video in videos.Split(' '))
        {
            if (video == "midnight")
            {
                game.World.Clock.UtcNow = noon.AddDays(3);
                Day.Renew();
                continue;
            }
            VantuSdkListener.Instance.Hear("onAdRewardUser", $"1|default|{video}");
            game.Settle();
        }
        Assert.Equal(
            (before.Item1 + boosters, before.Item2 + headStarts),
            (Player.GetUpgradeAmount(PropType.scorebooster), Player.GetUpgradeAmount(PropType.headstart2000)));
    }

    /// <summary>What takes a cheer still waits, but the large button leads on.</summary>
    [Theory]
    [InlineData("DailyTaskPopup", 250, 2, "Play")]
    [InlineData("DailyChallengePopup", 100, 1, "Ok")]
    public void OnePressClaimsAllThatWaits(string popup, int coins, int boards, string next)
    {
        using var game = Begin();
        coins += Player.amountOfCoins;
        boards += Player.GetUpgradeAmount(PropType.helmet);
        game.Screens.PushPopup(popup);
        game.World.Run(6);
        Assert.True(game.Tap(popup, "Take"));
        Assert.Equal((coins, boards), (Player.amountOfCoins, Player.GetUpgradeAmount(PropType.helmet)));
        Assert.True(Day.Ladder.IsWaiting(ScoreLadder.ForVideo));
        // who still taps there starts no run
        Assert.DoesNotContain(game.Of(popup).Node.AllBelow<HitBox>(), static box => box.Node.Name == "Play" && box.Node.ActiveInTree);
        game.World.Run(1);
        Assert.Contains(game.Of(popup).Node.AllBelow<HitBox>(), box => box.Node.Name == next && box.Node.ActiveInTree);
    }

    [Fact]
    public void YesterdaysRewardsAreHandedOutTogetherOnce()
    {
        using var game = Begin();
        var coins = Player.amountOfCoins;
        var boards = Player.GetUpgradeAmount(PropType.helmet);
        game.World.Clock.UtcNow = noon.AddHours(20);
        Open(game);
        Assert.True(game.Tap("DailyTaskPopup", "Get"));
        Assert.Empty(Day.GetLastDayReward());
        game.World.Run(1);
        Assert.Equal("GetFreeRewardPopup", game.Screens.GetCurrentPopupName());
        // 100 and a board for points, a board and 150 for coins
        Assert.Equal((coins + 250, boards + 2), (Player.amountOfCoins, Player.GetUpgradeAmount(PropType.helmet)));
        Assert.Equal((DayState.Running, 0, 0), (Day.Renew(), Day.ChallengeCoinNum, Day.Ladder.GetHighestLevel()));
    }

    /// <summary>Also after days, and beside a rank.</summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(false, 5)]
    [InlineData(true, 1)]
    [InlineData(true, 5)]
    public void NothingThatWasReachedOnADayIsLost(bool isRanked, int days)
    {
        using var game = Begin();
        var coins = Player.amountOfCoins;
        var boards = Player.GetUpgradeAmount(PropType.helmet);
        Day.InHighestScoreChallenge = isRanked;
        game.World.Clock.UtcNow = noon.AddDays(days);
        Day.GetLastDayReward();
        Assert.Equal((DayState.Running, DayState.Running), (Day.Renew(), Day.Renew()));
        Assert.Equal(
            (coins + 250, boards + (isRanked ? 3 : 2)), (Player.amountOfCoins, Player.GetUpgradeAmount(PropType.helmet)));
        // nobody was there to see it
        Assert.Equal(days > 1, Unclaimed.IsUntold);
    }

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(1, 1, 0)]
    [InlineData(3, 3, 1)]
    public void TheRankOfYesterdayIsThatOfTheLastRivalWhoWasBeaten(int rival, int rank, int boosters)
    {
        using var game = Begin();
        var rivals = GameStats.Instance.rankChallengeRandomScore;
        Assert.True(rivals.Y < rivals.Z && rivals.Z < rivals.W && rivals.X < rivals.Y);
        Day.Ran(rival == 0 ? (int)rivals.Y : (int)rivals[rival] + 1, coins: 0);
        Open(game);
        Assert.True(game.Tap("DailyTaskPopup", "Join"));
        game.CloseNews();
        for (var step = 0; step < Day.Ladder.RewardsScore.Count; step++)
            Day.ClaimScore(step);
        boosters += Player.GetUpgradeAmount(PropType.scorebooster);
        game.World.Clock.UtcNow = noon.AddHours(20);
        Open(game);
        Assert.Equal(rank, Day.Rank);
        var claim = Assert.Single(
            game.Of("DailyTaskPopup").Node.AllBelow<HitBox>(), static box => box.Node is { Name: "Claim", ActiveInTree: true });
        Assert.True(game.World.Pointer.Tap(claim.Node));
        Assert.Equal(boosters, Player.GetUpgradeAmount(PropType.scorebooster));
        Assert.Empty(Day.GetLastDayReward());
        Assert.False(Day.InHighestScoreChallenge);
    }
}
