using static Laneway.Characters;

namespace Laneway;

/// <summary>The way to the runners: during a season it shines once, and leads to one of those whom the season presents.</summary>
public sealed class characterBtn : Component
{
    const string HasLed = "gotoBPcharacter";

    public required Sprite tip;

    /// <summary>Lies below the cell while it shines.</summary>
    public required Sprite bg;

    /// <summary>Somebody is to be pointed at.</summary>
    bool flag;

    /// <summary>A runner of the season whom the player lacks has not been shown to him yet.</summary>
    public static bool IsDue => BattlePassManager.Instance.IsInBattlePass() && Prefs.Get(HasLed, 0) == 0 && Missing.Any();

    static IEnumerable<CharacterType> Missing =>
        GlobalInit.Instance.CharBtuGotype.Where(static who => !PlayerInfo.Instance.IsUnlockCharacterType(who));

    protected override void Wake() => Node.Get<MyAniButton>()!.onClick = OnClickGoChar;

    protected override void TurnedOn()
    {
        UIScreenController.Instance.OnPopupClosed += Refresh;
        Refresh();
    }

    protected override void TurnedOff() => UIScreenController.Found?.OnPopupClosed -= Refresh;

    void Refresh(string popup) => Refresh();

    void Refresh()
    {
        flag = PlayerInfo.Instance.tutorialStep is TutorialStep.Begin or > TutorialStep.FirstTaskComplete && IsDue;
        tip.Enabled = flag;
        bg.Enabled = flag;
    }

    /// <summary>Comes before the change of screens.</summary>
    public void OnClickGoChar()
    {
        if (!flag || Missing.ToArray() is not { Length: > 0 } missing)
            return;
        CharacterScreen.forceCenterOnCurrentlyBondSystemCharacter = true;
        CharacterScreen.bondtype = missing[World.Random.Range(0, missing.Length - 1)];
        Prefs.Set(HasLed, 1);
    }
}
