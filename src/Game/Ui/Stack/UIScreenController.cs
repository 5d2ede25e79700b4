namespace Laneway;

/// <summary>Shows screens and popups, which everybody opens and closes here by name.</summary>
public sealed partial class UIScreenController : Component
{
    /// <summary>What hangs from the upper edge keeps clear of a notch.</summary>
    public static bool IphoneXshowBanner => true;

    static readonly PerWorld<bool> _isGetBtnPressed = new();
    static readonly PerWorld<bool> _leavetoEventScreen = new();

    /// <summary>Hold the screen behind all others, the screens, the popups and the floating texts.</summary>
    public required Node backgroundAnchor;
    public required Node screenAnchor;
    public required Node popupAnchor;
    public required Node superPopupAnchor;

    /// <summary>The menu appears by itself when the game has loaded.</summary>
    public bool LoadMenuOnStart;

    /// <summary>The runner is on his way from the menu into his run.</summary>
    public static bool isGetBtnPressed
    {
        get => _isGetBtnPressed.Value;
        set => _isGetBtnPressed.Value = value;
    }

    /// <summary>The shop was opened from the events and leads back to them.</summary>
    public static bool leavetoEventScreen
    {
        get => _leavetoEventScreen.Value;
        set => _leavetoEventScreen.Value = value;
    }

    static PlayerInfo Player => PlayerInfo.Instance;

    protected override void Wake()
    {
        World.MayClose = SaveTrouble.MayClose;
        Player.SetNewVersionLevel();
        foreach (var popup in (ReadOnlySpan<string>)["HornorRankPopup", "Task_popup", "BattlePassPopup"])
            PreloadUI(popup, true);
        PreloadUI("EventScreen", false);
    }

    protected override void FirstStep()
    {
        if (LoadMenuOnStart)
            ShowMainMenu();
        UpdateTouchThresholds();
    }

    /// <summary>How far a finger may move and still tap.</summary>
    public void UpdateTouchThresholds() => Pointer.DragThreshold = DeviceInfo.Instance.dpi * .1f;

    /// <summary>Shows the menu as soon as the game has loaded.</summary>
    public void ShowMainMenu()
    {
        StartRoutine(ShowWhenLoaded());

        Steps ShowWhenLoaded()
        {
            while (!LoadScene.finished)
                yield return Wait.Frame;
            _ActivateScreen("FrontUI");
        }
    }

    /// <summary>Leaves the run for the menu.</summary>
    public void GoToMainMenuFromGame()
    {
        StartRoutine(Leave());

        Steps Leave()
        {
            if (Game.Found is { } game)
            {
                game.ResetTest(false);
                TasksManager.Instance.inRun = false;
                game.StartTopMenu();
                game.TriggerPause(false);
            }
            yield return Wait.Frame;
            yield return Wait.Frame;
            _ActivateScreen("FrontUI");
        }
    }

    /// <summary>Shows how the run went; a new level comes first.</summary>
    public void GameOverTriggered()
    {
        if (GetTopScreenName() == "GameoverUI")
            return;
        Player.RunCompleted();
        TasksManager.Instance.inRun = false;
        if (!Player.hadLevelup)
        {
            _ActivateScreen("GameoverUI");
            return;
        }
        Player.isGameOverToUpLevel = true;
        (TopScreen as IngameScreen)?.appear.Reverse();
        PushPopup("LevelUp_TaskPopup");
    }

    /// <summary>The whole interface; banners lie over popups, floating texts over banners.</summary>
    public static Node Build()
    {
        var background = Layer("Background", 1);
        var screens = Layer("Screens", 2);
        var popups = Layer("Popups", 3);
        var texts = Layer("Texts", 5);
        return new("Interface")
        {
            new Canvas(),
            new NotificationController(),
            new Node("Figures") { new UIModelController(), new HelmetModelPreviewFactory(), new CharacterModelSampleFactory() },
            background,
            screens,
            popups,
            UISliderInController.Build(Layer("Banners", 4)),
            texts.With(new Node("Flights") { new FlyUIControl() }),
            Layer("Choice", 7).With(ChoiceMark.Build()),
            Layer("Debug", 8).With(DebugShow.Build()),
            new UIScreenController
            {
                backgroundAnchor = background,
                screenAnchor = screens,
                popupAnchor = popups,
                superPopupAnchor = texts,
            },
        };
    }

    static Node Layer(string name, int layer) => new(name) { new Panel { Layer = layer } };
}
