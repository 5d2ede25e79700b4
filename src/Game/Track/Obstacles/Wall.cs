namespace Laneway;

/// <summary>The stretch of a lane from which a swipe leads onto the wall beside it, and the hint that says so.</summary>
public sealed class Wall : BaseO
{
    /// <summary>The lane.</summary>
    public int trackIndex;
    public bool displayText;
    public LanguageKey text;
    public bool displayMesh = true;

    /// <summary>See <see cref="SwipeArrow.Fly"/>.</summary>
    public float meshDir;

    /// <summary>Seconds of the arrow at the speed at which runs begin.</summary>
    public float time = 1;

    /// <summary>Who is farther along it gets no hint.</summary>
    public float maxDistance = 100;

    /// <summary>The side on which it stands.</summary>
    public SwipeDir swipeDir;
    public float height;
    public BoxCollider bCollider = null!;

    string cityName = "";
    bool willShowMesh;
    bool hasShowMesh;

    /// <summary>From where a swipe leads onto it.</summary>
    public Bounds Bounds { get; private set; }

    static Character Runner => Character.Instance;

    bool IsInLane => Runner.TrackIndexTarget == trackIndex;

    bool CanSwipe => Runner.characterController.Grounded && IsInLane;

    protected override void Wake()
    {
        bCollider = Node.Get<BoxCollider>()!;
        cityName = Node.GetAbove<Track>()?.cityName ?? "";
        Enabled = false;
        base.Wake();
    }

    public override void OnActivate()
    {
        bCollider.Enabled = true;
        Enabled = true;
        Bounds = bCollider.Bounds;
        willShowMesh = false;
        hasShowMesh = false;
    }

    public override void OnDeactivate() => bCollider.Enabled = false;

    /// <summary>The runner has come near.</summary>
    public void OnTrigger()
    {
        if (PlayerInfo.Instance.tutorialStep >= TutorialStep.EndTutorial)
            bCollider.Enabled = false;
        if (PlayerInfo.Instance.CheckWallWalkingTutorial(cityName) && IsInLane)
            willShowMesh |= Runner.Node.Position.Z - Node.Position.Z <= maxDistance;
    }

    protected override void Step()
    {
        if (!willShowMesh)
            return;
        if (!CanSwipe)
        {
            StopRoutines();
            SwipeArrow.Found?.Hide();
            Enabled = false;
        }
        else if (!hasShowMesh)
            ShowHint();
    }

    void ShowHint()
    {
        hasShowMesh = true;
        if (displayText)
            UISliderInController.Found?.QueueMessage(Strings.Get(text));
        if (displayMesh)
            StartRoutine(ShowArrow());
        PlayerInfo.Instance.AddWallWalkingTutorial(cityName);
    }

    Steps ShowArrow()
    {
        if (SwipeArrow.Found is { } arrow)
            yield return Wait.For(arrow.Fly(meshDir, time / Game.Instance.NormalizedGameSpeed));
        Enabled = false;
    }
}
