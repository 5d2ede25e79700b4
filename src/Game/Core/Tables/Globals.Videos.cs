namespace Laneway;

public static partial class Globals
{
    /// <summary>Whether there is something to watch for a reward, and if not, why.</summary>
    public enum RewardVideoState
    {
        None,
        Hasvideo,
        NoNetWork,

        /// <summary>A video may still come.</summary>
        Loading,

        /// <summary>No video, but another ad that will do.</summary>
        HasFullAD,
        CheckVideoAndADNO,
    }

    /// <summary>Whatever brings the videos can be reached.</summary>
    public static bool HasNetwork => !VantuSdk.Instance.RewardedAdNeedsNetwork() || (GlobalInit.Found?.CheckNetwork ?? Device.Online);

    /// <summary>While a video may still come.</summary>
    public static RewardVideoState GetVideoState() =>
        !HasNetwork ? RewardVideoState.NoNetWork
        : VantuSdk.Instance.HasRewardedAd() ? RewardVideoState.Hasvideo
        : RewardVideoState.Loading;

    /// <summary>When there was time enough for one.</summary>
    public static RewardVideoState GetVideoStateEnd() =>
        !HasNetwork ? RewardVideoState.CheckVideoAndADNO
        : VantuSdk.Instance.HasRewardedAd() ? RewardVideoState.Hasvideo
        : VantuSdk.Instance.HasInterstitialAd() ? RewardVideoState.HasFullAD
        : RewardVideoState.CheckVideoAndADNO;
}
