namespace Laneway;

/// <summary>All events that are on now, each with what it pays next.</summary>
public sealed partial class EventScreen : UIBaseScreen
{
    const string Name = "EventScreen";
    Node[] cards = [];
    EventCard day = null!;
    EventCard race = null!;
    EventCard team = null!;
    EventCard marathon = null!;
    Label seasonname = null!;
    Label daibiNum = null!;
    Countdown seasonTime = null!;

    /// <summary>More points in every run; not there when the player has it all.</summary>
    Node perks = null!;

    /// <summary>Arranges the cards that are there.</summary>
    Action arrange = null!;

    static CrazyRunner Race => CrazyRunner.Instance;
    static TeamWorkData Team => TeamWorkData.Instance;
    static MarathonChallengeDatas Marathon => MarathonChallengeDatas.Instance;
    static PlayerInfo Player => PlayerInfo.Instance;
    static BattlePassManager Season => BattlePassManager.Instance;
    static UIScreenController Screens => UIScreenController.Instance;

    static bool IsOpen => Player.amountOfLevel >= CrazyRunner.LeastLevel;

    public static void Open() => Screens.PushScreen(Name);

    public override void Show()
    {
        base.Show();
        Refresh();
    }

    public override void OnGainFocus()
    {
        base.OnGainFocus();
        Refresh();
    }

    /// <summary>The next season follows as soon as it is known.</summary>
    protected override void Step()
    {
        if (Clock.Frame % 30 == 0 && onFocus && seasonTime.Node.Active != Season.GoesOn())
            Refresh();
    }

    void Refresh()
    {
        Season.RequestBattlePassInfo();
        seasonname.Text = Strings.Fill(LanguageKey.BP_SEASON, Laneway.Season.Current.Number);
        daibiNum.Text = Player.amountOfDaibi.Grouped();
        seasonTime.Node.Active = Season.IsInBattlePass();
        seasonTime.End = EventMode.Race.End();
        perks.Active = !DailyLimitPackPopup.IsSoldOut;
        // an event that cannot be shown hides no other
        foreach (var show in (ReadOnlySpan<Action>)[() => DailyTaskEventCell.Fresh(day), ShowRace, ShowTeam, ShowMarathon, arrange])
            show.Raise();
    }

    void ShowRace()
    {
        race.Present(GlobalInit.Instance.SuperRunCharReward, "warmUp");
        if (!IsRunning(race))
            return;
        // here it waits for everything to be taken, also what needs a cheer
        if (Race.IsAllTaken)
            Race.OpenNextStage();
        // at the end of a stage the player waits for the first reward of the next
        var next = Race.IsDone ? [] : Race.IsStageDone ? Race.GR(Race.Stage + 2, 0) : Race.GR(Race.Stage + 1, Race.Next);
        race.Show(EventMode.Race.End(), Race.Score, Race.S(Race.Next), Race.Waiting, next, Prefs.Get("CrazyRunnerMask", 0) == 1);
        if (Race.IsStageDone && !Race.IsDone)
            race.Word = Strings.Get(LanguageKey.UI_ROLE_VIEW);
    }

    /// <summary>Of an event that lasts as long as the season.</summary>
    static bool IsRunning(EventCard card)
    {
        if (!IsOpen)
            card.Lock(CrazyRunner.LeastLevel);
        else if (!Season.IsInBattlePass())
            card.Close(Strings.Get(LanguageKey.BP_TIME_OVER_DES));
        else
            return true;
        return false;
    }

    void ShowTeam()
    {
        Team.Renew();
        team.Present(Team.LastSelectCharacter, "proud");
        if (!IsRunning(team))
            return;
        var next = Math.Min(Team.Ladder.GetHighestLevel(), TeamWorkData.Steps - 1);
        team.Show(
            EventMode.Team.End(), Team.Ladder.Score, Team.Ladder.RewardsScore[next], Team.Ladder.Waiting(TeamWorkData.RewardsOf),
            Team.Ladder.IsClaimed(next) ? [] : TeamWorkData.RewardsOf(next), Prefs.Get("TeamWorkMask", 0) == 1);
    }

    /// <summary>Between two marathons there is no card.</summary>
    void ShowMarathon()
    {
        marathon.Node.Active = MarathonChallengeDatas.IsOpen;
        if (!marathon.Node.Active)
            return;
        marathon.Present(MarathonChallengeDatas.CurrentBigRewardCharacterType, "hello");
        if (!IsOpen)
        {
            marathon.Lock(CrazyRunner.LeastLevel);
            return;
        }
        var next = Math.Min(Marathon.Ladder.GetHighestLevel(), MarathonChallengeDatas.Steps - 1);
        marathon.Show(
            MarathonChallengeDatas.End, MarathonChallengeDatas.TotalScore, Marathon.Ladder.RewardsScore[next],
            Marathon.Ladder.Waiting(Marathon.RewardsOf), Marathon.Ladder.IsClaimed(next) ? [] : Marathon.RewardsOf(next),
            Prefs.Get("NewMarathonChallenge", 0) == 1);
        if (!Marathon.Ladder.Has_chan_RewardToGet_InTask(false))
            marathon.Word = Strings.Get(LanguageKey.UI_ROLE_VIEW);
    }

    static void ViewRace() => See("CrazyRunnerMask", "CrazyRunnerPopup");

    static void ViewTeam() => See("TeamWorkMask", "TeamWorkPopup");

    static void ViewMarathon() => See("NewMarathonChallenge", "MarethonPopup");

    static void EnterRace() => See("CrazyRunnerMask", Race.Entry);

    static void EnterTeam() => See("TeamWorkMask", Team.AredayDidHightestScore ? "TeamWorkEndPopup" : "TeamWorkPreparePopup");

    public static void OnClickTask()
    {
        TaskAndAchievementPopup.IsTask = true;
        Screens.PushPopup("Task_popup");
    }

    /// <summary>What the player has opened is no longer new.</summary>
    static void See(string mask, string popup)
    {
        Prefs.Set(mask, 0);
        Screens.PushPopup(popup);
    }
}
