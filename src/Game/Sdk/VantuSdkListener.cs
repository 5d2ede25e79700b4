/*
 * Turns messages of the platform into the events that the game subscribes to. Hear gets a message
 * name and one text, settles the simple cases itself and passes the rest to HearAd, HearCloud or
 * HearLogin, by the start of the name. Those split the text at the bars, match name and number of
 * fields together, and raise the handlers kept in the PerWorld fields. A message that matches no
 * pattern raises nothing and is not logged. The order of the cases in Hear matters, since the
 * first match wins.
 */
using System.Globalization;
using static Laneway.VantuSdk;

namespace Laneway;

/// <summary>Tells the game what the platform's services report, each time as one text; its fields stand between bars.</summary>
public sealed partial class VantuSdkListener : IService
{
    /// <summary>What does not have the form of its message is dropped.</summary>
    public void Hear(string message, string text = "")
    {
        switch (message)
        {
            // These three messages need no text, so they must stand above the case that drops
            // empty texts.
            case "onRemoteConfigSynced":
                remoteDataSync.Value.Raise();
                break;
            case "onAbTestConfigsSynced":
                abTestConfigsSync.Value.Raise();
                break;
            case "onAuthPlatformsInitialized":
                authPlatformInitialize.Value.Raise();
                break;
            // From here on a message without text is dropped, so the cases below can rely on at
            // least one character.
            case var _ when string.IsNullOrEmpty(text):
                break;
            case "onReceivedNotifyAction":
                receivedNotification.Value.Raise(text);
                break;
            // When the number does not parse, the message falls through to HearLogin, which has no
            // case for it and drops it.
            case "unreadHelperMsgCount" when int.TryParse(text, CultureInfo.InvariantCulture, out var count):
                helperUnreadMsgCount.Value.Raise(count);
                break;
            // The comparison is ordinal and minds case.
            case var _ when message.StartsWith("onAd", StringComparison.Ordinal):
                HearAd(message, text.Split('|'));
                break;
            // The text goes on unsplit, because HearCloud has to limit the number of pieces.
            case var _ when message.StartsWith("onCD", StringComparison.Ordinal) || message.StartsWith("onCloud", StringComparison.Ordinal):
                HearCloud(message, text);
                break;
            default:
                HearLogin(message, text, text.Split('|'));
                break;
        }
    }

    /// <summary>
    /// Reduces each message to ad type, event and placement, then raises the handlers of that type.
    /// "onAdClosed" with "1|x|shop" gives the interstitial handlers AD_CLOSED and "shop"; the
    /// middle field is ignored.
    /// </summary>
    static void HearAd(string message, string[] fields)
    {
        // Load reports have one field and get "0" as placement. A reward counts only when its
        // first field is "1", and is then filed under type "2", the rewarded ads. Anything else
        // gets an empty type, which finds no handlers below.
        var heard = (message, fields) switch
        {
            ("onAdLoaded", [var type]) => (type, AdEvents.AD_LOADED, "0"),
            ("onAdLoadFailed", [var type]) => (type, AdEvents.AD_LOAD_FAILED, "0"),
            ("onAdShowSuccess", [var type, _, var placement]) => (type, AdEvents.AD_SHOW_SUCCEED, placement),
            ("onAdShowFailed", [var type, _, var placement]) => (type, AdEvents.AD_SHOW_FAILED, placement),
            ("onAdClicked", [var type, _, var placement]) => (type, AdEvents.AD_CLICKED, placement),
            ("onAdClosed", [var type, _, var placement]) => (type, AdEvents.AD_CLOSED, placement),
            ("onAdRewardUser", ["1", _, var placement]) => ("2", AdEvents.AD_REWARD_USER, placement),
            _ => ("", default, ""),
        };
        var handlers = heard.Item1 switch
        {
            "1" => interstitialAd.Value,
            "2" => rewardedAd.Value,
            "3" => bannerAd.Value,
            _ => null,
        };
        // The values travel as a tuple beside a static lambda, so the lambda captures nothing.
        handlers.Raise(heard, static (handler, heard) => handler(heard.Item2, heard.Item3));
    }

