namespace Laneway;

/// <summary>When and how often the game is played.</summary>
public sealed partial class PlayerInfo
{
    DateTime _firstInstallDate;
    DateTime _lastPlayDate;
    int _playOnceTimes;
    int _playDailyTimes;
    int _openAppCountDaily;
    int _amountOfOpenGameApp;
    bool _isNewPlayer;
    int _playerLevel;
    int _watchDoublePlayerLevel;
    int _forceNextCityOrder;
    int _updateRewardIndex;
    bool _updateFromLastApp;
    bool _transcendByLeadborad;
    int _startGameNumber;
    DateTime _lastPushLocalNotificationDateTime;
    DateTime _lastViewVideoDateTime;

    public DateTime firstInstallDate { get => _firstInstallDate; set => Keep(ref _firstInstallDate, value); }
    public DateTime lastPlayDate { get => _lastPlayDate; set => Keep(ref _lastPlayDate, value); }

    /// <summary>Milliseconds of the last use.</summary>
    public int playOnceTimes { get => _playOnceTimes; set => Keep(ref _playOnceTimes, value); }

    /// <summary>Milliseconds of the day.</summary>
    public int playDailyTimes { get => _playDailyTimes; set => Keep(ref _playDailyTimes, value); }
    public int openAppCountDaily { get => _openAppCountDaily; set => Change(ref _openAppCountDaily, value); }
    public int OpenGameAppAmount { get => _amountOfOpenGameApp; set => Keep(ref _amountOfOpenGameApp, value); }

    /// <summary>The work of the first start is done.</summary>
    public bool isNewPlayer { get => _isNewPlayer; set => Change(ref _isNewPlayer, value); }

    /// <summary>How much the player plays, from 0 to 3.</summary>
    public int playerLevel { get => _playerLevel; set => Change(ref _playerLevel, Math.Min(value, 3)); }
    public int watchDoublePlayerLevel { get => _watchDoublePlayerLevel; set => Change(ref _watchDoublePlayerLevel, value); }

    public int forceNextCityOrder { get => _forceNextCityOrder; set => Change(ref _forceNextCityOrder, value); }
    public int updateRewardIndex { get => _updateRewardIndex; set => Change(ref _updateRewardIndex, value); }
    public bool updateFromLastApp { get => _updateFromLastApp; set => Change(ref _updateFromLastApp, value); }
    public bool transcendByLeadborad { get => _transcendByLeadborad; set => Change(ref _transcendByLeadborad, value); }

    public int amountOfOpenGameApp => _amountOfOpenGameApp;

    /// <summary>The letters of the day's word that are collected.</summary>
    public IntMask current_wordGet;

    /// <summary>The game runs for the first time, and the tutorial lies ahead.</summary>
    public bool FirstStartGame()
    {
        World.Current.Log.Info(string.Format(invariant, "启动次数-本次：{0}", _startGameNumber));
        return !TutorialCompleted && _startGameNumber == 1;
    }

    /// <summary>A video was watched to its end: the first of a day counts as a day with videos.</summary>
    public void CheckViewVideo()
    {
        if (Change(ref _lastViewVideoDateTime, Clock.LocalNow.Date))
            TasksManager.Instance.PlayerDidThis(TaskTarget.ViewVideoDays, 1);
    }

    /// <summary>The number under which videos are reported.</summary>
    public string GetCodeID(bool isvideo) => isvideo ? "923628716" : "923628909";
}
