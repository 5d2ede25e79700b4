namespace Laneway;

/// <summary>
/// The makers' own server: gift codes, letters, and what players write to them. The game reports events here too, which never leave the
/// computer by themselves.
/// </summary>
public sealed class VantuApp : IService
{
    /// <summary>The address of the server, as a remote value.</summary>
    public const string Server = "api_server";

    static readonly PerWorld<bool> isCounting = new();

    /// <summary>On, events go nowhere. A platform that counts them for its players opens it.</summary>
    public static bool Statistics3Close
    {
        get => !isCounting.Value;
        set => isCounting.Value = !value;
    }

    /// <summary>The makers have a server: the game itself reads no letters.</summary>
    public static bool ReadsLetters => VantuSdk.Instance.GetRemoteConfigString(Server) != "";

    static NetworkConnect Forms => NetworkConnect.Instance;

    static string UserId => SecondManager.Instance.userId;

    public void Statistics2(string event3, int number, Action<string>? listener) { }

    public void Statistics3(StatisticsEventOne One, string Two)
    {
        if (!Statistics3Close)
            PelkoSdk.Instance.trackEventToVantu(EnumHelper.GetDescription(One)!, Two);
    }

    /// <param name="num">Comes behind the parameters.</param>
    public void Statistics3(StatisticsEventOne One, string Two, int num)
    {
        if (!Statistics3Close)
            Statistics3(One, $"{Two},{num}");
    }

    public void Statistics3(string One)
    {
        if (!Statistics3Close)
            PelkoSdk.Instance.trackEventToVantu(One, "");
    }

    public static string GetUrl(RequestCommand command)
    {
        var path = command switch
        {
            RequestCommand.Redcode => "/api/Redcode/authRedCode",
            RequestCommand.addResponse => "/api/Response/addResponse",
            RequestCommand.Email => "/api/Email/getEmailInfo",
            RequestCommand.MultiEmail => "/api/Email/getMultiEmailInfo",
            RequestCommand.DeleteEmail => "/api/Email/delEmailInfo",
            RequestCommand.DeleteMultiEmail => "/api/Email/delMultiEmailInfo",
            _ => "",
        };
        var isVersioned = command is RequestCommand.Redcode or RequestCommand.Email or RequestCommand.DeleteEmail;
        return Servers.At(Server) + path + (isVersioned ? GlobalInit.Found?.teststring : "");
    }

    /// <summary>Asks whether a gift code is good.</summary>
    /// <param name="received">How often it has brought something: a server whose reply was lost can tell, and sends it once more.</param>
    /// <param name="listener">Gets the reply in a later frame; an empty text when there was none. So it is with all that follow.</param>
    public void Recode(string recode, int received, Action<string> listener) =>
        Post(RequestCommand.Redcode, new() { ["uid"] = Forms.Uid(), ["redcode"] = recode, ["received"] = $"{received}" }, listener);

    /// <summary>Only while somebody <see cref="ReadsLetters"/>.</summary>
    public void AddResponse(string Email, string Response, Action<string> listener) =>
        Post(
            RequestCommand.addResponse,
            new()
            {
                ["uid"] = Forms.Uid(),
                ["nickname"] = ServerManager.Instance.GetPlayerName(),
                ["version"] = Forms.Version(),
                ["email"] = Email,
                ["response"] = Response,
            },
            listener);

    /// <param name="lid">The number of a language.</param>
    public void Email(string lid, Action<string> listener) =>
        PostOwn(
            RequestCommand.Email,
            new() { ["lid"] = lid, ["version"] = VantuSdk.Instance.GetConfig(VantuSdk.ConfigKeys.CONFIG_KEY_VERSION_NAME) },
            listener);

    /// <summary>Letters about places on the boards.</summary>
    public void MultiEmail(string lid, Action<string> listener) => PostOwn(RequestCommand.MultiEmail, new() { ["lid"] = lid }, listener);

    public void DeleteEmail(string id, Action<string> listener) => PostOwn(RequestCommand.DeleteEmail, new() { ["id"] = id }, listener);

    public void DeleteMultiEmail(string id, Action<string> listener) =>
        PostOwn(RequestCommand.DeleteMultiEmail, new() { ["id"] = id }, listener);

    /// <summary>Letters are the player's own: others know his number, but cannot sign.</summary>
    static void PostOwn(RequestCommand command, OrderedDictionary<string, string> form, Action<string> listener)
    {
        form.Insert(0, "uid", UserId);
        Post(command, Forms.Sign(form, UserId), listener);
    }

    static void Post(RequestCommand command, OrderedDictionary<string, string> form, Action<string> listener)
    {
        form.Insert(0, "appid", Forms.AppId());
        NetworkRequest.Instance.PostRequest(GetUrl(command), form, listener);
    }

    /// <summary>What the server can be asked.</summary>
    public enum RequestCommand
    {
        Redcode = 1,

        /// <summary>Nothing but the address.</summary>
        Other,
        addResponse,
        Email,
        MultiEmail,
        DeleteEmail,
        DeleteMultiEmail,
    }
}
