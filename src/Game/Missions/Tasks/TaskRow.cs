/*
 * Draws a mission as a row with icon, text, progress bar, reward and two alternative skip buttons.
 * Build must run before anything else, because it creates the nodes that the other methods change.
 * Show sets the whole look from a TaskInfo and hides both buttons; OfferSkip, called after it,
 * brings one of them back. The row keeps no mission of its own, so its owner calls Show again
 * whenever progress, level or set changes.
 */
namespace Laneway;

/// <summary>One mission: what to do, how far it has come, what it pays, and the price of doing without.</summary>
public sealed class TaskRow
{
    static readonly Vector4 experience = Tint.Of(0x7A3BD6);
    static readonly Vector4 money = Tint.Of(0xD9700F);

    /// <summary>
    /// The first entry whose part occurs in the target's name wins, so order matters: "JumpTrain"
    /// must stand before "Jump", or such a target would get the jump icon. Case counts, and a part
    /// without its first letter, such as "ooster", fits both "Booster" and "booster".
    /// </summary>
    static readonly (string Part, string Icon)[] icons =
    [
        ("JumpTrain", "train"), ("Trains", "train"), ("TrainIn", "train"), ("Barriers", "barrier"), ("Car", "car"), ("Jump", "jump"),
        ("Roll", "roll"), ("Coin", "coin"), ("Key", "key"), ("Helmet", "hoverboard"), ("Sneaker", "super-shoes"), ("Magnet", "magnet"),
        ("Jetpack", "flypack"), ("Head", "head-start"), ("ooster", "score-booster"), ("Score", "star"), ("Multiplier", "multiplier"),
        ("owerup", "gift"), ("Chest", "chest-wood"), ("box", "chest-wood"), ("Character", "character"),
        ("Video", "cheer"), ("Rank", "trophy"),
    ];

    Sprite cell = null!;
    Sprite well = null!;
    Sprite icon = null!;
    Sprite tick = null!;
    Sprite rewardPill = null!;
    Label text = null!;
    Label doneText = null!;
    Label progressLabel = null!;
    Label rewardLabel = null!;
    Label price = null!;
    Node slider = null!;
    Bar progress = null!;

    /// <summary>The whole row.</summary>
    public Node Node { get; private set; } = null!;
    public Node skipButton { get; private set; } = null!;
    public Node viewButton { get; private set; } = null!;

    public void Show(TaskInfo mission) => Show(mission, mission.progress, mission.complete);

    /// <param name="reached">How far it is drawn, which may be less than it has come.</param>
    public void Show(TaskInfo mission, float reached, bool isDone)
    {
        var (task, template, _, _) = mission;
        cell.Name = isDone ? "cell/done" : "cell";
        well.Name = isDone ? "well/done" : "well";
        icon.Name = "icon/" + IconOf(template.taskTarget);
        text.Text = template.Describe(task.aim);
        // The progress label is a child of the slider and vanishes with it; the tick and the done
        // text take their place.
        slider.Active = !isDone;
        tick.Enabled = isDone;
        doneText.Enabled = isDone;
        // A float division, so 25 of 100 gives .25. The bar follows reached rather than the
        // mission's progress, which lets a replay fill it step by step.
        progress.Value = reached / task.aim;
        progressLabel.Text = string.Create(Strings.Culture, $"{reached:N0} / {task.aim:N0}");
        var player = PlayerInfo.Instance;
        // The same choice as in TasksManager.Pay: coins at the highest level, experience below it.
        // Both must change together, or the pill promises something else than is paid.
        var isTop = player.amountOfLevel >= PlayerInfo.MaxLevel;
        rewardPill.Color = isTop ? money : experience;
        rewardLabel.Text = $"+{(isTop ? TasksManager.CoinsAtTop : LevelExpManager.GetTaskExp(player.amountOfLevel))}";
        // Both go off here, so OfferSkip has an effect only when it comes after Show.
        skipButton.Active = false;
        viewButton.Active = false;
    }

    /// <param name="forVideo">In place of coins.</param>
    public void OfferSkip(int coins, bool forVideo)
    {
        // The two buttons share one place, so exactly one of them is switched on.
        skipButton.Active = !forVideo;
        viewButton.Active = forVideo;
        price.Text = coins.Grouped();
    }

    /// <summary>What it paid flies off from here.</summary>
    public Vector3 RewardPlace => rewardPill.Node.Position;

    /// <summary>
    /// Without a match Array.Find returns a default tuple whose Icon is null, which leads to
    /// "missions". RunWithSuperSneakers contains "Sneaker" and gets "super-shoes".
    /// </summary>
    static string IconOf(TaskTarget target) =>
        Array.Find(icons, entry => target.ToString().Contains(entry.Part, StringComparison.Ordinal)).Icon ?? "missions";

    /// <summary>
    /// Without skip or skipForVideo the row is for display, as in the tip at the start of a run.
    /// </summary>
    public Node Build(Vector3 at, float width = 564, Action? skip = null, Action? skipForVideo = null)
    {
        var size = new Vector2(114, 88);
        var left = -width / 2;
        var right = width / 2;
        // What is left for text and bar beside the icon and the button. At a width of 564 this is
        // 316: the bar is 302 wide and spans -171 to 131, while the button begins at 154.
        var room = width - 248;
        skipButton = Kit.Offer(out var pay, out price, LanguageKey.TASK_POPUP_SKIP_BTN_SKIP, "Skip", new(right - 71, 5, 0), size);
        viewButton = Kit.Pressable(out _, "Video", "button", "sun", new(right - 71, 5, 0), size, new("Content", new(0, 4, 0))
        {
            Kit.Text(LanguageKey.TASK_POPUP_SKIP_BTN_SKIP, new(0, .17f * size.Y, 0), 25, room: 100),
            Kit.Icon("cheer", new(0, -.18f * size.Y, 0), 42),
        })
            // a lesson points at it: nobody learns from a button that is out of use
            .With(new CheckRewardVideo("20", "TaskList") { ComesAtOnce = static () => TasksManager.tutorial, Rewarded = skipForVideo })
            .NotForEnter();
        pay.Click = _ => skip?.Invoke();
        slider = Kit.Bar(out progress, "sun", new(left + 111 + (room - 14) / 2, -30, 0), new(room - 14, 32))
            .With(Kit.Text(out progressLabel, default, 22, TextStyle.Loud with { Outline = .26f, Drop = 0 }, room - 26));
        Node = Kit.Box(out cell, "cell", at, new(width, 124))
            .With(
            [
                Kit.Box(out well, "well", new(left + 54, 6, 0), new(84, 84)),
                Kit.Icon(out icon, "coin", new(left + 54, 12, 0), 64),
                Kit.Box(out rewardPill, "pill", new(left + 54, -34, 0), new(76, 30))
                    .With(Kit.Text(out rewardLabel, default, 22, new(), 66)),
                Kit.Text(out text, new(left + 110, 26, 0), 25, TextStyle.Dark, room, 2, 0),
                Kit.Text(out doneText, new(left + 110, -30, 0), 24, TextStyle.Dark with { Color = Tint.Of(0x1D8A33) }, room, align: 0)
                    .With(new LocalisedText { lanKey = nameof(LanguageKey.UI_POPUP_ACHIEVEMENT_COMPLETED_GOTTENLABEL) }),
                Kit.Icon(out tick, "tick", new(right - 48, 3, 0), 70),
                slider,
                skipButton,
                viewButton,
            ]);
        return Node;
    }
}
