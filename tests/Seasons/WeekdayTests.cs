/*
 * Checks what certain weekdays lend or add, and what becomes of it when the date changes. The
 * tests set the clock, in most cases to a distance from one Monday, then open the menu or play a
 * run, and read popups, labels and preferences afterwards. What a day lends follows from the popup
 * or the menu, while chests and score bonuses are looked at inside a run. The last two tests
 * follow the finds of the weekend, which WeeklyPickup.CheckWeek keeps or clears.
 */
namespace Tests;

public sealed class WeekdayTests
{
    /// <summary>
    /// A Monday, so an offset in days is a weekday: 0 is Monday, 2 Wednesday, 5 Saturday.
    /// </summary>
    static readonly DateTime monday = new(2026, 3, 2, 9, 0, 0, DateTimeKind.Utc);

    static GameStats Stats => GameStats.Instance;

    /// <summary>The day has its gift as soon as the player was told of it, and the button leads to more of it.</summary>
    [Theory]
    [InlineData(0, "CharacterScreen")]
    [InlineData(1, "BoxPreviewInfoPopup")]
    [InlineData(2, "HelmScreen")]
    [InlineData(5, "BoxPreviewInfoPopup")]
    public void EveryDayTellsWhatItBringsAndLeadsThere(int day, string leadsTo)
    {
        using var game = new Interface();
        game.World.Clock.UtcNow = monday.AddDays(day);
        game.Screens.SwitchScreen("FrontUI");
        game.Settle();
        game.Screens.CloseAllPopups();
        game.Settle();
        // Only on Monday may the flag be there already; on the other days it must still be
        // missing, so that the check after PushPopup proves something.
        Assert.False(Prefs.Has("HadShowActivityPopup") && day > 0);
        var runner = PlayerInfo.Instance.characterOrHelmetIndex;
        // he has won a board meanwhile, and rides it
        PlayerInfo.Instance.OnTryingHelmet = false;
        game.Screens.PushPopup("ActivityDailyPopup");
        game.Settle();
        Assert.True(Prefs.Has("HadShowActivityPopup"));
        // Monday changes the runner and Wednesday puts him on a lent board; on the other days both
        // must stay as they were.
        Assert.Equal(
            (day == 0, day == 2), (PlayerInfo.Instance.characterOrHelmetIndex != runner, PlayerInfo.Instance.OnTryingHelmet));
        Assert.True(game.Tap("ActivityDailyPopup", "View"));
        game.World.Run(1.5f);
        Assert.Contains(leadsTo, game.Shown);
    }

    /// <summary>He finds one in each of two runs.</summary>
    [Theory]
    [InlineData(1, ChestType.Gold)]
    [InlineData(3, ChestType.Game)]
    [InlineData(4, ChestType.Gold)]
    public void TheChestOfTheStreetIsOfGoldOnItsDays(int day, ChestType type)
    {
        var chest = ChestNodes.Build(new(0, 0, 150));
        var piece = new TrackPiece { zSize = 300, trackPieceType = TrackPieceType.Chest };
        var floor = TestRun.Box("Floor", "Ground", new(0, -5, 150), new(60, 10, 300), Layers.Default);
        using var run = new TestRun(now: monday.AddDays(day), pieces: [new("Chest", at: new(0, -1000, 0)) { piece, floor, chest }]);
        Prefs.Set("HadShowActivityPopup", 1);
        // no new level may lie in it
        PlayerInfo.Instance.amountOfLevel = PlayerInfo.MaxLevel;
        // The same chest is laid twice. Picking it up turns its renderers off, so on a day of gold
        // the second round also proves that the star comes back.
        for (var runs = 0; runs < 2; runs++)
        {
            run.Game.StartTopMenu();
            run.Game.StartGame();
            TrackController.Instance.LayTrackPiece(piece);
            run.World.Run(1);
            Assert.Equal(type == ChestType.Gold, chest.Find("Star")!.Get<Renderer>()!.Enabled);
            Assert.True(run.World.RunUntil(static () => Stats.chestPickups != 0, 20));
            Assert.DoesNotContain(chest.AllBelow<Renderer>(), static shown => shown.Enabled);
            run.Leave();
            run.World.Run(1);
            Assert.Equal(("Box_Open", type), (UIScreenController.Instance.GetCurrentPopupName(), ShopManager.Instance.chestType));
            UIScreenController.Instance.CloseAllPopups();
        }
    }

    /// <summary>The number over the run: level 1, what he always adds, and what his day brings.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    [InlineData(3, true)]
    public void ARunnerScoresMoreOnHisDay(int day, bool isHisDay)
    {
        using var run = new TestRun(now: monday.AddDays(day));
        var his = Game.characterTypes[PlayerInfo.Instance.characterOrHelmetIndex];
        // His bonus must go to him alone, so another runner is tried on the same day; on Tuesday
        // neither gets one.
        foreach (var who in (Characters.CharacterType[])[his, Game.characterTypes.First(who => who != his)])
        {
            PlayerInfo.Instance.currentCharacter = (int)who;
            run.Game.StartTopMenu();
            run.Game.StartGame();
            run.World.Run(1);
            var more = isHisDay && who == his ? Characters.Model.BonusOfTheDay : 0;
            Assert.Equal($"×{1 + Characters.characterData[who].scoreMultiple + more}", IngameScreen.Instance.multiplierLabel.Text);
        }
    }

