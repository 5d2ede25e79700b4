/*
 * Turns reward types into sprite names, and amounts into text for tiles. Lookups end in the
 * GetIconByRewardType that takes only a type: the overload with a runner passes on every type but
 * bp_role, and WithAmounts calls it for each pair. It asks CollectUpgradeManager for the active
 * pack when the type is collect, and otherwise reads the table. BonusOf works from the finished
 * sprite name, not from the type, so it depends on the exact text that prefix and table make
 * together.
 */
using System.Globalization;

namespace Laneway;

/// <summary>How rewards look.</summary>
public static class RewardIcons
{
    /// <summary>
    /// Names without the "icon/" that GetIconByRewardType puts before them. A type with no entry,
    /// such as notset, gets "gift" instead of an exception. If "score-booster" is renamed here,
    /// BonusOf must change with it, or it returns an empty text.
    /// </summary>
    static readonly Dictionary<RewardType, string> icons = new()
    {
        [RewardType.coins] = "coin",
        [RewardType.keys] = "key",
        [RewardType.daibi] = "event-coin",
        [RewardType.headstart2000] = "head-start",
        [RewardType.scorebooster] = "score-booster",
        [RewardType.helmet] = "hoverboard",
        [RewardType.leeSymbol] = "token-lee",
        [RewardType.turtlefokSymbol] = "token-turtlefok",
        [RewardType.vampireSymbol] = "token-vampire",
        [RewardType.workerSymbol] = "token-constructionWorker",
        [RewardType.seb] = "bottle-small",
        [RewardType.meb] = "bottle-medium",
        [RewardType.leb] = "bottle-large",
        [RewardType.NormalChest] = "chest-wood",
        [RewardType.SliverChest] = "chest-silver",
        [RewardType.bp_icon] = "crown",
        [RewardType.bp_helmet] = "hoverboard",
        [RewardType.bp_role] = "character",
        [RewardType.slotTickt] = "ticket",
    };

    /// <summary>A sprite. Finds look like those of the collection that is on.</summary>
    public static string GetIconByRewardType(RewardType type) =>
        type == RewardType.collect && CollectUpgradeManager.Instance.GetActiveRolePack() is { } pack
            ? CollectUpgradeManager.GetCollect(pack.title)!.Sprite
            : "icon/" + icons.GetValueOrDefault(type, "gift");

    /// <summary>A runner shows his own face.</summary>
    public static string GetIconByRewardType(RewardType type, Characters.CharacterType runner) =>
        type == RewardType.bp_role ? "face/" + runner : GetIconByRewardType(type);

    /// <summary>As tiles show them.</summary>
    public static (string Icon, string Amount)[] WithAmounts((RewardType Type, int Amount)[] rewards) =>
        Array.ConvertAll(rewards, static reward => (GetIconByRewardType(reward.Type), reward.Amount.Grouped()));

    /// <summary>What stands on the icon itself: so much a score booster adds for this player.</summary>
    public static string BonusOf(string icon) =>
        icon == "icon/score-booster"
            ? string.Create(CultureInfo.InvariantCulture, $"+{(int)PlayerInfo.Instance.GetPowerupDuration(PropType.scorebooster)}")
            : "";
}
