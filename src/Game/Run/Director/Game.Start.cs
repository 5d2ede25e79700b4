namespace Laneway;

public sealed partial class Game
{
    const string CameraPan = "startPan";
    const float PanSpeed = .6f;

    /// <summary>In the last seconds of the pan the angle of view changes to that of the run.</summary>
    const float ZoomTime = .6f;

    /// <summary>Whether the head start and the score booster may slide in: not while the player learns.</summary>
    public bool isReadyForSlideinPowerups;
    public bool canshowScoreBooster = true;
    public bool canshowHead2000 = true;

    /// <summary>The next run shows the tip about missions first.</summary>
    public bool canshowTaskTip;

    /// <summary>The popup of a new level is open.</summary>
    public bool InLevelUpPop;

    /// <summary>The next of several high scores may be celebrated.</summary>
    public bool newHightNext;

    /// <summary>Coins of a run count for the challenge of the day.</summary>
    public bool InDailyChallenge { get; private set; }

    // What the offer to go on knows of earlier runs.
    public int intervalAdd;
    public int TryOrVideo_3;
    public bool alreadyWatchTryRole;
    public bool alreadyWatchVideo;

    /// <summary>Starts an endless run. It belongs to the cities: the street of an event is left first.</summary>
    public void StartGame()
    {
        if (CrazyRunner.Instance.InCrazyRunnerGame)
        {
            CrazyRunnerLoading.Leave(StartGame);
            return;
        }
        StartNewRun(duel: false, tryRole: false);
        UIScreenController.Instance.PushScreen("IngameUI");
        SaveMeManager.ResetSaveMeForNewRun();
        Count("min_stageLevel");
    }

    /// <summary>From a page: the menu below it must not be seen in between, it would show its news.</summary>
    public void StartFromPage()
    {
        StartGame();
        UIScreenController.Instance.CloseAllPopupsEX(CrazyRunnerLoading.Name);
    }

    public void StartNewRun(bool duel, bool tryRole)
    {
        if (!CrazyRunner.Instance.InCrazyRunnerGame)
        {
            alreadyWatchVideo = false;
            alreadyWatchTryRole = false;
            intervalAdd--;
        }
        InLevelUpPop = false;
        AdStrategy.Instance.BeginNewGameTime = Clock.Now;
        canshowScoreBooster = true;
        canshowHead2000 = true;
        SaveMeManager.IS_PURCHASE_RUNNING_INGAME = false;
        IsInTopMenu.Value = false;
        IsInGame.Value = true;
        AudioPlayer.Instance.PlaySound("ChristmasGameStart", down: .5f, pause: 1, up: 1);
        player.ResetLevelUpTask();
        InDailyChallenge |= player.amountOfLevel > 3;
        dayOfWeek = Clock.UtcNow.DayOfWeek;
        Count("NewPlayCanEnterMineAmount");
        ChangeState(null);
        StartRoutine(RunIntro());
        if (!tryRole)
            InitAssets.Instance.SetCharacterShadowLight(InitAssets.MenuLight);
    }

    static void Count(string key) => Prefs.Set(key, Prefs.Get(key, 0) + 1);

    Steps RunIntro()
    {
        Prepare();
        var camera = characterCamera.Camera;
        var end = Clock.Now + characterCamera.Animation[CameraPan].Length / PanSpeed;
        var menu = camera.FieldOfView;
        var run = CameraState.Fit(characterCamera.CurrentCameraFollowPlayerConfig.NormalConfig.FieldOfView, camera.Aspect);
        while (Clock.Now < end)
        {
            camera.FieldOfView = float.Lerp(run, menu, Math.Min((float)(end - Clock.Now) / ZoomTime, 1));
            yield return Wait.Frame;
        }
        SetOut();
    }

    void Prepare()
    {
        stats.Reset();
        Attachment.Stop();
        Attachment.Update();
        StopRoutines(nameof(BackToCheckPointSequence));
        IsIntroEnd = false;
        isDead = false;
        GoingBackToCheckpoint = false;
        Running.Pause = false;
        HitType = Character.CriticalHitType.None;
        Character.CharacterPickupParticleSystem.CoinEFX.LocalPosition = PickupParticles.coinEfxOffset;
        boss.MuteProximityLoop();
        boss.ShowEnemies(true);
        boss.PlayIntro();
        CollectUpgradeManager.Instance.Restart();
        curCityType = 0;
        preCityType = 0;
        cityOnceShowCount = 0;
        trackController.Restart();
        trackController.ResetALLtrack();
        trackController.LayTrackPieces(0);
        StartClocks();
        Character.Restart();
        BattlePassBtn.SetStartState();
        SpawnUpgradeManager.Instance.Restart();
        characterCamera.Animation[CameraPan].Speed = PanSpeed;
        characterCamera.Animation.Play(CameraPan);
        topMenu.OnNewGameStart();
        InitAssets.Instance.ApplySkyFogRate(1);
        MineCar.IntoNewCar = false;
        UIScreenController.isGetBtnPressed = true;
        OnIntroRun.Raise();
    }

    void SetOut()
    {
        newHightNext = false;
        characterCamera.StartRun(Character.Node.Position, Quaternion.Identity);
        boss.Enabled = true;
        followZ.Enabled = true;
        topMenu.Continue();
        if (trackController.IsRunningOnTutorialTrack)
            boss.ResetCatchUp();
        isReadyForSlideinPowerups = !trackController.IsRunningOnTutorialTrack;
        Helmet.Instance.isAllowed = !trackController.IsRunningOnTutorialTrack;
        ChangeState(Running);
    }

    /// <summary>The runner's own intro has ended: play begins.</summary>
    public void GameStart()
    {
        IsIntroEnd = true;
        Character.allowWater = trackController.GetCurrentCity() is { allowWaterPs: true };
        UIScreenController.isGetBtnPressed = false;
        OnGameStarted.Raise();
    }
}
