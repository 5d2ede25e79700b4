/*
 * Draws one achievement and pays its tiers on a click. Build creates the nodes and hands them to
 * the component, RefreshUI picks the achievement and reads how many tiers are paid, and Draw fills
 * the nodes from that. OnClick marks a tier as paid, moves on to the next and redraws. The state
 * they share is index and child; before RefreshUI both are 0, which would mean the first
 * achievement with nothing paid.
 */
namespace Laneway;

/// <summary>One achievement: its three medals, how far the next one is, and what it pays.</summary>
public sealed class AchievementCell : Component
{
    public const float Height = 100;
    static readonly Vector4 unlit = new(0, 1, 1, .5f);
    public required Sprite BottomSpr;
    public required Sprite[] medals;
    public required Label title;
    public required Label context;
    public required Sprite rewardIconSpr;
    public required Label rewardLbl;
    public required Node progress;
    public required Bar progressSlider;
    public required Label progressLabel;
    public required Node claimBtn;
    public required Node completeGo;

    /// <summary>Which achievement it shows.</summary>
    int index;

    /// <summary>Tiers that are paid, of three.</summary>
    int child;

    /// <summary>The shown tier among missions and tiers of all achievements.</summary>
    int Tier => TasksManager.NumberOf(index, Math.Min(child, Achievements.Tiers - 1));

    public void RefreshUI(int index)
    {
        this.index = index;
        // Runs from 0 to 3. At 3 nothing is left to claim, and Tier stays on the last tier so that
        // Draw still has a text and a goal to show.
        child = PlayerInfo.Instance.GetCurrentAchievementIndex(index);
        Draw();
    }

    void Draw()
    {
        var (task, template, reached, complete) = TasksManager.Instance.GetTaskInfo(Tier);
        var info = TasksManager.Instance.GetAchievementInfo(Tier)!;
        var isDone = child == Achievements.Tiers;
        // Exactly one of button, bar and tick is active: the button for a finished, unpaid tier,
        // the bar for an unfinished one, the tick once all three are paid.
        claimBtn.Active = complete && !isDone;
        progress.Active = !complete && !isDone;
        completeGo.Active = isDone;
        BottomSpr.Name = complete || isDone ? "cell/done" : "cell";
        // Medals are lit by what is paid, not by what is reached: child 2 lights the first two,
        // even if the third tier can already be claimed.
        for (var medal = 0; medal < medals.Length; medal++)
            medals[medal].Color = child > medal ? Vector4.One : unlit;
        title.Text = Strings.Get(info.title ?? "");
        context.Text = template.Describe(task.aim, $"[ff5a00]{task.aim.Grouped()}[-]");
        rewardIconSpr.Name = RewardIcons.GetIconByRewardType(info.rewardType);
        rewardLbl.Text = info.rewardAmount.Grouped();
        progressSlider.Value = (float)reached / task.aim;
        progressLabel.Text = $"{reached.Grouped()} / {task.aim.Grouped()}";
    }

    /// <summary>Pays the tier; the next one shows at once.</summary>
    public void OnClick()
    {
        // Checked again here, since after a claim the cell already stands on the next tier, which
        // may be unfinished.
        if (child == Achievements.Tiers || !TasksManager.Instance.GetTaskInfo(Tier).complete)
            return;
        // Must be read before child goes up: Tier depends on child and would then give the next
        // tier's reward.
        var info = TasksManager.Instance.GetAchievementInfo(Tier)!;
        // Counts achievement tiers alone, without the missions that Tier includes: achievement 4
        // with child 1 is 13.
        PlayerInfo.Instance.SetCurrentAchivementReward(Achievements.Tiers * index + child);
        child++;
        Draw();
        FreeRewardManager.SetRewardType(info.rewardType, info.rewardAmount, "achievement", null);
    }

    /// <summary>As wide as the list of a <see cref="TabPanel"/>.</summary>
    public static Node Build()
    {
        var bar = Kit.Bar(out var slider, "sun", new(-32, -32, 0), new(368, 16))
            .With(Kit.Text(out var progressText, new(264, 34, 0), 26, TextStyle.Dark, 146));
        var claim = Kit.Button(out var box, LanguageKey.UI_POPUP_DAILY_BUTTON_GET, "Claim", "leaf", new(232, 4, 0), new(140, 76), 30)
            .ForEnter();
        // Looks the cell up at the time of the click, because the component is created only after
        // the button.
        box.Click = static button => button.GetAbove<AchievementCell>()!.OnClick();
        // Shares its X with the claim button, which works because the two are never active
        // together.
        var tick = Kit.Icon("tick", new(232, 2, 0), 70);
        var medals = new Sprite[Achievements.Tiers];
        var cell = Kit.Box(out var ground, "cell", default, new(TabPanel.Width - 24, Height))
            .With([
                Kit.Box("well", new(-262, 3, 0), new(78, 78)),
                Kit.Icon(out var icon, "coin", new(-262, 12, 0), 56),
                Kit.Text(out var reward, new(-262, -22, 0), 26, TextStyle.Gold, 84),
                Kit.Text(out var title, new(-214, 25, 0), 28, TextStyle.Dark, 252, align: 0),
                Kit.Text(out var text, new(-214, -7, 0), 23, TextStyle.Soft, 376, align: 0),
                bar, claim, tick,
            ]);
        // Three stars, 33 apart, at X 64, 97 and 130.
        for (var i = 0; i < medals.Length; i++)
            cell.Add(Kit.Icon(out medals[i], "star", new(64 + i * 33, 25, 0), 33));
        cell.Name = "Achievement";
        return cell.With(
            new AchievementCell
            {
                BottomSpr = ground,
                medals = medals,
                title = title,
                context = text,
                rewardIconSpr = icon,
                rewardLbl = reward,
                progress = bar,
                progressSlider = slider,
                progressLabel = progressText,
                claimBtn = claim,
                completeGo = tick,
            }
        );
    }
}
