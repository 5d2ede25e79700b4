namespace Laneway;

public sealed partial class UIScreenController
{
    const string Notebook = "NotebookPanel";
    const string Tutorial = "TutorialPanel";

    /// <summary>Screens and popups that were shown before, by name.</summary>
    readonly Dictionary<string, UIBaseScreen> _cachedScreens = [];

    /// <summary>Null for one that was never shown.</summary>
    public UIBaseScreen? GetScreenFromCache(string screenName) => _cachedScreens.GetValueOrDefault(screenName);

    /// <summary>Has a screen ready before it is first shown.</summary>
    public void PreloadUI(string uiname, bool IsPop)
    {
        if (Catalog.Has(PathOf(uiname, IsPop)))
            _LoadScreenToCache(uiname, IsPop)?.Hide();
    }

    /// <summary>Makes a popup, or a screen that is not there yet.</summary>
    public UIBaseScreen? _LoadScreenToCache(string screenName, bool isPopup) =>
        !isPopup && _cachedScreens.ContainsKey(screenName)
            ? null
            : Load(screenName, PathOf(screenName, isPopup), isPopup ? popupAnchor : screenAnchor);

    UIBaseScreen Load(string name, string path, Node anchor)
    {
        var screen = Catalog.Make(path, anchor)!.Get<UIBaseScreen>()!;
        _cachedScreens[name] = screen;
        screen.Init();
        return screen;
    }

    static string PathOf(string name, bool isPopup) => (isPopup ? "Prefabs/popups/" : "Prefabs/screens/") + name;

    bool Exists(string name, bool isPopup)
    {
        if (_cachedScreens.ContainsKey(name) || Catalog.Has(PathOf(name, isPopup)))
            return true;
        World.Log.Error($"There is no {(isPopup ? "popup" : "screen")} {name}.");
        return false;
    }

    /// <summary>Screens over the stage need no background, all others need no stage.</summary>
    public void _SetBackground(string screenName)
    {
        var isStage = screenName is "FrontUI" or "FrontUI_CrazyRunner" or "IngameUI" or "PauseUI" or "GameoverUI";
        var panel = GetScreenFromCache(Notebook);
        if (isStage)
            panel?.Hide();
        else
        {
            ShopBackgroundScreen.one =
                screenName is not ("CoinsUI_shop" or "UpgradesUI_shop" or "RankScreen" or "FriendsUI" or "OffersUI_shop");
            (panel ?? Load(Notebook, PathOf(Notebook, false), backgroundAnchor)).Show();
        }
        CharacterCamera.Found?.Camera.Enabled = isStage;
    }

    /// <summary>Gets the finger ready that shows new players the way.</summary>
    public void ReadyTutorial()
    {
        var panel = (TutorialPanel)(GetScreenFromCache(Tutorial) ?? Load(Tutorial, PathOf(Tutorial, false), backgroundAnchor));
        panel.Show();
        panel.Ready();
    }

    /// <summary>Points the finger at a thing, which comes to stand on the finger's panel.</summary>
    /// <param name="offset">In half heights of the picture.</param>
    public void ShowTutorial(Node go, Vector3 offset, float angle) =>
        (GetScreenFromCache(Tutorial) as TutorialPanel)?.Show(go, offset, angle);

    public void HideTutorial() => GetScreenFromCache(Tutorial)?.Hide();

    void ScreenDidChange(string newScreenName)
    {
        // whoever pauses in a lesson sees afterwards what it says, when the run has been counted in
        if (newScreenName == "IngameUI")
            UISliderInController.Found?.messageHelper.SetTemporaryHidden(Game.Found?.isPaused == true);
        else
            HideHints(isPause: newScreenName == "PauseUI");
    }

    static void HideHints(bool isPause = false)
    {
        if (UISliderInController.Found is not { } banners)
            return;
        if (isPause)
            banners.messageHelper.SetTemporaryHidden(true);
        else
            banners.messageHelper.DisableShowLabel();
        banners.HideTeachingHoverboard();
    }
}
