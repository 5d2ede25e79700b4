namespace Laneway;

/// <summary>
/// A lesson of the first run: shows its arrow as the runner leaves it, and again when a crash has taken him back. Its words come once.
/// </summary>
public sealed class Tutorial : Component
{
    public bool displayText;
    public LanguageKey text;

    /// <summary>Shows the next swipe.</summary>
    public bool displayMesh;

    /// <summary>See <see cref="SwipeArrow.Fly"/>.</summary>
    public float meshDir;
    public float time = 1;

    /// <summary>From here on the runner may take his board. Each lesson says so anew.</summary>
    public bool allowHelmet;

    /// <summary>The last lesson of the first run.</summary>
    public bool endTutorial;

    /// <summary>The name of the step for the statistics.</summary>
    public string Statistics3 = "";
    bool isPassed;

    protected override void ContactEnded(Collider other)
    {
        if (PlayerInfo.Instance.tutorialStep != TutorialStep.Begin
            || Character.Instance.stopColliding
            || other.Node.Layer != Layers.Character)
            return;
        if (displayText && !isPassed)
            UISliderInController.Found?.QueueMessage(Strings.Get(text));
        if (displayMesh && SwipeArrow.Found is { } arrow)
            StartRoutine(arrow.Fly(meshDir, time));
        if (allowHelmet && !Helmet.Instance.isAllowed)
            UISliderInController.Found?.ShowTeachingHoverboard();
        Helmet.Instance.isAllowed = allowHelmet;
        if (endTutorial)
            End();
        if (Statistics3 != "" && !isPassed)
            Report(Statistics3);
        isPassed = true;
    }

    static void End()
    {
        Report("finishaction");
        Prefs.Set("IsNewPlayerStatus", 1);
        Prefs.Set("NewPlayerFirstSaveStatus", 1);
        TrackController.Instance.IsRunningOnTutorialTrack = false;
        TutorialController.GoToTutorialStep(TutorialStep.Begin, TutorialStep.EndTutorial);
    }

    static void Report(string step) => VantuApp.Instance.Statistics3(StatisticsEventOne.tutorial, "tutorial_action," + step);
}
