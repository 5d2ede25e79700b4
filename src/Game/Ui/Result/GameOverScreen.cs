namespace Laneway;

/// <summary>How the run went: its score, its coins, and the way on.</summary>
public sealed partial class GameOverScreen : UIBaseScreen
{
    /// <summary>Leaves only the stage to see while something else is celebrated.</summary>
    public required AlphaTweener fade;
    public required Label scoreTitleLabel;
    public required Label scoreLabel;
    public required Label bestLabel;
    public required Label multipleNumber;
    public required Label collectedCoinLabel;
    public required Label CoinAddLab;
    public required Label ScoreAddLab;
    public required GameOverNewUI selectUI;
    public required ScoreCounterSoundPlayer scoreCounterSoundPlayer;

    /// <summary>The coins of the run fly there when they are taken.</summary>
    public required CoinBoxSizer purse;

    /// <summary>There are coins enough for a power-up's next step.</summary>
    public required Node UpgradeRedPointTip;

    /// <summary>A power-up can be raised, for coins or free.</summary>
    public required Node hightScoreTip;

    /// <summary>Something waits in the menu.</summary>
    public required Node HomeTip;
    public required Label HomeTipNum;

    /// <summary>What the run has brought for its event.</summary>
    public required EventBtn eventBtn;

    /// <summary>Three keys a day for a video.</summary>
    public required Node dailyKeys;

    /// <summary>Two turns for cheers after each run.</summary>
    public required Node wheel;

    /// <summary>What the run has brought for the season.</summary>
    public required BattlePassBtn battlePassbtn;

    /// <summary>The shop of upgrades was opened from here.</summary>
    public bool clickUpgrade;

    /// <summary>From its first sight to its end; what covers it meanwhile does not count.</summary>
    bool isShow;

    /// <summary>Its celebrations and chests are over, its coins counted or in the purse, and nothing covers it.</summary>
    public bool IsTold => !hasBeenSetupAfterAGame && !isCounting && !isPaying && !Screens.isShowingPopup;

    /// <summary>A shop covers it, and the player may come back.</summary>
    public bool IsWaiting => isShow && !Node.Active;

    static PlayerInfo Player => PlayerInfo.Instance;
    static GameStats Run => GameStats.Instance;
    static UIScreenController Screens => UIScreenController.Instance;
    static bool IsEvent => CrazyRunner.Instance.InCrazyRunnerGame;

    protected override void TurnedOn()
    {
        // the way to the shop may have cut the counting short
        Show(Run.score, total);
        if (isCounting)
            OfferCoins();
        purse.Show(0, 0);
        CheckUpgraderRedPointTip();
    }

    public override void OnGainFocus()
    {
        base.OnGainFocus();
        if (!NoNetworkGetPopup.ToConnect)
        {
            NoNetworkGetPopup.ToConnect = true;
            Menu();
            return;
        }
        eventBtn.FreshGameoverUIAfter();
        fade.Forward();
        UIModelController.Instance.ActivateGameOverPopup(true);
        upgradeHomeTip();
        CheckUpgraderRedPointTip();
        OfferWheel();
        // a reward may have been taken
        if (!isCounting)
            battlePassbtn.FreshUI(BattlePassBtn.btstate);
    }

    void OfferWheel() => wheel.Active =
        Player.tutorialStep >= TutorialStep.AfterUnlockCharacterSkin && Run.gameOverPlayLotteryCount < WheelSurfPopup.TurnsAfterRun;

    public void OnLotteryClick()
    {
        WheelSurfPopup.screenUI = ScreenUI.GameOverUI;
        Screens.PushPopup("LotteryPopup");
    }

    public override void OnLooseFocus()
    {
        base.OnLooseFocus();
        fade.Reverse();
        UIModelController.Instance.ActivateGameOverPopup(false);
    }

    public override void Hide()
    {
        isShow = false;
        clickUpgrade = false;
        isCounting = false;
        Owed.Instance.PayCoins();
        Player.lastScreenIsGameOver = false;
        NoNetworkGetPopup.ToConnect = true;
        AdStrategy.Instance.CloseNativeAd();
        UISliderInController.Instance.Stop = false;
        UIModelController.Instance.ClearGameOverPopup();
        CharacterCamera.Found?.StepBack(false);
        base.Hide();
    }

    /// <summary>Home, or back to the event that the run belonged to.</summary>
    public void Menu()
    {
        if (!IsEvent)
            TutorialController.Report(TutorialStep.EndTutorial, "clickmain");
        Screens.PushScreen(IsEvent ? "EventScreen" : "FrontUI");
    }

    /// <summary>Counts what waits behind the home button.</summary>
    public void upgradeHomeTip()
    {
        var step = Player.tutorialStep;
        var count =
            (step >= TutorialStep.AfterLookOverTheTaskScreen && Player.GetAllAchievementAward() ? 1 : 0)
            + (step >= TutorialStep.AfterLookOverTheTaskScreen && characterBtn.IsDue ? 1 : 0)
            + (step >= TutorialStep.AfterShopClick && ShopManager.Instance.IsCoolingDownOver_Free() ? 1 : 0)
            + (step >= TutorialStep.AfterLookOverTheTaskScreen ? EventHelp.Waiting : 0)
            + (step >= TutorialStep.Taught && OnlineRewardManager.Instance.PayedOut > 0 ? 1 : 0)
            + (HornorScore.Instance.IsHasHornorRankReward() ? 1 : 0)
            + (BattlePassBtn.btstate == BattlePassBtn.btnState.GetReward ? 1 : 0)
            + (step >= TutorialStep.AfterLookOverTheTaskScreen && DailyWordsData.Instance.dailylettersShowYellowBtn != 1 ? 1 : 0)
            + (EmailManager.Instance.Check() ? 1 : 0);
        HomeTip.Active = count > 0;
        HomeTipNum.Text = count.Grouped();
    }

    /// <summary>What the run has brought may just be enough, and after a cheer nothing is free for a while.</summary>
    public void CheckUpgraderRedPointTip()
    {
        hightScoreTip.Active = Player.tutorialStep >= TutorialStep.AfterUnlockCharacterSkin && Player.CanIncreasePowerup();
        UpgradeRedPointTip.Active =
            Player.amountOfLevel >= 3
            && !clickUpgrade
            && Array.Exists(
                [
                    PropType.flypack, PropType.supershoes, PropType.coinmagnet,
                    PropType.doubleMultiplier, PropType.headstart2000, PropType.scorebooster,
                ],
                static type => GetUpgradeNeedMoney(type) is > 0 and var price && price <= Player.amountOfCoins
            );
    }

    /// <summary>At least 600, so that not every run ends with a hint; −1 when there is no further tier.</summary>
    internal static int GetUpgradeNeedMoney(PropType pt) =>
        Upgrades.upgrades.TryGetValue(pt, out var upgrade) && upgrade.getPrice(Player.GetCurrentTier(pt) + 1) is > 0 and var price
            ? Math.Max(price, 600)
            : -1;

    /// <summary>The video was seen: three keys, once a day.</summary>
    void GiveDailyKeys()
    {
        Network.Cache.setDailyGem();
        dailyKeys.Active = false;
        FreeRewardManager.SetRewardType(RewardType.keys, 3, "get_daily_Gem", null);
    }
}
