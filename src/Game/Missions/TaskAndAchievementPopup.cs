/*
 * Builds and runs a page with two tabs, below a hero area where the player's runner stands. Build
 * makes the nodes and the popup; Show resets the state and goes through ShowTab, which switches
 * the nodes, fits the page and has FillTab load the data. A click on a tab takes the same path by
 * OnTabClick. The chosen tab is held per world and not in the popup, so other code can choose it
 * before the page opens, as TaskHelper does, and Hide puts it back to missions.
 */
namespace Laneway;

/// <summary>Missions and achievements, a tab for each.</summary>
public sealed class TaskAndAchievementPopup : UIBaseScreen
{
    const string TipShown = "taskTipPopFirstShow2022";

    /// <summary>What the missions and the cities need.</summary>
    const float MissionsHeight = 827;

    /// <summary>Of the lists in a wide window: there they are larger, up to its whole height.</summary>
    const float Column = 1040;
    static readonly Vector2 heroSize = new(672, 320);
    static readonly PerWorld<bool> isTask = new(static () => true);
    static readonly PerWorld<bool> valid = new(static () => true);

    public required TaskList taskList;
    public required AchievementList achievementList;
    public required AchievementView medals;

    /// <summary>What missions are good for: the player's level, and what it does.</summary>
    public required Node standing;

    /// <summary>Where the player's runner stands.</summary>
    public required Node stand;
    public required TabRow tabs;
    public required LadderPage page;

    /// <summary>A reward waits behind the other tab.</summary>
    public required Node achievementTip;

