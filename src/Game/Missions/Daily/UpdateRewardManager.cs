namespace Laneway;

/// <summary>What is given for a new version: two things in turn from a list that begins anew at its end.</summary>
public static class UpdateRewardManager
{
    static readonly (RewardType type, int number)[] updateRewards =
    [
        (RewardType.coins, 1500), (RewardType.keys, 5), (RewardType.leeSymbol, 5), (RewardType.headstart2000, 2), (RewardType.helmet, 5),
        (RewardType.turtlefokSymbol, 5), (RewardType.scorebooster, 3),
    ];

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>The two things that the next update of the game brings.</summary>
    public static (RewardType type, int number)[] GetUpdateRewardInfo() => [At(Player.updateRewardIndex), At(Player.updateRewardIndex + 1)];

    static (RewardType, int) At(int index)
    {
        var (type, number) = updateRewards[index % updateRewards.Length];
        return (FreeRewardManager.Useful(type), number);
    }

    /// <summary>Pays both and saves; false when there is nothing to claim.</summary>
    public static bool GetReward()
    {
        if (!Player.updateFromLastApp)
            return false;
        var rewards = GetUpdateRewardInfo();
        Player.updateFromLastApp = false;
        Player.updateRewardIndex = (Player.updateRewardIndex + 1) % updateRewards.Length;
        FreeRewardManager.SetAwards(null, rewards);
        Player.SaveIfDirty();
        return true;
    }
}
