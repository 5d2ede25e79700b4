/*
 * Lets missions be skipped, for coins or for a video, and completed in the lists of the pause
 * screen, the popup of missions and the one for a new level. Each test sets the player's level,
 * coins or set, then opens the screen, taps and gives the rows time to fill up and leave. What was
 * paid and how many missions count as done is compared afterwards. The later tests follow the way
 * from the end of a run to its result.
 */
namespace Tests;

public sealed class TaskListTests
{
    [Fact]
    public void ASkippedMissionCostsAndPaysOnce()
    {
        using var game = new Interface();
        var player = PlayerInfo.Instance;
        player.amountOfLevel = 15;
        player.amountOfCoins = 3000;
        // Paying for a skip is itself spending, so the third mission must move by the price.
        // Asked's aim of a million keeps it from being completed by that.
        var asked = new Asked(TaskType.Jump, TaskType.Roll, TaskType.SpendCoin);
        const int price = 2600; // at level 15
        game.Screens.SwitchScreen("PauseUI");
        game.Settle();
        // The experience that the row promises, such as "+5"; the sign is cut off when it is
        // compared with what came.
        var promised = game.Of("PauseUI").Node.AllBelow<Label>().First(static label => label.Text.StartsWith('+')).Text;
        var purse = new Purse();
        Assert.True(game.Tap("PauseUI", "Skip"));
        // Whether this tap hits anything is left open. What counts is that price, experience and
        // number of missions are those of one skip.
        game.Tap("PauseUI", "Skip"); // too soon
        game.World.Run(2);
        Assert.Equal(($"coins {-price}, experience {promised[1..]}", 1), (purse.Gained, player.completeTaskCount));
        Assert.Equal(price, asked.Progress[^1]);
        Assert.Contains(game.Of("PauseUI").Node.AllBelow<Label>(), static label => label.Text == "1 / 3");
        Assert.Contains(game.Of("PauseUI").Node.AllBelow<Label>(), static label => label.Text.StartsWith($"{price.Grouped()} / "));

        // One coin too few: the tap is taken but opens the popup about the missing money, and
        // neither coins nor count change.
        player.amountOfCoins = price - 1;
        Assert.True(game.Tap("PauseUI", "Skip"));
        Assert.Equal(
            (price - 1, 1, "NotEnoughCurencyPopup"),
            (player.amountOfCoins, player.completeTaskCount, game.Screens.GetCurrentPopupName()));
    }

    /// <summary>At the highest level nothing flies that would keep the next missions waiting.</summary>
    [Fact]
    public void ADoubleClickOnTheLastMissionOfASetPaysForNoneOfTheNext()
    {
        using var game = new Interface();
        var player = PlayerInfo.Instance;
        player.amountOfLevel = PlayerInfo.MaxLevel;
        // Two of the three are done beforehand, so one button is left, and its mission is the one
        // that ends the set.
        foreach (var mission in (int[])[0, 1])
            TasksManager.Instance.SkipTask(mission);
        // Set after those two skips, so that whatever they cost or brought is not part of the sum.
        player.amountOfCoins = 50_000;
        game.Screens.SwitchScreen("PauseUI");
        game.Settle();
        var skip = game.Of("PauseUI").Node.AllBelow<HitBox>().Single(static box => box.Node.Name == "Skip").Node;
        var price = TasksManager.Instance.GetSkipCoinAmount();
        Assert.True(game.World.Pointer.Tap(skip));
        // No time has passed since the first tap, so this one falls on the same button when the
        // next set is already the current one.
        game.World.Pointer.Tap(skip);
        // One price and one reward, and the set after the first: the second tap has bought
        // nothing.
        Assert.Equal((50_000 - price + TasksManager.CoinsAtTop, 1), (player.amountOfCoins, player.currentTaskSet));
        game.World.Run(2);
        Assert.True(game.World.Pointer.Tap(skip));
        // Given time, the same button works for the new set: three of the first and one of the
        // second make 4.
        Assert.Equal(4, player.completeTaskCount);
    }

