namespace Laneway;

/// <summary>Missions and achievements, a tab for each.</summary>
public sealed class TaskAndAchievementPopup : UIBaseScreen
{
    const string TipShown = "taskTipPopFirstShow2022";
    const float MissionsHeight = 696;
    static readonly PerWorld<bool> isTask = new(static () => true);
    static readonly PerWorld<bool> valid = new(static () => true);

    public required TaskList taskList;
    public required AchievementList achievementList;
    public required AchievementView medals;
    public required TabRow tabs;
    public required LadderPage page;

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
        taskList.Node.Active = IsTask;
        achievementList.Node.Active = !IsTask;
        tabs.Choose(IsTask ? 0 : 1);
        page.Fit();
        FillTab();
        animatorCtrl?.Follow(IsTask ? taskList.Node : achievementList.Node);
    }

    void FillTab()
    {
        medals.Show();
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

    void OnTabClick(bool isTask)
    {
        if (!Valid || isTask == IsTask)
            return;
        IsTask = isTask;
        CloseTaskTipPop2022();
        ShowTab();
        if (!isTask)
            AdManager.Instance.AddChangeScreenTimes();
    }

    public void CloseTaskTipPop2022() => taskTipPop.Active = false;

    /// <summary>What a reward has changed shows when its popup has gone.</summary>
    public override void OnGainFocus()
    {
        base.OnGainFocus();
        medals.Show();
        if (IsTask)
            taskList.Show(TasksManager.tutorial);
    }

    public override void Hide()
    {
        UIScreenController.Found?.HideTutorial();
        IsTask = true;
        base.Hide();
    }

    static void Leave()
    {
        UIScreenController.Instance.ClosePopup();
        AdManager.Instance.AddChangeScreenTimes("MainScreen");
        AdManager.Instance.ShowBackHomeFullAd(true);
    }

    protected override void Step() => achievementTip.Active = Player.GetAllAchievementAward();

    /// <summary>The template "Prefabs/popups/Task_popup".</summary>
    public static Node Build()
    {
        TaskAndAchievementPopup? popup = null;
        var list = new TaskList();
        var gone = new HitBox();
        var explanation = Kit.Bubble(out _, LanguageKey.LV_TIPS_LAB, Canvas.At(300, 946)).With(gone);
        var missions = TaskList.Build(list).With(explanation);
        var achievements = AchievementList.Build(out var rows);
        var hero = AchievementView.Build(out var medals);
        var lists = TabPanel.Build(
            out var panel, tab => popup!.OnTabClick(isTask: tab == 0), LanguageKey.TASK_POPUP_MAIN_TITLE,
            LanguageKey.UI_POPUP_ACHIEVEMENT_TITLE);
        var tip = Kit.Box("badge", new(140, 24, 0), new(28));
        panel.Tabs.Node.Children[1].Add(tip);
        var header = Kit.Header(out var back, LanguageKey.TASK_POPUP_MAIN_TITLE);
        back.Click = static _ => Leave();
        popup = new()
        {
            taskList = list,
            achievementList = rows,
            medals = medals,
            tabs = panel.Tabs,
            page = new(hero, AchievementView.Height, Fit),
            achievementTip = tip,
            taskTipPop = explanation,
        };
        gone.Click = _ => popup.CloseTaskTipPop2022();
        return Kit.Page("Task_popup", popup, hero, lists, achievements, missions, header).With(popup.page).InTurn(popup);

        // three missions need no more than their own height
        void Fit(Vector3 top, float height) => panel.Fit(top, IsTask ? MissionsHeight : height, (start, room) =>
        {
            missions.LocalPosition = start - Canvas.At(360, 316);
            if (!IsTask)
                rows.scrollView.Fit(start, room);
        });
    }
}
