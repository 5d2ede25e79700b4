/*
 * Fills the event card of the daily challenges and opens their popup on a tap. Both methods stop
 * below LeastLevel: Fresh locks the card, and OnClickView only tells which level is needed.
 */
namespace Laneway;

/// <summary>The challenges of the day among the events: how far the best run is, and the way to them.</summary>
public static class DailyTaskEventCell
{
    static DailyChallengeDatas Day => DailyChallengeDatas.Instance;

    public static void Fresh(EventCard card)
    {
        card.Present((Characters.CharacterType)PlayerInfo.Instance.currentCharacter, "hello");
        var state = Day.Renew();
        if (PlayerInfo.Instance.amountOfLevel < DailyChallengeDatas.LeastLevel)
        {
            card.Lock(DailyChallengeDatas.LeastLevel);
            return;
        }
        var (score, aim) = Day.Ladder.Way;
        // Keeps the index inside the list: with six steps, a level of 6 becomes 5. If that last
        // step is claimed too, the card gets no next reward.
        var next = Math.Min(Day.Ladder.GetHighestLevel(), Day.Ladder.RewardsScore.Count - 1);
        var canJoin = state == DayState.Running && Day.Has_rank_ToJoin_InTask();
        card.Show(
            state == DayState.Running ? Day.freshTime.NextFreeDTime : default, score, aim, Day.Waiting,
            Day.Ladder.IsClaimed(next) ? [] : DailyChallengeDatas.ScoreRewards(next), Prefs.Get("NewDailyChallenge", 0) == 1);
        // Joining the ranks goes before claiming, so the card can invite to join although rewards
        // wait. A day that is over never offers it, as canJoin needs DayState.Running.
        card.Word = Strings.Get(
            canJoin ? LanguageKey.DAILY_TASK_RANK_BANNER_JOIN
            : Day.Waiting is not [] ? LanguageKey.UI_POPUP_DAILY_BUTTON_GET
            : LanguageKey.UI_ROLE_VIEW);
    }

    public static void OnClickView()
    {
        if (PlayerInfo.Instance.amountOfLevel < DailyChallengeDatas.LeastLevel)
        {
            UISliderInController.Found?.OnNeedEnoughLevel(DailyChallengeDatas.LeastLevel);
            return;
        }
        Prefs.Set("NewDailyChallenge", 0);
        UIScreenController.Instance.PushPopup(DailyTaskPopup.Name);
    }
}
