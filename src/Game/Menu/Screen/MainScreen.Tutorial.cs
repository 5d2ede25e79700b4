namespace Laneway;

/// <summary>A new player finds one thing after another, and a finger that points at the next.</summary>
public sealed partial class MainScreen
{
    /// <summary>1: the finger points at the rankings.</summary>
    public const string RankHint = "canshowrankpoptip";

    public required Node goBtn;
    public required MenuCell charBtn;
    public required MenuCell chestBtn;
    public required MenuCell taskBtn;
    public required MenuCell eventBtn;
    public required MenuCell rankBtn;

    /// <summary>The bar with the five cells.</summary>
    public required Node foot;

    /// <summary>Leads to the settings as long as the side menu does not.</summary>
    public required Node gear;

    /// <summary>Stands where the other things will be.</summary>
    public required Node title;

    static void CompleteTutorial()
    {
        if (!Player.tutorialCompleted && Player.tutorialStep >= TutorialStep.AfterShopClick)
            Player.tutorialCompleted = true;
    }

    Steps CheckTutorial()
    {
        var step = Player.tutorialStep;
        ShowTitle();
        foreach (var thing in (ReadOnlySpan<Node>)[topUI.Node, foot])
            thing.Active = step >= TutorialStep.EndTutorial;
        gear.Active = step < TutorialStep.AfterShopClick;
        // below the player's face, once that is there
        gear.LocalPosition = Canvas.At(62, step == TutorialStep.Begin ? 56 : 172, Side.TopLeft);
        charBtn.IsNext = step == TutorialStep.EndTutorial;
        chestBtn.IsNext = step == TutorialStep.AfterUnlockCharacterSkin;
        chestBtn.IsLocked = step == TutorialStep.EndTutorial;
        foreach (var cell in new[] { rankBtn, eventBtn, taskBtn })
            cell.IsLocked = step < TutorialStep.AfterShopClick;
        if (step >= TutorialStep.AfterShopClick)
        {
            Player.tutorialCompleted = true;
            triggerTween(true);
        }
        TutorialController.GoToTutorialStep(TutorialStep.AfterShopClick, TutorialStep.FirstTaskComplete, null, Player.hasTaskCompleted);
        yield return Wait.Frame;
        // a popup may have come first
        if (onFocus)
            ShowHints();
    }

    /// <summary>From 3 to 2 on a window has room for it beside the other things.</summary>
    void ShowTitle() => title.Active = Player.tutorialStep == TutorialStep.Begin || Device.Breadth > .86f;

    void ShowHintOnFocus()
    {
        TutorialController.GoToTutorialStep(TutorialStep.AfterShopClick, TutorialStep.FirstTaskComplete, null, Player.hasTaskCompleted);
        ShowHints();
    }

    void ShowHints()
    {
        var places = UIPosScalesAndAtlas.Instance;
        Hint(TutorialStep.EndTutorial, charBtn, places.mainScreenChar);
        Hint(TutorialStep.AfterUnlockCharacterSkin, chestBtn, places.mainScreenChest);
        Hint(TutorialStep.FirstTaskComplete, taskBtn, places.mainScreenTask);
        if (Prefs.Get(RankHint, 0) == 1)
            Hint(TutorialStep.AfterLookOverTheTaskScreen, rankBtn, places.mainScreenRank);
    }

    void Hint(int step, MenuCell target, FingerPlace place) =>
        TutorialController.DoNowTutorialStep(
            step,
            () =>
            {
                Screens.ReadyTutorial();
                Screens.ShowTutorial(target.Node, place.FingerOffset * 2 / Node.GetAbove<Canvas>()!.ActiveHeight, place.FingerRotZ);
            },
            Player.canshowfinger
        );
}
