namespace Laneway;

public sealed partial class UIScreenController
{
    static readonly PerWorld<Action?> onApplicationResumed = new();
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
        GameOverScreen.Settle();
        (GetScreenFromCache("GameoverUI") as GameOverScreen)?.PayCoins();
        PayChests();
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
        if (!_isApplicationResuming)
            return;
        _isApplicationResuming = false;
        if (Game.Found is not { IsInTraversingCityMode: true })
            PopPauseInGame();
        onApplicationResumed.Value.Raise();
    }

    /// <summary>Taps the button that closes what lies on top, or takes the gift; false when there is none.</summary>
    public bool GoBack()
    {
        foreach (var box in Canvas.Instance.Node.AllBelow<HitBox>())
            if (box.Node.Name is "Close" or "Back" or "Get" && World.Pointer.Reaches(box.Node))
            {
                World.Pointer.Click(box);
                return true;
            }
        return false;
    }

    /// <summary>Opens the pause screen when nothing covers the run.</summary>
    public void PopPauseInGame()
    {
        if (GetTopScreenName() == "IngameUI" && !isShowingPopup && Game.Found is not ({ isDead: true } or { IsIntroEnd: false }))
            _PushScreen("PauseUI");
    }
}
