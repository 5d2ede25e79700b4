namespace Laneway;

public sealed partial class UIScreenController
{
    /// <summary>Names of full screens; the last one shows.</summary>
    readonly List<string> _screenStack = [];

    /// <summary>A screen has been shown.</summary>
    public event Action<string>? OnChangedScreen;

    public string? GetTopScreenName() => _screenStack is [.., var top] ? top : null;

    /// <summary>Another screen is about to take the place of the one that shows.</summary>
    public bool IsChanging => TopScreen?.isLeaving == true;

    UIBaseScreen? TopScreen => GetScreenFromCache(GetTopScreenName() ?? "");

    /// <summary>Shows a screen unless it makes no sense now: nobody pauses a dead runner, and a pause ends in its own way.</summary>
    public void PushScreen(string screenName) => _PushScreen(screenName);

    public void _PushScreen(string screenName)
    {
        var isIdle = screenName switch
        {
            "" => true,
            "PauseUI" => Game.Found is not { isDead: false },
            "IngameUI" => GetTopScreenName() == "PauseUI",
            _ => false,
        };
        if (!isIdle)
            _ActivateScreen(screenName);
    }

    public void SwitchScreen(string screenName) => _ActivateScreen(screenName);

    /// <summary>Shows a screen when the one before it has left; null while that takes time.</summary>
    public UIBaseScreen? _ActivateScreen(string screenName)
    {
        if (!Exists(screenName, false))
            return null;
        // they belong to the cities: the street of an event is left first
        if (CrazyRunner.Instance.InCrazyRunnerGame && screenName is "FrontUI" or "EventScreen" or "CharacterScreen" or "HelmScreen")
        {
            CrazyRunnerLoading.Leave(() => PushScreen(screenName));
            return null;
        }
        if (!IsShop(screenName))
            LeaveShop(screenName);
        else if (TopScreen is GameOverScreen { isLeaving: false } result)
            return ShowOver(result, screenName);
        else
            leavetoEventScreen |= GetTopScreenName() == "EventScreen";
        if (_cachedScreens.ContainsKey(screenName))
            CutBackTo(screenName);
        var old = GetTopScreenName();
        if (old is null || old == screenName)
            return old is null ? _ActivateScreen2(screenName) : _ShowScreen(screenName);
        ADchangeScreen(old, screenName);
        var leaving = _cachedScreens[old];
        leaving.Closed = () => _ActivateScreen2(screenName);
        leaving.TryHide();
        return null;
    }

    /// <summary>Shows a screen over the current one, which stays.</summary>
    public UIBaseScreen? _ActivateScreen2(string screenName)
    {
        if (!Exists(screenName, false))
            return null;
        _screenStack.Add(screenName);
        return _ShowScreen(screenName);
    }

    UIBaseScreen _ShowScreen(string screenName)
    {
        var screen = GetScreenFromCache(screenName) ?? _LoadScreenToCache(screenName, false)!;
        _SetBackground(screenName);
        ((Action)screen.Show).Raise();
        // a fault in what it shows may have come first
        if (!screen.isActive)
            screen.Appear();
        // a popup that opened while the screen before this one left
        if (isShowingPopup)
            screen.LooseFocus();
        OnChangedScreen.Raise(screenName);
        ScreenDidChange(screenName);
        return screen;
    }

    public void BackToPrevious()
    {
        if (_screenStack.Count < 2)
        {
            World.Log.Error("Tried to remove the only screen in the stack. You dun goofed.");
            return;
        }
        var left = TopScreen!;
        _screenStack.RemoveAt(_screenStack.Count - 1);
        // on its way out already, it would bring the screen that was to follow
        left.Closed = null;
        left.TryHide();
        var top = GetTopScreenName()!;
        TopScreen!.Show();
        _SetBackground(top);
        ScreenDidChange(top);
    }

    static bool IsShop(string? screenName) => screenName is "OffersUI_shop" or "UpgradesUI_shop" or "CoinsUI_shop";

    /// <summary>The end of a run waits behind the shop that was opened from there.</summary>
    UIBaseScreen? ShowOver(GameOverScreen result, string shop)
    {
        result.Node.Active = false;
        result.clickUpgrade = true;
        return _ActivateScreen2(shop);
    }

    /// <summary>What waited behind the shop comes back, or ends when the way leads elsewhere.</summary>
    void LeaveShop(string next)
    {
        leavetoEventScreen = false;
        if (GetScreenFromCache("GameoverUI") is not GameOverScreen { IsWaiting: true } result)
            return;
        if (next != "GameoverUI")
        {
            result.Hide();
            return;
        }
        result.Node.Active = true;
        result.Collider(false);
    }

    /// <summary>A shop that was opened from the end of a run leads back there; false when this is none.</summary>
    public bool ReturnToGameOver()
    {
        if (!Player.lastScreenIsGameOver || !IsShop(GetTopScreenName()))
            return false;
        _ActivateScreen("GameoverUI");
        return true;
    }

    /// <summary>The end of a run lies above the menu.</summary>
    public bool IsinGameOver()
    {
        for (var i = _screenStack.Count - 1; i > 0; i--)
            if (_screenStack[i].Contains("GameoverUI"))
                return true;
            else if (_screenStack[i].Contains("FrontUI"))
                return false;
        return false;
    }

    /// <summary>Forgets the way since the screen last showed, up to the one that shows now.</summary>
    void CutBackTo(string screenName)
    {
        if (screenName is "FrontUI" or "IngameUI")
            Player.lastScreenIsGameOver = false;
        var index = _screenStack.IndexOf(screenName);
        if (index >= 0 && !Player.lastScreenIsGameOver)
            _screenStack.RemoveRange(index, _screenStack.Count - 1 - index);
    }

    static void ADchangeScreen(string oldScreenName, string NextScreen)
    {
        if (
            NextScreen != "FrontUI"
            || oldScreenName
                is not ("CoinsUI_shop" or "CharacterScreen" or "HelmScreen" or "UpgradesUI_shop" or "EventScreen" or "OffersUI_shop")
        )
            return;
        AdManager.Instance.AddChangeScreenTimes("MainScreen");
        AdManager.Instance.ShowBackHomeFullAd(true);
    }
}
