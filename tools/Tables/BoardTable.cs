using static Laneway.Helmets;

namespace Tables;

/// <summary>All boards, in the order of the lists.</summary>
static class BoardTable
{
    public static void Make(Source source)
    {
        var rows = source.Read<HelmType, Helm>("boards");
        rows.CheckKeys(Enum.GetValues<HelmType>().Except([HelmType.notset, HelmType.none]));
        foreach (var row in rows)
        {
            var unlock = row.Value.unlockType;
            row.Check(row.Value.price > 0 == unlock is not UnlockType.alwaysUnlocked, "price", "a price of 0 means free.");
            row.Check(FixedWay(row.Key) is not { } way || unlock == way, "unlockType", $"the game gives {row.Key} by {FixedWay(row.Key)}.");
            row.Check(
                unlock is not UnlockType.alwaysUnlocked || row.Key is HelmType.normal,
                "unlockType",
                "only the first board is everybody's: others are lent and given away."
            );
        }

        helmData = rows.ToDictionary();
        foreach (var row in rows)
            helmData[row.Key] = Complete(row.Key, row.Value);
        helmOrder = [.. rows.Select(row => row.Key)];
        Save();
    }

    /// <summary>How those are obtained that the game hands out by name.</summary>
    static UnlockType? FixedWay(HelmType board) =>
        board switch
        {
            HelmType.normal => UnlockType.alwaysUnlocked,
            HelmType.magiccarpet or HelmType.guitar or HelmType.biscuits => UnlockType.collect,
            HelmType.jordan => UnlockType.pay,
            HelmType.wave => UnlockType.battlepass,
            HelmType.edge => UnlockType.superRunner,
            _ => null,
        };

    /// <summary>What follows from the rest.</summary>
    static Helm Complete(HelmType board, Helm helm) =>
        helm with
        {
            helmModelName = board.ToString(),
            description = helm switch
            {
                { useSuperShoes: true } => LanguageKey.UI_SCREEN_HELM_BOARD_SKILL_SUPER_JUMP,
                { speed: true } => LanguageKey.UI_SCREEN_HELM_BOARD_SKILL_SUPER_SPEED,
                { sleep: true } => LanguageKey.UI_SCREEN_HELM_BOARD_SKILL_STAY_LOW,
                { useMagent: true } => LanguageKey.UPGRADES_COIN_MAGNET,
                _ => LanguageKey.UI_SCREEN_HELM_BOARD_SKILL_EFFECT_TRAIL,
            },
            hasOnlineSettings = helm.unlockType is UnlockType.battlepass or UnlockType.superRunner,
        };
}
