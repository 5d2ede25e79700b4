using System.Globalization;

namespace Laneway;

/// <summary>How rewards look.</summary>
public static class RewardIcons
{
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

    /// <summary>Of a gift that was celebrated later.</summary>
    public static string Of(CelebrationReward reward) =>
        reward switch
        {
            { rewardType: CelebrationRewardType.keys } => "icon/key",
            { rewardType: CelebrationRewardType.powerup, powerupType: PropType.headstart2000 } => "icon/head-start",
            { rewardType: CelebrationRewardType.powerup, powerupType: PropType.scorebooster } => "icon/score-booster",
            { rewardType: CelebrationRewardType.powerup } => "icon/hoverboard",
            { rewardType: CelebrationRewardType.symbol } => "icon/token-" + reward.characterType,
            _ => "icon/coin",
        };

    /// <summary>A sprite. Finds look like those of the collection that is on.</summary>
    public static string Of(RewardType type) =>
        type == RewardType.collect && CollectUpgradeManager.Instance.GetActiveRolePack() is { } pack
            ? CollectUpgradeManager.GetCollect(pack.title)!.Sprite
            : "icon/" + icons.GetValueOrDefault(type, "gift");

    /// <summary>A runner shows his own face.</summary>
    public static string Of(RewardType type, Characters.CharacterType runner) => type == RewardType.bp_role ? "face/" + runner : Of(type);

    /// <summary>What stands on the icon itself: so much a score booster adds for this player.</summary>
    public static string BonusOf(string icon) =>
        icon == "icon/score-booster"
            ? string.Create(CultureInfo.InvariantCulture, $"+{(int)PlayerInfo.Instance.GetPowerupDuration(PropType.scorebooster)}")
            : "";
}
