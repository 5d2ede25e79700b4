/*
 * Counts two kinds of lottery turns apart from each other: free ones that return after a pause,
 * and ones paid for with a video that return each day. The CheckIf methods also refill the counts,
 * so call the check before reading a count or using a turn. The Use methods take a turn off
 * without testing that one is left.
 */
namespace Laneway;

/// <summary>Turns of the lottery wheel: a free one every four hours, two a day for a video.</summary>
public sealed partial class PlayerInfo
{
    static readonly TimeSpan betweenFreeTurns = TimeSpan.FromHours(4);
    const int VideoTurnsADay = 2;
    int _lotteryFreeRemainCount;
    int _lotteryWatchViewRemainCount;
    DateTime _lastLotteryFreeDateTime;
    DateTime _lastLotteryFreeViewDateTime;

    public int lotteryFreeRemainCount => _lotteryFreeRemainCount;
    public int lotteryWatchViewRemainCount => _lotteryWatchViewRemainCount;

    public bool CheckIfLotteryCanFree()
    {
        CutPause(ref _lastLotteryFreeDateTime, betweenFreeTurns);
        // The count is set to 1, not raised by 1, so free turns do not pile up however long the
        // player stays away.
        if (Clock.UtcNow > _lastLotteryFreeDateTime)
            Change(ref _lotteryFreeRemainCount, 1);
        return _lotteryFreeRemainCount > 0;
    }

    public void UseLotteryFree()
    {
        // The pause starts only with the last turn: used at 10:00, the next one comes after 14:00.
        if (_lotteryFreeRemainCount <= 1)
            _lastLotteryFreeDateTime = Clock.UtcNow + betweenFreeTurns;
        Keep(ref _lotteryFreeRemainCount, _lotteryFreeRemainCount - 1);
    }

    /// <summary>Time until the next free turn.</summary>
    public string LotteryFreeTimeSpan()
    {
        var left = _lastLotteryFreeDateTime - Clock.UtcNow;
        return string.Format(invariant, "{0:D2}:{1:D2}:{2:D2}", left.Hours, left.Minutes, left.Seconds);
    }

    public bool CheckIfLotteryCanWatchFreeView()
    {
        // What was left of yesterday's video turns lapses, because the count is set anew and not
        // added to.
        if (IsNewDay(ref _lastLotteryFreeViewDateTime))
            _lotteryWatchViewRemainCount = VideoTurnsADay;
        return _lotteryWatchViewRemainCount > 0;
    }

    public void UseLotteryWatchView() => Keep(ref _lotteryWatchViewRemainCount, _lotteryWatchViewRemainCount - 1);
}
