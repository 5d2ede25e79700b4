/*
 * Plays the event pages in a whole game and checks what the player gets, sees and can still press
 * while seasons and marathons begin and end. Each test starts five hours into a season; Announce
 * tells of a marathon and Run adds one score to all three events. Time passes in two ways: setting
 * Clock.UtcNow jumps, and World.Run lets the game live through the seconds. Pages are then worked
 * by keys and taps or read through the components below them, and rewards are compared with the
 * event data.
 */
namespace Tests;

/// <summary>What was reached in an event is claimed on its page, and nothing of it is lost when the event goes on.</summary>
public sealed class EventPageTests : IDisposable
{
    static readonly DateTime start = Season.At(new(2026, 6, 1)).Start;
    readonly Interface game = new(now: start.AddHours(5));

    static PlayerInfo Player => PlayerInfo.Instance;
    static CrazyRunner Race => CrazyRunner.Instance;

    public EventPageTests()
    {
        game.BeginSeason();
        // Enough for the events to be open: a test below sets 3 and gets a message with a 4 in it
        // instead of a page.
        Player.amountOfLevel = 5;
        Player.tutorialStep = TutorialStep.Taught;
        CrazyRunner.firstShowHowToPlay = false;
        TeamWorkData.firstShowHowToPlay = false;
    }

    /// <summary>What its rows show is what comes. The second one is handed over with a cheer, and stays for who looks for it.</summary>
    [Theory]
    [InlineData("CrazyRunnerPopup", 5)]
    [InlineData("TeamWorkPopup", 8)]
    [InlineData("MarethonPopup", 11)]
    public void EnterTakesEveryRewardBeforeItLeadsIntoTheNextRun(string page, int rewards)
    {
        Announce("sydney", days: 9);
        MarathonChallengeDatas.firstShowHowToPlay = false;
        // Enough points to reach every reward that the loop below waits for.
        Run(20_000_000);
        game.Screens.PushPopup(page);
        game.World.Run(.5f);
        // The expected gains are gathered before the first key is pressed, from all steps but the
        // one for a video, which is claimed separately at the end.
        Purse.Gains(Enumerable.Range(0, 12).Where(static step => step != ScoreLadder.ForVideo).SelectMany(RewardsOf), () =>
        {
            // Each Enter may claim something or just move on, so the loop counts claims and not
            // presses. The limit of 60 makes a page that is stuck fail instead of hanging the
            // test.
            for (var taps = 0; Claimed(page) < rewards; taps++)
            {
                Assert.True(taps < 60, $"{Claimed(page)} {game.World.Choice.Marked?.Node.Name}");
                Keys.Press(Key.Enter);
                game.World.Run(.6f);
                // The page must still be there after each press: Enter may not lead on while a
                // reward is waiting.
                Assert.True(game.Screens.PopupContains(page), $"{Claimed(page)}");
            }
        });
        game.CloseNews();
        game.Screens.PushPopup(page);
        game.Settle();
        // Only the reward for a video is left, and it must still be there after the page was
        // closed and opened again.
        Purse.Gains(RewardsOf(ScoreLadder.ForVideo), () => game.TapForCheer(page, "Claim"));

        (RewardType, int)[] RewardsOf(int step) =>
            page switch
            {
                "CrazyRunnerPopup" => Race.GR(1, step),
                "TeamWorkPopup" => step < TeamWorkData.Steps ? TeamWorkData.RewardsOf(step) : [],
                _ => MarathonChallengeDatas.Instance.RewardsOf(step),
            };
    }

    /// <summary>Somebody else's server may know of none. East of Greenwich that is a date before all dates.</summary>
    [Fact]
    public void TheEventsOpenAlsoWhereNobodyHasToldOfASeason()
    {
        game.World.Clock.Zone = TimeSpan.FromHours(9);
        BattlePassManager.Instance.Local_endPackTime = "0";
        game.Screens.SwitchScreen("EventScreen");
        game.Settle();
        // The world catches what a component throws and logs it, so a broken screen would show
        // only here.
        Assert.Empty(game.World.Log.Errors);
    }

    /// <summary>Also when the game has just asked for a season, and waits before it does so again.</summary>
    [Theory]
    [InlineData("EventScreen", LanguageKey.BP_TIME_OVER_DES)]
    [InlineData("OffersUI_shop", LanguageKey.SEASON_OVER_DES)]
    public void APageGoesOnToTheNextSeason(string page, LanguageKey between)
    {
        game.Screens.SwitchScreen(page);
        // One second before the end, so the three seconds of Run cross it with the page open.
        game.World.Clock.UtcNow = Season.Current.End.AddSeconds(-1);
        game.World.Run(3);
        Assert.True(IsBetween());
        // Long enough to outlast the wait before the game asks for a season again.
        game.World.Run(31);
        Assert.False(IsBetween());

        // A label counts only while it is enabled and its node is shown; the text alone could
        // belong to a hidden one.
        bool IsBetween() => game.Of(page).Node.AllBelow<Label>()
            .Exists(label => label is { Enabled: true, Node.ActiveInTree: true } && label.Text == Strings.Get(between));
    }

