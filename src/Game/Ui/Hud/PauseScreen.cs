namespace Laneway;

/// <summary>The run waits; the player may look at his missions, go on or leave.</summary>
public sealed class PauseScreen : UIBaseScreen
{
    public required TaskList taskList;
    public required Map map;

    /// <summary>Asks once more before the run is given up.</summary>
    public required Node Leaving;

    public override void Show()
    {
        base.Show();
        if (Game.Found is { } game)
        {
            GameStats.Instance.pauseUseInGame++;
            game.TriggerPause(true);
            game.Character.CountTimeInLane(isStaying: true);
        }
        LeavingClose();
        taskList.Show(false);
    }

    public override void OnGainFocus()
    {
        base.OnGainFocus();
        taskList.Show(false);
        map.Refresh();
    }

    public void OnMenuClick() => Leaving.Active = true;

    public void LeavingClose() => Leaving.Active = false;

    public void LeavingOK()
    {
        LeavingClose();
        var game = Game.Instance;
        GameStats.Instance.duration = game.GetDuration();
        game.ResetTest(true);
        TasksManager.Instance.inRun = false;
        game.StartTopMenu();
        game.TriggerPause(false);
        // this screen leaves before the way to the result has ended
        UIScreenController.Instance.StartRoutine(Die.DelayGameOverScreen(game));
        game.NormalPlayerRunDuration(true);
    }

    /// <summary>The template "Prefabs/screens/PauseUI".</summary>
    public static Node Build()
    {
        var leave = Kit.Button(out var menu, LanguageKey.LEAVING_BTN02, "Leave", "sky", Canvas.At(156, 1046), new(156, 112), 32);
        var goOn = LanguageKey.SAVE_ME_POPUP_BUTTON_LABEL2;
        var resume = Kit.Button(out _, goOn, "Resume", "sun", Canvas.At(449, 1046), new(386, 112), 50, "play")
            .Leads(UIButtonChangeScreen.ScreenChangeType.SwitchScreen, "IngameUI");
        var leaving = Confirmation(out var ok, out var cancel);
        var cities = Map.Build(out var map, Canvas.At(360, 870));
        var screen = new PauseScreen { taskList = new(), map = map, Leaving = leaving };
        var missions = TaskList.Build(screen.taskList);
        missions.LocalPosition = new(0, 92, 0);
        menu.Click = _ => screen.OnMenuClick();
        ok.Click = _ => screen.LeavingOK();
        cancel.Click = _ => screen.LeavingClose();
        return Kit.Screen(
            "PauseUI",
            screen,
            Kit.Veil(out _),
            Kit.Panel(Kit.In(44, 144, 632, 1106), new(632, 1106)),
            Kit.Ribbon(LanguageKey.UI_SCREEN_PAUSE_UI_TITLE, Canvas.At(360, 146), new(430, 92)),
            missions,
            cities,
            leave,
            resume,
            SoundSwitches.Build(Canvas.At(217, 1160), Canvas.At(503, 1160), 276, 28),
            SoundButton.Build(Canvas.At(664, 160)),
            CoinBoxSizer.Build(),
            leaving
        );
    }

    static Node Confirmation(out HitBox ok, out HitBox cancel) =>
        new("Leaving", active: false)
        {
            // over the cities, which lie in a window of their own
            new Panel { Depth = 2 },
            Kit.Veil(out _),
            Kit.Panel(Canvas.At(360, 650), new(592, 370)),
            Kit.Ribbon(LanguageKey.LEAVING_TITLE, Canvas.At(360, 468), new(460, 92), 44),
            Kit.Text(LanguageKey.LEAVING_DES, Canvas.At(360, 610), 28, TextStyle.Dark, room: 490, lines: 3),
            Kit.Button(out ok, LanguageKey.LEAVING_BTN02, "Ok", "sky", Canvas.At(206, 740), new(190, 96)),
            Kit.Button(out cancel, LanguageKey.LEAVING_BTN01, "Cancel", "sun", Canvas.At(462, 740), new(300, 96)),
        };
}