    /// <summary>What it brings flies into the bar all the same.</summary>
    [Fact]
    public void ThePriceOfASkipMayCompleteTheMission()
    {
        using var game = new Interface();
        var player = PlayerInfo.Instance;
        var sets = TasksData.singleuseTasks;
        // Looks for a set in which coins are to be spent and remembers the row, so the test does
        // not depend on where the tables have it.
        var set = Array.FindIndex(sets, static tasks => Array.Exists(tasks, IsPaid));
        var row = Array.FindIndex(sets[set], IsPaid);
        player.InitCurrentTaskSet(set, 3, resetProgress: true);
        // One coin short of the aim: any price at all completes the mission before the skip itself
        // does.
        player.SetCurrentTaskProgress(row, sets[set][row].aim - 1);
        player.amountOfCoins = 50_000;
        game.Screens.SwitchScreen("PauseUI");
        game.Settle();
        ((PauseScreen)game.Of("PauseUI")).taskList.OnClickSkip(row);
        Assert.False(TaskAndAchievementPopup.Valid);

        static bool IsPaid(Laneway.Task task) => task.type == TaskType.SpendCoin;
    }

    [Fact]
    public void WhoLearnsToDoWithoutAMissionNeedNotWaitForIt()
    {
        using var game = new Interface();
        PlayerInfo.Instance.tutorialStep = TutorialStep.FirstTaskComplete;
        // The two checks prove that the free time is what makes the cheer unready. The skip must
        // then work although no cheer can be had.
        Assert.True(Cheer.IsReady);
        WatchFreeViewSystem.Instance.SetFreeTime(nameof(Cheer));
        Assert.False(Cheer.IsReady);
        game.Screens.PushPopup("Task_popup");
        game.Settle();
        Assert.True(game.Tap("Task_popup", "Video"));
        Assert.True(game.World.RunUntil(static () => PlayerInfo.Instance.completeTaskCount == 1, 10));
    }

    [Fact]
    public void TwoMissionsADayAreSkippedForACheerAndNeverTwoOfOneSet()
    {
        using var game = new Interface();
        for (var set = 0; set < 3; set++)
        {
            PlayerInfo.Instance.InitCurrentTaskSet(set, 3, resetProgress: true);
            game.Screens.PushPopup("Task_popup");
            game.Settle();
            // Sets 0 and 1 offer the video; in set 2 the two for the day are used up. That last
            // round only looks and then leaves.
            Assert.Equal(set < 2, game.Has("Task_popup", "Video"));
            if (set == 2)
                break;
            // The row is taken before the tap, because the button is gone from it afterwards.
            var mission = Interface.Button("Task_popup", "Video").Parent!;
            game.TapForCheer("Task_popup", "Video");
            game.World.Run(3);
            // The row is done, and the other two rows of the set offer no video either.
            Assert.Equal(("cell/done", false), (mission.Get<Sprite>()!.Name, game.Has("Task_popup", "Video")));
            game.CloseNews();
        }
    }

    [Fact]
    public void ANewLevelAfterTheRunLeadsToItsResult()
    {
        using var game = new Interface();
        var player = PlayerInfo.Instance;
        player.ResetLevelUpTask();
        foreach (var mission in (int[])[0, 1, 2])
            TasksManager.Instance.SkipTask(mission);
        game.Screens.GameOverTriggered();
        game.World.Run(8); // the old missions fill up and leave, the next ones come
        Assert.Equal("LevelUp_TaskPopup*", game.Shown);
        // the way to the shop would lead past the result
        player.amountOfCoins = 0;
        Assert.True(game.Tap("LevelUp_TaskPopup", "Skip"));
        game.Settle();
        Assert.DoesNotContain(game.Of("NotEnoughCurencyPopup").Node.AllBelow<HitBox>(), static box => box.Node.Name == "Shop");
        Assert.True(game.Tap("NotEnoughCurencyPopup", "Close"));
        game.Settle();
        Assert.True(game.Tap("LevelUp_TaskPopup", "Close"));
        game.Settle();
        // Once the popup is closed, the result that it held up follows by itself.
        Assert.Contains("GameoverUI", game.Shown);
    }

