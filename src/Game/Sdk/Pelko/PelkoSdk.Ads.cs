/*
 * Forwards ad requests to _class under fixed method names. Full ads, reward ads and ShowMore go
 * through Away, which sets BACK_HOME_AD_TIME before the call; OnPause compares it with the time of
 * the pause to decide whether an ad may follow on the way back. Banners, native ads and the
 * Delicious ads use Do or Ask and leave that time alone.
 */
namespace Laneway;

/// <summary>Ads, by the tags under which the services know them.</summary>
public sealed partial class PelkoSdk
{
    /// <summary>
    /// The position travels as its number, so LeftTop arrives as 1.
    /// </summary>
    public void ShowBanner(string tag, BannerPosition position) => _class.Do("showBanner", tag, (int)position);

    public void ShowBanner(string tag, int animation) => _class.Do("showBanner", tag, animation);

    public void ShowBanner(string tag, BannerPosition position, int animation) => _class.Do("showBanner", tag, (int)position, animation);

    public bool HasBanner(string tag) => _class.Ask(false, "hasBanner", tag);

    public void CloseBanner(string tag) => _class.Do("closeBanner", tag);

    /// <summary>
    /// Leaves lastFullAdType and the shortest delay as they were, unlike the overload with a type.
    /// </summary>
    public void ShowAd(string tag) => Away("showFullAd", tag);

    /// <summary>
    /// The type is not sent on: it is logged, kept in lastFullAdType and used to choose the delay.
    /// </summary>
    public void ShowAd(string tag, FullAdType type)
    {
        World.Current.Log.Info($"PelkoSdk弹出广告{type}");
        lastFullAdType = type;
        // Set before Away, because the pause that the ad may cause reads it. With 2000 instead of
        // 1000, a pause 1500 ms after leaving no longer allows an ad. The longer delay stays for
        // later ads of other types too, until the field is set again.
        if (type == FullAdType.back)
            homeAdMinDeltaMillisecond = AfterBackHome;
        Away("showFullAd", tag);
    }

    public bool HasInterstitial(string tag) => _class.Ask(false, "hasFull", tag);

    public void ShowMore() => Away("moreGame");

    public bool HasRewardAd() => _class.Ask(false, "hasRewardAd");

    public bool HasRewardAd(string tag) => _class.Ask(false, "hasRewardAd", tag);

    public void ShowRewardAd(int rewardId) => Away("showRewardAd", rewardId);

    public void ShowRewardAd(string tag, int rewardId) => Away("showRewardAd", tag, rewardId);

    /// <summary>
    /// Sends "showNative", the counterpart of "hideNative" in HideNativeAd. The overload with top
    /// and ShowNativeAdWithFrame send "showNativeBanner", which belongs with "closeNativeBanner" in
    /// CloseNativeAd.
    /// </summary>
    public void ShowNativeAd(string tag) => _class.Do("showNative", tag);

    /// <param name="top">Percent of the picture above it.</param>
    public bool ShowNativeAd(string tag, int top) => _class.Ask(false, "showNativeBanner", tag, top);

    /// <summary>In pixels from the upper left corner.</summary>
    public bool ShowNativeAdWithFrame(string tag, int x, int y, int width, int height) =>
        _class.Ask(false, "showNativeBanner", tag, x, y, width, height);

    public void CloseNativeAd(string tag) => _class.Do("closeNativeBanner", tag);

    public void HideNativeAd(string tag) => _class.Do("hideNative", tag);

    public bool HasNativeAd(string tag) => _class.Ask(false, "hasNative", tag);

    public void ShowDeliciousIconAd(string place, string config) => _class.Do("showDeliciousIconAd", place, config);

    public void CloseDeliciousIconAd() => _class.Do("closeDeliciousIconAd");

    public void ShowDeliciousBannerAd(string place, string config) => _class.Do("showDeliciousBannerAd", place, config);

    public void CloseDeliciousBannerAd() => _class.Do("closeDeliciousBannerAd");

    public void ShowDeliciousVideoAd(string config) => _class.Do("showDeliciousVideoAd", config);

    public bool HasDeliciousAd() => _class.Ask(false, "hasDeliciousAd");

    /// <summary>Rows from the top, each from the left.</summary>
    public enum BannerPosition
    {
        /// <summary>
        /// The numbers run on from here, Middle being 5 and RightBottom 9. They are sent as they
        /// are, so a new order would change what the services receive.
        /// </summary>
        LeftTop = 1,
        MiddleTop,
        RightTop,
        LeftMiddle,
        Middle,
        RightMiddle,
        LeftBottom,
        MiddleBottom,
        RightBottom,
    }

    /// <summary>
    /// Stays inside the game, and only back has an effect on timing. lastFullAdType is none until a
    /// typed ad is shown.
    /// </summary>
    public enum FullAdType
    {
        once,
        back,
        flash,
        settle,
        exit,
        none,
    }
}
