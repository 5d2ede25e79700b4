namespace Laneway;

/// <summary>
/// A chest that drops in beside the waiting runner and offers gifts for videos. Who stays in a shop for long finds it dropping anew.
/// </summary>
public sealed class FreeViewBox : Component
{
    /// <summary>Seconds of quiet in the menu before it drops.</summary>
    public float wait = 2.5f;

    /// <summary>Seconds in a shop after which it is taken away.</summary>
    public float interval = 10;

    public required Node box;
    public required BoxCollider touch;

    UIScreenController screenController = null!;
    float time;
    bool canReDrop;
    bool isPressed;

    static bool IsQuiet(UIScreenController screens) =>
        LoadScene.finished && PlayerInfo.Instance.tutorialStep >= TutorialStep.AfterShopClick && Game.Instance.IsInTopMenu.Value
        && screens.GetTopScreenName() == "FrontUI" && !screens.isShowingPopup;

    protected override void Wake() => MainScreen.VideoBoxPos = Node.Position + new Vector3(0, 4.6f, -1);

    protected override void FirstStep()
    {
        screenController = UIScreenController.Instance;
        screenController.OnChangedScreen += OnChangedScreen;
        Game.Instance.OnIntroRun += TakeAway;
        TakeAway();
    }

    void TakeAway()
    {
        box.Active = false;
        touch.Enabled = false;
        canReDrop = false;
        time = wait;
    }

    protected override void Step()
    {
        var isQuiet = IsQuiet(screenController);
        if ((canReDrop || isQuiet && !box.Active) && time > 0)
            time -= Clock.Delta;
        else if (canReDrop)
            TakeAway();
        else if (isQuiet && !box.Active)
            Drop();
        else if (isQuiet && World.Pointer.Touch is { Phase: not TouchPhase.Moved } touch)
            Feel(touch);
    }

    /// <summary>Only a press that began on the chest opens it.</summary>
    void Feel(Touch touch)
    {
        var isHit = !touch.OnInterface && World.Pointer.Over is null && IsHit();
        if (isHit && isPressed && touch.Phase == TouchPhase.Ended)
            screenController.PushPopup("VideoShopPopup");
        isPressed = isHit && touch.Phase == TouchPhase.Began;
    }

    void Drop()
    {
        touch.Enabled = true;
        box.Active = true;
        box.Get<ClipPlayer>()!.Play("Appear");
        AudioPlayer.Found?.PlaySound("prop_box_fall_sfx");
    }

    bool IsHit()
    {
        var (from, way) = CharacterCamera.Instance.Camera.Ray(World.Pointer.Position);
        return World.Physics.RayCast(from, way, 500, out var hit) && hit.Collider == touch;
    }

    void OnChangedScreen(string name)
    {
        if (name is "CoinsUI_shop" or "UpgradesUI_shop" or "CharacterScreen" or "HelmScreen")
        {
            canReDrop = true;
            time = interval;
        }
        else if (name == "FrontUI")
        {
            canReDrop = false;
            time = 0;
        }
        else if (name == "FrontUI_CrazyRunner")
            TakeAway();
    }
}
