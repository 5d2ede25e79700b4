/*
 * Draws one mission as a cell, either open, with a bar and a button to skip it, or done, with a
 * tick. Build creates the nodes and stores them in the given row, so it must run before Show,
 * which writes to them unchecked. Show sets the parts of both states each time, so a row can be
 * used again for another mission.
 */
using System.Globalization;

namespace Laneway;

/// <summary>One mission: what to do, how far it has come, and the price of doing without.</summary>
public sealed class TaskRow
{
    public Sprite cell = null!;
    public Sprite well = null!;
    public Sprite icon = null!;
    public Sprite tick = null!;
    public Label text = null!;
    public Label doneText = null!;
    public Label progressLabel = null!;
    public Node slider = null!;
    public Bar progress = null!;
    public Node skip = null!;
    public Label price = null!;

    public void Show(TaskInfo mission, int skipPrice)
    {
        var (task, template, reached, complete) = mission;
        (cell.Name, well.Name) = complete ? ("cell/done", "well/done") : ("cell", "well");
        icon.Name = "icon/" + IconOf(template.taskTarget);
        // The description is a format string in which {0} stands for the aim.
        text.Text = string.Format(CultureInfo.InvariantCulture, Strings.Get(template.description), task.aim);
        // Open and done parts share the same places: the done text lies where the bar is, and the
        // tick where the button is. Exactly one group may show, or they overlap.
        slider.Active = skip.Active = !complete;
        tick.Enabled = doneText.Enabled = complete;
        // The cast comes before the division: 3 of 10 gives 0.3, where whole numbers would give 0
        // until the aim is reached. The aim has to be above zero.
        progress.Value = (float)reached / task.aim;
        progressLabel.Text = string.Create(CultureInfo.InvariantCulture, $"{reached:N0} / {task.aim:N0}");
        price.Text = skipPrice.ToString("N0", CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// Picks by parts of the target's name, and the first match wins, so the order of the arms
    /// matters: a name with both "Coin" and "Chest" would get the coin. Case counts, which is why
    /// two spellings of some words are listed. SpendCoin gives "coin"; a name that matches nothing
    /// gives "missions", so a new target needs an arm only for a picture of its own.
    /// </summary>
    static string IconOf(TaskTarget target) =>
        target.ToString() switch
        {
            var name when name.Contains("Coin") => "coin",
            var name when name.Contains("Key") => "key",
            var name when name.Contains("Helmet") => "hoverboard",
            var name when name.Contains("Sneaker") => "super-shoes",
            var name when name.Contains("Magnet") => "magnet",
            var name when name.Contains("Jetpack") => "flypack",
            var name when name.Contains("Headstart") || name.Contains("HeadStart") => "head-start",
            var name when name.Contains("Booster") || name.Contains("booster") => "score-booster",
            var name when name.Contains("Score") || name.Contains("Multiplier") => "multiplier",
            var name when name.Contains("Chest") || name.Contains("box") => "chest-wood",
            var name when name.Contains("Character") => "character",
            var name when name.Contains("Video") => "video",
            var name when name.Contains("Rank") => "trophy",
            _ => "missions",
        };

    public static Node Build(TaskRow row, Vector3 at, out HitBox skip)
    {
        var button = new Node("Content", new(0, 4, 0))
        {
            Kit.Text(LanguageKey.TASK_POPUP_SKIP_BTN_SKIP, new(0, 14, 0), 25, room: 100),
            Kit.Icon("coin", new(-36, -16, 0), 32),
            Kit.Text(out row.price, new(16, -16, 0), 24, room: 72),
        };
        // The row keeps the node so that Show can hide it. The hit box goes out to the caller,
        // because the row does not know its own index.
        row.skip = Kit.Pressable(out skip, "Skip", "button", "leaf", new(211, 5, 0), new(114, 88), button);
        // The label is a child of the bar, so hiding the slider hides the numbers with it.
        row.slider = Kit.Bar(out row.progress, "sun", new(-14, -30, 0), new(314, 32))
            .With(Kit.Text(out row.progressLabel, default, 22, TextStyle.Loud with { Outline = .26f, Drop = 0 }, 290));
        return Kit.Box(out row.cell, "cell", at, new(564, 124))
            .With(
            [
                Kit.Box(out row.well, "well", new(-228, 3, 0), new(80, 80)),
                Kit.Icon(out row.icon, "coin", new(-228, 3, 0), 66),
                Kit.Text(out row.text, new(-172, 26, 0), 25, TextStyle.Dark, 316, 2, 0),
                Kit.Text(out row.doneText, new(-172, -30, 0), 24, TextStyle.Dark with { Color = Tint.Of(0x1D8A33) }, 300, align: 0)
                    .With(new LocalisedText { lanKey = nameof(LanguageKey.TASK_POPUP_PROGRESS_DONE) }),
                Kit.Icon(out row.tick, "tick", new(234, 3, 0), 70),
                row.slider,
                row.skip,
            ]);
    }
}
