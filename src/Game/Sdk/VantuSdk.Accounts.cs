/*
 * Passes calls about accounts, cloud records and the help desk on to the platform by the name of a
 * method. Commands go through Do and questions through Ask, both of which put up with a platform
 * that is null. A command then does nothing, and a question gets the fallback written beside it,
 * as it also does when the answer has another type. Commands return nothing, so a caller cannot
 * learn from them whether they worked. The names in quotes are plain text: the compiler does not
 * notice a wrong one.
 */
namespace Laneway;

/// <summary>Accounts elsewhere, what is kept there, and the help desk.</summary>
public sealed partial class VantuSdk
{
    /// <summary>
    /// False can mean "not ready" as well as "no platform"; the two cannot be told apart here.
    /// </summary>
    public bool IsAuthPlatformReady() => platform.Ask(false, "isAuthPlatformReady");

    public bool IsPlayGamesLoggedIn() => platform.Ask(false, "isPlayGamesLoggedIn");

    public void LoginPlayGames() => platform.Do("loginPlayGames");

    /// <summary>
    /// The fallback is an empty record and not an empty text, so a caller that parses the answer as
    /// JSON still succeeds and merely finds no fields.
    /// </summary>
    public string GetPlayGamesUserInfo() => platform.Ask("{}", "getPlayGamesUserInfo");

    public void UnlockAchievement(string achievementId) => platform.Do("unlockAchievement", achievementId);

    public void IncreaseAchievement(string achievementId, int step) => platform.Do("increaseAchievement", achievementId, step);

    public void ShowAchievement() => platform.Do("showAchievement");

    public void ShowLeaderboards() => platform.Do("showLeaderboards");

    public void ShowLeaderboard(string leaderboardId) => platform.Do("showLeaderboard", leaderboardId);

    /// <summary>
    /// The score travels as a long, just as the step of an achievement travels as an int; the
    /// platform receives the boxed type as declared here.
    /// </summary>
    public void UpdateLeaderboard(string leaderboardId, long score) => platform.Do("updateLeaderboard", leaderboardId, score);

    public void LoginGoogle() => platform.Do("loginGoogle");

    public void LogoutGoogle() => platform.Do("logoutGoogle");

    public bool IsGoogleLogged() => platform.Ask(false, "isGoogleLogged");

    public string GetGoogleUserInfo() => platform.Ask("{}", "getGoogleUserInfo");

    /// <summary>
    /// An identity has no JSON around it, so its fallback is the empty text. Check for that before
    /// using it as a key.
    /// </summary>
    public string GetGoogleUserId() => platform.Ask("", "getGoogleUserId");

    public void LogInFacebook() => platform.Do("logInFacebook");

    public void LogoutFacebook() => platform.Do("logoutFacebook");

    public bool IsFacebookLoggedIn() => platform.Ask(false, "isFacebookLoggedIn");

    /// <summary>
    /// A list is expected here, so the fallback is an empty array, where the user infos have an
    /// empty record.
    /// </summary>
    public string GetFacebookFriends() => platform.Ask("[]", "getFacebookFriends");

    public string GetFacebookUserInfo() => platform.Ask("{}", "getFacebookUserInfo");

    public void LogoutFirebase() => platform.Do("logoutFirebase");

    public string GetFirebaseUserInfo(string channel) => platform.Ask("{}", "getFirebaseUserInfo", channel);

    public string GetFirebaseUserId() => platform.Ask("", "getFirebaseUserId");

    public bool IsFirebaseAnonymousLoggedIn() => platform.Ask(false, "isFirebaseAnonymousLoggedIn");

    public bool IsFirebaseLinkedWithChannel(string channel) => platform.Ask(false, "isFirebaseLinkedWithChannel", channel);

    /// <summary>
    /// Without a platform the answer is no, so a caller that asks first does not go on to
    /// UnlinkFirebaseWithChannel.
    /// </summary>
    public bool CanFirebaseUnlinkWithChannel(string channel) => platform.Ask(false, "canFirebaseUnlinkWithChannel", channel);

    public void UnlinkFirebaseWithChannel(string channel) => platform.Do("unlinkFirebaseWithChannel", channel);

    public void ReloadFirebaseLogStatus() => platform.Do("reloadFirebaseLogStatus");