    [Fact]
    public void MissionsStandInTheirPlacesAlsoWhenTheirChangeWasNotSeenToItsEnd()
    {
        using var game = new Interface();
        PlayerInfo.Instance.ResetLevelUpTask();
        foreach (var mission in (int[])[0, 1, 2])
            TasksManager.Instance.SkipTask(mission);
        game.Screens.PushPopup("LevelUp_TaskPopup");
        // Hidden ones are searched too, as the rows need not be visible yet. The place is noted
        // before any time passes, while the row still stands where it belongs.
        var row = game.Of("LevelUp_TaskPopup").Node.AllBelow<HitBox>(hidden: true).First(static box => box.Node.Name == "Skip").Node.Parent!;
        var place = row.LocalPosition.X;
        // Waits until the row has moved more than 100 to the left, so that the popup is closed in
        // the middle of the change.
        Assert.True(game.World.RunUntil(() => row.LocalPosition.X < place - 100, 8));
        game.Screens.ClosePopup();
        game.Settle();
        game.Screens.PushPopup("LevelUp_TaskPopup");
        // Looked at before any time passes, so the row must be put back by the opening itself.
        Assert.Equal(place, row.LocalPosition.X);
    }

    [Fact]
    public void ARunGoesOnToItsResultWhoeverClosesTheNewLevel()
    {
        using var game = new Interface();
        PlayerInfo.Instance.hadLevelup = true;
        game.Screens.GameOverTriggered();
        game.Settle();
        // Closes from outside, without the popup's own button: the result has to follow in this
        // case too.
        game.Screens.CloseAllPopups();
        game.Settle();
        Assert.Contains("GameoverUI", game.Shown);
    }

    [Fact]
    public void WhoClosesTheGameBeforeTheResultHasWhatTheRunHasBrought()
    {
        // Disposed by hand below, as the closing of the game is the deed and the checks come after
        // it.
        var game = new Interface();
        var player = PlayerInfo.Instance;
        player.hadLevelup = true;
        player.amountOfCoins = 10;
        player.highestScore = 100;
        GameStats.Instance.coins = 700;
        GameStats.Instance.score = 5000;
        game.Screens.GameOverTriggered();
        game.Settle();
        game.Dispose();
        // 10 and the 700 of the run make 710, and 5000 beats the old 100, although the result was
        // never reached.
        Assert.Equal((710, 5000), (player.amountOfCoins, player.highestScore));
    }

    [Fact]
    public void ASetOfWhichAllIsDoneGivesWayToTheNext()
    {
        using var game = new Interface();
        var player = PlayerInfo.Instance;
        foreach (var mission in (int[])[0, 1, 2])
            player.SetCurrentTaskProgress(mission, 9999); // before the game asked for less
        // Opening the popup is enough to move on from a set that was completed without it.
        game.Screens.PushPopup("Task_popup");
        Assert.Equal(1, player.currentTaskSet);
    }

    [Fact]
    public void SetsThatComeAgainAreCountedOn()
    {
        using var game = new Interface();
        var player = PlayerInfo.Instance;
        var sets = TasksManager.Instance.taskSetStoryCount + TasksData.repeatableTasks.Length;
        // Starts at the last set there is, with all those before it counted as completed, so the
        // number on show is that of the last one.
        player.InitCurrentTaskSet(sets - 1, 3, resetProgress: true);
        player.taskSetCompleted = sets - 1;
        player.ResetLevelUpTask();
        foreach (var mission in (int[])[0, 1, 2])
            TasksManager.Instance.SkipTask(mission);
        game.Screens.GameOverTriggered();
        game.World.Run(.3f);
        Assert.Equal(sets, Number());
        game.World.Run(8);
        // The index goes back to the first of the repeatable sets, which follow those of the
        // story, while the number shown goes on to one more than there are sets.
        Assert.Equal((TasksManager.Instance.taskSetStoryCount, sets + 1), (player.currentTaskSet, Number()));

        // Tries each number in the popup's own wording. Single fails if none or more than one
        // stands there, so the old and the new number may not be seen together.
        int Number() => Enumerable.Range(1, 99).Single(number =>
            game.Of("LevelUp_TaskPopup").Node.AllBelow<Label>()
                .Any(label => label.Text == Strings.Fill(LanguageKey.TASK_POPUP_TASK_SET_NUMBER, number)));
    }
}
