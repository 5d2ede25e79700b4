using static Laneway.Characters;

namespace Tests;

/// <summary>All that can be won, as the player has it; tells what has come and gone since.</summary>
sealed class Purse
{
    static PlayerInfo Player => PlayerInfo.Instance;

    readonly (string Name, int Amount)[] before = All();

    /// <summary>Such as "coins -500, keys 3", by the names of rewards; "" when nothing has changed.</summary>
    public string Gained => Text(All().Zip(before, static (now, then) => (now.Name, now.Amount - then.Amount)));

    /// <summary>The experience in one bottle of each size.</summary>
    public static int Bottles =>
        new[] { PrizeEntryType.SEB, PrizeEntryType.MEB, PrizeEntryType.LEB }
            .Sum(static bottle => ChestsData.GetPrizeEntryTemplate(bottle)!.ExpPoint);

    public static int Of(RewardType type) => All().First(kind => kind.Name == $"{type}").Amount;

    /// <summary>Sees that a deed brings this and nothing else.</summary>
    public static void Gains(IEnumerable<(RewardType Type, int Amount)> promised, Action deed)
    {
        var purse = new Purse();
        deed();
        var sums = promised.ToLookup(static reward => $"{reward.Type}", static reward => reward.Amount);
        Assert.Equal(Text(purse.before.Select(kind => (kind.Name, sums[kind.Name].Sum()))), purse.Gained);
    }

    static string Text(IEnumerable<(string Name, int Amount)> gains) =>
        string.Join(", ", gains.Where(static gain => gain.Amount != 0).Select(static gain => $"{gain.Name} {gain.Amount}"));

    static (string Name, int Amount)[] All() =>
    [
        ("coins", Player.amountOfCoins), ("keys", Player.amountOfKeys), ("daibi", Player.amountOfDaibi),
        ("helmet", Player.GetUpgradeAmount(PropType.helmet)), ("headstart2000", Player.GetUpgradeAmount(PropType.headstart2000)),
        ("scorebooster", Player.GetUpgradeAmount(PropType.scorebooster)), ("leeSymbol", Player.GetCollectedSymbols(CharacterType.lee)),
        ("turtlefokSymbol", Player.GetCollectedSymbols(CharacterType.turtlefok)),
        ("vampireSymbol", Player.GetCollectedSymbols(CharacterType.vampire)),
        ("workerSymbol", Player.GetCollectedSymbols(CharacterType.constructionWorker)),
        ("collect", CollectUpgradeManager.Instance.GetActiveRolePack() is { } pack ? CollectUpgradeManager.Instance[pack.title] : 0),
        ("slotTickt", SlotDataManager.Instance.GetTicketCount()), ("bp_icon", GameStats.Instance.BattlePassCollectNum),
        ("experience", Enumerable.Range(1, Player.amountOfLevel - 1).Sum(Player.GetExpNeed) + Player.amountOfExp),
    ];
}
