/*
 * Keeps the handlers for everything VantuSdkListener can report and lets the game subscribe to
 * them. Behind each public event stands a PerWorld field whose Value is the combined delegate, or
 * null while nobody listens; add and remove rewrite that Value. Hear and its helpers read the same
 * fields when a platform message arrives and raise them with the parsed fields. A subscriber must
 * remove the handler it added, as VideoLoadingPopup does when it is turned off, because a handler
 * added twice is called twice.
 */
namespace Laneway;

public sealed partial class VantuSdkListener
{
    /// <summary>
    /// The three ad fields share one signature so that HearAd can pick one by ad type and raise it
    /// in a single place.
    /// </summary>
    static readonly PerWorld<Action<VantuSdk.AdEvents, string>?> interstitialAd = new();
    static readonly PerWorld<Action<VantuSdk.AdEvents, string>?> rewardedAd = new();
    static readonly PerWorld<Action<VantuSdk.AdEvents, string>?> bannerAd = new();
    static readonly PerWorld<Action?> remoteDataSync = new();
    static readonly PerWorld<Action?> abTestConfigsSync = new();
    static readonly PerWorld<Action<int>?> helperUnreadMsgCount = new();
    static readonly PerWorld<Action?> authPlatformInitialize = new();
    static readonly PerWorld<Action<bool>?> playGamesLogin = new();
    static readonly PerWorld<Action<bool>?> googleLogin = new();
    static readonly PerWorld<Action<bool>?> googleLogout = new();
    static readonly PerWorld<Action<bool>?> facebookLogin = new();
    static readonly PerWorld<Action<bool>?> facebookLogout = new();
    static readonly PerWorld<Action<string, bool>?> firebaseLogin = new();
    static readonly PerWorld<Action<string, bool>?> firebaseUnlink = new();
    static readonly PerWorld<Action<string>?> receivedNotification = new();
    static readonly PerWorld<Action<string, string, bool>?> cloudDataSave = new();
    /// <summary>
    /// The read, query and update signatures carry a nullable text for the data; save, merge,
    /// delete and snapshot report only which document was meant.
    /// </summary>
    static readonly PerWorld<Action<string, string, string?, bool>?> cloudDataRead = new();
    static readonly PerWorld<Action<string, string, bool>?> cloudDataMerge = new();
    static readonly PerWorld<Action<string, string, string?, bool>?> cloudDataQuery = new();
    static readonly PerWorld<Action<string, string, bool>?> cloudDataDelete = new();
    static readonly PerWorld<Action<string, string, string?, bool>?> cloudDataUpdate = new();
    static readonly PerWorld<Action<string, string, bool>?> cloudDataSnapshot = new();
    static readonly PerWorld<Action<string, string, bool>?> firebaseCloudFunction = new();

    /// <summary>What happened, and the placement with which the ad was asked for.</summary>
    public static event Action<VantuSdk.AdEvents, string> OnInterstitialAdEvent
    {
        add => interstitialAd.Value += value;
        remove => interstitialAd.Value -= value;
    }

    /// <summary>
    /// AD_REWARD_USER arrives here alone, since HearAd sends that message to the rewarded handlers
    /// whatever else it holds. Loaded and load-failed reports carry "0" as placement, so a handler
    /// that compares placements has to expect that.
    /// </summary>
    public static event Action<VantuSdk.AdEvents, string> OnRewardedAdEvent
    {
        add => rewardedAd.Value += value;
        remove => rewardedAd.Value -= value;
    }

    /// <summary>
    /// Raised for ad type "3". VideoLoadingPopup does not listen here, only to the rewarded and
    /// interstitial events.
    /// </summary>
    public static event Action<VantuSdk.AdEvents, string> OnBannerAdEvent
    {
        add => bannerAd.Value += value;
        remove => bannerAd.Value -= value;
    }

    /// <summary>
    /// Raised by "onRemoteConfigSynced", with or without text.
    /// </summary>
    public static event Action OnRemoteDataSyncEvent { add => remoteDataSync.Value += value; remove => remoteDataSync.Value -= value; }

    public static event Action OnAbTestConfigsSyncEvent
    {
        add => abTestConfigsSync.Value += value;
        remove => abTestConfigsSync.Value -= value;
    }

