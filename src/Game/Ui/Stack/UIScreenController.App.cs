namespace Laneway;

public sealed partial class UIScreenController
{
    static readonly PerWorld<Action?> onApplicationResumed = new();

    /// <summary>Names of the buttons that Escape looks for, the first one first.</summary>
    static readonly string[] waysBack = ["Close", "Back", "Refuse", "End", "Cancel", "Resume", "Get", "Claim", "Home"];
    bool _isApplicationResuming;

    /// <summary>The player is back.</summary>
    public static event Action OnApplicationResumed
    {
        add => onApplicationResumed.Value += value;
        remove => onApplicationResumed.Value -= value;
    }

    public bool GameIsFocused { get; private set; } = true;

    protected override void AppFocus(bool focused)
    {
        GameIsFocused = focused;
        if (isGetBtnPressed)
            return;
        _PauseApplication(!focused);
        if (focused)
            Clock.Release(this);
        else if (GetTopScreenName() == "IngameUI" && Game.Found is not ({ IsInTraversingCityMode: true } or { isDead: true }))
            Clock.Claim(this, 0);
    }

    protected override void AppPause(bool paused)
    {
        World.Log.Info("AppPause " + paused);
        if (!isGetBtnPressed)
            _PauseApplication(paused);
    }

    /// <summary>What the player has earned and not been given yet is his all the same, whatever covers it.</summary>
    protected override void AppQuit()
    {
        if (OpenRun.Now is { } run)
            GameOverScreen.Settle(run);
        Owed.Instance.PayCoins();
        PayChests();
        Owed.Note();
    }

    protected override void TurnedOff() => Clock.Release(this);

    void _PauseApplication(bool paused)
    {
        if (paused)
            Player.SaveIfDirty();
        else
            _isApplicationResuming = true;
    }

    /// <summary>Who returns to a run finds it paused.</summary>
    protected override void LateStep()
    {
        ShowNewLevel();
        if (!_isApplicationResuming)
            return;
        _isApplicationResuming = false;
        if (Game.Found is not { IsInTraversingCityMode: true })
            PopPauseInGame();
        onApplicationResumed.Value.Raise();
    }

    /// <summary>Taps the button that closes what lies on top, refuses an offer or takes a gift; false when there is none.</summary>
    public bool GoBack()
    {
        var way = Canvas.Instance.Node.AllBelow<HitBox>()
            .Where(box => waysBack.Contains(box.Node.Name) && World.Pointer.Reaches(box.Node))
            .MinBy(static box => Array.IndexOf(waysBack, box.Node.Name));
        if (way is not null)
            World.Pointer.Click(way);
        return way is not null;
    }

    /// <summary>Opens the pause screen when nothing covers the run. A flash would stay as long as the pause.</summary>
    public void PopPauseInGame()
    {
        if (GetTopScreenName() == "IngameUI" && !isShowingPopup && Game.Found is not ({ isDead: true } or { IsIntroEnd: false })
            && CameraCulling.Found is not { IsFlashing: true })
            _PushScreen("PauseUI");
    }
}
