using static Laneway.BattlePassBtn.btnState;

namespace Laneway;

public sealed partial class BattlePassPopup
{
    public required Node UnlockPopup;
    public required ScaleTweener unlockAni;

    /// <summary>New tiers open one after another; until then the screen stays.</summary>
    public bool Unlocking { get; private set; }

    protected override void TurnedOff() => Unlocking = false;

    /// <summary>Where the list shows a tier, with the one before it above.</summary>
    float GetPos(int tier)
    {
        if (tier <= 0)
            return 0;
        if (tier >= BattleCellDic.Length)
            return 1;
        var place = BattleCellDic[tier - 1].Node.LocalPosition.Y;
        var half = (prizeTiers.Contains(tier - 1) ? PrizeHeight : RowHeight) / 2;
        return Math.Clamp(
            scrollView.Place + MagneticLocateHelper.ScrollViewLocate(scrollView, scrollView.Panel.Window.Max.Y - half, place), 0, 1);
    }

    /// <summary>The list opens at what can be taken, else at the next tier; it is drawn to a prize that was asked for.</summary>
    void FirstSetScrollPos(int level, bool isDrawn = false)
    {
        var tier = SpShowIdx >= 0 ? SpShowIdx : BattlePassBtn.btstate is GetReward or Time ? BattlePassBtn.ShowIdx : level;
        if (isDrawn || SpShowIdx >= 0)
            StartRoutine(SetPosLerp(tier));
        else
            scrollView.Place = GetPos(tier);
        SpShowIdx = -1;
    }

    /// <summary>Leads to a prize. A new season is introduced at the end of the list, where its runner stands.</summary>
    Steps SetPosLerp(int tier)
    {
        if (Stats.BattlePassNewSeaon)
            scrollView.Place = 1;
        else
            yield return Wait.For(myTween.RealtimeTo(1, scrollView.Place, GetPos(tier), place => scrollView.Place = place));
        if (Stats.BattlePassNewSeaon)
            Screens.PushPopup("NewSeasonPopup");
    }

    /// <summary>Past everything that the new season brings, back to its beginning.</summary>
    public void SetPosLerpFirst() => StartRoutine(Tour());

    Steps Tour()
    {
        yield return Wait.RealSeconds(.6f);
        yield return Wait.For(myTween.RealtimeTo(2, 1, 0, place => scrollView.Place = place));
    }

    Steps ShowUnlockAni(int level)
    {
        Unlocking = true;
        var first = LastGetLevel;
        var last = Math.Min(level, BattleCellDic.Length);
        scrollView.Place = GetPos(first);
        UnlockPopup.Active = true;
        unlockAni.Reset();
        unlockAni.Forward();
        AudioPlayer.Found?.PlaySound("UI_misson_top_complete");
        yield return Wait.RealSeconds(.9f);
        UnlockPopup.Active = false;

        var way = StartRoutine(myTween.RealtimeTo(.8f, scrollView.Place, GetPos(level), place => scrollView.Place = place));
        for (var tier = first; tier < last; tier++)
        {
            BattleCellDic[tier].FreshRewardUI(level);
            StartRoutine(BattleCellDic[tier].Node.Beat(.06f));
            yield return Wait.RealSeconds(.8f / (last - first));
        }
        yield return Wait.For(way);
        LastGetLevel = level;
        Unlocking = false;
        FreshCell(level);
        FirstSetScrollPos(level, isDrawn: true);
    }
}
