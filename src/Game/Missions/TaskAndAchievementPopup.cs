namespace Laneway;

/// <summary>Missions and achievements, a tab for each.</summary>
public sealed class TaskAndAchievementPopup : UIBaseScreen
{
    const string TipShown = "taskTipPopFirstShow2022";
    static readonly PerWorld<bool> isTask = new(static () => true);
    static readonly PerWorld<bool> valid = new(static () => true);

    public required TaskList taskList;
    public required AchievementList achievementList;
    public required ButtonFace taskToggle;
    public required ButtonFace achievementToggle;

    /// <summary>A reward waits behind the other tab.</summary>
    public required Node achievementTip;

    /// <summary>Says once what missions are good for.</summary>
    public required Node taskTipPop;

    /// <summary>The tab that shows: missions, or else achievements.</summary>
    public static bool IsTask
    {
        get => isTask.Value;
        set => isTask.Value = value;
    }

    /// <summary>Nothing is on its way that the player should see arrive.</summary>
    public static bool Valid
    {
        get => valid.Value;
        set => valid.Value = value;
    }

    static PlayerInfo Player => PlayerInfo.Instance;

    public override void Show()
    {
        base.Show();
        TasksManager.tutorial = false;
        Valid = true;
        taskTipPop.Active = IsTask && !Prefs.Has(TipShown);
        if (IsTask)
            Prefs.Set(TipShown, 0);
        ShowTab();
    }

    void ShowTab()
    {
        (taskList.Node.Active, achievementList.Node.Active) = (IsTask, !IsTask);
        FillTab();
        animatorCtrl?.Follow(IsTask ? taskList.Node : achievementList.Node);
    }

    void FillTab()
    {
        (taskToggle.Tone, achievementToggle.Tone) = IsTask ? ("sun", "sky") : ("sky", "sun");
        if (!IsTask)
        {
            achievementList.Show();
            return;
        }
        TutorialController.GoToTutorialStep(
            TutorialStep.FirstTaskComplete, TutorialStep.AfterLookOverTheTaskScreen, static () => TasksManager.tutorial = true);
        Player.CheckIfWeShouldRemoveProgressForDailyQuestInRow();
        taskList.Show(TasksManager.tutorial);
    }

    public void OnTaskClick()
    {
        if (Valid && !IsTask)
            Choose(task: true);
    }

    public void OnAchievementClick()
    {
        if (!Valid || !IsTask)
            return;
        Choose(task: false);
        AdManager.Instance.AddChangeScreenTimes();
    }

    void Choose(bool task)
    {
        IsTask = task;
        CloseTaskTipPop2022();
        ShowTab();
    }

    public void CloseTaskTipPop2022() => taskTipPop.Active = false;

    /// <summary>What a reward has changed shows when its popup has gone.</summary>
    public override void OnGainFocus()
    {
        base.OnGainFocus();
        if (IsTask)
            taskList.Show(TasksManager.tutorial);
    }

    public override void Hide()
    {
        UIScreenController.Found?.HideTutorial();
        IsTask = true;
        base.Hide();
    }

    protected override void Step() => achievementTip.Active = Player.GetAllAchievementAward();

    /// <summary>The template "Prefabs/popups/Task_popup".</summary>
    public static Node Build()
    {
        var (list, size) = (new TaskList(), new Vector2(272, 72));
        var missions = Kit.Button(out var first, LanguageKey.TASK_POPUP_MAIN_TITLE, "MissionsTab", "sun", Canvas.At(216, 258), size, 30)
            .NotForEnter();
        var achievements = Kit.Button(out var second, LanguageKey.UI_POPUP_ACHIEVEMENT_TITLE, "AchievementsTab", "sky", Canvas.At(504, 258), size, 30)
            .NotForEnter();
        var tip = Kit.Box("badge", new(106, 38, 0), new(28));
        achievements.Add(tip);
        var gone = new HitBox();
        var explanation = Kit.Bubble(out _, LanguageKey.LV_TIPS_LAB, Canvas.At(300, 946)).With(gone);
        var rows = AchievementList.Build(out var rowList, Canvas.At(360, 592), new(590, 546));
        var popup = new TaskAndAchievementPopup
        {
            taskList = list,
            achievementList = rowList,
            taskToggle = missions.Get<ButtonFace>()!,
            achievementToggle = achievements.Get<ButtonFace>()!,
            achievementTip = tip,
            taskTipPop = explanation,
        };
        (first.Click, second.Click, gone.Click) = (_ => popup.OnTaskClick(), _ => popup.OnAchievementClick(), _ => popup.CloseTaskTipPop2022());
        return Kit.Popup(
            "Task_popup", popup,
            Kit.Panel(Kit.In(44, 198, 632, 712), new(632, 712), 110),
            missions,
            achievements,
            TaskList.Build(list),
            rows,
            ListEnd.Build(rowList.scrollView, Canvas.At(360, 865), 590, Tint.Of(0xDDEEFF)),
            Kit.Close(out _, Canvas.At(664, 208)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup, "Task_Popup"),
            explanation
        ).With(CoinBoxSizer.Build()).InTurn(popup);
    }
}
