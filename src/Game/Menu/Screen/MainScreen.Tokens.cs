namespace Laneway;

public sealed partial class MainScreen
{
    /// <summary>Where tokens of the season are counted.</summary>
    public required Node battlePassBtn;
    public required CoinBoxSizer purse;

    /// <summary>Tokens that were won fly to the button of the season, also over a popup.</summary>
    public void FlyBattlePassIcon(Vector3 start, Action? arrived = null) =>
        FlyUIControl.Instance.FlyTokens(start, battlePassBtn, () =>
        {
            StartRoutine(battlePassBtn.Beat());
            arrived?.Invoke();
        });

    /// <summary>Coins that the player has already fly to their number.</summary>
    public void FlyCoins(Vector3 start, int amount)
    {
        purse.Show(amount, 0);
        FlyUIControl.Instance.FlyIconNew(RewardType.coins, start, purse.CoinPlace, amount, () => purse.CountTo());
    }
}
