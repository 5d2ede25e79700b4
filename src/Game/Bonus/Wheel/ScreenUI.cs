namespace Laneway;

/// <summary>From where the wheel was opened.</summary>
public enum ScreenUI
{
    FrontUI,
    GameOverUI,
}
