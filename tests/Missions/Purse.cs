namespace Tests;

/// <summary>What the player has of everything that rewards are paid in.</summary>
static class Purse
{
    static readonly RewardType[] kinds =
    [
        RewardType.coins, RewardType.keys, RewardType.daibi, RewardType.bp_icon, RewardType.helmet, RewardType.headstart2000,
        RewardType.scorebooster,
    ];

    static PlayerInfo Player => PlayerInfo.Instance;

    public static int Of(RewardType type) =>
        type switch
        {
            RewardType.coins => Player.amountOfCoins,
            RewardType.keys => Player.amountOfKeys,
            RewardType.daibi => Player.amountOfDaibi,
            RewardType.bp_icon => GameStats.Instance.BattlePassCollectNum,
            _ => Player.GetUpgradeAmount(Enum.Parse<PropType>($"{type}")),
        };

    /// <summary>Sees that a deed brings this and nothing else.</summary>
    public static void Gains(IEnumerable<(RewardType Type, int Amount)> promised, Action deed) =>
        Assert.Equal(Text(kind => promised.Sum(reward => reward.Type == kind ? reward.Amount : 0)), Gained(deed));

    /// <summary>What a deed brings, such as "coins 300, helmet 1".</summary>
    public static string Gained(Action deed)
    {
        var before = kinds.ToDictionary(static kind => kind, Of);
        deed();
        return Text(kind => Of(kind) - before[kind]);
    }

    static string Text(Func<RewardType, int> amountOf) =>
        string.Join(", ", kinds.Where(kind => amountOf(kind) != 0).Select(kind => $"{kind} {amountOf(kind)}"));
}