    /// <summary>
    /// Gets the text both whole and split, since a successful unlink uses it whole.
    /// </summary>
    static void HearLogin(string message, string text, string[] fields)
    {
        switch (message, fields)
        {
            // Success must have one field and failure two, so the number of fields alone tells
            // them apart once the pattern has matched. The Google and Facebook cases work alike.
            case ("onLoginSuccess", ["play_games"]) or ("onLoginFailed", ["play_games", _]):
                playGamesLogin.Value.Raise(fields.Length == 1);
                break;
            case ("onLoginSuccess", ["google"]) or ("onLoginFailed", ["google", _]):
                googleLogin.Value.Raise(fields.Length == 1);
                break;
            case ("onLoginSuccess", ["facebook"]) or ("onLoginFailed", ["facebook", _]):
                facebookLogin.Value.Raise(fields.Length == 1);
                break;
            case ("onLogout", ["google"]):
                googleLogout.Value.Raise(true);
                break;
            case ("onLogout", ["facebook"]):
                facebookLogout.Value.Raise(true);
                break;
            case ("onFirebaseUnlinkSuccess", _):
                Tell(firebaseUnlink.Value, text, true);
                break;
            // The channel stands second here; the first field is skipped.
            case ("onFirebaseUnlinkFailed", [_, var channel]):
                Tell(firebaseUnlink.Value, channel, false);
                break;
            // Only 1 means logged in: "x|1" gives true, "x|0" false, and a flag that is no integer
            // drops the message.
            case ("onReloadFBLoginStatus", [_, var flag]) when int.TryParse(flag, CultureInfo.InvariantCulture, out var state):
                Tell(firebaseLogin.Value, "", state == 1);
                break;
            // "google|1|x" reports the channel "google" with true; the third field must be there
            // but is not used.
            case ("onFirebaseLoginResult", [var channel, var flag, _]) when int.TryParse(flag, CultureInfo.InvariantCulture, out var state):
                Tell(firebaseLogin.Value, channel, state == 1);
                break;
        }
    }

    static void Tell(Action<string, bool>? handlers, string channel, bool success) =>
        handlers.Raise((channel, success), static (handler, heard) => handler(heard.channel, heard.success));

    /// <summary>
    /// Needs the exact number of fields for each message: a save with "players|7" is told, one with
    /// "players|7|x" is dropped.
    /// </summary>
    static void HearCloud(string message, string text)
    {
        // Covers both endings used for failure, "Failed" and "Failure", as false.
        var success = message.EndsWith("Success", StringComparison.Ordinal);
        // data comes last and may have bars of its own
        switch (message, text.Split('|', 3), text.Split('|', 2))
        {
            // The first pattern looks at the split into three at most, the second at the split
            // into two; each case ignores the one it does not need.
            case ("onCDSaveSuccess" or "onCDSaveFailed", [var collection, var document], _):
                Tell(cloudDataSave.Value, collection, document, success);
                break;
            case ("onCDMergeSuccess" or "onCDMergeFailed", [var collection, var document], _):
                Tell(cloudDataMerge.Value, collection, document, success);
                break;
            case ("onCDDeleteSuccess" or "onCDDeleteFailed", [var collection, var document], _):
                Tell(cloudDataDelete.Value, collection, document, success);
                break;
            case ("onCDSnapshotSuccess" or "onCDSnapshotFailed", [var collection, var document], _):
                Tell(cloudDataSnapshot.Value, collection, document, success);
                break;
            // With the limit of three, "players|7|a|b" yields "players", "7" and "a|b".
            case ("onCDReadSuccess", [var collection, var document, var data], _):
                Tell(cloudDataRead.Value, collection, document, data, true);
                break;
            // A failed read has two fields, so null stands in for the data.
            case ("onCDReadFailed", [var collection, var document], _):
                Tell(cloudDataRead.Value, collection, document, null, false);
                break;
            case ("onCDQuerySuccess", [var collection, var document, var data], _):
                Tell(cloudDataQuery.Value, collection, document, data, true);
                break;
            case ("onCDQueryFailed", [var collection, var document], _):
                Tell(cloudDataQuery.Value, collection, document, null, false);
                break;
            case ("onCDUpdateSuccess" or "onCDUpdateFailed", [var collection, var document, var data], _):
                Tell(cloudDataUpdate.Value, collection, document, data, success);
                break;
            // A function has only a name before its answer, so the split into two applies:
            // "sum|a|b" yields "sum" and "a|b".
            case ("onCloudFunctionSuccess" or "onCloudFunctionFailure", _, [var name, var data]):
                Tell(firebaseCloudFunction.Value, name, data, success);
                break;
        }
    }

    static void Tell(Action<string, string, bool>? handlers, string first, string second, bool success) =>
        handlers.Raise((first, second, success), static (handler, heard) => handler(heard.first, heard.second, heard.success));

    /// <summary>
    /// Four arguments besides the handlers select this overload, and null is allowed for the data.
    /// </summary>
    static void Tell(Action<string, string, string?, bool>? handlers, string collection, string document, string? data, bool success) =>
        handlers.Raise(
            (collection, document, data, success),
            static (handler, heard) => handler(heard.collection, heard.document, heard.data, heard.success)
        );
}