    [Fact]
    public void TheBoardOfTheDayDoesWhatItCan()
    {
        using var run = new TestRun(now: monday.AddDays(2));
        Prefs.Set("HadShowActivityPopup", 1);
        PlayerInfo.Instance.helmetIndex = Array.FindIndex(Game.helmetTypes, static board => Helmets.helmData[board].useMutiplier > 0);
        PlayerInfo.Instance.OnTryingHelmet = true;
        // Taken before the tap, while the board is not yet in use. What is added comes from the
        // board that is tried, not from the one under helmetIndex.
        var multiplier = PlayerInfo.Instance.scoreMultiplier + Helmets.helmData[HelmetManager.Instance.Tried].useMutiplier;
        run.World.Run(.5f);
        Assert.True(run.Tap("IngameUI", "Board"));
        run.World.Run(.1f);
        Assert.Equal($"×{multiplier}", IngameScreen.Instance.multiplierLabel.Text);
    }

    /// <summary>What a day brings counts from the next run on: only then the menu tells of it. What it lends is chosen at once.</summary>
    [Fact]
    public void AGameThatIsOpenAtMidnightMixesNoDays()
    {
        // Tuesday, 23:50; later the clock jumps to Wednesday, 9:00, with the game still open.
        using var run = new TestRun(now: monday.Date.AddDays(2).AddMinutes(-10));
        var world = run.World;
        var player = PlayerInfo.Instance;
        player.tutorialStep = TutorialStep.Taught;
        player.tutorialCompleted = true;
        player.OnTryingHelmet = false;
        player.gameOverFullAdDate = world.Clock.UtcNow.Date;
        Prefs.Set("HadShowActivityPopup", 1);
        // The value is 2 before the menu starts, yet the first visit after midnight must not find
        // 2; it may come back only with the run that starts on Wednesday.
        Prefs.Set("ShowActivityDailyPopup", 2);
        run.Game.StartTopMenu();
        world.Clock.UtcNow = monday.AddDays(2);
        Assert.Equal((true, false), ToMenu());

        UIScreenController.Instance.CloseAllPopups();
        world.Run(1);
        run.Game.StartGame();
        world.Run(2);
        run.Game.StartTopMenu();
        Assert.Equal((true, true), ToMenu());

        (bool, bool) ToMenu()
        {
            UIScreenController.Instance.SwitchScreen("FrontUI");
            world.Run(1);
            return (player.OnTryingHelmet, Prefs.Get("ShowActivityDailyPopup", 0) == 2);
        }
    }

    /// <summary>In 2029 the first seven days of the year end on a Sunday, in 2034 it begins with one.</summary>
    [Theory]
    [InlineData(2026, 3, 7)]
    [InlineData(2029, 1, 6)]
    [InlineData(2033, 12, 31)]
    public void WhatIsFoundOnSaturdayCountsOnSunday(int year, int month, int saturday)
    {
        using var game = new Interface();
        game.World.Clock.UtcNow = new(year, month, saturday, 12, 0, 0, DateTimeKind.Utc);
        var pair = WeeklyPickup.CheckWeek();
        Stats.WeeklyCollectNum1 = 1;
        game.World.Clock.UtcNow = game.World.Clock.UtcNow.AddDays(1);
        // The tuple is built from left to right, so CheckWeek has had its chance to clear the
        // number before it is read. In the case of 2033 this Sunday is already the first of
        // January 2034.
        Assert.Equal((pair, 1), (WeeklyPickup.CheckWeek(), Stats.WeeklyCollectNum1));
        // Sunday plus six days is the next Saturday, a new weekend that starts from 0.
        game.World.Clock.UtcNow = game.World.Clock.UtcNow.AddDays(6);
        WeeklyPickup.CheckWeek();
        Assert.Equal(0, Stats.WeeklyCollectNum1);
    }

    /// <summary>All is found on Sunday evening, and the next run comes weeks later.</summary>
    [Fact]
    public void TheChestOfAWeekendWaitsForTheNextRunAndComesOnce()
    {
        using var game = new Interface();
        game.World.Clock.UtcNow = monday.AddDays(6.5);
        WeeklyPickup.CheckWeek();
        Stats.WeeklyCollectNum1 = Stats.WeeklyCollectTaskMaxNum1;
        Stats.WeeklyCollectNum2 = Stats.WeeklyCollectTaskMaxNum2;

        // Saturday, almost two weeks later: a full count survives this check, because its chest is
        // still owed.
        game.World.Clock.UtcNow = monday.AddDays(19);
        WeeklyPickup.CheckWeek();
        Assert.True(Stats.WeeklyCollectTaskAllCompeleted);
        // QueueChests gives the chest on the first call only, and after that CheckWeek clears the
        // two numbers.
        Assert.Equal((true, false), (game.Screens.QueueChests(), game.Screens.QueueChests()));
        WeeklyPickup.CheckWeek();
        Assert.Equal((0, 0), (Stats.WeeklyCollectNum1, Stats.WeeklyCollectNum2));

        Stats.WeeklyCollectNum1 = 1;
        // An unfinished count is owed nothing and is gone by the next weekend.
        game.World.Clock.UtcNow = monday.AddDays(26);
        WeeklyPickup.CheckWeek();
        Assert.Equal(0, Stats.WeeklyCollectNum1);
    }
}
