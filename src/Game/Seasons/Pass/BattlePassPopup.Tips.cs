/*
 * Runs the small tips over the season's ladder: the offer to skip a tier or the countdown in its
 * place, the banner for the next great prize, and the bubble for a tapped tier. Show calls
 * CloseTips first; FreshCell then sets the offer through FreshSkipTipUi. Step runs
 * CheckShowBottomTip, which touches the banner only when its answer differs from
 * bottomTipAnistate. NameOf words the prize for both banner and bubble. While Unlocking holds,
 * nothing can be bought here and neither banner nor bubble comes up.
 */
using System.Globalization;

namespace Laneway;

public sealed partial class BattlePassPopup
{
    const int KeysForTier = 10;

    /// <summary>Sells the next tier.</summary>
    public required Node Skip_tip;

    /// <summary>Tells when the calendar opens it.</summary>
    public required Countdown unlockTip;
    public required Node SkipTipPopup;
    public required ScaleTweener SkipTipTween;

    /// <summary>Names the next great prize while it is out of sight.</summary>
    public required Node BottomTip;
    public required Label bottomTIp_lab;
    public required Sprite bottomTIp_icon;

    /// <summary>Says why a tier cannot be taken yet.</summary>
    public required InfoBubble BoxTip;

    /// <summary>The tier of the prize that is named; -1 for none.</summary>
    int bottomTipAnistate = -1;

    /// <summary>
    /// In rising order, because the first match wins; each must also be an index into
    /// BattleCellDic.
    /// </summary>
    static readonly int[] prizeTiers = [10, 20, 30];

    /// <summary>
    /// Sets bottomTipAnistate back together with the banner. Were only the node hidden, the next
    /// check would find its answer unchanged and leave the banner away.
    /// </summary>
    void CloseTips()
    {
        SkipTipPopup.Active = false;
        BoxTip.Close();
        UnlockPopup.Active = false;
        BottomTip.Active = false;
        bottomTipAnistate = -1;
    }

    /// <param name="level">The tier that the player works on; -1 when nothing is for sale.</param>
    void FreshSkipTipUi(int level)
    {
        // Both -1 and a level past the last cell count as nothing for sale, so the return below
        // comes before the array is read.
        var isThere = level >= 0 && level < BattleCellDic.Length;
        // Offer and countdown shut each other out: from GetLockRewardLevel on, the calendar holds
        // the tier back and keys cannot open it.
        var isShut = level >= Tiers.GetLockRewardLevel();
        Skip_tip.Active = isThere && !isShut;
        unlockTip.Node.Active = isThere && isShut;
        if (!isThere)
            return;
        unlockTip.Node.LocalPosition = BattleCellDic[level].Node.LocalPosition + new Vector3(238, 4, 0);
        Skip_tip.LocalPosition = unlockTip.Node.LocalPosition;
        unlockTip.End = BattlePassManager.ToUtc(Tiers.NextLevelLockTime);
    }

    public void OpenSkipTipPop()
    {
        SkipTipPopup.Active = true;
        SkipTipTween.Reset();
        SkipTipTween.Forward();
    }

    /// <summary>
    /// The node is switched off only in the callback, once the tween has run back; doing it at once
    /// would cut the movement short.
    /// </summary>
    public void CloseSkipTipPop() => SkipTipTween.Reverse(() => SkipTipPopup.Active = false);

    /// <summary>Completes the tier: the tokens that lay in it move on to the next.</summary>
    public void SkipTipPop()
    {
        if (!Skip_tip.Active || Unlocking)
            return;
        // Read before the purchase and kept for the callback. The whole need is added, not just
        // what is missing: with 5 tokens lying in a tier of 20, 20 more fill it and leave 5 for
        // the next.
        var need = Tiers.GetRewardLevelByCollectNum().need;
        PurchaseHandler.Instance.PurchasePack(
            new(InAppData.DataType.Key, KeysForTier), "battlepass", () => Stats.BattlePassCollectNum += need, Refresh);

        void Refresh()
        {
            SkipTipPopup.Active = false;
            FreshMainUI();
        }
    }

