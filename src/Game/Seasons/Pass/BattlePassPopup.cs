using static Laneway.BattlePassBtn.btnState;

namespace Laneway;

/// <summary>The season: what it can bring, how far the player has come, and a reward for every tier.</summary>
public sealed partial class BattlePassPopup : UIBaseScreen
{
    public const string Name = "BattlePassPopup";
    static readonly PerWorld<int> tierToShow = new(static () => -1);

    public required SeasonView season;
    public required ScrollView scrollView;
    public required BattlePassCell[] BattleCellDic;
    public required BattlepassLoopCell battlepassLoopCell;

    /// <summary>What the player can do, in a wide window: take the next reward, or run for it.</summary>
    public required Node take;
    public required Node run;
    LadderPage page = null!;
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
        if (Unlocking)
            World.Choice.Wait();
        CheckShowBottomTip();
        if (Clock.RealNow < next || isLeaving)
            return;
        next = Clock.RealNow + 1;
        // the next season shows as soon as it is known
        if (BattlePassBtn.btstate == Finish)
            BattlePassManager.Instance.RequestBattlePassInfo();
        else if (!Unlocking && Tiers.GetLockLevelALL() != LastGetLevel)
            FreshMainUI();
    }

    /// <summary>What has opened since the last look is unlocked before the player's eyes.</summary>
    void FreshMainUI()
    {
        if (Stats.BattlePassNewSeaon && BattlePassBtn.btstate != Finish)
            SpShowIdx = Tiers.BattlePassData.Length - 1;
        var level = Tiers.GetLockLevelALL();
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

    /// <param name="shutFrom">Tiers from here on look locked, whatever the player has reached.</param>
    void FreshCell(int level, int shutFrom = int.MaxValue)
    {
        foreach (var cell in BattleCellDic)
            cell.FreshRewardUI(level, cell.Index >= shutFrom);
        battlepassLoopCell.fresh();
        FreshSkipTipUi(shutFrom == int.MaxValue ? level : -1);
        season.FreshCollectNum();
        ShowWay();
    }

    void ShowWay()
    {
        var state = BattlePassBtn.btstate;
        var isWide = Node.GetAbove<Canvas>()?.IsWide == true;
        take.Active = isWide && state == GetReward;
        run.Active = isWide && state is Normal or Time;
        page.Fit();
    }

    void TakeNext()
    {
        var next = Stats.BattlePassRewardIdx + 1;
        Claim(next < BattleCellDic.Length ? BattleCellDic[next].Reward : battlepassLoopCell.Reward);
    }

    void Claim(Action<Action> reward)
    {
        if (Unlocking || isLeaving)
            return;
        reward(Collected);
        Collected();
    }

    /// <summary>The calendar has opened a tier. One that is already full is soon unlocked before the player's eyes.</summary>
    void Opened()
    {
        if (Tiers.GetLockLevelALL() == LastGetLevel)
            Collected();
    }

    /// <summary>The next tier takes its turn.</summary>
    void Collected()
    {
        if (isActive && !Unlocking)
            FreshCell(Tiers.GetLockLevelALL());
    }
}
