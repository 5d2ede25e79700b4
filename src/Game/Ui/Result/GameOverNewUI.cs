namespace Laneway;

/// <summary>The lower part of the end of a run: take the coins or double them, then home or on.</summary>
public sealed class GameOverNewUI : Component
{
    static readonly Vector3 below = new(0, -420, 0);
    static readonly Vector3 overButtons = new(0, 60, 0);

    /// <summary>Takes the run's coins.</summary>
    public required Node claimGo;

    /// <summary>Stands where the button was that took them: a second tap there does nothing.</summary>
    public required Node claimedGo;

    /// <summary>Adds to them for a video, also afterwards.</summary>
    public required Node doubleViewGo;
    public required Label doubleLbl;

    /// <summary>Home and the next run; they come when the coins are taken.</summary>
    public required Node foot_anim;
    public required Spring spring;

    /// <summary>Lie where the buttons come.</summary>
    public required Node[] hints;

    /// <summary>The way to the chests comes with them.</summary>
    public required Node chest;

    /// <summary>The coins; without buttons below they stand in the middle.</summary>
    public required Spring coinRow;

    public required Node home;

    /// <summary>After the first run it points home.</summary>
    public required Node finger;

    static PlayerInfo Player => PlayerInfo.Instance;

    public void Show()
    {
        claimGo.Active = false;
        claimedGo.Active = false;
        doubleViewGo.Active = false;
        foot_anim.Active = false;
        chest.Active = false;
        foreach (var hint in hints)
            hint.Active = true;
        foot_anim.LocalPosition = below;
        coinRow.Node.LocalPosition = default;
    }

    public void ShowDownGo(int coins)
    {
        doubleViewGo.Active = true;
        claimGo.Active = true;
        coinRow.To(overButtons);
        doubleLbl.Text = "+" + Player.GetGameoverDoubleCoin(coins).Grouped();
    }

    /// <param name="doubled">There is nothing left to double.</param>
    public void showFoot(bool doubled = false)
    {
        claimGo.Active = false;
        doubleViewGo.Active &= !doubled;
        claimedGo.Active = doubleViewGo.Active;
        if (!doubleViewGo.Active)
            coinRow.To(default);
        foot_anim.Active = true;
        foreach (var hint in hints)
            hint.Active = false;
        chest.Active = Player.tutorialStep >= TutorialStep.AfterUnlockCharacterSkin;
        spring.To(default);
        finger.Active = Player.tutorialStep == TutorialStep.EndTutorial && Player.closeTutorialStep == 0;
        if (!finger.Active)
            return;
        Player.closeTutorialStep = 1;
        UIPosScalesAndAtlas.Instance.gameOverUpgrade.Point(finger, home);
    }
}
