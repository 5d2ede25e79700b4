namespace Laneway;

/// <summary>What a run has brought for its event: its bar fills before the player's eyes, and the button leads to the rewards.</summary>
public sealed class EventBtn : Component
{
    const float Pause = .5f;
    const float CountSeconds = .6f;
    static readonly TextStyle thin = TextStyle.Loud with { Outline = .26f, Drop = 0 };
    Sprite face = null!;
    Bar CollectNumSlider = null!;
    Label score = null!;
    Node GetReward = null!;

    /// <summary>Points new players to a reward.</summary>
    Node tutorial = null!;
    EventMode? mode;

    /// <summary>Holds it, and goes when something else comes there.</summary>
    public Node Hint { get; } = new("Hint");

    /// <summary>What follows this run in its event.</summary>
    public Node Ending { get; } = new("Ending");

    /// <summary>Once after each run: counts its points, then shows what they have done.</summary>
    public void FreshGameoverUIBefore()
    {
        mode = EventMode.OfRun;
        Ending.Active = mode is not null;
        Node.Active = Ending.Active;
        if (mode is null)
            return;
        var before = mode.Way();
        var hadReward = mode.HasReward();
        mode.Add(Clock.UtcNow);
        face.Name = "face/" + mode.Face();
        GetReward.Active = hadReward;
        tutorial.Active = false;
        SetNormalState(before.Score, before.Aim);
        Ending.Put(mode.Ending());
        StartRoutine(showUp(before));
    }

    /// <summary>Up to the step that was next before the run; if it is reached, its reward waits.</summary>
    Steps showUp((float Score, float Aim) before)
    {
        var now = mode!.Way();
        var to = Math.Min(now.Score, before.Aim);
        yield return Wait.RealSeconds(Pause);
        yield return Wait.For(myTween.RealtimeTo(CountSeconds, before.Score, to, points => SetNormalState(points, before.Aim)));
        if (before.Score < before.Aim && to == before.Aim)
        {
            AudioPlayer.Found?.PlaySound("UI_misson_top_complete");
            yield return Wait.RealSeconds(Pause);
            SetNormalState(now.Score, now.Aim);
        }
        FreshGameoverUIAfter();
    }

    /// <summary>Its page was open meanwhile.</summary>
    public void FreshGameoverUIAfter()
    {
        if (mode is null)
            return;
        var (points, aim) = mode.Way();
        SetNormalState(points, aim);
        GetReward.Active = mode.HasReward();
        tutorial.Active = GetReward.Active && mode.IsOn() && PlayerInfo.Instance.amountOfLevel < BattlePassBtn.LevelOfHints;
        if (!mode.IsOn())
            score.Text = Strings.Get(LanguageKey.BP_TIME_END);
        else if (mode.IsAllTaken())
            score.Text = Strings.Get(LanguageKey.BP_ALL_FINISHDE);
    }

    void SetNormalState(float points, float aim)
    {
        CollectNumSlider.Value = points / aim;
        score.Text = $"{((int)points).Grouped()} / {((int)aim).Grouped()}";
    }

    void Open()
    {
        if (mode is not null)
            UIScreenController.Instance.PushPopup(mode.Popup);
    }

    /// <summary>Lies where the season has its strip after other runs.</summary>
    public static Node Build(out EventBtn button, Vector3 at)
    {
        button = new();
        var made = button;
        return new Node("EventProgress", at, active: false)
        {
            new Node("Event") { new HitBox { Size = new(640, 54), Click = _ => made.Open(), Lead = -1 } },
            Kit.Bar(out made.CollectNumSlider, "sun", new(28, 0, 0), new(560, 46))
                .With(Kit.Text(out made.score, new(0, 1, 0), 30, thin, 420)),
            Kit.Box("square/grape", new(-270, 4, 0), new(76)).With(Kit.Box(out made.face, "", new(0, 3, 0), new(66))),
            (made.GetReward = Kit.Badge(out _, new(304, 20, 0), 34)),
            made.Hint.With(made.tutorial = Kit.Finger(new(250, -40, 0), 90)),
            made,
        };
    }
}
