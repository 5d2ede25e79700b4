using System.Globalization;

namespace Laneway;

/// <summary>A tier of the season pass: what it pays, and whether it is to be had.</summary>
/// <param name="idx">Tiers are taken in their order.</param>
public sealed class BattlePassCell(int idx, LadderRow row) : Component
{
    /// <summary>The season whose prize stands there.</summary>
    Season? shown;

    public int Index => idx;
    public HitBox btn_get => row.Claim;

    static GameStats Stats => GameStats.Instance;

    /// <param name="level">So many tiers are complete and open.</param>
    /// <param name="nextLock">Shut whatever the player has reached: it is about to be unlocked before his eyes.</param>
    public void FreshRewardUI(int level, bool nextLock = false)
    {
        var item = BattlePassDatas.Instance.GetBattlePassItemData(idx)!;
        var claimed = Stats.BattlePassRewardIdx;
        var isLocked = nextLock || BattlePassBtn.IsLockedByID(idx, level);
        // an earlier one comes first
        var isNext = claimed == idx - 1;
        row.Show(
            idx.ToString(CultureInfo.InvariantCulture),
            claimed >= idx ? RewardState.Taken
                : !isLocked ? isNext ? RewardState.Ready : RewardState.Coming
                : idx == level && !nextLock ? RewardState.Coming
                : RewardState.Locked,
            (RewardIcons.GetIconByRewardType(item.Freereward), TextOf(item)));
        if (shown != Season.Current && Node.Find("Picture") is { } place)
            ShowPicture(item, place);
    }

    /// <summary>A great prize stands there itself.</summary>
    void ShowPicture(BattlePassItemData item, Node place)
    {
        shown = Season.Current;
        place.Put(item.Freereward switch
        {
            RewardType.bp_helmet => Kit.Board(Helmets.helmData[GlobalInit.Instance.BattlePassHelmReward].helmModelName!, default, 12),
            RewardType.bp_role => Kit.Runner(GlobalInit.Instance.BattlePassCharReward.ToString(), new(0, -56, 0), 9, "idle"),
            RewardType.coins => Kit.Icon("coins", default, 124),
            _ => Kit.Box(RewardIcons.GetIconByRewardType(item.Freereward), default, new(110)),
        });
    }

    static string TextOf(BattlePassItemData item) =>
        item.Freereward switch
        {
            RewardType.bp_helmet => Strings.Get(Helmets.helmData[GlobalInit.Instance.BattlePassHelmReward].name),
            RewardType.bp_role => Strings.Get(Characters.characterData[GlobalInit.Instance.BattlePassCharReward].name),
            _ => item.FreerewardNum.Grouped(),
        };

    /// <summary>Pays the tier, once and in its turn.</summary>
    public void Reward(Action collected)
    {
        if (!BattlePassBtn.HasRewardToGet(idx) || BattlePassDatas.Instance.Take(idx + 1, Season.Current) is not [var (type, amount)])
            return;
        var player = PlayerInfo.Instance;
        switch (type)
        {
            case RewardType.NormalChest or RewardType.SliverChest:
                OpenChest(type);
                break;
            case RewardType.bp_helmet:
                player.Grant(GlobalInit.Instance.BattlePassHelmReward);
                break;
            case RewardType.bp_role:
                player.Grant(GlobalInit.Instance.BattlePassCharReward, 0);
                // he takes the stage
                UIScreenController.Found?.ClosePopupplus(BattlePassPopup.Name);
                break;
            default:
                FreeRewardManager.SetRewardType(type, amount, "battlepass", collected);
                break;
        }
        player.SaveIfDirty();
    }

    /// <summary>The chest is settled as its popup is asked for.</summary>
    public static void OpenChest(RewardType kind)
    {
        ShopManager.Instance.chestType = kind == RewardType.SliverChest ? ChestType.Sliver : ChestType.Normal;
        UIScreenController.Instance.PushPopup("Box_Open");
    }
}
