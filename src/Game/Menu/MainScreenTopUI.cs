using System.Globalization;

namespace Laneway;

/// <summary>Coins, keys and the score multiplier over the menu.</summary>
public sealed class MainScreenTopUI : Component
{
    public required Label keyAmountLabel;
    public required Label coinAmountLabel;
    public required Label numberSprite;
    int old;

    static PlayerInfo Player => PlayerInfo.Instance;

    protected override void TurnedOn()
    {
        Player.onCoinsChanged += ShowCoins;
        Player.onKeysChanged += ShowKeys;
        ShowCoins();
        ShowKeys();
        ShowMultiplier();
    }

    protected override void TurnedOff()
    {
        Player.onCoinsChanged -= ShowCoins;
        Player.onKeysChanged -= ShowKeys;
    }

    protected override void Step()
    {
        if (old != Player.multiplier)
            ShowMultiplier();
    }

    void ShowCoins() => coinAmountLabel.Text = Text(Player.amountOfCoins);

    void ShowKeys() => keyAmountLabel.Text = Text(Player.amountOfKeys);

    void ShowMultiplier() => numberSprite.Text = "×" + Text(old = Player.multiplier);

    static string Text(int number) => number.ToString("N0", CultureInfo.InvariantCulture);
}
