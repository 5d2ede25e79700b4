namespace Laneway;

/// <summary>The three missions of the current set, the level that they raise, and a way to do without one.</summary>
public sealed partial class TaskList : Component
{
    const float Distance = 136;

    readonly TaskRow[] rows = [new(), new(), new()];
    Label title = null!;
    Label done = null!;
    Label multiplier = null!;
    Node finger = null!;
    Fly fly = null!;
    ScrollingTextLabel paid = null!;
    TaskInfo[] currentTasks = [];

    public LevelBar levels { get; private set; } = null!;

    static PlayerInfo Player => PlayerInfo.Instance;
    static (int Level, int Exp) Progress => (Player.amountOfLevel, Player.amountOfExp);

    static TasksManager Tasks => TasksManager.Instance;

    /// <param name="tutorial">Explains to a new player that a mission can be skipped.</param>
    public void Show(bool tutorial)
    {
        SetButtonEnable(true);
        // the last change of sets may not have been seen to its end
        PlaceRows(0);
        // a newer game may ask for less than was done
        if (Array.TrueForAll(Tasks.GetTaskInfo(), static task => task.complete))
            Tasks.SetNewTaskSet();
        RefreshContents();
        levels.Show();
        finger.Active = tutorial && Player.taskSetCompleted == 0 && !currentTasks[0].complete;
    }

    public void RefreshContents()
    {
        currentTasks = Tasks.GetTaskInfo();
        ShowTitle(Player.currentTaskSet, currentTasks.Count(static task => task.complete));
        for (var i = 0; i < rows.Length; i++)
        {
            var task = currentTasks[i];
            rows[i].Show(task);
            if (!task.complete)
                rows[i].OfferSkip(Tasks.GetSkipCoinAmount(), i == Player.currentTaskSet % rows.Length && Player.CheckTaskSkip());
        }
        multiplier.Text = $"[FFD801]×{Player.amountOfLevel}[-] / {PlayerInfo.MaxLevel}";
    }

    /// <summary>Sets that come again are counted on.</summary>
    void ShowTitle(int set, int complete)
    {
        var since = Player.currentTaskSet - set;
        if (since < 0)
            since += TasksData.repeatableTasks.Length;
        var number = Math.Max(Player.taskSetCompleted, Player.currentTaskSet) + 1 - since;
        title.Text = Strings.Fill(LanguageKey.TASK_POPUP_TASK_SET_NUMBER, number);
        done.Text = $"{complete} / {rows.Length}";
    }

    /// <summary>Completes a mission for coins.</summary>
    public void OnClickSkip(int row)
    {
        var set = Player.currentTaskSet;
        var price = Tasks.GetSkipCoinAmount();
        if (!TaskAndAchievementPopup.Valid || currentTasks[row].complete)
            return;
        if (Player.amountOfCoins < price)
        {
            PurchaseHandler.Instance.PurchaseCoinsIfNeeded(price);
            return;
        }
        // the price may itself be what completes the mission
        var before = Progress;
        Player.amountOfCoins -= price;
        var place = Node.ToLocal(rows[row].skipButton.Position);
        paid.StartScrolling("-" + price.Grouped(), place, place + new Vector3(0, 84, 0), 1, .4f);
        // to spend coins may itself be the mission, or complete the set
        if (currentTasks.Count(static task => task.complete) < 2)
            Tasks.PlayerDidThis(TaskTarget.SpendCoin, price);
        if (set == Player.currentTaskSet)
            Skip(row, before);
        else
            RefreshContents();
    }

    void SkipForVideo(int row)
    {
        Skip(row, Progress);
        Player.skipTaskVideoTaskSet = Player.currentTaskSet;
        Player.skipTaskVideoCount++;
    }

    /// <param name="before">Level and experience before anything was paid.</param>
    void Skip(int row, (int Level, int Exp) before)
    {
        Tasks.SkipTask(row);
        rows[row].Show(currentTasks[row], currentTasks[row].task.aim, isDone: true);
        if (row == 0)
        {
            finger.Active = false;
            TasksManager.tutorial = false;
        }
        SetButtonEnable(false);
        if (before == Progress)
        {
            StartRoutine(Rest());
            return;
        }
        // the bar below tells of a new level; only one from a run has a popup of its own
        if (!Tasks.inRun)
            Player.hadLevelup = false;
        var points = LevelExpManager.GetTaskExp(before.Level);
        levels.Show(points);
        fly.Leave(rows[row].RewardPlace, () =>
        {
            SetButtonEnable(true);
            levels.CountTo(0, 1);
            RefreshContents();
        });
    }

    /// <summary>
    /// No points fly at the highest level. The next missions come as late all the same, or a double click pays for one of them.
    /// </summary>
    Steps Rest()
    {
        yield return Wait.RealSeconds(.8f);
        SetButtonEnable(true);
        RefreshContents();
    }

    /// <summary>Off while what a mission has paid is on its way.</summary>
    static void SetButtonEnable(bool enabled) => TaskAndAchievementPopup.Valid = enabled;

    /// <summary>With the player's level below them.</summary>
    public static Node Build(TaskList list)
    {
        const float Width = 564;
        var bar = LevelBar.Build(out var levels, Canvas.At(314, 815), 288);
        var multiplier = Kit.Text(out var number, Canvas.At(628, 825), 30, room: 128, align: 1);
        return Build(
            list, levels, number, Width,
            Kit.Box("well", Kit.In(78, 778, Width, 74), new(Width, 74)),
            bar,
            OwnFace.Build(Canvas.At(122, 815), 64),
            Kit.Text(LanguageKey.TASK_POPUP_SCORE_MULTIPLIER, Canvas.At(628, 796), 22, TextStyle.Soft, 162, align: 1),
            multiplier);
    }

    /// <param name="levels">What a mission pays flies there.</param>
    /// <param name="multiplier">Tells the player's, and the highest.</param>
    /// <param name="more">Belongs to the missions.</param>
    public static Node Build(TaskList list, LevelBar levels, Label multiplier, float width, params ReadOnlySpan<Node> more)
    {
        list.levels = levels;
        list.multiplier = multiplier;
        // the missions of the next set come from aside
        var missions = new Node("Rows") { new Panel { Clip = new(new(0, 75), new(width + 24, 420)) } };
        for (var i = 0; i < list.rows.Length; i++)
        {
            var row = i;
            var at = Canvas.At(360, 428 + i * Distance);
            missions.Add(list.rows[i].Build(at, width, () => list.OnClickSkip(row), () => list.SkipForVideo(row)).Rises());
        }
        list.rows[0].Node.Add(list.finger = Kit.Finger(new(width / 2 - 41, -35, 0), 90));
        var flight = Flights.Experience(out list.fly);
        levels.Badge.Add(Flights.End(out list.fly.end));
        list.fly.target = levels.Badge;
        var node = new Node("Missions")
        {
            list,
            missions,
            Kit.Text(out list.title, Canvas.At(366 - width / 2, 338), 28, TextStyle.Dark, room: 380, align: 0),
            Kit.Text(out list.done, Canvas.At(354 + width / 2, 338), 24, TextStyle.Soft, align: 1),
        }.With(more).With([flight, Kit.Text(out var price, default, 34)]);
        node.Add(list.paid = new() { label = price });
        return node;
    }
}
