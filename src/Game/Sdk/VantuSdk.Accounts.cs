namespace Laneway;

/// <summary>Accounts elsewhere, what is kept there, and the help desk.</summary>
public sealed partial class VantuSdk
{
    public bool IsAuthPlatformReady() => Ask(false, "isAuthPlatformReady");

    public bool IsPlayGamesLoggedIn() => Ask(false, "isPlayGamesLoggedIn");

    public void LoginPlayGames() => Do("loginPlayGames");

    public string GetPlayGamesUserInfo() => Ask("{}", "getPlayGamesUserInfo");

    public void UnlockAchievement(string achievementId) => Do("unlockAchievement", achievementId);

    public void IncreaseAchievement(string achievementId, int step) => Do("increaseAchievement", achievementId, step);

    public void ShowAchievement() => Do("showAchievement");

    public void ShowLeaderboards() => Do("showLeaderboards");

    public void ShowLeaderboard(string leaderboardId) => Do("showLeaderboard", leaderboardId);

    public void UpdateLeaderboard(string leaderboardId, long score) => Do("updateLeaderboard", leaderboardId, score);

    public void LoginGoogle() => Do("loginGoogle");

    public void LogoutGoogle() => Do("logoutGoogle");

    public bool IsGoogleLogged() => Ask(false, "isGoogleLogged");

    public string GetGoogleUserInfo() => Ask("{}", "getGoogleUserInfo");

    public string GetGoogleUserId() => Ask("", "getGoogleUserId");

    public void LogInFacebook() => Do("logInFacebook");

    public void LogoutFacebook() => Do("logoutFacebook");

    public bool IsFacebookLoggedIn() => Ask(false, "isFacebookLoggedIn");

    public string GetFacebookFriends() => Ask("[]", "getFacebookFriends");

    public string GetFacebookUserInfo() => Ask("{}", "getFacebookUserInfo");

    public void LogoutFirebase() => Do("logoutFirebase");

    public string GetFirebaseUserInfo(string channel) => Ask("{}", "getFirebaseUserInfo", channel);

    public string GetFirebaseUserId() => Ask("", "getFirebaseUserId");

    public bool IsFirebaseAnonymousLoggedIn() => Ask(false, "isFirebaseAnonymousLoggedIn");

    public bool IsFirebaseLinkedWithChannel(string channel) => Ask(false, "isFirebaseLinkedWithChannel", channel);

    public bool CanFirebaseUnlinkWithChannel(string channel) => Ask(false, "canFirebaseUnlinkWithChannel", channel);

    public void UnlinkFirebaseWithChannel(string channel) => Do("unlinkFirebaseWithChannel", channel);

    public void ReloadFirebaseLogStatus() => Do("reloadFirebaseLogStatus");

    public void LoginFBWithAnonymous() => Do("loginFBWithAnonymous");

    public void LoginFBWithGoogle() => Do("loginFBWithGoogle");

    public void LoginFBWithPlayGames() => Do("loginFBWithPlayGames");

    public void LoginFBWithFacebook() => Do("loginFBWithFacebook");

    public void LoginFBWithEmailAndPwd(string email, string password) => Do("loginFBWithEmailAndPwd", email, password);

    public void SaveCloudData(string collection, string documentId, string jsonData) =>
        Do("saveCloudData", collection, documentId, jsonData);

    public void ReadCloudData(string collection, string documentId) => Do("readCloudData", collection, documentId);

    public void MergeCloudData(string collection, string documentId, string jsonData) =>
        Do("mergeCloudData", collection, documentId, jsonData);

    public void QueryCloudData(string collection, string documentId) => Do("queryCloudData", collection, documentId);

    public void DeleteCloudData(string collection, string documentId) => Do("deleteCloudData", collection, documentId);

    public void UpdateCloudData(string collection, string documentId, string transactionId, string jsonData) =>
        Do("updateCloudData", collection, documentId, transactionId, jsonData);

    public void SnapshotCloudData(string collection, string documentId) => Do("snapshotCloudData", collection, documentId);

    public void FirebaseCloudFunction(string functionName) => Do("firebaseCloudFunction", functionName);

    public void FirebaseCloudFunction(string functionName, string parameters) => Do("firebaseCloudFunction", functionName, parameters);

    public bool IsHelperInitialized() => Ask(false, "isHelperInitialized");

    public bool HasNewHelperMessage() => Ask(false, "hasNewHelperMessage");

    public void ShowHelper(string entranceId, string meta, string tags, string welcomeMessage) =>
        Do("showHelper", entranceId, meta, tags, welcomeMessage);

    public void ShowHelperSingleFAQ(string faqId, int moment) => Do("showHelperSingleFAQ", faqId, moment);

    public void ListenHelperUnreadMsgCount(bool onlyOnce) => Do("listenHelperUnreadMsgCount", onlyOnce);

    public void StopListenHelperUnreadMsgCount() => Do("stopListenHelperUnreadMsgCount");

    public void UpdateHelperUserInfo(string data, string tags) => Do("updateHelperUserInfo", data, tags);

    public void ResetHelperUserInfo() => Do("resetHelperUserInfo");

    public void CloseHelper() => Do("closeHelper");

    /// <summary>The names by which accounts are linked.</summary>
    public static class FirebaseLinkChannel
    {
        public const string ANONYMOUS = "anonymous";
        public const string PLAY_GAMES = "playgames";
        public const string GOOGLE = "google";
        public const string FACEBOOK = "facebook";
        public const string EMAIL = "email";
        public const string APPLE = "apple";
        public const string DEFAULT = "default";
    }
}
