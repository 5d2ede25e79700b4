namespace Laneway;

/// <summary>
/// The streak of daily rewards where the clock was wrong. Nobody can tell a clock that jumps from a player who was away; but
/// when a later jump leads back, the first was none of the player's doing.
/// </summary>
public sealed partial class PlayerInfo
{
    const int Month = 30;

    static int Today => DateOnly.FromDateTime(ServeTimeUpdate.Instance.Today.GetValueOrDefault()).DayNumber;

    bool HasLanded => _dailyLandingLastPayoutDayOfYear > 0;

    /// <summary>The day of the last payout.</summary>
    int LandingDay
    {
        get => new DateOnly(Math.Clamp(_dailyLandingLastPayoutYear, 1, 9999), 1, 1).DayNumber + _dailyLandingLastPayoutDayOfYear - 1;
        set
        {
            var date = DateOnly.FromDayNumber(value);
            _dailyLandingLastPayoutYear = date.Year;
            _dailyLandingLastPayoutDayOfYear = date.DayOfYear;
            _dirty = true;
        }
    }

    int DaysSinceLanding => HasLanded ? Today - LandingDay : 1;

    bool IsStreakBroken => DaysSinceLanding > 1 && !isFirst7DaysQuest;

    /// <summary>A payout after today counts as today's. Where the clock has come back, the streak goes on as it was before.</summary>
    void FollowClock()
    {
        var days = DaysSinceLanding;
        if (days is 0 or 1)
            return;
        var beyond = days + _landingJump;
        if (_landingJump != 0 && (beyond is 0 or 1 || beyond == 2 && days < 0))
            _dailyLandingInRow = Math.Max(_dailyLandingInRow, _landingBeforeJump);
        else if (days > 0)
            return;
        // from 1970 back to the day that is paid; after a few days it may as well be a new one
        var isPaid = days < 0 || beyond == 0 && days > Month;
        _landingJump = Math.Min(days, 0);
        _landingBeforeJump = _dailyLandingInRow;
        LandingDay = isPaid ? Today : Today - 1;
    }

    // One reward after a jump is no streak to keep: who jumps again comes from where he was before.
    void RememberJump(int days)
    {
        if (_landingJump != 0 && _dailyLandingInRow <= 1)
        {
            _landingJump += days;
            return;
        }
        _landingJump = days;
        _landingBeforeJump = _dailyLandingInRow;
    }
}
