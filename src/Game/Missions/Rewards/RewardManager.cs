namespace Laneway;

/// <summary>Rewards that wait in the profile to be celebrated; each is paid as it leaves the queue.</summary>
public static class RewardManager
{
    static readonly PerWorld<bool> showsAll = new();

    /// <summary>The celebration shows all that waits, not only the last.</summary>
    public static bool canShowMultipleQueuedCelebrations
    {
        get => showsAll.Value;
        set => showsAll.Value = value;
    }

    public static int rewardsToUnlockCount => Player.pendingRewards.Count;

    static PlayerInfo Player => PlayerInfo.Instance;

    public static void AddRewardToUnlock(CelebrationReward reward)
    {
        if (!reward.IsKnown)
            World.Current.Log.Warn($"RewardManager You can't add a not set reward to unlock: {reward}");
        else
            AddChestToUnlock(reward, immediately: true);
    }

    /// <summary>A small chest: what a wooden one holds first, drawn now.</summary>
    public static void AddSmallChest()
    {
        var prize = ChestsData.GetChest(ChestType.Normal)!.Roll()[0];
        var look = ChestsData.GetPrizeEntryTemplate(prize.itemType)!;
        AddRewardToUnlock(new()
        {
            CelebrationRewardOrigin = CelebrationRewardOrigin.Chest,
            rewardType = look.isSymbol ? CelebrationRewardType.symbol
                : look.isProp ? CelebrationRewardType.powerup
                : prize.itemType == PrizeEntryType.Key ? CelebrationRewardType.keys
                : CelebrationRewardType.coins,
            amount = prize.min,
            characterType = look.characterType,
            powerupType = look.propType,
        });
    }

    /// <summary>Whatever waits already is not added again.</summary>
    /// <param name="immediately">The profile is saved at once.</param>
    public static void AddChestToUnlock(CelebrationReward reward, bool immediately)
    {
        if (Player.pendingRewards.Exists(reward.Find))
            return;
        reward.Uid = World.Current.Clock.LocalNow.Ticks + World.Current.Random.Next(int.MaxValue);
        Player.AddPendingReward(reward);
        if (immediately)
            Player.SaveIfImmediatelyDirty();
    }

    /// <summary>It waits no longer.</summary>
    public static void RewardPayedOut(CelebrationReward reward) => Player.RemovePendingReward(reward);

    /// <summary>What the next celebration shows.</summary>
    public static CelebrationReward[] GetRewardsToUnlockForCelebration() =>
        Player.lastAddedReward is { } last && !canShowMultipleQueuedCelebrations ? [last] : [.. Player.pendingRewards];

    /// <summary>Runners and boards that the player may try.</summary>
    public static CelebrationReward[] GetTrialRewardsToUnlock() => [.. Player.pendingRewards.Where(IsTrial)];

    public static bool CheckTrialRewardsToUnlock() => Player.pendingRewards.Exists(IsTrial);

    public static bool IsRewardChest(CelebrationReward reward) =>
        reward.CelebrationRewardOrigin is CelebrationRewardOrigin.Chest or CelebrationRewardOrigin.SuperChest;

    /// <summary>Pays at once whatever needs no chest to be opened.</summary>
    public static void PayoutNonChestRewards()
    {
        foreach (var reward in Player.pendingRewards.Where(static reward => !IsRewardChest(reward)).ToArray())
            UIScreenController.Instance.PayoutCelebrationReward(reward);
    }

    static bool IsTrial(CelebrationReward reward) =>
        (reward.CelebrationRewardOrigin, reward.rewardType)
            is (CelebrationRewardOrigin.CharacterUnlock, CelebrationRewardType.trialCharacter)
                or (CelebrationRewardOrigin.HelmetUnlock, CelebrationRewardType.trialHelm);
}
