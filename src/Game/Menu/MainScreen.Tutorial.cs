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

    /// <summary>Stands where the other things will be.</summary>
    public required Node title;
    public required Node tutorialRoot;
    public required Node finger;

    static void CompleteTutorial()
    {
        if (!Player.tutorialCompleted && Player.tutorialStep > 2)
            Player.tutorialCompleted = true;
    }

    Steps CheckTutorial()
    {
        var step = Player.tutorialStep;
        title.Active = step == 0 || Device.Breadth > .7f;
        foreach (var thing in (ReadOnlySpan<Node>)[topUI.Node, foot])
            thing.Active = step > 0;
        chestBtn.IsLocked = step == 1;
        taskBtn.IsLocked = eventBtn.IsLocked = rankBtn.IsLocked = step < 3;
        if (step > 2)
        {
            Player.tutorialCompleted = true;
            triggerTween(true);
        }
        TutorialController.GoToTutorialStep(3, 4, null, Player.hasTaskCompleted);
        var hasHint = ShowRankHint();
        tutorialRoot.Active = hasHint || Player.tutorialStep is 1 or 2 or 4;
        if (Player.tutorialStep == 3)
            yield break;
        yield return Wait.Frame;
        Hint(0, goBtn, above: 110);
        Hint(1, charBtn.Node);
        Hint(2, chestBtn.Node);
        Hint(4, taskBtn.Node);
    }

    void ShowHintOnFocus()
    {
        TutorialController.GoToTutorialStep(3, 4, null, Player.hasTaskCompleted);
        TutorialController.DoNowTutorialStep(4, () => tutorialRoot.Active = true, Player.canshowfinger);
        Hint(4, taskBtn.Node);
        ShowRankHint();
    }

    bool ShowRankHint()
    {
        if (Player.tutorialStep != 5 || Prefs.Get(RankHint, 0) != 1 || !Player.canshowfinger)
            return false;
        tutorialRoot.Active = true;
        Hint(5, rankBtn.Node);
        return true;
    }

    /// <param name="above">Units between the middle of the thing and the finger.</param>
    void Hint(int step, Node target, float above = 84) =>
        TutorialController.DoNowTutorialStep(
            step,
            () => finger.Position = target.Position + new Vector3(0, 2 * above / Node.GetAbove<Canvas>()!.ActiveHeight, 0),
            Player.canshowfinger
        );
}