    void CheckShowBottomTip()
    {
        var wanted = -1;
        // Takes the first prize that is not taken yet and whose cell lies below the window. With
        // BattlePassRewardIdx at 12, tier 10 is passed over; 20 is named if it is out of sight,
        // else 30 if that one is.
        foreach (var tier in prizeTiers)
            if (wanted < 0 && tier > Stats.BattlePassRewardIdx && BattleCellDic[tier].Node.LocalPosition.Y < scrollView.Panel.Window.Min.Y)
                wanted = tier;
        if (BattlePassBtn.btstate == BattlePassBtn.btnState.Finish || Unlocking)
            wanted = -1;
        // Step asks again and again, so without this return the texts would be set and the beat
        // started anew each time.
        if (wanted == bottomTipAnistate)
            return;
        bottomTipAnistate = wanted;
        BottomTip.Active = wanted >= 0;
        if (wanted < 0)
            return;
        FreshbottomTip(wanted);
        StartRoutine(BottomTip.Beat(.08f));
    }

    void FreshbottomTip(int tier)
    {
        var item = Tiers.GetBattlePassItemData(tier)!;
        bottomTIp_lab.Text = NameOf(item);
        bottomTIp_icon.Name = RewardIcons.GetIconByRewardType(item.Freereward, GlobalInit.Instance.BattlePassCharReward);
    }

    /// <summary>The tier, and what it pays.</summary>
    static string NameOf(BattlePassItemData item)
    {
        var amount = item.FreerewardNum;
        var prize = item.Freereward switch
        {
            RewardType.bp_helmet => Strings.Get(LanguageKey.BP_REWARD02),
            RewardType.bp_role => Strings.Get(LanguageKey.BP_REWARD01),
            RewardType.keys => Strings.Fill(LanguageKey.BP_REWARD04, amount),
            RewardType.helmet => Count(PropType.helmet),
            RewardType.headstart2000 => Count(PropType.headstart2000),
            RewardType.scorebooster => Count(PropType.scorebooster),
            _ => Strings.Fill(LanguageKey.BP_REWARD03, amount.Grouped()),
        };
        return Strings.Fill(LanguageKey.BP_REWARD_TIP, item.idx.ToString(CultureInfo.InvariantCulture), prize);

        // The name has a place for how long the powerup lasts; the cast drops any fraction of it.
        string Count(PropType type) =>
            Phrases.Count(amount, Strings.Fill(Upgrades.upgrades[type].name, (int)PlayerInfo.Instance.GetPowerupDuration(type)));
    }

    /// <summary>Explains a tier that was tapped; one that can be taken, or was, needs no words.</summary>
    void freshBoxtip(BattlePassCell cell)
    {
        var tier = cell.Index;
        var level = Tiers.GetLockLevelALL();
        var isPlain = tier <= Stats.BattlePassRewardIdx || BattlePassBtn.HasRewardToGet(tier);
        if (isPlain || Unlocking || BattlePassBtn.btstate == BattlePassBtn.btnState.Finish)
            return;
        var wait = TimeCoolDown.Text(Tiers.NextLevelLockTime - Clock.LocalNow);
        // Three answers: a tier below the open level that still cannot be taken, the very tier
        // that the calendar opens next, which also gets the time left, and those beyond it.
        BoxTip.Show(
            cell.Node,
            NameOf(Tiers.GetBattlePassItemData(tier)!),
            tier < level ? Strings.Get(LanguageKey.BP_CELL_REWARD_TIP)
            : tier == Tiers.GetLockRewardLevel() ? Phrases.Join(Strings.Get(LanguageKey.BP_NEXT_REWARD), wait)
            : Strings.Get(LanguageKey.BP_TIPS_SHOW));
    }
}
