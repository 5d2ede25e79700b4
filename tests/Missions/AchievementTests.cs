namespace Tests;

public sealed class AchievementTests
{
    [Fact]
    public void WhatCanBeClaimedComesFirstAndIsPaidOnce()
    {
        using var game = new Interface();
        var player = PlayerInfo.Instance;
        player.tutorialStep = TutorialStep.Taught;
        player.amountOfLevel = 1;
        TasksManager.Instance.PlayerDidThis(TaskTarget.Roll, 150); // the first tier of Rolling Stone
        game.Screens.PushScreen("FrontUI");
        game.Settle();
        var shine = game.Of("FrontUI").Node.AllBelow<TaskHelper>().Single().bg;
        Assert.True(shine.Enabled);
        Assert.True(game.Tap("FrontUI", "Missions"));
        game.Settle();
        var best = Achievements.achievementInfo[game.Of("Task_popup").Node.GetBelow<AchievementList>()!.orders[0] * 3];
        Assert.Equal(("UI_POPUP_ACHIEVEMENT_NEW_TITLE04", RewardType.coins), (best.title, best.rewardType));
        var coins = player.amountOfCoins;
        Assert.True(game.Tap("Task_popup", "Claim"));
        game.Settle();
        game.Of("Task_popup").Node.GetBelow<AchievementCell>()!.OnClick(); // a second tap on the same row
        Assert.Equal(best.rewardAmount, player.amountOfCoins - coins);
        Assert.Equal("FrontUI GetFreeRewardPopup* Task_popup", game.Shown);
        game.Screens.CloseAllPopupsEX("GetFreeRewardPopup");
        game.Settle();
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
