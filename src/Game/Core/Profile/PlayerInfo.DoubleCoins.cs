namespace Laneway;

/// <summary>The offer to double a run's coins for a video, and how often it was taken on the last three days.</summary>
public sealed partial class PlayerInfo
{
    const int LeastDoubled = 500;
    const int MostDoubled = 3000;
    int _gameOverDoubleCoinsShowCountOneDay;
    int _gameOverDoubleCoinsShowCountTwoDay;
    int _gameOverDoubleCoinsShowCountLastDay;
    int _gameOverDoubleCoinViewCycleCount;
    DateTime _lastGameOverDoubleCoinsDateTime;
    DateTime _updateDateTime;

    public int gameOverDoubleCoinsShowCountLastDay
    {
        get => _gameOverDoubleCoinsShowCountLastDay;
        set => Change(ref _gameOverDoubleCoinsShowCountLastDay, value);
    }

    public int gameOverDoubleCoinsShowCountTwoDay => _gameOverDoubleCoinsShowCountTwoDay;

    /// <summary>How many of the coins are doubled.</summary>
    public int GetGameoverDoubleCoin(int coins) => Math.Clamp(coins, LeastDoubled, MostDoubled);

    /// <summary>Whether a run was poor (-1), rich (1) or neither.</summary>
    public int CheckGameOverDoubleCoinViewRate(int coins, int random)
    {
        Change(ref _gameOverDoubleCoinViewCycleCount, coins <= LeastDoubled ? -1 : coins >= MostDoubled ? 1 : 0);
        return _gameOverDoubleCoinViewCycleCount;
    }

    /// <summary>Days since the profile began.</summary>
    public int UpdateSpanDays() => DaysSince(_updateDateTime);

    static int DaysSince(DateTime date) => (Clock.UtcNow.Date - date.Date).Days;

    /// <summary>Moves the three counts on by the days that have passed.</summary>
    public void CheckGameOverDoubleCoinsSpanDays()
    {
        var days = DaysSince(_lastGameOverDoubleCoinsDateTime);
        if (days > 1)
        {
            _gameOverDoubleCoinsShowCountOneDay = days < 4 ? _gameOverDoubleCoinsShowCountTwoDay : 0;
            _gameOverDoubleCoinsShowCountTwoDay = days < 3 ? _gameOverDoubleCoinsShowCountLastDay : 0;
            _gameOverDoubleCoinsShowCountLastDay = 0;
        }
        Keep(ref _lastGameOverDoubleCoinsDateTime, Clock.UtcNow);
    }

    /// <summary>Moves the three counts on by one day.</summary>
    public void UpdateGameOverDoubleCoinsShowCount()
    {
        _gameOverDoubleCoinsShowCountOneDay = _gameOverDoubleCoinsShowCountTwoDay;
        _gameOverDoubleCoinsShowCountTwoDay = _gameOverDoubleCoinsShowCountLastDay;
        Keep(ref _gameOverDoubleCoinsShowCountLastDay, 0);
    }

    public int LastThreeDaysGameOverDoubleCoinsCount() =>
        _gameOverDoubleCoinsShowCountOneDay + _gameOverDoubleCoinsShowCountTwoDay + _gameOverDoubleCoinsShowCountLastDay;
}
