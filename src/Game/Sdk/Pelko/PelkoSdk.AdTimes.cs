namespace Laneway;

/// <summary>When the last ad was, and when another one may come on the way back from another program. Times are in milliseconds.</summary>
public sealed partial class PelkoSdk
{
    /// <summary>After an ad on the way back the next one takes longer.</summary>
    const int AfterBackHome = 2000;

    public string BACK_HOME_ADPOS = "custom";
    public bool BACK_HOME_AD_ENABLE;

    /// <summary>When the player was last sent to an ad or out of the game; 0 is never.</summary>
    public double BACK_HOME_AD_TIME;
    public int homeAdMinPauseMillisecond = 1000;
    public int homeAdMinDeltaMillisecond = 1000;
    public int useopenbackhomeAd = 1;

    /// <summary>0 while the game has been opened too few times.</summary>
    public int inter_first_day = 1;
    public int OpenGameAppAmount = 1;

    /// <summary>Seconds between two ads.</summary>
    public int allInterAdCd = 20;

    /// <summary>1 when the seconds between two ads count.</summary>
    public int useInterAdCd = 1;

    /// <summary>So many ads a day.</summary>
    public int showInterAdTimes = 100;

    /// <summary>1 when the ads of a day are counted.</summary>
    public int useInterAdTimes;

    /// <summary>In game time.</summary>
    public double lastShowAdTime;

    public bool canShowBackHomeAd { get; private set; }
    public bool InNoBackInter { get; private set; }
    public FullAdType lastFullAdType { get; private set; } = FullAdType.none;
    public int Show_interAD_Times_thisday { get; private set; }
    public double pauseTime { get; private set; }

    public void InitBackHomeAd(string placement, int pause)
    {
        BACK_HOME_ADPOS = placement;
        homeAdMinPauseMillisecond = pause;
    }

    public void enableBackHomeAd(bool enable) => BACK_HOME_AD_ENABLE = enable;

    public void BackHomeAdTimeDelta(int delta) => homeAdMinDeltaMillisecond = delta;

    /// <param name="isAway">The player is sent out of the game now.</param>
    public void SetBACK_HOME_AD_TIME(bool isAway)
    {
        if (isAway)
            BACK_HOME_AD_TIME = GetCurrentTimeInMills();
        InNoBackInter = isAway;
    }

    /// <summary>Shows an ad unless the day has had enough of them.</summary>
    public void showAdBytimes(Action show)
    {
        if (useInterAdTimes == 1 && Show_interAD_Times_thisday < showInterAdTimes)
            Show_interAD_Times_thisday++;
        else if (useInterAdTimes != 0)
            return;
        show();
    }

    /// <summary>Since 1970, by the clock on the wall.</summary>
    public static double GetCurrentTimeInMills() => (Clock.LocalNow - DateTime.UnixEpoch).TotalMilliseconds;

    public void OnStart() => _class.Do("onStart");

    public void OnStop() => _class.Do("onStop");

    public void OnDestroy() => _class.Do("onDestroy");

    public void OnExit() => Away("onQuit");

    public void OnPause()
    {
        _class.Do("onPause");
        if (!BACK_HOME_AD_ENABLE)
            return;
        pauseTime = GetCurrentTimeInMills();
        canShowBackHomeAd = pauseTime - BACK_HOME_AD_TIME > homeAdMinDeltaMillisecond;
        BACK_HOME_AD_TIME = 0;
    }

    /// <summary>Sends the player to an ad or out of the game: his way back shows no other ad.</summary>
    void Away(string method, params ReadOnlySpan<object?> arguments)
    {
        BACK_HOME_AD_TIME = GetCurrentTimeInMills();
        _class.Do(method, arguments);
    }
}
