namespace Tests;

/// <summary>Each reward is paid once.</summary>
public sealed class RewardTests : IDisposable
{
    readonly World world = new(Contents.Catalog);
    readonly PlayerInfo player = PlayerInfo.Instance;

    public RewardTests()
    {
        ChestsData.LoadFile();
        Characters.LoadFile();
        TasksData.LoadFiles();
        Achievements.LoadFile();
        player.amountOfCoins = 0;
        player.amountOfKeys = 0;
    }

    public void Dispose()
    {
        Assert.Empty(world.Log.Errors);
        world.Dispose();
    }

    [Fact]
    public void ShownRewardsArePaidBeforeTheyAreTaken()
    {
        var taken = 0;
        FreeRewardManager.SetAwards(() => taken++, (RewardType.coins, 100), (RewardType.keys, 5), (RewardType.seb, 2),
            (RewardType.helmet, 3), (RewardType.leeSymbol, 4));
        FreeRewardManager.SetRewardTypeOnlyShow(RewardType.coins, 50, () => taken++);
        Assert.Equal(
            (100, 5, 40, 4, 2),
            (player.amountOfCoins, player.amountOfKeys, player.amountOfExp,
                player.GetCollectedSymbols(Characters.CharacterType.lee), taken));
        Assert.Equal(150, player.GetCurrentTaskProgress(3)); // the first achievement counts earned coins
    }

    [Fact]
    public void APrizeThatRaisesTheLevelOpensOnePopup()
    {
        var screens = world.Add(UIScreenController.Build()).Get<UIScreenController>()!;
        screens.SwitchScreen("FrontUI");
        new PrizeEntry(PrizeEntryType.LEB, 1, 1, 1).PayoutReward();
        new PrizeEntry(PrizeEntryType.LEB, 1, 1, 1).PayoutReward();
        world.Step();
        Assert.Equal((3, false), (player.amountOfLevel, player.hadLevelup));
        Assert.Equal("LevelUp_TaskPopup", screens.GetCurrentPopupName());
        screens.ClosePopup();
        Assert.False(screens.PopupContains("LevelUp_TaskPopup"));
    }

    [Fact]
    public void AQueuedRewardWaitsUntilItIsPaid()
    {
        var screens = world.Add(UIScreenController.Build()).Get<UIScreenController>()!;
        CelebrationReward chest =
            new() { CelebrationRewardOrigin = CelebrationRewardOrigin.Chest, rewardType = CelebrationRewardType.coins, amount = 250 };
        CelebrationReward keys =
            new() { CelebrationRewardOrigin = CelebrationRewardOrigin.ChestMini, rewardType = CelebrationRewardType.keys, amount = 3 };
        foreach (var reward in (CelebrationReward[])[chest, keys, keys, new()])
            RewardManager.AddRewardToUnlock(reward);
        Assert.Equal([keys], RewardManager.GetRewardsToUnlockForCelebration());
        RewardManager.canShowMultipleQueuedCelebrations = true;
        Assert.Equal([chest, keys], RewardManager.GetRewardsToUnlockForCelebration());

        screens.PayoutCelebrationReward(keys);
        screens.PayoutCelebrationReward(keys);
        Assert.Equal((3, 0, 1), (player.amountOfKeys, player.amountOfCoins, RewardManager.rewardsToUnlockCount));
        screens.PayoutCelebrationReward(chest);
        screens.PayoutCelebrationReward(chest);
        Assert.Equal((250, 0), (player.amountOfCoins, RewardManager.rewardsToUnlockCount));
    }
}