    public void LoginFBWithAnonymous() => platform.Do("loginFBWithAnonymous");

    public void LoginFBWithGoogle() => platform.Do("loginFBWithGoogle");

    public void LoginFBWithPlayGames() => platform.Do("loginFBWithPlayGames");

    public void LoginFBWithFacebook() => platform.Do("loginFBWithFacebook");

    /// <summary>
    /// Both arguments are strings, so the compiler does not catch them in the wrong order.
    /// </summary>
    public void LoginFBWithEmailAndPwd(string email, string password) => platform.Do("loginFBWithEmailAndPwd", email, password);

    /// <summary>
    /// The data is passed on as text and is not checked here to be JSON.
    /// </summary>
    public void SaveCloudData(string collection, string documentId, string jsonData) =>
        platform.Do("saveCloudData", collection, documentId, jsonData);

    /// <summary>
    /// Returns nothing, so what was read cannot be had from this call itself; the same is true of
    /// QueryCloudData and SnapshotCloudData.
    /// </summary>
    public void ReadCloudData(string collection, string documentId) => platform.Do("readCloudData", collection, documentId);

    public void MergeCloudData(string collection, string documentId, string jsonData) =>
        platform.Do("mergeCloudData", collection, documentId, jsonData);

    public void QueryCloudData(string collection, string documentId) => platform.Do("queryCloudData", collection, documentId);

    public void DeleteCloudData(string collection, string documentId) => platform.Do("deleteCloudData", collection, documentId);

    /// <summary>
    /// The id of the transaction stands between the document and the data. All four are strings, so
    /// a swapped pair compiles and reaches the platform as it is.
    /// </summary>
    public void UpdateCloudData(string collection, string documentId, string transactionId, string jsonData) =>
        platform.Do("updateCloudData", collection, documentId, transactionId, jsonData);

    public void SnapshotCloudData(string collection, string documentId) => platform.Do("snapshotCloudData", collection, documentId);

    public void FirebaseCloudFunction(string functionName) => platform.Do("firebaseCloudFunction", functionName);

    /// <summary>
    /// Calls the same platform method as the overload above, but with two arguments instead of one.
    /// An empty string for the parameters is still sent as a second argument.
    /// </summary>
    public void FirebaseCloudFunction(string functionName, string parameters) =>
        platform.Do("firebaseCloudFunction", functionName, parameters);

    public bool IsHelperInitialized() => platform.Ask(false, "isHelperInitialized");

    public bool HasNewHelperMessage() => platform.Ask(false, "hasNewHelperMessage");

    /// <summary>
    /// Four strings in a row, handed over in this order; keep it the same on both sides of the
    /// arrow.
    /// </summary>
    public void ShowHelper(string entranceId, string meta, string tags, string welcomeMessage) =>
        platform.Do("showHelper", entranceId, meta, tags, welcomeMessage);

    public void ShowHelperSingleFAQ(string faqId, int moment) => platform.Do("showHelperSingleFAQ", faqId, moment);

    /// <summary>
    /// onlyOnce is merely handed on; nothing is remembered here about who is listening, and
    /// StopListenHelperUnreadMsgCount sends its command whether or not a listener was started.
    /// </summary>
    public void ListenHelperUnreadMsgCount(bool onlyOnce) => platform.Do("listenHelperUnreadMsgCount", onlyOnce);

    public void StopListenHelperUnreadMsgCount() => platform.Do("stopListenHelperUnreadMsgCount");

    public void UpdateHelperUserInfo(string data, string tags) => platform.Do("updateHelperUserInfo", data, tags);

    public void ResetHelperUserInfo() => platform.Do("resetHelperUserInfo");

    public void CloseHelper() => platform.Do("closeHelper");

    /// <summary>The names by which accounts are linked.</summary>
    public static class FirebaseLinkChannel
    {
        /// <summary>
        /// These are the texts for the channel parameters above. They reach the platform letter for
        /// letter, so "playgames" must stay in lower case and without a gap.
        /// </summary>
        public const string ANONYMOUS = "anonymous";
        public const string PLAY_GAMES = "playgames";
        public const string GOOGLE = "google";
        public const string FACEBOOK = "facebook";
        public const string EMAIL = "email";
        public const string APPLE = "apple";
        public const string DEFAULT = "default";
    }
}
