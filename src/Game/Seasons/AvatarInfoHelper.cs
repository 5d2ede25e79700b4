/*
 * Copies the player's name, level and experience into two labels and a bar. Between TurnedOn and
 * TurnedOff a new name redraws all of it, while a change of experience runs SetLevel alone;
 * TurnedOff must drop both handlers again.
 */
using System.Globalization;

namespace Laneway;

/// <summary>The player's face, name and level in the menu.</summary>
public sealed class AvatarInfoHelper : Component
{
    public required Label levelAmountLabel;
    public required Label titleLbl;
    public required Bar expSlider;

    static PlayerInfo Player => PlayerInfo.Instance;

    protected override void TurnedOn()
    {
        ServerManager.Instance.RegisterOnPlayerNameChange(Refresh);
        Player.onExpChanged += SetLevel;
        Refresh();
    }

    protected override void TurnedOff()
    {
        ServerManager.Instance.UnregisterOnPlayerNameChange(Refresh);
        Player.onExpChanged -= SetLevel;
    }

    public void Refresh()
    {
        titleLbl.Text = ServerManager.Instance.GetPlayerName();
        SetLevel();
    }

    public void SetLevel()
    {
        var level = Player.amountOfLevel;
        levelAmountLabel.Text = level.ToString(CultureInfo.InvariantCulture);
        // At the highest level the bar is full and GetExpNeed is not asked. Below it, 30 of 120
        // gives .25.
        expSlider.Value = level >= PlayerInfo.MaxLevel ? 1 : (float)Player.amountOfExp / Player.GetExpNeed(level);
    }
}
