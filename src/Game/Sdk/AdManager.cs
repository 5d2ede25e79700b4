using System.Globalization;

namespace Laneway;

/// <summary>Decides at which moments of play an ad comes up by itself, and asks for all others.</summary>
public sealed class AdManager : IService
{
    /// <summary>Real seconds away from the game after which the way back may show an ad.</summary>
    const double _focusBackGameShowAdCd = 30;

    /// <summary>All that follow are in game time.</summary>
    const double allInterADcd = 20;
    const double noInterstitialAfterRvSec = 60;
    const int _closeSlotShowInterAd = 2;
    const string ShownToday = "allShowInterTimesInToday";

    DateTime? _focusLostTime;
    int _closeSlotCount;
    bool _isShowBackHomeAdFirst;
    int changeScreenTimes;
    int OneScreenChangeTimes;
    double lastShowInterAdTime;

    /// <summary>When the last rewarded video was asked for or began; 0 is never.</summary>
    public double lastShowRewardedAdTime;

    public AdManager()
    {
        if (CheckDateTime())
            foreach (var key in (string[])[ShownToday, nameof(curGameShowInterTimes), "globalAd_min_session"])
                Prefs.Set(key, 0);
        GetRemoteConfig.Instance.GetRemoteFromVantuSdk();
    }

    public bool isShowingBanner { get; private set; }
    public int allShowInterTimesInToday => Prefs.Get(ShownToday, 0);
    public int curGameShowInterTimes { get; private set; }
    static Clock Clock => World.Current.Clock;

    /// <summary>The run has ended, its result is about to be shown.</summary>
    public void ShowGameOverFullAd()
    {
        if (InterOldAdControl("settlement"))
            Show("展示结算插屏");
    }

    /// <summary>The player is back in the menu.</summary>
    /// <param name="showChangeScreenAD">He comes from one of its screens.</param>
    public void ShowBackHomeFullAd(bool showChangeScreenAD)
    {
        if (PlayerInfo.Instance.FirstStartGame())
            return;
        if (_isShowBackHomeAdFirst ? !showChangeScreenAD || !InterOldAdControl("resume") : !InterOldAdControl("timer_20s"))
            return;
        _isShowBackHomeAdFirst = true;
        Show("返回主界面展示插屏");
        changeScreenTimes = 0;
    }

    /// <summary>The player asks to leave the game.</summary>
    public void ExitAppShowAd()
    {
        if (InterOldAdControl("exit"))
            Show("退出游戏，调用vantu插屏广告");
    }

    /// <summary>The slot machine's shop was closed without a video; every second time counts.</summary>
    public void CloseSlotShowInterAd()
    {
        if (InterOldAdControl("slot") && ++_closeSlotCount % _closeSlotShowInterAd == 0)
            VantuSdk.Instance.ShowInterstitialAd("default", "");
    }

    /// <summary>The player goes from screen to screen. At most two count until he is back in the menu.</summary>
    public void AddChangeScreenTimes(string? screenName = null)
    {
        if (screenName == "MainScreen")
            OneScreenChangeTimes = 0;
        else if (OneScreenChangeTimes < 2)
        {
            OneScreenChangeTimes++;
            changeScreenTimes++;
        }
    }

    /// <summary>The player turns to another window, or comes back.</summary>
    public void OnApplicationFocus(bool focus)
    {
        var hadVideo = lastShowRewardedAdTime > 0 && Clock.Now - lastShowRewardedAdTime < noInterstitialAfterRvSec;
        if (focus && !hadVideo && InterOldAdControl("screen_wake"))
            Show("重获焦点，开始播放插屏广告");
        _focusLostTime = focus ? null : Clock.UtcNow;
    }

    public void ShowBanner(
        string tag = "ingame",
        VantuSdk.BannerAdPosition position = VantuSdk.BannerAdPosition.POSITION_CENTER_TOP,
        string placement = "ingame"
    )
    {
        if (isShowingBanner)
            return;
        isShowingBanner = true;
        VantuSdk.Instance.ShowBannerAd(tag, position, placement);
    }

    public void CloseBanner()
    {
        if (!isShowingBanner)
            return;
        isShowingBanner = false;
        VantuSdk.Instance.CloseBannerAd("");
    }

    /// <summary>The reward is told by <see cref="VantuSdkListener.OnRewardedAdEvent"/> with this placement.</summary>
    public void ShowRewardedAd(string tag, string placement, string? clientInfo = null)
    {
        VantuSdk.Instance.ShowRewardedAd(tag, placement, clientInfo);
        lastShowRewardedAdTime = Clock.Now;
    }

    void Show(string reason)
    {
        World.Current.Log.Info(reason);
        VantuSdk.Instance.ShowInterstitialAd("default", "");
        Prefs.Set(ShownToday, allShowInterTimesInToday + 1);
        curGameShowInterTimes++;
        lastShowInterAdTime = Clock.Now;
    }

    bool InterOldAdControl(string adType)
    {
        var switches = GetRemoteConfig.Instance.JsonInterOld;
        var tooSoon = switches.interval_sec && Clock.Now - lastShowInterAdTime < allInterADcd;
        return switches.main_switch
            && adType switch
            {
                "settlement" => switches.settlement,
                "screen_wake" => switches.screen_wake && (Clock.UtcNow - _focusLostTime)?.TotalSeconds > _focusBackGameShowAdCd,
                "timer_20s" => switches.timer_20s && !tooSoon && Clock.Now >= allInterADcd,
                "resume" => switches.resume && !tooSoon && changeScreenTimes >= World.Current.Random.Range(6, 8),
                "exit" => switches.exit,
                "slot" => switches.slot,
                _ => true,
            };
    }

    /// <summary>True on the first start of a day. Older games wrote the date as the device does.</summary>
    static bool CheckDateTime()
    {
        const string Key = "LastCheckDate";
        var text = Prefs.Get(Key, "");
        var today = Clock.LocalNow.Date;
        var known = DateTime.TryParse(text, CultureInfo.InvariantCulture, out var date) || DateTime.TryParse(text, out date);
        if (known && date.Date == today)
            return false;
        Prefs.Set(Key, today.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture));
        return true;
    }
}
