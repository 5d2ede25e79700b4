namespace Tests;

public sealed class RewardPopupTests
{
    /// <summary>All is paid when the popup opens, so neither a double tap nor the end of the game at that moment changes anything.</summary>
    [Fact]
    public void TakenRewardsFlyAwayAndTheCallerGoesOn()
    {
        using var game = new Interface();
        ChestsData.LoadFile();
        var (player, taken) = (PlayerInfo.Instance, 0);
        var (coins, keys) = (player.amountOfCoins, player.amountOfKeys);
        FreeRewardManager.SetAwards(() => taken++, (RewardType.coins, 500), (RewardType.keys, 20), (RewardType.leb, 1));
        Assert.Equal((coins + 500, keys + 20), (player.amountOfCoins, player.amountOfKeys));
        game.Settle();
        Assert.True(game.Tap("GetFreeRewardPopup", "Get"));
        Assert.True(game.World.RunUntil(() => taken > 0));
        game.Settle();
        Assert.Equal(("", 1, coins + 500), (game.Shown, taken, player.amountOfCoins));
    }

    /// <summary>All that waits is celebrated in turn, and what was not yet seen when the game ended waits on.</summary>
    [Fact]
    public void CelebrationsFollowEachOther()
    {
        using var game = new Interface();
        var player = PlayerInfo.Instance;
        player.amountOfKeys = 0;
        RewardManager.canShowMultipleQueuedCelebrations = true;
        RewardManager.AddRewardToUnlock(
            new() { CelebrationRewardOrigin = CelebrationRewardOrigin.NewHighScore, rewardType = CelebrationRewardType.highscore, score = 1000 });
        RewardManager.AddRewardToUnlock(
            new() { CelebrationRewardOrigin = CelebrationRewardOrigin.Chest, rewardType = CelebrationRewardType.keys, amount = 5 });
        player.Grant(Helmets.HelmType.rainbow);

        for (var left = 2; left >= 0; left--)
        {
            game.World.Run(1);
            Assert.Equal((left, 5), (RewardManager.rewardsToUnlockCount, player.amountOfKeys));
            Assert.True(game.Tap("CelebrationPopup", "Continue"));
        }
        game.Settle();
        Assert.Equal(("", 5), (game.Shown, player.amountOfKeys));
    }
}
