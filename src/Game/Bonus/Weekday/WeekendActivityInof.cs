/*
 * Shows the week's two pickups side by side, each with a model, a count and a bar. Build lays out
 * both columns with the first two models, and TurnedOn swaps in those of the current week and
 * fills in the counts from GameStats. There is no step that watches the counts, so what is found
 * later shows when the component is next turned on.
 */
namespace Laneway;

/// <summary>The two things that the week asks for, and how many of them are found.</summary>
public sealed class WeekendActivityInof : Component
{
    const float Size = 11;
    static readonly Quaternion tilt = Angles.ToQuaternion(new(-14, 20, 0));
    /// <summary>
    /// The with expression makes a changed copy, so the shared Loud style stays as it is.
    /// </summary>
    static readonly TextStyle thin = TextStyle.Loud with { Outline = .26f, Drop = 0 };

    public required Renderer icon1;
    public required Renderer icon2;
    public required Label iconnum1;
    public required Label iconnum2;
    public required Bar slider1;
    public required Bar slider2;

    static GameStats Stats => GameStats.Instance;

    protected override void TurnedOn()
    {
        // Each week takes the next pair of models: week 0 gives 1 and 2, week 1 gives 3 and 4. A
        // new week therefore needs two more files.
        var first = 2 * WeeklyPickup.CheckWeek() + 1;
        // The model comes through a callback; until then the icon keeps the one it had.
        World.LoadModel($"Models/Pickups/Weekly {first}", model => icon1.Model = model);
        World.LoadModel($"Models/Pickups/Weekly {first + 1}", model => icon2.Model = model);
        Fill(iconnum1, slider1, Stats.WeeklyCollectNum1, Stats.WeeklyCollectTaskMaxNum1);
        Fill(iconnum2, slider2, Stats.WeeklyCollectNum2, Stats.WeeklyCollectTaskMaxNum2);
    }

    static void Fill(Label label, Bar bar, int found, int all)
    {
        // The label stops at the goal while the bar gets the plain ratio: 12 of 10 reads "10 / 10"
        // with a value of 1.2.
        label.Text = $"{Math.Min(found, all).Grouped()} / {all.Grouped()}";
        // The cast has to come before the division; in whole numbers, 3 of 10 would give 0 and not
        // .3.
        bar.Value = (float)found / all;
    }

    public static Node Build(Vector3 at)
    {
        var first = new Renderer("Models/Pickups/Weekly 1");
        var second = new Renderer("Models/Pickups/Weekly 2");
        return new("Finds", at)
        {
            Kit.Box("podium/sky", new(-150, -58, 0), new(170, 50)),
            Find(first, -150),
            Kit.Bar(out var bar1, "leaf", new(-150, -112, 0), new(230, 40)).With(Kit.Text(out var label1, default, 26, thin, 200)),
            Kit.Box("podium/sky", new(150, -58, 0), new(170, 50)),
            Find(second, 150),
            Kit.Bar(out var bar2, "leaf", new(150, -112, 0), new(230, 40)).With(Kit.Text(out var label2, default, 26, thin, 200)),
            new WeekendActivityInof { icon1 = first, icon2 = second, iconnum1 = label1, iconnum2 = label2, slider1 = bar1, slider2 = bar2 },
        };
    }

    /// <summary>
    /// One column's model, scaled and tilted by its holder, so a model that is swapped in later
    /// stands the same way.
    /// </summary>
    static Node Find(Renderer model, float x) =>
        new Node("Find", new(x, -2, 0)) { LocalScale = new(Size), LocalRotation = tilt }.With(model);
}
