using System.Globalization;

namespace Laneway;

/// <summary>The time that rewards and rankings go by. It is as the server told it last, and stands still in between.</summary>
public sealed class ServeTimeUpdate : Component
{
    /// <summary>Seconds by which the computer's clock may be ahead of the frames: more, and it has slept.</summary>
    const double Nap = 60;

    GrowingWait wait = new(60);

    /// <summary>Until the day of the server ends; at first, until it is asked again.</summary>
    double _deltaTime = 60;
    bool _requestDatasAfter;
    bool isUnanswered;

    public static ServeTimeUpdate Instance => Lasting.Of<ServeTimeUpdate>();

    /// <summary>Seconds since 1970; -1 while it is not known. It never goes back.</summary>
    public long ServerTime { get; private set; } = -1;

    /// <summary>Where <see cref="RealTimeTracker"/> stood then.</summary>
    public float time { get; private set; } = -1;

    /// <summary>What the computer's own clock said then.</summary>
    DateTime clock;

    /// <summary>Names the week of the rankings.</summary>
    public string Date { get; private set; } = "";
    public string RankWeekString { get; private set; } = "";

    /// <summary>Nothing is under way.</summary>
    public bool IsActive { get; private set; }

    /// <summary>Seconds since 1970, by the computer's own clock while the server's time is not known.</summary>
    public long Now => ServerTimeValid() ? ServerTime : DateManager.TranslateDateTimeToTimeStamp(World.Clock.UtcNow);

    public bool ServerTimeValid() => ServerTime != -1;

    public DateTime ServerDateTime() => DateManager.TranslateServeTimeStampToDateTime(ServerTime);

    /// <summary>
    /// What gifts of the day go by: the computer's own clock while the server cannot be reached, or a streak would break with it. None as
    /// long as the first answer may still come.
    /// </summary>
    public DateTime? Today => ServerTimeValid() ? ServerDateTime() : isUnanswered ? World.Clock.UtcNow : null;

    protected override void Wake()
    {
        World.Current.Scenes.Keep(Node);
        clock = World.Clock.UtcNow;
    }

    protected override void FirstStep() => RequestServerTime();

    protected override void Step()
    {
        if (!CheckForNewCalc())
            // however long the last day has lasted, the next one is asked for at once
            wait = new(60);
        else if (!wait.IsOver())
            return;
        else if (IsActive)
            RequestServerTime();
        else
            IsActive = true;
    }

    // the game's clock stood still meanwhile, the days did not
    protected override void AppPause(bool paused)
    {
        if (!paused)
            RequestServerTime();
    }

    /// <summary>The day that the server told of is over, or the computer has slept since then: no frame has counted that.</summary>
    public bool CheckForNewCalc()
    {
        var seconds = (World.Clock.UtcNow - clock).TotalSeconds;
        var counted = RealTimeTracker.time - time;
        return Math.Max(seconds, counted) > _deltaTime || seconds > counted + Nap;
    }

    public void RequestServerTime()
    {
        IsActive = false;
        NetworkRequest.Instance.Request_AES_GET(NetworkConnect.RequestCommand.GetServerTime, GetServerTimeListener);
    }

    public void GetServerTimeListener(string reply)
    {
        IsActive = true;
        isUnanswered = !long.TryParse(reply, CultureInfo.InvariantCulture, out var stamp);
        if (isUnanswered || stamp <= ServerTime || stamp > uint.MaxValue)
            return;
        ServerTime = stamp;
        time = RealTimeTracker.time;
        clock = World.Clock.UtcNow;
        _deltaTime = DateManager.CalcDeltaTime(stamp);
        // the moment would name the week after New Year a day too early
        Date = DateManager.CalcWeekRankString(ServerDateTime().Date);
        RankWeekString = $"{PelkoSdk.Instance.GetConfig(VantuSdk.ConfigKeys.CONFIG_KEY_APP_ID)}_{Date}";
        // another day has another gift
        NotificationsObserver.Instance.NotifyNotificationDataChange(NotificationType.DialyLandingReward);
        if (_requestDatasAfter)
            ServerManager.Instance.RequestUserInformation(SecondManager.Instance.platType, SecondManager.Instance.userId);
    }

    /// <summary>False while the time is not known: the player's data are then asked for as soon as it is.</summary>
    public bool ChechCanRequestDatas()
    {
        _requestDatasAfter = !ServerTimeValid();
        return !_requestDatasAfter;
    }
}
