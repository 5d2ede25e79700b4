/*
 * Passes requests about accounts, friends and leaderboards on to _class under fixed method names.
 * Do serves calls without a result, Ask those that return one, with a value of the wanted type
 * given first. Me returns raw JSON, from which GetMePictureURL takes one entry.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>Friends and accounts elsewhere.</summary>
public sealed partial class PelkoSdk
{
    public void Login() => _class.Do("login");

    public bool IsLogin() => _class.Ask(false, "isLogin");

    public void Logout() => _class.Do("logout");

    public void Invite() => _class.Do("invite");

    public void Challenge(string title, string message) => _class.Do("challenge", title, message);

    /// <summary>The player as one JSON object.</summary>
    public string Me() => _class.Ask("", "me");

    public string GetFriends() => _class.Ask("", "friends");

    public void Like() => _class.Do("like");

    public string GetMeFirstName() => "FirstName";

    public string GetMeLastName() => "LastName";

    public string GetMeId() => "MeId";

    public string GetMeName() => "MeName";

    /// <summary>
    /// An empty text, JSON that is no object, and a missing or null picture give "" quietly. Broken
    /// JSON, or a picture that is no text, as in {"picture":5}, throws and gives "" after a
    /// warning.
    /// </summary>
    public string GetMePictureURL()
    {
        try
        {
            return Me() is { Length: > 0 } me ? (string?)(ForeignJson.Parse(me) as JsonObject)?["picture"] ?? "" : "";
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            World.Current.Log.Warn($"The player's account cannot be read: {e.Message}");
            return "";
        }
    }

    public bool IsGoogleLogin() => _class.Ask(false, "isGoogleLogin");

    public void SilentLoginGoogle() => _class.Do("silentLoginGoogle");

    public void LoginGoogle() => _class.Do("loginGoogle");

    public void LogoutGoogle() => _class.Do("logoutGoogle");

    public void UpdateGoogleLeaderBoard(string id, long score) => _class.Do("updateGoogleLeaderBoard", id, score);

    public void ShowGoogleLeaderBoards() => _class.Do("showGoogleLeaderBoards");

    public void ShowGoogleLeaderBoards(string id) => _class.Do("showGoogleLeaderBoards", id);

    public void UpdateGoogleAchievement(string id, int step) => _class.Do("updateGoogleAchievement", id, step);

    /// <summary>
    /// Goes through Away, which notes the time first. If OnPause follows within
    /// homeAdMinDeltaMillisecond, say 300 ms of 1000, canShowBackHomeAd becomes false.
    /// </summary>
    public void ShowGoogleAchievements() => Away("showGoogleAchievements");
}
