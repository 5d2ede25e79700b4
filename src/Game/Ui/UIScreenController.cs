namespace Laneway;

/// <summary>Shows screens and popups.</summary>
public sealed class UIScreenController : Component
{
    static readonly PerWorld<bool> _isGetBtnPressed = new();

    /// <summary>The runner is on his way from the menu into his run.</summary>
    public static bool isGetBtnPressed
    {
        get => _isGetBtnPressed.Value;
        set => _isGetBtnPressed.Value = value;
    }

    public void ShowMainMenu() { }

    public void PushScreen(string name) { }

    public void PushPopup(string name) { }

    public void QueuePopup(string name) { }

    public void ClosePopup() { }

    public void PopPauseInGame() { }

    public string? GetTopScreenName() => null;

    public string? GetCurrentPopupName() => null;

    /// <summary>Shows how the run went.</summary>
    public void GameOverTriggered() { }

    /// <summary>Celebrates a character, or one of its outfits.</summary>
    public void ShowUnlockAnimationForCharacter(Characters.CharacterType ctype, int themeIndex, bool popup, bool queueChest) { }

    /// <summary>Celebrates a board.</summary>
    public void ShowUnlockAnimationForHelmet(Helmets.HelmType helmType, bool queueChest) { }

    protected override void AppPause(bool paused)
    {
        if (paused)
            PlayerInfo.Instance.SaveIfDirty();
    }
}
