/*
 * Plays through the achievements page of Task_popup: claiming finished tiers from the top row, and
 * scrolling the list by swipe and wheel. Progress is reported to TasksManager.Instance before the
 * page opens, and the tests then look at the rows, the player's purse and the signs on FrontUI.
 * Achievements.achievementArray and achievementInfo are read with the same index.
 */
namespace Tests;

public sealed class AchievementTests
{
    [Fact]
    public void WhatCanBeClaimedComesFirstAndEachTierPaysOnceWhatItPromises()
    {
        using var game = new Interface();
        var player = PlayerInfo.Instance;
        player.tutorialStep = TutorialStep.Taught;
        player.amountOfLevel = 1;
        _ = new Asked(); // no mission ends meanwhile
        // the first two of three tiers
        var first = Array.FindIndex(Achievements.achievementArray, static tier => tier.type == TaskType.GetHelmetAmount);
        // Reaching the aim of the second tier completes the first as well, but leaves the third
        // open.
        TasksManager.Instance.PlayerDidThis(TaskTarget.GetHelmetAmount, Achievements.achievementArray[first + 1].aim);
        game.Screens.PushScreen("FrontUI");
        game.Settle();
        var shine = game.Of("FrontUI").Node.AllBelow<TaskHelper>().Single().bg;
        Assert.True(shine.Enabled);
        Assert.True(game.Tap("FrontUI", "Missions"));
        game.Settle();
        var page = (TaskAndAchievementPopup)game.Of("Task_popup");
        // The first cell below the page is the top row, so this also checks that what can be
        // claimed comes first.
        var best = page.Node.GetBelow<AchievementCell>()!;
        foreach (var tier in (int[])[0, 1])
        {
            var kind = Achievements.achievementInfo[first + tier].rewardType;
            Assert.True(page.achievementTip.Active);
            // Read before the tap, because afterwards the row moves on to the next tier.
            var promised = best.rewardLbl.Text;
            var purse = new Purse();
            Assert.True(game.Tap("Task_popup", "Claim"));
            game.Settle();
            Assert.Equal($"{kind} {promised}", purse.Gained);
            Assert.Equal("FrontUI GetFreeRewardPopup* Task_popup", game.Shown);
            game.Screens.ClosePopupplus("GetFreeRewardPopup");
            game.Settle();
        }
        best.OnClick(); // one tap too many
        game.Settle();
        Assert.Equal("FrontUI Task_popup*", game.Shown);
        // With nothing left to claim, both signs have to go out.
        Assert.False(shine.Enabled || page.achievementTip.Active);
        Assert.Contains(page.medals.Node.AllBelow<Label>(), static label => label.Text.StartsWith("2 / "));

        // his card counts only what is complete: no achievement yet, and the runner with whom he began
        game.Screens.PushPopup("PlayerInfo");
        var card = (PlayerInfoPopup)game.Of("PlayerInfo");
        // Two tiers are claimed, but the third is missing, so the achievement as a whole does not
        // count.
        Assert.Equal(("0", "1"), (card.achiNum.Text.Split(' ')[0], card.charNum.Text.Split(' ')[0]));
    }

    [Fact]
    public void TheListScrollsWhereverThePointerIsInIt()
    {
        using var game = new Interface();
        // Chooses the achievements instead of the missions, and must be set before the popup is
        // pushed.
        TaskAndAchievementPopup.IsTask = false;
        game.Screens.PushPopup("Task_popup");
        game.Settle();
        var list = game.Of("Task_popup").Node.GetBelow<AchievementScrollView>()!;
        var row = list.Node.AllBelow<AchievementCell>()[1].Node;

        game.World.Pointer.Swipe(row, new(0, 120));
        var dragged = list.Place;
        Assert.True(dragged > 0);
        // The pointer still rests where the swipe ended; the wheel has to move the list on from
        // there.
        game.World.Pointer.Wheel(-1);
        game.Settle();
        Assert.True(list.Place > dragged);

        Device.Resize(540, 1920);
        list.Place = 1;
        game.Settle();
        // The numbers of achievements follow those of the missions, so taking off
        // TasksManager.Missions gives the index in achievementInfo.
        var last = Achievements.achievementInfo[TasksManager.NumberOf(list._orders[^1], 0) - TasksManager.Missions];
        Assert.Contains(list.Node.AllBelow<AchievementCell>(), cell => cell.title.Text == Strings.Get(last.title!));
    }
}
