namespace Laneway;

public sealed partial class MainScreen
{
    /// <summary>Where tokens of the season are counted.</summary>
    public required Node battlePassBtn;

    /// <summary>Tokens that were won fly to the button of the season, also over a popup.</summary>
    public void FlyBattlePassIcon(Vector3 start, Action? arrived = null) =>
        FlyUIControl.Instance.FlyTokens(start, battlePassBtn, () =>
        {
            StartRoutine(battlePassBtn.Beat());
            arrived?.Invoke();
        });
}
