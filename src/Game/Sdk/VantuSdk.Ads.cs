/*
 * Puts questions and orders about banner, interstitial and rewarded ads to the platform, each
 * under a method name given as text. The trigger and show calls return nothing; the outcome
 * arrives through the ad events of VantuSdkListener, where handlers compare the placement.
 */
namespace Laneway;

/// <summary>
/// Ads. The placement comes back with all that <see cref="VantuSdkListener"/> tells about the ad, so that who asked for it knows
/// his own.
/// </summary>
public sealed partial class VantuSdk
{
    public bool HasBannerAd() => platform.Ask(false, "hasBannerAd");

    public void TriggerBannerAd(string placement) => platform.Do("triggerBannerAd", placement);

    public void ShowBannerAd(string tag, BannerAdPosition position, string placement) =>
        platform.Do("showBannerAd", tag, (int)position, placement);

    /// <summary>
    /// Sends four arguments even when clientInfo is null, while the shorter overload sends three.
    /// </summary>
    public void ShowBannerAd(string tag, BannerAdPosition position, string placement, string? clientInfo) =>
        platform.Do("showBannerAd", tag, (int)position, placement, clientInfo);

    public void CloseBannerAd(string placement) => platform.Do("closeBannerAd", placement);

    public bool HasInterstitialAd() => platform.Ask(false, "hasInterstitialAd");

    public void TriggerInterstitialAd(string placement) => platform.Do("triggerInterstitialAd", placement);

    public void ShowInterstitialAd(string tag, string placement, string? clientInfo = null) =>
        platform.Do("showInterstitialAd", tag, placement, clientInfo);

    public bool HasRewardedAd() => platform.Ask(false, "hasRewardedAd");

    /// <summary>
    /// The plain answer here is true, unlike the Has questions, which start from false.
    /// </summary>
    public bool RewardedAdNeedsNetwork() => platform.Ask(true, "rewardedAdNeedsNetwork");

    public void TriggerRewardedAd(string placement) => platform.Do("triggerRewardedAd", placement);

    public void ShowRewardedAd(string tag, string placement, string? clientInfo = null) =>
        platform.Do("showRewardedAd", tag, placement, clientInfo);

    /// <summary>
    /// HearAd routes messages by these same numbers written as text: "1", "2" and "3".
    /// </summary>
    public enum ADTypes
    {
        AD_TYPE_INTERSTITIAL = 1,
        AD_TYPE_REWARDED,
        AD_TYPE_BANNER,
    }

    /// <summary>
    /// Sent as an int from 1 to 7, so reordering members changes what the platform is told.
    /// </summary>
    public enum BannerAdPosition
    {
        POSITION_LEFT_TOP = 1,
        POSITION_LEFT_BOTTOM,
        POSITION_CENTER_TOP,
        POSITION_CENTER_BOTTOM,
        POSITION_CENTER,
        POSITION_RIGHT_TOP,
        POSITION_RIGHT_BOTTOM,
    }
}
