namespace Laneway;

/// <summary>Offers a head start and a score booster in the first seconds of a run.</summary>
public sealed class SlideinPowerupHelper : Component
{
    const float ShowTime = 5;
    static readonly PerWorld<Action?> scoreBoostActivated = new();

    public required SlideinPowerupButton[] powerupButtons;

    /// <summary>Points new players to the offer.</summary>
    public required Node finger;

    /// <summary>Seconds until the offer ends, in time of the run: a pause gives no less time to choose.</summary>
    float showDuration;

    /// <summary>The player has taken the score booster.</summary>
    public static event Action OnScoreBoostActivated
    {
        add => scoreBoostActivated.Value += value;
        remove => scoreBoostActivated.Value -= value;
    }

    public static void NotifyOnScoreBoostActivated() => scoreBoostActivated.Value.Raise();

    static PlayerInfo Player => PlayerInfo.Instance;

    protected override void FirstStep()
    {
        UIScreenController.Instance.OnPopupShown += popup =>
        {
            if (popup == "SaveMePopup")
                HidePowerups();
        };
        Game.Instance.OnGameEnded += () => HidePowerups();
    }

    /// <summary>Who has none is offered one only after he has learned what it is.</summary>
    public void ShowPowerups()
    {
        var game = Game.Instance;
        foreach (var button in powerupButtons)
        {
            var isHeadStart = button.propType == PropType.headstart2000;
            var isFree = isHeadStart
                ? game.canshowHead2000 && SaveMeManager.propType is not (PropType.headstart2000 or PropType.flypack)
                : game.canshowScoreBooster;
            if (isFree && (Player.GetUpgradeAmount(button.propType) > 0 || IsLearned(button.propType)))
                button.Show(shown => StartRoutine(Teach(shown)));
        }
        game.canshowHead2000 = true;
        showDuration = ShowTime;
    }

    protected override void Step()
    {
        if (showDuration <= 0)
            return;
        showDuration -= Clock.Delta;
        if (showDuration <= 0)
            HidePowerups();
    }

    public void HidePowerups(bool immediate = false)
    {
        StopRoutines();
        finger.Active = false;
        foreach (var button in powerupButtons)
            button.Hide(immediate);
    }

    /// <summary>The player has taken an offer: it works at once.</summary>
    public void SlideinPowerupClicked(PropType type)
    {
        var game = Game.Instance;
        var run = GameStats.Instance;
        if (type == PropType.scorebooster)
        {
            game.canshowScoreBooster = false;
            run.scoreBooster5Activated = true;
            run.scoreboosterUseInGame++;
            TasksManager.Instance.PlayerDidThis(TaskTarget.ScoreBooster, 1);
            NotifyOnScoreBoostActivated();
            Player.hasScoreboosterTutorial = true;
        }
        else
        {
            game.Megaheadstart();
            run.headstartUseInGame++;
            TasksManager.Instance.PlayerDidThis(TaskTarget.Headstart, 1);
            Player.hasHeadStartTutorial = true;
        }
        finger.Active = false;
    }

    static bool IsLearned(PropType type) => type == PropType.scorebooster ? Player.hasScoreboosterTutorial : Player.hasHeadStartTutorial;

    /// <summary>One thing at a time: the board, the head start, the booster, each as long as its offer stands.</summary>
    Steps Teach(SlideinPowerupButton button)
    {
        while (finger.Active || UISliderInController.Instance.IsTeachingHoverboard)
            yield return Wait.Frame;
        if (IsLearned(button.propType) || !button.IsOffered)
            yield break;
        finger.Active = true;
        var places = UIPosScalesAndAtlas.Instance;
        (button.propType == PropType.scorebooster ? places.ingameUIScoreboost : places.ingameUIHeadStart).Point(finger, button.Node);
    }

    public static Node Build(out SlideinPowerupHelper helper)
    {
        var first = SlideinPowerupButton.Build(out var headStart, PropType.headstart2000, "head-start", 80);
        var second = SlideinPowerupButton.Build(out var booster, PropType.scorebooster, "score-booster", -58);
        var finger = Kit.Finger(default, 90);
        finger.Active = false;
        helper = new() { powerupButtons = [headStart, booster], finger = finger };
        headStart._helper = helper;
        booster._helper = helper;
        return new("Offers") { helper, first, second, finger };
    }
}
