namespace Tests;

/// <summary>What the player has of everything that rewards are paid in.</summary>
static class Purse
{
    static readonly Dictionary<RewardType, Func<int>> kinds = new()
    {
        [RewardType.coins] = static () => Player.amountOfCoins,
        [RewardType.keys] = static () => Player.amountOfKeys,
        [RewardType.daibi] = static () => Player.amountOfDaibi,
        [RewardType.bp_icon] = static () => GameStats.Instance.BattlePassCollectNum,
        [RewardType.helmet] = static () => Player.GetUpgradeAmount(PropType.helmet),
        [RewardType.headstart2000] = static () => Player.GetUpgradeAmount(PropType.headstart2000),
        [RewardType.scorebooster] = static () => Player.GetUpgradeAmount(PropType.scorebooster),
    };

    static PlayerInfo Player => PlayerInfo.Instance;

    public static int Of(RewardType type) => kinds[type]();

    /// <summary>Sees that a deed brings this and nothing else.</summary>
    public static void Gains(IEnumerable<(RewardType Type, int Amount)> promised, Action deed) =>
        Assert.Equal(Text(type => promised.Sum(reward => reward.Type == type ? reward.Amount : 0)), Gained(deed));

    /// <summary>What a deed brings, such as "coins 300, helmet 1".</summary>
    public static string Gained(Action deed)
    {
        var before = kinds.Keys.ToDictionary(static type => type, Of);
        deed();
        return Text(type => Of(type) - before[type]);
    }

    static string Text(Func<RewardType, int> amountOf) =>
        string.Join(", ", kinds.Keys.Where(type => amountOf(type) != 0).Select(type => $"{type} {amountOf(type)}"));
}
