using System.Globalization;

namespace Laneway;

/// <summary>The next of the tiers that come again and again; of those that are reached, all together.</summary>
public sealed class BattlepassLoopCell(LadderRow row) : Component
{
    public int curIdx { get; private set; }
    public HitBox unlockbg => row.Claim;

    static BattlePassDatas Tiers => BattlePassDatas.Instance;

    public void fresh()
    {
        curIdx = Math.Max(GameStats.Instance.BattlePassRewardIdx + 1, Tiers.BattlePassData.Length);
        var isReady = BattlePassBtn.HasRewardToGet(curIdx);
        var last = isReady ? Tiers.GetLockLevelALL() - 1 : curIdx;
        row.Show(
            last == curIdx
                ? curIdx.ToString(CultureInfo.InvariantCulture)
                : string.Create(CultureInfo.InvariantCulture, $"{curIdx}–{last}"),
            isReady ? RewardState.Ready : RewardState.Locked,
            RewardIcons.WithAmounts(Tiers.RewardsOf(curIdx, last + 1, Season.Current)));
    }

    /// <summary>Pays all that are reached, once.</summary>
    public void Reward(Action collected)
    {
        if (!BattlePassBtn.HasRewardToGet(curIdx))
            return;
        var goods = new List<(RewardType, int)>();
        // chests come first, so that they are paid for whoever leaves now
        foreach (var (type, amount) in Tiers.Take(Tiers.GetLockLevelALL(), Season.Current))
            if (type is not (RewardType.NormalChest or RewardType.SliverChest))
                goods.Add((type, amount));
            else
                for (var i = 0; i < amount; i++)
                    BattlePassCell.OpenChest(type);
        FreeRewardManager.SetAwards(collected, [.. goods]);
        PlayerInfo.Instance.SaveIfDirty();
    }
}
