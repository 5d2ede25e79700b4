/*
 * Pays rewards by their three ways, straight from FreeRewardManager, as a prize and through the
 * queue of celebrations, and compares what the player has before and after. The constructor makes
 * a world, loads the tables and empties the purse; Dispose then looks for errors in the log.
 * Screens are built only by the tests that need them.
 */
namespace Tests;

/// <summary>Each reward is paid once.</summary>
public sealed class RewardTests : IDisposable
{
    /// <summary>
    /// Fields are set from top to bottom, so the world exists before the player is read.
    /// </summary>
    readonly World world = new(Contents.Catalog);
    readonly PlayerInfo player = PlayerInfo.Instance;

    /// <summary>
    /// The tables have to be there before a test begins: Asked looks into those of the missions,
    /// Purse.Bottles into those of the chests.
    /// </summary>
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
        (RewardType Type, int Amount)[] rewards =
        [
            (RewardType.coins, 100), (RewardType.keys, 2), (RewardType.daibi, 3), (RewardType.helmet, 4), (RewardType.headstart2000, 5),
            (RewardType.scorebooster, 6), (RewardType.leeSymbol, 7), (RewardType.turtlefokSymbol, 8), (RewardType.vampireSymbol, 9),
            (RewardType.workerSymbol, 10), (RewardType.collect, 11), (RewardType.slotTickt, 12), (RewardType.bp_icon, 13),
        ];
        // Comes before the purse is opened, which reads "collect" as 0 as long as no role pack is
        // active.
        Campaign.Begin("007");
        var asked = new Asked(TaskType.EarnCoin);
        var purse = new Purse();
        var taken = 0;
        FreeRewardManager.SetAwards(() => taken++, [.. rewards, (RewardType.seb, 1), (RewardType.meb, 1), (RewardType.leb, 1)]);
        // Only shown, not paid: the purse gains 100 coins, not 150. The mission for earned coins
        // counts these 50 all the same, hence 150 there.
        FreeRewardManager.SetRewardTypeOnlyShow(RewardType.coins, 50, () => taken++);
        // The texts can be compared because the rewards above stand in the same order as in Purse,
        // with the experience of the three bottles last.
        Assert.Equal(
            string.Join(", ", rewards.Select(static reward => $"{reward.Type} {reward.Amount}")) + $", experience {Purse.Bottles}",
            purse.Gained);
        Assert.Equal((2, 150), (taken, asked.Progress[0]));
    }

    [Fact]
    public void APrizeThatRaisesTheLevelOpensOnePopup()
    {
        var screens = world.Add(UIScreenController.Build()).Get<UIScreenController>()!;
        screens.SwitchScreen("FrontUI");
        var asked = new Asked(TaskType.PlayerLevel);
        // Two bottles in a row, before a step is made that could open anything.
        new PrizeEntry(PrizeEntryType.LEB, 1, 1, 1).PayoutReward();
        new PrizeEntry(PrizeEntryType.LEB, 1, 1, 1).PayoutReward();
        world.Step();
        Assert.Equal((3, 3, false), (player.amountOfLevel, asked.Progress[0], player.hadLevelup));
        Assert.Equal("LevelUp_TaskPopup", screens.GetCurrentPopupName());
        screens.ClosePopup();
        // Closing the one popup leaves no second one behind, though two prizes were paid.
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
        var asked = new Asked(TaskType.EarnCoin);
        // The same keys twice and an empty reward: neither the repetition nor the empty one comes
        // out of the queue below.
        foreach (var reward in (CelebrationReward[])[chest, keys, keys, new()])
            RewardManager.AddRewardToUnlock(reward);
        Assert.Equal([keys], RewardManager.GetRewardsToUnlockForCelebration());
        RewardManager.canShowMultipleQueuedCelebrations = true;
        Assert.Equal([chest, keys], RewardManager.GetRewardsToUnlockForCelebration());

        screens.PayoutCelebrationReward(keys);
        // Paying again what has left the queue brings nothing: 3 keys, not 6, and only the chest
        // still waits.
        screens.PayoutCelebrationReward(keys);
        Assert.Equal((3, 0, 1), (player.amountOfKeys, player.amountOfCoins, RewardManager.rewardsToUnlockCount));
        screens.PayoutCelebrationReward(chest);
        screens.PayoutCelebrationReward(chest);
        Assert.Equal((250, 250, 0), (player.amountOfCoins, asked.Progress[0], RewardManager.rewardsToUnlockCount));
    }
}
