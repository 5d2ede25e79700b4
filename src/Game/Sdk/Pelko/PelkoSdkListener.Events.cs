/*
 * Holds the events through which the rest of the game hears the older services, and sorts the
 * messages that are not about ads. Hear looks a message up in the two tables first; what it finds
 * in neither goes to TellText, which picks the event by the exact name of the message. TellText
 * hands most texts on as they came, and only the clicked icon is parsed, in TellIcon.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using static Laneway.PelkoSdk;

namespace Laneway;

/// <summary>Whom the older services may tell something.</summary>
public sealed partial class PelkoSdkListener
{
    /// <summary>
    /// Each row names only the success, because Hear adds 1 to it for the failure. A new row
    /// therefore needs an enum pair in which the failure has the very next number, as LoginSuccess
    /// = 1 and LoginFailure = 2.
    /// </summary>
    static readonly (string Message, SnsEventType Success)[] sns =
    [
        ("onReceiveLoginResult", SnsEventType.LoginSuccess),
        ("onReceiveInviteResult", SnsEventType.InviteSuccess),
        ("onReceiveChallengeResult", SnsEventType.ChallengeSuccess),
        ("onReceiveLikeResult", SnsEventType.LikeSuccess),
    ];

    /// <summary>
    /// The same pairing as in sns, but here Hear takes "1" for success, where a message from sns
    /// has "0".
    /// </summary>
    static readonly (string Message, GoogleEventType Success)[] google =
    [
        ("onSilentLoginGoogle", GoogleEventType.SilentLoginSuccess),
        ("onLoginGoogle", GoogleEventType.LoginSuccess),
        ("onLogoutGoogle", GoogleEventType.LogoutSuccess),
        ("onUpdateLeaderBoard", GoogleEventType.LeaderBoardSuccess),
        ("onUpdateAchievement", GoogleEventType.AchievementSuccess),
    ];

    /// <summary>"pause" or "focus".</summary>
    public event Action<string>? appLockEvent;

    /// <summary>What happened, the type of the ad, and its tag.</summary>
    public event Action<AdEventType, int, string>? OnAdEvent;
    public event Action<SnsEventType>? OnSNSEvent;
    public event Action<GoogleEventType>? OnGoogleEvent;

    /// <summary>The message itself and what it brings.</summary>
    public event Action<string, string>? OnLeaderBoardEvent;
    public event Action<string>? OnReceiveServerResult;
    public event Action<string>? OnCacheUrlResult;
    public event Action<string>? OnReceiveServerExtra;
    public event Action<string>? OnReceiveNotificationData;

    /// <summary>The file of a picture, and the page of a shop.</summary>
    public event Action<string, string>? OnDeliciousIconClickEvent;
    public event Action? OnResumeAdEvent;

    /// <summary>
    /// The text arrives whole, bars included, since Hear splits it only for its own use. A message
    /// that matches no case is dropped without a word in the log.
    /// </summary>
    void TellText(string message, string text)
    {
        switch (message)
        {
            case "onSubmitSuccess" or "onSubmitFailure" or "onLoadSuccess" or "onLoadFailure":
                OnLeaderBoardEvent.Raise((message, text), static (handler, board) => handler(board.message, board.text));
                break;
            case "onServerResult":
                OnReceiveServerResult.Raise(text);
                break;
            case "onCacheUrlResult":
                OnCacheUrlResult.Raise(text);
                break;
            case "onReceiveServerExtra":
                OnReceiveServerExtra.Raise(text);
                break;
            case "onReceiveNotificationData":
                OnReceiveNotificationData.Raise(text);
                break;
            case "onDeliciousIconClicked":
                TellIcon(text);
                break;
            // The only case that ignores its text.
            case "OnResumeAd":
                OnResumeAdEvent.Raise();
                break;
        }
    }

    /// <summary>
    /// A missing field becomes an empty string, so handlers get no null. JSON that is no record
    /// raises nothing; broken JSON, or a field that holds a number instead of text, ends in the
    /// warning below.
    /// </summary>
    void TellIcon(string text)
    {
        try
        {
            if (ForeignJson.Parse(text) is JsonObject icon)
                OnDeliciousIconClickEvent.Raise(
                    (File: (string?)icon["filePath"] ?? "", Page: (string?)icon["storeUrl"] ?? ""),
                    static (handler, icon) => handler(icon.File, icon.Page));
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            World.Log.Warn($"An icon was clicked that cannot be read: {e.Message}");
        }
    }
}