    [Theory]
    [InlineData("CrazyRunnerPopup")]
    [InlineData("TeamWorkPopup")]
    [InlineData("MarethonPopup")]
    public void AnEventThatIsOverHasNoClock(string page)
    {
        // The marathon has to last nearly to the end of the season, as its page must still have a
        // clock in the first check.
        Announce("sydney", days: 28);
        game.World.Clock.UtcNow = Season.Current.End.AddSeconds(-2);
        game.Screens.PushPopup(page);
        // One of the two seconds passes here, and the next Run goes beyond the end.
        game.World.Run(1);
        Assert.Equal((true, false), (HasClock(), IsOver()));
        game.World.Run(2);
        Assert.Equal((false, true), (HasClock(), IsOver()));

        bool HasClock() => game.Of(page).Node.AllBelow<Countdown>().Exists(static time => time.Node.ActiveInTree);

        bool IsOver() => game.Of(page).Node.AllBelow<HitBox>().Exists(static box => box.Node is { Name: "Over", ActiveInTree: true });
    }

    /// <summary>Its points would count for nothing.</summary>
    [Theory]
    [InlineData("CrazyRunnerPreparePopup", "Play")]
    [InlineData("TeamWorkPreparePopup", "Choose")]
    public void NoRunBeginsFromAPageThatWasLeftOpenOverTheEndOfTheSeason(string page, string play)
    {
        game.Screens.SwitchScreen("FrontUI");
        game.World.Run(31);
        // Closes what came up by itself, so that the page pushed next is the only popup and the
        // empty name below proves that it closed.
        game.Screens.CloseAllPopups();
        game.Settle();
        game.Screens.PushPopup(page);
        game.Settle();
        // The page was opened in time and the season ends under it; the button can still be
        // tapped, but it must close the page and show a banner instead of starting a run.
        game.World.Clock.UtcNow = Season.Current.End.AddSeconds(1);
        game.World.Run(1);
        Assert.True(game.Tap(page, play));
        Assert.Equal("", game.Screens.GetCurrentPopupName());
        Assert.True(game.World.RunUntil(static () => UISliderInController.Instance.banner.line1.Text == Strings.Get(LanguageKey.BP_TIME_END), 8));
    }

    /// <summary>
    /// Asks the event's own record and not the page, and leaves out the video step as Enter does
    /// not claim it.
    /// </summary>
    static int Claimed(string page) =>
        Enumerable.Range(0, 12).Count(step => step != ScoreLadder.ForVideo && page switch
        {
            "CrazyRunnerPopup" => Race.CR(step),
            "TeamWorkPopup" => TeamWorkData.Instance.Ladder.IsClaimed(step),
            _ => MarathonChallengeDatas.Instance.Ladder.IsClaimed(step),
        });

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheRewardForACheerIsPaidWhenTheNextStageOpens(bool isBought)
    {
        Run(1_000_000);
        // Everything but the video's reward is claimed, so that opening the next stage has exactly
        // that one left to pay.
        for (var target = 0; target < CrazyRunner.Targets; target++)
            if (target != CrazyRunner.VideoTarget)
                Assert.True(Race.Claim(target));
        Assert.False(EventMode.Race.IsAllTaken());
        // Read after the claims, so the 300 coins and the one head start can come only from the
        // reward left behind.
        var coins = Player.amountOfDaibi;
        var starts = Player.GetUpgradeAmount(PropType.headstart2000);
        // Exactly the price: buying leaves 0, and waiting must leave it untouched.
        Player.amountOfKeys = CrazyRunner.StagePrice;
        // After two days the next stage opens without being paid for.
        if (!isBought)
            game.World.Clock.UtcNow += TimeSpan.FromDays(2);
        Assert.True(isBought ? Race.BuyNextStage() : Race.OpenNextStage());
        Assert.Equal((1, coins + 300, starts + 1), (Race.Stage, Player.amountOfDaibi, Player.GetUpgradeAmount(PropType.headstart2000)));
        Assert.Equal(isBought ? 0 : CrazyRunner.StagePrice, Player.amountOfKeys);
    }

