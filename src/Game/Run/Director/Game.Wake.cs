/*
 * Sets the game up and cleans up after it. Wake fills the fields for the runner, his movement
 * states, camera, track and boss, hooks up their events and sets awakeDone at the end. FirstStep
 * needs those fields, as it opens the menu through StartTopMenu. TurnedOn and TurnedOff add and
 * remove the reward handler; TurnedOff also puts back the character from before an event and saves
 * the player.
 */
namespace Laneway;

public sealed partial class Game
{
    const int PermissionNotAsked = 2;

    /// <summary>Others may rely on the runner and his ways to move.</summary>
    public bool awakeDone { get; private set; }

    /// <summary>Of the day on which the game or the last run began, in UTC.</summary>
    public DayOfWeek dayOfWeek { get; private set; } = DayOfWeek.Monday;

    protected override void Wake()
    {
        GetRemoteConfigSpeedCurve();
        FindOthers();
        currentLevelSpeed = Speed(0, speed);
        AskServers();
        RaiseLadderScore();
        LeaveInterruptedEvent();
        HelmetModelPreviewFactory.Instance.PrepareHelmet(Helmets.HelmType.notset);
        awakeDone = true;
    }

    void FindOthers()
    {
        player = PlayerInfo.Instance;
        stats = GameStats.Instance;
        Character = Laneway.Character.Instance;
        Character.Initialize();
        CharacterRendering = Laneway.CharacterRendering.Instance;
        trackController = TrackController.Instance;
        characterCamera = CharacterCamera.Instance;
        Running = Laneway.Running.Instance;
        MineCar = Laneway.MineCar.Instance;
        Jetpack = Flypack.Instance;
        SpringJump = Laneway.SpringJump.Instance;
        Raft = Laneway.Raft.Instance;
        boss = Boss.Instance;
        boss.Initialize();
        Attachment = new();
        // When LeaveRun sets IsInGame to false after a run, this handler ends World.InAction as
        // well.
        IsInGame.OnChange += isIn => World.InAction = isIn;
        Character.OnStumble += OnStumble;
        Character.OnCriticalHit += OnCriticalHit;
    }

    static void AskServers()
    {
        ImageManager.Instance.Load();
        CollectUpgradeManager.Instance.RequestCampaignInfo();
        BattlePassManager.Instance.RequestBattlePassInfo();
        PromotionGameInfoManager.Instance.RequestPromotionGameInfo();
        if (VantuSdk.Instance.LoadNotificationPermissionState() == PermissionNotAsked)
            VantuSdk.Instance.RequestNotificationPermission();
    }

    protected override void FirstStep()
    {
        dayOfWeek = Clock.UtcNow.DayOfWeek;
        StartIntro(true);
        // The flag is kept in Prefs and outlasts the session, so a trial cut short by closing the
        // game would still count as running.
        IsTestChar = false;
        // Has to be set before StartTopMenu, whose routine reads it to decide on the pan.
        firstStart = true;
        StartTopMenu();
    }

    protected override void TurnedOn() => VantuSdkListener.OnRewardedAdEvent += OnFreeReward;

    protected override void TurnedOff()
    {
        VantuSdkListener.OnRewardedAdEvent -= OnFreeReward;
        Clock.Release(this);
        if (CrazyRunner.Instance.InCrazyRunnerGame)
        {
            LeaveEvent();
            player.currentCharacter = preCharacter;
            player.currentThemeIndex = preCharacterSkin;
        }
        // Comes last, so that the character put back above is part of what is saved.
        player.SaveIfDirty();
    }
}
