namespace Laneway;

/// <summary>Says in a run how many points the next step of its event takes; each that is passed is celebrated.</summary>
public sealed class HighestScoreHelper_Daily : RunSign
{
    const float _duration = .6f;
    const float Pause = .9f;

    /// <summary>Whatever is nearer than this has as good as been passed.</summary>
    const int Nearest = 50;
    static readonly Vector3 _inPosition = default;
    static readonly Vector3 _outPosition = new(0, -80, 0);
    static readonly Vector3 _resetPosition = new(-320, 0, 0);
    readonly Queue<int> targets = [];

    /// <summary>Points that are missing to the next step; none when there is no step left.</summary>
    public int? Gap => targets.TryPeek(out var target) ? target - GameStats.Instance.score : null;

    /// <summary>Points that are missing to the first step that this run has not passed, also while another one is celebrated.</summary>
    public int? Missing
    {
        get
        {
            foreach (var target in targets)
                if (target > GameStats.Instance.score)
                    return target - GameStats.Instance.score;
            return null;
        }
    }

    /// <summary>Of the event whose steps these are.</summary>
    public string Title => scoreType.Text;

    public override void NewGame()
    {
        StopRoutines();
        panel.Alpha = 0;
        targets.Clear();
        if (EventMode.OfRun is { } mode)
            Aim(mode.Targets(), mode.Title, "face/" + mode.Face());
        else if (DailyChallengeDatas.Instance.canUnLockDailyTask())
            Aim(DailyChallengeDatas.Instance.Targets, LanguageKey.DAILY_TASK_TITLE01, "icon/calendar");
        StartRoutine(Climb());
    }

    void Aim(IEnumerable<float> points, LanguageKey title, string sprite)
    {
        foreach (var target in points.Where(static target => target > 0).Distinct().Order())
            targets.Enqueue((int)target);
        scoreType.Text = Strings.Get(title);
        headsprite.Name = sprite;
    }

    protected override Steps Climb()
    {
        while (targets.Count > 0)
        {
            ShowGap(Math.Max(0, Gap ?? 0));
            yield return Wait.For(Move(_resetPosition, _inPosition, _duration));
            while (Gap is > 0 and var gap)
            {
                ShowGap(gap);
                yield return Wait.Frame;
            }
            NextnewTopRun_Daily();
            yield return Wait.Seconds(Pause);
            yield return Wait.For(Move(_inPosition, _outPosition, _duration, isLeaving: true));
        }
    }

    // What was reached leaves at once: after a pause the climb begins with what is still ahead.
    void NextnewTopRun_Daily()
    {
        ShowGap(0);
        do
            targets.Dequeue();
        while (Gap < Nearest);
        UISliderInController.Found?.OnDailyChallengeCompleted(scoreType.Text);
        // who has passed all steps of the day may compare himself with others
        if (targets.Count == 0 && EventMode.OfRun is null)
            UISliderInController.Found?.OnGoToDailyRank("");
        AudioPlayer.Found?.PlaySound("UI_misson_top_complete");
        Game.Instance.CharacterRendering.ActivateCelebratePs();
    }

    /// <summary>Hangs below the pause button, at the left edge.</summary>
    public static Node Build()
    {
        var helper = new HighestScoreHelper_Daily();
        var target = helper.Build("grape");
        target.LocalPosition = _resetPosition;
        return new("Targets", Canvas.At(24 + Width / 2, 154, Side.TopLeft)) { target };
    }
}
