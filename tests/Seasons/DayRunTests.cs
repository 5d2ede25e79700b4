namespace Tests;

/// <summary>A run that counts for the challenge of the day.</summary>
public sealed class DayRunTests
{
    static readonly DateTime noon = new(2026, 3, 2, 12, 0, 0, DateTimeKind.Utc);

    static DailyChallengeDatas Day => DailyChallengeDatas.Instance;
    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>At level 8 the menu would lead a player to the bonds as soon as nothing covers it.</summary>
    [Theory]
    [InlineData("DailyTaskPopup")]
    [InlineData("LettersCollectionPopup")]
    public void ARunBeginsStraightFromWhatItIsFor(string popup)
    {
        using var world = new World(Contents.Catalog);
        Gallery.Journey.Load(world, "Paris");
        Prefs.Set("dailyFirstShowHowToPlay", 0);
        var screens = UIScreenController.Instance;
        world.Run(2);
        screens.CloseAllPopups();
        world.Run(1);
        Assert.Equal("", screens.GetCurrentPopupName());
        screens.PushPopup(popup);
        world.Run(1);
        Player.amountOfLevel = 8;
        Player.tutorialStep = TutorialStep.Taught;
        Player.tutorialCompleted = true;
        var play = screens.GetScreenFromCache(popup)!.Node.AllBelow<HitBox>().First(static box => box.Node.Name == "Play");
        Assert.True(world.Pointer.Tap(play.Node));
        Assert.True(world.RunUntil(static () => Game.Instance.IsIntroEnd, 20));
        world.Run(2);
        Assert.Equal(
            ("IngameUI", "", true),
            (screens.GetTopScreenName(), screens.GetCurrentPopupName(), Game.Instance.CharacterState is Running));
        Assert.Empty(world.Log.Errors);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ARunTellsOfEachStepThatItReachesAndCountsForTheDayHoweverItEnds(bool isLeft)
    {
        var folder = new MemoryFolder();
        using (var morning = new World(Contents.Catalog, folder))
        {
            morning.Clock.UtcNow = noon.AddHours(-3);
            Player.amountOfLevel = 4;
            Day.Renew();
            Day.Ran(12_000, coins: 280);
            Player.SaveIfDirty();
            morning.Run(2);
        }
        var run = new TestRun(now: noon, folder: folder);
        run.World.Run(1);
        var sign = IngameScreen.Instance.Node.GetBelow<HighestScoreHelper_Daily>()!;
        Assert.Equal((int)Day.Ladder.RewardsScore.First(static need => need > 12_000) - GameStats.Instance.score, sign.Gap);

        var news = UISliderInController.Instance.banner;
        GameStats.Instance.coins = 19;
        run.World.Run(1);
        Assert.False(news.Node.Active);
        GameStats.Instance.coins = 20;
        run.World.Run(1);
        Assert.Equal((true, Strings.Get(LanguageKey.COINS_TASK_TITLE)), (news.Node.Active, news.line2.Text));

        GameStats.Instance.score = 14_000;
        if (isLeft)
        {
            UIScreenController.Instance.PushScreen("PauseUI");
            run.World.Run(1);
            ((PauseScreen)UIScreenController.Instance.GetScreenFromCache("PauseUI")!).LeavingOK();
            Assert.True(run.World.RunUntil(static () => UIScreenController.Instance.GetTopScreenName() == "GameoverUI", 10));
        }
        // else the window is closed in the middle of it
        run.Dispose();
        using var evening = new World(Contents.Catalog, folder);
        Assert.Equal((300, 14_000f), (Day.ChallengeCoinNum, GameStats.Instance.dailyHistoryScore));
    }

    [Fact]
    public void WhoPassesTheLastStepOfTheDayHearsThatHeMayJoinTheRanks()
    {
        using var run = new TestRun(now: noon);
        Player.amountOfLevel = 4;
        Day.Renew();
        IngameScreen.Instance.Node.GetBelow<HighestScoreHelper_Daily>()!.NewGame();
        run.World.Run(1);
        GameStats.Instance.score = (int)Day.Ladder.RewardsScore[^1] + 1;
        var banner = UISliderInController.Instance.banner;
        var screens = UIScreenController.Instance;
        var news = new List<string>();
        for (var frame = 0; frame < 900; frame++)
        {
            // who pauses meanwhile does not hear it twice
            if (frame == 90)
                screens.PushScreen("PauseUI");
            else if (frame == 120)
            {
                var pause = screens.GetScreenFromCache("PauseUI")!.Node;
                Assert.True(run.World.Pointer.Tap(pause.AllBelow<HitBox>().First(static box => box.Node.Name == "Resume").Node));
            }
            run.World.Step();
            var line = banner.Node.Active ? banner.line1.Text + banner.line2.Text : "";
            if (news.LastOrDefault() != line)
                news.Add(line);
        }
        Assert.Equal("Completed!Daily challenge Daily ranksYou can join now!", string.Join(" ", news.Where(static line => line != "")));
    }

    [Fact]
    public void ARivalWhoWasPassedBeforeThePauseGivesWayToTheNext()
    {
        using var run = new TestRun(now: noon);
        Player.tutorialStep = TutorialStep.Taught;
        var rivals = IngameScreen.Instance.Node.GetBelow<HighestScoreHelper>()!;
        var screens = UIScreenController.Instance;
        rivals.NewGame();
        run.World.Run(1);
        GameStats.Instance.score = rivals._HighestScore + 1;
        run.World.Run(.2f);
        screens.PushScreen("PauseUI");
        run.World.Run(4);
        screens.SwitchScreen("IngameUI");
        run.World.Run(.5f);
        Assert.True(screens.GetTopScreenName() == "IngameUI" && Game.Instance.isPaused);
        Assert.True(rivals.Gap > 0, $"{rivals.Gap}");
        // while he counts down every sign stands at its place
        Assert.Equal((new(0, -240, 0), 1), (rivals.Node.LocalPosition, rivals.panel.Alpha));
    }
}
