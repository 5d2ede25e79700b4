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
        var first = Array.FindIndex(Achievements.achievementArray, static tier => tier.type == TaskType.Roll);
        TasksManager.Instance.PlayerDidThis(TaskTarget.Roll, Achievements.achievementArray[first + 2].aim);
        game.Screens.PushScreen("FrontUI");
        game.Settle();
        var shine = game.Of("FrontUI").Node.AllBelow<TaskHelper>().Single().bg;
        Assert.True(shine.Enabled);
        Assert.True(game.Tap("FrontUI", "Missions"));
        game.Settle();
        var best = game.Of("Task_popup").Node.GetBelow<AchievementCell>()!;
        string[] paid = ["coins", "coins", "keys", ""];
        foreach (var kind in paid)
        {
            var promised = best.rewardLbl.Text.Replace(",", "");
            var purse = new Purse();
            best.OnClick();
            game.Settle();
            Assert.Equal(kind == "" ? "" : $"{kind} {promised}", purse.Gained);
            Assert.Equal(kind == "" ? "FrontUI Task_popup*" : "FrontUI GetFreeRewardPopup* Task_popup", game.Shown);
            game.Screens.ClosePopupplus("GetFreeRewardPopup");
            game.Settle();
        }
        Assert.False(shine.Enabled);
    }

    [Fact]
    public void TheListScrollsWhereverThePointerIsInIt()
    {
        using var game = new Interface();
        TaskAndAchievementPopup.IsTask = false;
        game.Screens.PushPopup("Task_popup");
        game.Settle();
        var list = game.Of("Task_popup").Node.GetBelow<AchievementScrollView>()!;
        var row = list.Node.AllBelow<AchievementCell>()[1].Node;

        game.World.Pointer.Swipe(row, new(0, 120));
        var dragged = list.Place;
        Assert.True(dragged > 0);
        game.World.Pointer.Wheel(-1);
        game.Settle();
        Assert.True(list.Place > dragged);

        Device.Resize(540, 1920);
        list.Place = 1;
        game.Settle();
        var last = Achievements.achievementInfo[TasksManager.NumberOf(list._orders[^1], 0) - TasksManager.Missions];
        Assert.Contains(list.Node.AllBelow<AchievementCell>(), cell => cell.title.Text == Strings.Get(last.title!));
    }
}
