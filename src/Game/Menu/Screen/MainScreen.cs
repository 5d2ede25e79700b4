namespace Laneway;

/// <summary>The menu around the runner who waits for the next run.</summary>
public sealed partial class MainScreen : UIBaseScreen
{
    static readonly PerWorld<int> checkPackShow = new(static () => -1);
    static readonly PerWorld<int> checkSuperPaid = new(static () => -1);
    static readonly PerWorld<Vector3> videoBoxPos = new();

    public required MainScreenTopUI topUI;
    public required AvatarInfoHelper avatarInfoHelper;
    public required CharacterSpecialsHelper characterSpecialsHelper;
    public required EventHelp eventHelp;
    public required Label helmetNumLabel;
    public required Label boosterNumLabel;
    public required RankHelper rankHelper;

    /// <summary>Points at the box on the stage that pays for a video.</summary>
    public required Sprite videoShopTip;

    /// <summary>There when the first lessons are over.</summary>
    public required Node[] objectsToTween;

    /// <summary>What the offers have shown and sold since the game was opened.</summary>
    public static int CheckPackShow { get => checkPackShow.Value; set => checkPackShow.Value = value; }
    public static int CheckSuperPaid { get => checkSuperPaid.Value; set => checkSuperPaid.Value = value; }

    /// <summary>Where the video box stands on the stage, if there is one.</summary>
    public static Vector3 VideoBoxPos { get => videoBoxPos.Value; set => videoBoxPos.Value = value; }

    static PlayerInfo Player => PlayerInfo.Instance;
    static UIScreenController Screens => UIScreenController.Instance;

    public override void Init()
    {
        base.Init();
        CompleteTutorial();
        triggerTween(Player.tutorialCompleted);
        NotificationsObserver.Instance.RegisterNotificationAction(Node);
        WatchFreeViewSystem.Instance.AddNewTime("BlackFiveCoolTime", ValueRole.Seconds);
        CheckPackShow = -1;
        CheckSuperPaid = -1;
        Prefs.Set("globalAd_min_session", Prefs.Get("globalAd_min_session", 0) + 1);
    }

    protected override void TurnedOn()
    {
        Player.onPowerupAmountChanged += UpdatehelmLabel;
        Device.Resized += Fit;
    }

    protected override void TurnedOff()
    {
        Player.onPowerupAmountChanged -= UpdatehelmLabel;
        Device.Resized -= Fit;
    }

    /// <summary>In a window of another shape things lie elsewhere, and what points at them follows.</summary>
    void Fit()
    {
        ShowTitle();
        if (onFocus)
            ShowHints();
    }

    public override void OnGainFocus()
    {
        // it may have become midnight behind a popup
        Season.RequestBattlePassInfo();
        avatarInfoHelper.Refresh();
        eventHelp.Show();
        InitAssets.Found?.SetCharacterShadowLight(InitAssets.MenuLight);
        base.OnGainFocus();
        ShowVideoTip();
        autoShowPopup = false;
        TellWhatHasEnded();
        ShowHintOnFocus();
        ShowDailyRewardsOnFirstDay();
        TeachBonds();
    }

    protected override void Step()
    {
        // after a run the camera is still on its way when the menu comes
        videoShopTip.Node.Position = WorldToUI(VideoBoxPos);
        // who leaves the menu open finds the next season there
        if (Clock.Frame % 30 == 0 && onFocus && !Season.GoesOn())
            TellWhatHasEnded();
    }

    public override void OnLooseFocus()
    {
        base.OnLooseFocus();
        Screens.HideTutorial();
    }

    public override void PrepareHide()
    {
        base.PrepareHide();
        Screens.HideTutorial();
    }

    public void TapStartOnClick()
    {
        TutorialController.DoActionIfNotInTheseSetp(TutorialStep.FirstSteps, static () => Game.Instance.canshowTaskTip = true);
        Game.Instance.StartGame();
    }

    public void UpdatehelmLabel()
    {
        helmetNumLabel.Text = Player.GetUpgradeAmount(PropType.helmet).Grouped();
        boosterNumLabel.Text = (Player.GetUpgradeAmount(PropType.scorebooster) + Player.GetUpgradeAmount(PropType.headstart2000)).Grouped();
    }

    /// <summary>Below the settings the menu stays, and must not go on in the old language.</summary>
    public void RefreshTexts()
    {
        foreach (var text in Node.AllBelow<LocalisedText>())
            text.Refresh();
        characterSpecialsHelper.RefreshLabel();
        rankHelper.RefreshScoreUI();
        purse.Show(0, 0);
        UpdatehelmLabel();
    }

    public void triggerTween(bool active)
    {
        foreach (var thing in objectsToTween)
            thing.Active = active;
    }

    /// <summary>The box comes after the lesson in the shop.</summary>
    void ShowVideoTip() =>
        videoShopTip.Enabled = VideoBoxPos != default && Player.tutorialStep >= TutorialStep.AfterShopClick
            && Player.videoShopEveryDayShowTip && Player.watchFreeVideoTime > 0;

    /// <summary>The place in the interface over a point of the stage; far away without a camera.</summary>
    public static Vector3 WorldToUI(Vector3 point) =>
        CharacterCamera.Found is { } view ? new(Canvas.FromPixel(view.Camera.ToScreen(point).AsVector2()), 0) : new(0, -1000, 0);
}
