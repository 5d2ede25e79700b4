/*
 * Plays the new level on the mission list and the map of cities, then hands over to the result
 * screen if the run has ended. Show uses up the flags that PlayerInfo carries from the run, starts
 * the level bar and the replay of missions, and lets the map spring its lock. The bar calls Rise
 * for confetti and sound. PrepareHide clears the state in Game and decides whether GameoverUI
 * follows.
 */
namespace Laneway;

/// <summary>A new level: the bar runs over, missions fill up as the run has left them, and a city may open.</summary>
public sealed class LevelUp_TaskPopup : UIBaseScreen
{
    public required TaskList TaskList;
    public required Map Mapobj;
    public required Particles scoreMultiplyPs;

    static PlayerInfo Player => PlayerInfo.Instance;

    public override void Show()
    {
        base.Show();
        Player.hadLevelup = false;
        Game.Found?.InLevelUpPop = true;
        TaskList.Show(false);
        StartRoutine(TaskList.levels.UpLevelSlider());
        Mapobj.Unlock();
        // a prize has nothing to do with missions
        if (!Player.hadLevelupChest)
            StartRoutine(TaskList.Replay(Player.levelUpTask));
        // Reset only after the check above has read it, so that it holds for one showing and the
        // next level-up replays its missions again.
        Player.hadLevelupChest = false;
    }

    void Rise(int level)
    {
        scoreMultiplyPs.Play();
        AudioPlayer.Found?.PlaySound("UI_LevelUp");
    }

    public static void OnClickClose() => UIScreenController.Instance.ClosePopup();

    /// <summary>Whoever closes it, a run that is over goes on to its result.</summary>
    public override void PrepareHide()
    {
        base.PrepareHide();
        Game.Found?.InLevelUpPop = false;
        if (!Player.isGameOverToUpLevel)
            return;
        // Cleared before the screen is pushed, so closing the popup once more does not bring up a
        // second result.
        Player.isGameOverToUpLevel = false;
        UIScreenController.Instance.PushScreen("GameoverUI");
    }

    /// <summary>The template "Prefabs/popups/LevelUp_TaskPopup".</summary>
    public static Node Build()
    {
        var list = new TaskList();
        var missions = TaskList.Build(list);
        missions.LocalPosition = new(0, 126, 0);
        var cities = Map.Build(out var map, Canvas.At(360, 836));
        var runner = Kit.Square(out _, "Runner", "sky", "character", Canvas.At(140, 1012), 112)
            .Leads(UIButtonChangeScreen.ScreenChangeType.PushPopup, "LevelUpPopup");
        var next = Kit.Button(
            out var close, LanguageKey.CELEBRATION_POPUP_CONTINUE, "Close", "sun", Canvas.At(432, 1012), new(420, 112), 46);
        var confetti = Confetti.Build(out var paper, Canvas.At(130, 690));
        var popup = new LevelUp_TaskPopup { TaskList = list, Mapobj = map, scoreMultiplyPs = paper };
        close.Click = static _ => OnClickClose();
        // The bar belongs to the mission list, but its hook leads here, so it can be set only once
        // the popup exists.
        list.levels.Risen = popup.Rise;
        var all = new Node("All", new(0, -34, 0))
        {
            Kit.Panel(Kit.In(44, 110, 632, 1000), new(632, 1000)),
            Kit.Ribbon(LanguageKey.UI_POPUP_LEVEL_UP_TITILE, Canvas.At(360, 112), new(430, 92)),
            missions,
            cities,
            runner,
            next,
            confetti,
        };
        return Kit.Popup("LevelUp_TaskPopup", popup, all);
    }
}
