namespace Tests;

public sealed class AchievementTests
{
    [Fact]
    public void WhatCanBeClaimedComesFirstAndIsPaidOnce()
    {
        using var game = new Interface();
        var player = PlayerInfo.Instance;
        (player.tutorialStep, player.amountOfLevel) = (6, 1);
        TasksManager.Instance.PlayerDidThis(TaskTarget.Roll, 150); // the first tier of Rolling Stone
        var best = Achievements.achievementInfo[AchievementList.Order()[0] * 3];
        Assert.Equal(("UI_POPUP_ACHIEVEMENT_NEW_TITLE04", RewardType.coins), (best.title, best.rewardType));

        game.Screens.PushScreen("FrontUI");
        game.Settle();
        Assert.True(game.Tap("FrontUI", "Missions"));
        game.Settle();
        var coins = player.amountOfCoins;
        Assert.True(game.Tap("Task_popup", "Claim"));
        game.Settle();
        game.Of("Task_popup").Node.GetBelow<AchievementCell>()!.OnClick(); // a second tap on the same row
        Assert.Equal(best.rewardAmount, player.amountOfCoins - coins);
        Assert.Equal("FrontUI GetFreeRewardPopup* Task_popup", game.Shown);
        Assert.False(player.GetAllAchievementAward());
    }
}
