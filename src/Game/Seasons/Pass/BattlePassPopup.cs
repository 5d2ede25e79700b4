using System.Globalization;
using static Laneway.BattlePassBtn.btnState;

namespace Laneway;

/// <summary>The season: what it can bring, how far the player has come, and a reward for every tier.</summary>
public sealed partial class BattlePassPopup : UIBaseScreen
{
    public const string Name = "BattlePassPopup";
    static readonly PerWorld<int> tierToShow = new(static () => -1);

    public required Label seasonTitle;
    public required Label RewardLevel;
    public required Label CollectNum;
    public required Bar CollectNumSlider;
    public required Countdown nextRewardTime;
    public required Countdown BPX2time;

    /// <summary>How far the player has come; not shown when it is over.</summary>
    public required Node RewardTargetNum;
    public required Node TimeOver;

    /// <summary>What to do for the next tier, and how long the calendar keeps it shut.</summary>
    public required Node RunOn;
    public required Countdown unlockTimelab;

    /// <summary>Who and what can be won this time.</summary>
    public required Node prizes;
    public required ScrollView scrollView;
    public required BattlePassCell[] BattleCellDic;
    public required BattlepassLoopCell battlepassLoopCell;
    Season? shown;
    double next;

    /// <summary>Other screens ask for the tier of a prize before they open this one; -1 when none does.</summary>
    public static int SpShowIdx { get => tierToShow.Value; set => tierToShow.Value = value; }

    /// <summary>The tiers that were open when the player last looked.</summary>
    public static int LastGetLevel
    {
        get => Prefs.Get("BattlePassLastGetLevel", 1);
        set => Prefs.Set("BattlePassLastGetLevel", value);
    }

    static GameStats Stats => GameStats.Instance;
    static BattlePassDatas Tiers => BattlePassDatas.Instance;
    static BattlePassManager Pass => BattlePassManager.Instance;
    static UIScreenController Screens => UIScreenController.Instance;

    /// <summary>Leads to the season's runner or board.</summary>
    public static void Open(RewardType prize)
    {
        SpShowIdx = Array.Find(Tiers.BattlePassData, tier => tier.Freereward == prize)?.idx ?? -1;
        Screens.PushPopup(Name);
    }

    public override void Show()
    {
        base.Show();
        AdManager.Instance.CloseBanner();
        Stats.inBattlePassPop = true;
        if (Stats.BattlePassNewSeaon && BattlePassBtn.btstate != Finish)
            SpShowIdx = Tiers.BattlePassData.Length - 1;
        ShowPrizes();
        CloseTips();
        FreshMainUI();
    }

    public override void Hide()
    {
        Stats.inBattlePassPop = false;
        base.Hide();
    }

    public void Close()
    {
        if (Unlocking)
            return;
        Screens.ClosePopupplus(Name);
        if (!PlayerInfo.Instance.lastScreenIsGameOver)
            AdManager.Instance.ShowBackHomeFullAd(false);
    }

    protected override void Step()
    {
        CheckShowBottomTip();
        if (Clock.RealNow < next || isLeaving)
            return;
        next = Clock.RealNow + 1;
        if (!Unlocking && Tiers.GetLockLevelALL() != LastGetLevel && BattlePassBtn.btstate != Finish)
            FreshMainUI();
    }

    /// <summary>What has opened since the last look is unlocked before the player's eyes.</summary>
    void FreshMainUI()
    {
        var level = Tiers.GetLockLevelALL();
        FreshCollectNum();
        if (BattlePassBtn.btstate == Finish)
            FreshCell(0, shutFrom: 0);
        else if (level > LastGetLevel)
        {
            FreshCell(level, shutFrom: LastGetLevel);
            StartRoutine(ShowUnlockAni(level));
        }
        else
        {
            LastGetLevel = level;
            FreshCell(level);
            FirstSetScrollPos(level);
        }
    }

    void FreshCollectNum()
    {
        var (level, tokens, need) = Tiers.GetShownLevel();
        var isOver = BattlePassBtn.btstate == Finish;
        seasonTitle.Text = Strings.Fill(LanguageKey.BP_SEASON, Season.Current.Number);
        RewardLevel.Text = level.ToString(CultureInfo.InvariantCulture);
        CollectNum.Text = $"{tokens.Grouped()} / {need.Grouped()}";
        CollectNumSlider.Value = (float)tokens / need;
        (RewardTargetNum.Active, TimeOver.Active, nextRewardTime.Node.Active) = (!isOver, isOver, !isOver);
        nextRewardTime.End = Clock.UtcNow + (Pass.endPackTime - Clock.LocalNow);
        var isShut = level == Tiers.GetLockRewardLevel();
        (RunOn.Active, unlockTimelab.Node.Parent!.Active) = (!isOver && !isShut, !isOver && isShut);
        unlockTimelab.End = Clock.UtcNow + (Tiers.NextLevelLockTime - Clock.LocalNow);
        BPX2time.Node.Parent!.Active = !isOver && OffersDatas.Instance.IsBPX2;
        BPX2time.End = OffersDatas.Instance.freshTimeBPX2.NextFreeDTime;
    }

    /// <param name="shutFrom">Tiers from here on look locked, whatever the player has reached.</param>
    void FreshCell(int level, int shutFrom = int.MaxValue)
    {
        foreach (var cell in BattleCellDic)
            cell.FreshRewardUI(level, cell.Index >= shutFrom);
        battlepassLoopCell.fresh();
        FreshSkipTipUi(shutFrom == int.MaxValue ? level : -1);
    }

    void Claim(Action<Action> reward)
    {
        if (Unlocking || isLeaving)
            return;
        reward(Collected);
        Collected();
    }

    /// <summary>The next tier takes its turn.</summary>
    void Collected()
    {
        if (isActive && !Unlocking)
            FreshCell(Tiers.GetLockLevelALL());
    }

    /// <summary>They are made when a season is first looked at.</summary>
    void ShowPrizes()
    {
        if (shown == Season.Current)
            return;
        shown = Season.Current;
        var (runner, board) = (shown.Prizes.passRunner, shown.Prizes.passBoard);
        foreach (var old in prizes.Children)
            old.Destroy();
        prizes.With([
            Kit.Board(Helmets.helmData[board].helmModelName!, new(-92, -36, 0), 18, -16),
            Kit.Box("podium/grape", new(-212, -104, 0), new(220, 66)),
            Kit.Runner(runner.ToString(), new(-212, -98, 0), 18, "proud"),
        ]);
        foreach (var tier in prizeTiers)
            BattleCellDic[tier].ShowPicture();
    }
}