    /// <summary>Says once what missions are good for.</summary>
    public required Bubble taskTipPop;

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
        stand.Put(Kit.Player(21, "proud"));
        // Cleared before ShowTab, because FillTab hands the tutorial a callback that sets it to
        // true. Clearing it afterwards could undo that.
        TasksManager.tutorial = false;
        Valid = true;
        ShowTab();
        // Only the presence of the key counts; the 0 stored below means nothing. If the page opens
        // on achievements the key is not written, so the bubble is kept for the first opening on
        // missions.
        if (!IsTask || Prefs.Has(TipShown))
            return;
        Prefs.Set(TipShown, 0);
        taskTipPop.Open();
    }

    void ShowTab()
    {
        taskList.Node.Active = IsTask;
        standing.Active = IsTask;
        achievementList.Node.Active = !IsTask;
        medals.Node.Active = !IsTask;
        tabs.Choose(IsTask ? 0 : 1);
        // The height of the panel depends on the tab, so the page is fitted anew after each
        // switch. IsTask must have its new value by now, since the Fit inside Build reads it.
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
        // While Valid is false the tabs do not react. A click on the tab that already shows does
        // nothing either, so it neither refills the list nor reaches AdManager.
        if (!Valid || isTask == IsTask)
            return;
        IsTask = isTask;
        CloseTaskTipPop2022();
        ShowTab();
        if (!isTask)
            AdManager.Instance.AddChangeScreenTimes();
    }

    public void CloseTaskTipPop2022() => taskTipPop.Close();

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

    /// <summary>
    /// Runs only from the click on the back button. A popup that is closed in another way passes
    /// through Hide, but not through these calls to AdManager.
    /// </summary>
    static void Leave()
    {
        UIScreenController.Instance.ClosePopup();
        AdManager.Instance.AddChangeScreenTimes("MainScreen");
        AdManager.Instance.ShowBackHomeFullAd(true);
    }

    /// <summary>
    /// Asked again at every step instead of waiting for an event, so the badge follows each change
    /// in the profile without a subscription that would have to be ended.
    /// </summary>
    protected override void Step() => achievementTip.Active = Player.GetAllAchievementAward();

    /// <summary>The template "Prefabs/popups/Task_popup".</summary>
    public static Node Build()
    {
        // The tab handler needs the popup, and the popup needs the tabs of the panel. The lambda
        // captures this variable, which is filled further down; a click before that would meet
        // null.
        TaskAndAchievementPopup? popup = null;
        var aside = new Vector3(146, 0, 0);
        var list = new TaskList();
        var standing = BuildStanding(out var levels, out var multiplier, out var explanation, aside);
        var cities = Map.Build(out _, Canvas.At(360, 876));
        cities.LocalScale = new(1.12f);
        var missions = TaskList.Build(list, levels, multiplier, TabPanel.Width - 24, cities);
        var achievements = AchievementList.Build(out var rows);
        var stand = new Node("Runner", new(-190, -110, 0));
        var hero = Kit.Box("view/dusk", default, heroSize)
            .With([
                Kit.Box("podium/orange", new(-190, -116, 0), new(240, 76)), stand, AchievementView.Build(out var medals, aside), standing,
            ]);
        var lists = TabPanel.Build(
            out var panel, tab => popup!.OnTabClick(isTask: tab == 0), LanguageKey.TASK_POPUP_MAIN_TITLE,
            LanguageKey.UI_POPUP_ACHIEVEMENT_TITLE).With([achievements, missions]);
        var tip = Kit.Box("badge", new(140, 24, 0), new(28));
        // Child 1 is the second tab, achievements. The order of the titles given to
        // TabPanel.Build, the test tab == 0 and the Choose in ShowTab all count the same way, so
        // they must change together.
        panel.Tabs.Node.Children[1].Add(tip);
        var header = Kit.Header(out var back, LanguageKey.TASK_POPUP_MAIN_TITLE);
        back.Click = static _ => Leave();
        popup = new()
        {
            taskList = list,
            achievementList = rows,
            medals = medals,
            standing = standing,
            stand = stand,
            tabs = panel.Tabs,
            page = new(hero, heroSize.Y, Fit, column: Column),
            achievementTip = tip,
            taskTipPop = explanation,
        };
        return Kit.Page("Task_popup", popup, hero, lists, header).With(popup.page).InTurn(popup);

        void Fit(Vector3 top, float height)
        {
            // A top that is shifted to the right marks the wide window, where the lists are scaled
            // up. The height is then divided by that scale, because the panel measures in its own
            // units: at a scale of 1.3, a height of 1300 leaves 1000, of which missions use 827
            // and achievements all.
            var grown = top.X > 0 ? Column / Kit.Column : 1;
            lists.LocalPosition = top;
            lists.LocalScale = new(grown);
            height /= grown;
            panel.Fit(default, IsTask ? Math.Min(height, MissionsHeight) : height, (start, room) =>
            {
                // The missions are laid out in canvas coordinates. Subtracting the point 360, 316
                // moves that point of their layout onto the start of the panel's room.
                missions.LocalPosition = start - Canvas.At(360, 316);
                if (!IsTask)
                    rows.scrollView.Fit(start, room);
            });
        }
    }

    static Node BuildStanding(out LevelBar levels, out Label multiplier, out Bubble explanation, Vector3 at)
    {
        // The bubble hangs below the level bar, and this sits at its upper edge: 80 above the
        // centre of a box 140 high. Hence the half turn below.
        var arrow = Kit.Box("bubble/tip", new(40, 80, 0), new(36, 26));
        arrow.LocalRotation = Angles.ToQuaternion(new(0, 0, 180));
        return new("Standing", at)
        {
            Kit.Text(LanguageKey.TASK_POPUP_SCORE_MULTIPLIER, new(0, 100, 0), 36, room: 340),
            Kit.Text(out multiplier, new(0, 20, 0), 84, room: 340),
            LevelBar.Build(out levels, new(0, -92, 0), 340),
            Bubble.Build(
                out explanation, out _, "Tip", new(-40, -212, 0), new(430, 140), arrow,
                Kit.Text(LanguageKey.LV_TIPS_LAB, default, 25, TextStyle.Dark, 380, 3)),
        };
    }
}
