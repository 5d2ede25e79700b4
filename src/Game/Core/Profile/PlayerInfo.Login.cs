using static Laneway.DailyLandingAward;

namespace Laneway;

/// <summary>The daily login reward and its streak, by the date of the server.</summary>
public sealed partial class PlayerInfo
{
    bool _dailyLandingPayedOut;
    int _dailyLandingInRow;
    int _dailyLandingLastPayoutDayOfYear;
    int _dailyLandingLastPayoutYear;
    bool _isFirst7DaysQuest;

    /// <summary>
    /// By how many days the last gap between two gifts went on or back, and the place before it. The clock may have been wrong.
    /// </summary>
    int _landingJump;
    int _landingBeforeJump;

    /// <summary>The player is still in the first days, whose list of rewards forgives gaps.</summary>
    public bool isFirst7DaysQuest => _isFirst7DaysQuest;

    /// <summary>Today's reward waits.</summary>
    public bool DailyLandingPayOut => !_dailyLandingPayedOut;

    /// <summary>The place in the list of rewards, after a look at the date.</summary>
    /// <param name="Istoday">No new day has begun since the last payout.</param>
    public int GetDailyLandingDaysInRow(out bool Istoday)
    {
        Istoday = true;
        if (ServeTimeUpdate.Instance.Today is null)
            return _dailyLandingInRow;
        FollowClock();
        Istoday = DaysSinceLanding == 0;
        Change(ref _dailyLandingPayedOut, Istoday);
        // the day of their last reward still belongs to the first days
        if (!Istoday && HasLanded && _dailyLandingInRow == 0)
            Change(ref _isFirst7DaysQuest, false);
        return IsStreakBroken ? 0 : _dailyLandingInRow;
    }

    /// <summary>Pays today's reward, once. Without a date it waits, or the streak would break.</summary>
    /// <param name="place">The one in the list that the player was shown, if it may have become midnight since.</param>
    public void ReceiveDailyLandingPayout(int multiple, Action? callback, int? place = null)
    {
        if (_dailyLandingPayedOut || ServeTimeUpdate.Instance.Today is null)
            return;
        GetDailyLandingDaysInRow(out var isTaken);
        if (isTaken)
            return;
        var award = NextAward(place);
        switch (award.type)
        {
            case DailyLandingRewardType.Helmet:
                Grant(award.helmetType);
                callback?.Invoke();
                break;
            case DailyLandingRewardType.Character:
                Grant(award.characterType, award.characterThemeIndex);
                callback?.Invoke();
                break;
            default:
                FreeRewardManager.SetDailyLandingAward(award with { Amount = award.Amount * multiple }, callback);
                break;
        }
        TasksManager.Instance.PlayerDidThis(TaskTarget.DailyQuests, 1);
        TasksManager.Instance.PlayerDidThis(TaskTarget.DailyQuestInRow, 1);
    }

    DailyLandingAward NextAward(int? shown)
    {
        if (DaysSinceLanding != 1)
            RememberJump(DaysSinceLanding);
        if (IsStreakBroken)
            _dailyLandingInRow = shown ?? 0;
        var awards = isFirst7DaysQuest ? DailyLandingAwards.firstAwards : DailyLandingAwards.awards;
        var place = Math.Clamp(_dailyLandingInRow, 0, awards.Length - 1);
        _dailyLandingInRow = (place + 1) % DailyLandingAwards.awards.Length;
        // a list that has ended is no streak to go back to
        if (_dailyLandingInRow == 0)
            _landingBeforeJump = 0;
        LandingDay = Today;
        Keep(ref _dailyLandingPayedOut, true);
        return awards[place];
    }

    /// <summary>A broken streak begins its mission anew.</summary>
    public void CheckIfWeShouldRemoveProgressForDailyQuestInRow()
    {
        if (GetDailyLandingDaysInRow(out _) == 0 && DailyLandingPayOut)
            TasksManager.Instance.RemoveProgressForThis(TaskTarget.DailyQuestInRow);
    }

    /// <summary>The streak begins anew.</summary>
    public void ResetDailyLanding()
    {
        _dailyLandingInRow = 0;
        _dailyLandingLastPayoutDayOfYear = 0;
        _dailyLandingLastPayoutYear = Clock.LocalNow.Year;
        _landingJump = 0;
        _landingBeforeJump = 0;
        Keep(ref _dailyLandingPayedOut, false);
    }
}
