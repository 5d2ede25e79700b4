namespace Laneway;

/// <summary>Where the game reports events, which never leave the computer, and sends what the player writes to its makers.</summary>
public sealed class VantuApp : IService
{
    /// <summary>The address of the makers' server, as a remote value; without it nothing is sent.</summary>
    public const string Server = "api_server";

    public void Statistics2(string event3, int number, Action<string>? listener) { }

    public void Statistics3(StatisticsEventOne One, string Two) { }

    public void Statistics3(string One) { }

    /// <param name="listener">Gets the reply, or null when it has not arrived; in a later frame.</param>
    public void AddResponse(string Email, string Response, Action<string?> listener) =>
        Web.Post(
            VantuSdk.Instance.GetRemoteConfigString(Server) + "/api/Response/addResponse",
            [
                ("appid", VantuSdk.Instance.GetConfig(VantuSdk.ConfigKeys.CONFIG_KEY_APP_ID)),
                ("uid", Prefs.Get("UserID", "")),
                ("nickname", ServerManager.Instance.GetPlayerName()),
                ("version", VantuSdk.Instance.GetConfig(VantuSdk.ConfigKeys.CONFIG_KEY_VERSION_CODE)),
                ("email", Email),
                ("response", Response),
            ],
            listener);
}
