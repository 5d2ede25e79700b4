using static Laneway.Characters;

namespace Tests;

/// <summary>All that can be won, as the player has it; tells what has come and gone since.</summary>
sealed class Purse
{
    static PlayerInfo Player => PlayerInfo.Instance;

    readonly (string Name, int Amount)[] before = All();

    /// <summary>Such as "coins -500, keys 3", by the names of rewards; "" when nothing has changed.</summary>
    public string Gained =>
        string.Join(", ", All().Zip(before).Where(static pair => pair.First != pair.Second)
            .Select(static pair => $"{pair.First.Name} {pair.First.Amount - pair.Second.Amount}"));

    /// <summary>The experience in one bottle of each size.</summary>
    public static int Bottles =>
        new[] { PrizeEntryType.SEB, PrizeEntryType.MEB, PrizeEntryType.LEB }
            .Sum(static bottle => ChestsData.GetPrizeEntryTemplate(bottle)!.ExpPoint);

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
