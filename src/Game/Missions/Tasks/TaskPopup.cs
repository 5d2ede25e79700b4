namespace Laneway;

/// <summary>The missions alone: they raise the number that all points are multiplied by.</summary>
public sealed class TaskPopup : UIBaseScreen
{
    public const string Name = "TaskPopup";
    public required TaskList taskList;

    public override void Show()
    {
        base.Show();
        PlayerInfo.Instance.CheckIfWeShouldRemoveProgressForDailyQuestInRow();
        taskList.Show(tutorial: false);
    }

    /// <summary>Coins for skipping one may have been bought meanwhile.</summary>
    public override void OnGainFocus()
    {
        base.OnGainFocus();
        taskList.Show(tutorial: false);
    }

    /// <summary>The template "Prefabs/popups/TaskPopup".</summary>
    public static Node Build()
    {
        var popup = new TaskPopup { taskList = new() };
        return Kit.Popup(
            Name, popup,
            Kit.Panel(Kit.In(44, 232, 632, 678), new(632, 678)),
            Kit.Ribbon(LanguageKey.TASK_POPUP_MAIN_TITLE, Canvas.At(360, 234), new(430, 92)),
            TaskList.Build(popup.taskList),
            Kit.Close(out _, Canvas.At(664, 242)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup)
        ).With(CoinBoxSizer.Build());
    }
}