    /// <summary>
    /// Gets the number parsed from the message; text that is no integer raises nothing.
    /// </summary>
    public static event Action<int> HelperUnreadMsgCountEvent
    {
        add => helperUnreadMsgCount.Value += value;
        remove => helperUnreadMsgCount.Value -= value;
    }

    public static event Action OnAuthPlatformInitializeEvent
    {
        add => authPlatformInitialize.Value += value;
        remove => authPlatformInitialize.Value -= value;
    }

    /// <summary>Whether it worked, like all that follow.</summary>
    public static event Action<bool> OnPlayGamesLoginEvent
    {
        add => playGamesLogin.Value += value;
        remove => playGamesLogin.Value -= value;
    }

    /// <summary>
    /// True comes from "onLoginSuccess" with the text "google", false from "onLoginFailed" with
    /// "google" and one more field, which is not passed on.
    /// </summary>
    public static event Action<bool> OnGoogleLoginEvent { add => googleLogin.Value += value; remove => googleLogin.Value -= value; }

    /// <summary>
    /// HearLogin raises this only with true, as it knows no message for a failed logout.
    /// </summary>
    public static event Action<bool> OnGoogleLogoutEvent { add => googleLogout.Value += value; remove => googleLogout.Value -= value; }

    public static event Action<bool> OnFacebookLoginEvent { add => facebookLogin.Value += value; remove => facebookLogin.Value -= value; }

    public static event Action<bool> OnFacebookLogoutEvent
    {
        add => facebookLogout.Value += value;
        remove => facebookLogout.Value -= value;
    }

    /// <summary>The channel first.</summary>
    public static event Action<string, bool> OnFirebaseLoginEvent
    {
        // The channel is an empty string when the report comes from "onReloadFBLoginStatus", which
        // passes none on.
        add => firebaseLogin.Value += value;
        remove => firebaseLogin.Value -= value;
    }

    /// <summary>
    /// On success the channel is the whole text of the message; on failure it is the second of two
    /// fields.
    /// </summary>
    public static event Action<string, bool> OnFirebaseUnlinkEvent
    {
        add => firebaseUnlink.Value += value;
        remove => firebaseUnlink.Value -= value;
    }

    /// <summary>The action of the message that the player has opened.</summary>
    public static event Action<string> OnReceivedNotificationEvent
    {
        // The text is handed over whole, bars included.
        add => receivedNotification.Value += value;
        remove => receivedNotification.Value -= value;
    }

    /// <summary>Collection and document; where something was read, then its data.</summary>
    public static event Action<string, string, bool> OnCloudDataSaveEvent
    {
        add => cloudDataSave.Value += value;
        remove => cloudDataSave.Value -= value;
    }

    /// <summary>
    /// The data is null exactly when the last argument is false.
    /// </summary>
    public static event Action<string, string, string?, bool> OnCloudDataReadEvent
    {
        add => cloudDataRead.Value += value;
        remove => cloudDataRead.Value -= value;
    }

    public static event Action<string, string, bool> OnCloudDataMergeEvent
    {
        add => cloudDataMerge.Value += value;
        remove => cloudDataMerge.Value -= value;
    }

    /// <summary>
    /// Follows the same rule as reading: data on success, null on failure.
    /// </summary>
    public static event Action<string, string, string?, bool> OnCloudDataQueryEvent
    {
        add => cloudDataQuery.Value += value;
        remove => cloudDataQuery.Value -= value;
    }

    public static event Action<string, string, bool> OnCloudDataDeleteEvent
    {
        add => cloudDataDelete.Value += value;
        remove => cloudDataDelete.Value -= value;
    }

    /// <summary>
    /// Unlike reading, a failed update still brings data, because both of its messages must have
    /// three fields.
    /// </summary>
    public static event Action<string, string, string?, bool> OnCloudDataUpdateEvent
    {
        add => cloudDataUpdate.Value += value;
        remove => cloudDataUpdate.Value -= value;
    }

    /// <summary>
    /// Carries no data, only collection, document and success.
    /// </summary>
    public static event Action<string, string, bool> OnCloudDataSnapshotEvent
    {
        add => cloudDataSnapshot.Value += value;
        remove => cloudDataSnapshot.Value -= value;
    }

    /// <summary>Name of the function and its answer.</summary>
    public static event Action<string, string, bool> OnFirebaseCloudFunctionEvent
    {
        add => firebaseCloudFunction.Value += value;
        remove => firebaseCloudFunction.Value -= value;
    }
}
