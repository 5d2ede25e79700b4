/*
 * Opens the popup of bonds once the player's level is high enough, and tells how high it must be
 * until then. freshButton sets the look from the level and has to be called again when that
 * changes, while buttonClick checks the level for itself. The pointing finger depends on a flag in
 * PlayerInfo, set by a successful press or when the button is turned off with the finger showing.
 */
namespace Laneway;

/// <summary>Leads to the bonds between runners, from the level on at which they count.</summary>
public sealed class unlockBondSystemButton : Component
{
    public required ButtonFace Spr;
    public required Node locked;

    /// <summary>Points at the button until the player knows it.</summary>
    public required Node tutorialRoot;

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>
    /// Worked out at each reading; the unlock level itself already counts as open.
    /// </summary>
    static bool IsOpen => Player.amountOfLevel >= CharactersEntanglementController.unlocklevel;

    /// <summary>Whoever leaves the screen has seen the finger.</summary>
    protected override void TurnedOff() => Player.EntanglementIsAlreadyTeached |= tutorialRoot.Active;

    public void freshButton()
    {
        Spr.Off = !IsOpen;
        locked.Active = !IsOpen;
        tutorialRoot.Active = IsOpen && !Player.EntanglementIsAlreadyTeached;
        tutorialRoot.LocalPosition = UIPosScalesAndAtlas.Instance.characterBondSystem.FingerOffset;
    }

    public void buttonClick()
    {
        if (!IsOpen)
        {
            // Without a slider to be found, a press on the locked button does nothing.
            UISliderInController.Found?.OnBondNeedEnoughLevel(CharactersEntanglementController.unlocklevel);
            return;
        }
        // Hiding the finger would not be enough: TurnedOff sets the flag from a finger still
        // active, and freshButton would bring it back.
        Player.EntanglementIsAlreadyTeached = true;
        tutorialRoot.Active = false;
        UIScreenController.Instance.QueuePopup("BondSystemPopup");
    }

    public static Node Build(out unlockBondSystemButton bonds, Vector3 at)
    {
        var button = Kit.Square(out var box, "Bonds", "grape", "character", at, 84).NotForEnter();
        var locked = Kit.Icon("lock", new(28, -26, 0), 40);
        var finger = Kit.Finger(default);
        bonds = new() { Spr = button.Get<ButtonFace>()!, locked = locked, tutorialRoot = finger };
        // A lambda cannot capture an out parameter, so the click goes through a local.
        var made = bonds;
        box.Click = _ => made.buttonClick();
        return button.With([locked, finger]).With(bonds);
    }
}
