using System.Globalization;

namespace Laneway;

/// <summary>The next of the tiers that come again and again.</summary>
public sealed class BattlepassLoopCell(LadderRow row) : Component
{
    BattlePassItemData_Loop item = null!;

    public int curIdx { get; private set; }
    public HitBox unlockbg => row.Claim;

    static GameStats Stats => GameStats.Instance;
    static BattlePassDatas Tiers => BattlePassDatas.Instance;

    public void fresh()
    {
        var first = Tiers.BattlePassData.Length;
        curIdx = Math.Max(Stats.BattlePassRewardIdx + 1, first);
        item = Tiers.BattlePassData_Loop[Math.Min(curIdx - first, Tiers.BattlePassData_Loop.Length - 1)];
        row.Show(
            curIdx.ToString(CultureInfo.InvariantCulture),
            BattlePassBtn.HasRewardToGet(curIdx) ? RewardState.Ready : RewardState.Locked,
            (RewardIcons.GetIconByRewardType(item.Freereward), item.FreerewardNum.Grouped()),
            (RewardIcons.GetIconByRewardType(item.Freereward2), item.FreerewardNum2.Grouped()));
    }

    /// <summary>Pays both rewards, once.</summary>
    public void Reward(Action collected)
    {
        if (!BattlePassBtn.HasRewardToGet(curIdx))
            return;
        Stats.BattlePassRewardIdx = curIdx;
        if (item.Freereward2 is RewardType.NormalChest or RewardType.SliverChest)
        {
            // the chest comes first, so that it is paid for whoever leaves now
            BattlePassCell.OpenChest(item.Freereward2);
            FreeRewardManager.SetRewardType(item.Freereward, item.FreerewardNum, "battlepass", collected);
        }
        else
            FreeRewardManager.SetAwards(collected, (item.Freereward, item.FreerewardNum), (item.Freereward2, item.FreerewardNum2));
        PlayerInfo.Instance.SaveIfDirty();
    }
}
