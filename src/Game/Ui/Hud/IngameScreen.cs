using System.Globalization;

namespace Laneway;

/// <summary>What is seen over the run: score, coins, power-ups, and the way to pause it.</summary>
public sealed partial class IngameScreen : UIBaseScreen
{
    /// <summary>Fades all of it in when the player takes over.</summary>
    public required AlphaTweener appear;
    public required Label scoreLabel;
    public required Label multiplierLabel;
    public required Label coinLabel;
    public required Node _multiplier;
    public required Node pauseButton;
    public required Node battlepassX2Buff;
    public required Label battlepassX2BuffTime;
    public required IngameChestPickedHelper chestPickedHelper;
    public required CollectFlyHelper collectFlyHelper;
    public required WeeklyCollectFlyHelper weeklycollectFlyHelper;
    public required HelmetButtonHelp helmetBtnHelp;
    public required SlideinPowerupHelper slideinPowerupHelper;

    Game game = null!;
    GameStats stats = null!;
    PlayerInfo player = null!;
    int score = -1;
    int bonusSeconds = -1;

    /// <summary>The run has begun and the player steers.</summary>
    bool start;

    public override void Init()
    {
        game = Game.Instance;
        stats = GameStats.Instance;
        player = PlayerInfo.Instance;
        player.onScoreMultiplierChanged += resetMultiplierLabel;
        stats.OnCoinsChanged += ShowCoins;
        stats.OnChestsChanged += chestPickedHelper.Show;
        stats.OnCollectsChanged += collectFlyHelper.Show;
        stats.OnFindsChanged += collectFlyHelper.finds.Show;
        stats.OnWeeklyCollectsChanged += weeklycollectFlyHelper.Show;
        game.OnGameStarted += OnGameStarted;
        helmetBtnHelp.Init();
        World.Choice.Stage = Node.Get<Panel>();
        ShowCoins();
    }

    protected override void TurnedOn()
    {
        if (!CrazyRunner.Instance.InCrazyRunnerGame)
            GameStats.Instance.EndlessRunCount++;
        PlayerInfo.Instance.onLevelChanged += OnLevelChanged;
        CameraCulling.OnFadeInEvent += HidePauseButton;
        CameraCulling.OnFadeOutEvent += BringPauseButton;
    }

    protected override void TurnedOff()
    {
        PlayerInfo.Instance.onLevelChanged -= OnLevelChanged;
        CameraCulling.OnFadeInEvent -= HidePauseButton;
        CameraCulling.OnFadeOutEvent -= BringPauseButton;
    }

    public override void Show()
    {
        base.Show();
        chestPickedHelper.Hide();
        weeklycollectFlyHelper.Hide();
        collectFlyHelper.Init();
        if (game.isPaused)
            CountDown();
        if (!_countingDown)
            AwaitRun();
        SetPauseButtonVisibility(true);
        resetMultiplierLabel();
    }

    /// <summary>Nothing is seen until the runner has set out.</summary>
    void AwaitRun()
    {
        TasksManager.Instance.inRun = true;
        multiplierLabel.Color = normalColor;
        start = false;
        appear.Reset();
        if (game.canshowTaskTip)
            UIScreenController.Instance.PushPopup("InGameTaskPopup");
        // the menu may have taken longer to leave than the runner to set out
        if (game.IsIntroEnd)
            OnGameStarted();
    }

    /// <summary>The player steers. The tip about missions calls again when it has gone.</summary>
    public void OnGameStarted()
    {
        if (game.canshowTaskTip || !isActive)
            return;
        appear.Forward();
        start = true;
        if (!game.isReadyForSlideinPowerups)
            slideinPowerupHelper.HidePowerups(immediate: true);
        if (player.numberOfRuns == 0 || player.tutorialStep == TutorialStep.Begin || Prefs.Get("ShowTeachingHoverboard", 0) != 0)
            return;
        UISliderInController.Instance.QueueMessage(Strings.Get(LanguageKey.HOVERBOARD_POPUP_DESCRIPTION_2));
        UISliderInController.Instance.ShowTeachingHoverboard();
    }

    /// <summary>The last popup over the run has closed.</summary>
    public override void OnGainFocus()
    {
        base.OnGainFocus();
        if (!game.isPaused || _countingDown)
            return;
        game.TriggerPause(false);
        game.Character.CountTimeInLane(isStaying: true);
    }

    public override void Hide()
    {
        StopCountDown();
        base.Hide();
    }

    public void SetPauseButtonVisibility(bool visible)
    {
        pauseButton.Active = visible;
        pauseButton.LocalScale = Vector3.One;
    }

    /// <summary>A colour covers the picture, and what it covers must not be stopped.</summary>
    void HidePauseButton() => SetPauseButtonVisibility(false);

    void BringPauseButton()
    {
        if (game.isDead)
            return;
        SetPauseButtonVisibility(true);
        StartRoutine(myTween.To(.3f, 0, 1, size => pauseButton.LocalScale = new(size)));
    }

    protected override void Step()
    {
        StepMultiplier();
        StepCountDown();
        if (!start)
            return;
        ShowDoubleTokens();
        stats.CalculateScore();
        if (stats.score != score)
        {
            score = stats.score;
            scoreLabel.Text = score.ToString("000000", CultureInfo.InvariantCulture);
        }
        if (game.isReadyForSlideinPowerups && !TrackController.Instance.IsRunningOnTutorialTrack)
        {
            game.isReadyForSlideinPowerups = false;
            slideinPowerupHelper.ShowPowerups();
        }
        helmetBtnHelp.Show(Helmet.Instance.isAllowed && !MineCar.Instance.isActive);
    }

    void ShowCoins() => coinLabel.Text = stats.coins.ToString(CultureInfo.InvariantCulture);

    void ShowDoubleTokens()
    {
        var left = OffersDatas.Instance.freshTimeBPX2.NextFreeDTime - Clock.UtcNow;
        battlepassX2Buff.Active = left >= TimeSpan.Zero;
        if (left < TimeSpan.Zero || bonusSeconds == (int)left.TotalSeconds)
            return;
        bonusSeconds = (int)left.TotalSeconds;
        battlepassX2BuffTime.Text = TimeCoolDown.Text(left);
    }
}
