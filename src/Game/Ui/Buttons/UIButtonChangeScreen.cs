namespace Laneway;

/// <summary>Leads to another screen or popup, or closes the popup that shows.</summary>
public partial class UIButtonChangeScreen : UIBasicButton
{
    static readonly PerWorld<double> lastOpenPlayerLevelPopupTime = new();

    public ScreenChangeType screenChangeType;
    public string ScreenNameToOpen = "";

    /// <summary>Off, a tap is only reported.</summary>
    public bool useSend = true;

    /// <summary>When the finger came down on it, in real time.</summary>
    double pressed;

    /// <summary>Under this name taps are reported.</summary>
    public string interfacestatic = "";

    static UIScreenController Screens => UIScreenController.Instance;

    /// <summary>When the bubble of the player's level last closed, in real time.</summary>
    static double LastOpenPlayerLevelPopupTime
    {
        get => lastOpenPlayerLevelPopupTime.Value;
        set => lastOpenPlayerLevelPopupTime.Value = value;
    }

    /// <summary>To be called for every popup that closes.</summary>
    public static void SetClosePlayerLevelPopTime(string popName)
    {
        if (popName == "PlayerLevelPopup")
            LastOpenPlayerLevelPopupTime = World.Current.Clock.RealNow;
    }

    protected override void Pressed(bool down)
    {
        if (down)
            pressed = Clock.RealNow;
        base.Pressed(down);
    }

    protected override void Send()
    {
        if (interfacestatic != "")
            VantuApp.Instance.Statistics3(StatisticsEventOne.interface_click, "interface," + interfacestatic);
        if (!useSend)
            return;
        if (Enabled && Node.ActiveInTree && UIScreenController.Found is not null)
            Change();
    }

    void Change()
    {
        var needsName = screenChangeType is ScreenChangeType.PushScreen or ScreenChangeType.SwitchScreen or ScreenChangeType.QueuePopup;
        if (needsName && ScreenNameToOpen == "")
            World.Log.Error($"{Node.Name} tried to send an empty Change Screen message");
        switch (screenChangeType)
        {
            case ScreenChangeType.PushScreen:
                PushScreen();
                break;
            case ScreenChangeType.SwitchScreen:
                SwitchScreen();
                break;
            case ScreenChangeType.QueuePopup:
                Screens.QueuePopup(ScreenNameToOpen);
                break;
            case ScreenChangeType.ClosePopup:
                ClosePopup();
                break;
            case ScreenChangeType.PushPopup:
                PushPopup();
                break;
            case ScreenChangeType.ChangePopup:
                ClosePopup();
                PushPopup();
                break;
        }
    }

    void SwitchScreen()
    {
        if (ScreenNameToOpen is "HelmScreen" or "UpgradesUI_shop")
            AdManager.Instance.AddChangeScreenTimes();
        Screens.SwitchScreen(ScreenNameToOpen);
    }

    void ClosePopup()
    {
        Screens.ClosePopup();
        if (ScreenNameToOpen == "LevelUpPopup")
            World.Globals["_CharColor"] = 1;
    }

    /// <summary>The same button closes the bubble of the player's level.</summary>
    void PushPopup()
    {
        Game.PopClickBtnPos = Node.Position;
        if (Screens.GetCurrentPopupName() == "PlayerLevelPopup")
            Screens.ClosePopup();
        else if (ScreenNameToOpen != "PlayerLevelPopup" || CanOpenPlayerLevelPopup())
            Screens.PushPopup(ScreenNameToOpen);
    }

    // The tap that has just closed it must not open it again.
    bool CanOpenPlayerLevelPopup() =>
        Screens.GetTopScreenName() is not ("GameoverUI" or "CoinsUI_shop")
        && (LastOpenPlayerLevelPopupTime == 0 || pressed - LastOpenPlayerLevelPopupTime > .1);
}