    /// <summary>Also one that this game does not know, whose prizes are keys; and who has a prize before it is paid in keys.</summary>
    [Theory]
    [InlineData("sydney", false, 0)]
    [InlineData("sydney", true, 50)]
    [InlineData("atlantis", false, 70)]
    public void AMarathonPaysItsPrizesOnce(string key, bool hadRunner, int keys)
    {
        // The runner is looked up under sydney for all cases, so that the atlantis case can check
        // that it was not won.
        var runner = MarathonPrizes.Of("sydney")!.runner;
        if (hadRunner)
            Player.Win(runner);
        Announce(key, days: 1);
        Run(20_000_000);
        var marathon = MarathonChallengeDatas.Instance;
        // Kept to compare with the same call after the claim: owning the runner by then must not
        // change what the row shows.
        var last = marathon.RewardsOf(MarathonChallengeDatas.RunnerStep);
        var before = Player.amountOfKeys;
        marathon.Claim(MarathonChallengeDatas.RunnerStep);
        marathon.Claim(MarathonChallengeDatas.BoardStep);
        // With sydney, a runner already owned turns into 50 keys and the board adds none; for the
        // unknown marathon both prizes together come to 70.
        Assert.Equal((keys, key == "sydney"), (Player.amountOfKeys - before, Player.IsCollectionComplete(runner)));
        Assert.Equal(last, marathon.RewardsOf(MarathonChallengeDatas.RunnerStep));
    }

    [Fact]
    public void AGameThatStandsOpenHearsOfTheNextMarathon()
    {
        game.Screens.SwitchScreen("FrontUI");
        game.Settle();
        // The marathon is already known but has not opened, so what follows tests the passing of
        // time and not the arrival of news.
        Assert.NotNull(MarathonChallengeDatas.Instance.MarathonChallengeRemoteConfig);
        Assert.False(MarathonChallengeDatas.IsOpen);
        // Thirteen days go by in the same running game; going from one screen to another is all
        // that it gets to notice them.
        game.World.Clock.UtcNow = start.AddDays(13);
        game.Screens.CloseAllPopups();
        game.Screens.SwitchScreen("EventScreen");
        game.Settle();
        game.Screens.SwitchScreen("FrontUI");
        game.Settle();
        Assert.True(MarathonChallengeDatas.IsOpen);
    }

    [Fact]
    public void WhatIsNewIsMarkedUntilThePlayerLooksAtIt()
    {
        GlobalInit.Instance.LookForNewDay();
        game.Screens.SwitchScreen("EventScreen");
        game.Settle();
        var cards = game.Of("EventScreen").Node.AllBelow<EventCard>();
        // Without this the loop would pass when there are no cards at all.
        Assert.NotEmpty(cards);
        foreach (var card in cards)
        {
            Assert.True(IsMarked(card));
            Assert.True(game.World.Pointer.Tap(card.Node.AllBelow<HitBox>().Single(static box => box.Node.Name == "Enter").Node));
            game.World.Run(1);
            // Entering a card can bring up pages, which would lie over the next card to be tapped.
            game.CloseNews();
            Assert.False(IsMarked(card));
        }

        // Goes by the sprite's name alone and does not ask whether it is shown, as HasClock does
        // for its node.
        static bool IsMarked(EventCard card) => card.Node.AllBelow<Sprite>().Exists(static mark => mark.Name == "badge");
    }

    [Fact]
    public void ThePictureOfALockedChallengeTellsWhatIsMissing()
    {
        // One level short of the 4 that the banner has to name.
        Player.amountOfLevel = 3;
        game.Screens.SwitchScreen("EventScreen");
        game.Settle();
        Assert.True(game.World.Pointer.Tap(game.Of("EventScreen").Node.AllBelow<EventCard>().First().Node.AllBelow<HitBox>().First().Node));
        game.Settle();
        Assert.Equal("", game.Screens.GetCurrentPopupName());
        Assert.True(game.World.RunUntil(static () => UISliderInController.Instance.banner.line1.Text.Contains('4'), 8));
    }

    /// <summary>The server tells of a marathon that began with the season.</summary>
    static void Announce(string key, int days)
    {
        // DateTimeOffset reads the Kind of the date: one that is not marked as UTC would be taken
        // as local time and shift the stamps.
        static long Stamp(int day) => new DateTimeOffset(start.AddDays(day)).ToUnixTimeMilliseconds();
        // With two dollar signs a hole needs double braces, and single ones belong to the JSON.
        // Take must accept the text, or the tests would run without a marathon.
        Assert.True(MarathonChallengeDatas.Instance.Take(
            $$"""{"status":1,"data":[{"key":"{{key}}","start_time":{{Stamp(0)}},"end_time":{{Stamp(days)}}}]}"""));
    }

    /// <summary>A run that counts for all events.</summary>
    static void Run(int score)
    {
        // Set before the three calls, which take no score of their own.
        GameStats.Instance.score = score;
        Race.CDandAddScore();
        TeamWorkData.Instance.CDandAddScore();
        MarathonChallengeDatas.Instance.CDandAddScore();
    }

    /// <summary>
    /// xUnit makes a new instance for each case and disposes of it afterwards, so each one plays in
    /// a game of its own.
    /// </summary>
    public void Dispose() => game.Dispose();
}
