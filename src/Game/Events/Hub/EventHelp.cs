namespace Laneway;

/// <summary>The menu's way to the events, with the number of those where a reward waits.</summary>
public sealed class EventHelp(Node tipGo, Label lablenum) : Component
{
    /// <summary>In how many events something waits.</summary>
    public static int Waiting
    {
        get
        {
            var day = DailyChallengeDatas.Instance;
            var isSeason = BattlePassManager.Instance.IsInBattlePass();
            return (day.HasReward || day.Has_rank_ToJoin_InTask() ? 1 : 0)
                + (isSeason && CrazyRunner.Instance.HasReward(false) ? 1 : 0)
                + (isSeason && TeamWorkData.Instance.Ladder.Has_chan_RewardToGet_InTask(false) ? 1 : 0);
        }
    }

    /// <summary>Something has begun that the player has not looked at.</summary>
    static bool IsNew =>
        PlayerInfo.Instance.amountOfLevel >= CrazyRunner.LeastLevel
        && (MarathonChallengeDatas.IsOpen && IsMarked("NewMarathonChallenge")
            || BattlePassManager.Instance.IsInBattlePass()
                && (IsMarked("NewDailyChallenge") || IsMarked("CrazyRunnerMask") || IsMarked("TeamWorkMask")));

    static bool IsMarked(string news) => Prefs.Get(news, 0) == 1;

    public void Show()
    {
        TeamWorkData.Instance.Renew();
        var count = Waiting;
        tipGo.Active = (count > 0 || IsNew) && PlayerInfo.Instance.tutorialStep >= TutorialStep.AfterLookOverTheTaskScreen;
        lablenum.Text = count > 0 ? count.Grouped() : "!";
    }

    public static Node Build(out EventHelp help)
    {
        var badge = Kit.Badge(out var count, new(42, 41, 0), 34);
        return new("EventTip") { badge, (help = new(badge, count)) };
    }
}
