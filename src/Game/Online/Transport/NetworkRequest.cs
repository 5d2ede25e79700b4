using static Laneway.NetworkConnect;

namespace Laneway;

/// <summary>Sends what the game asks its servers. The answer comes in a later frame; an empty text when there was none.</summary>
public sealed class NetworkRequest : IService
{
    /// <summary>A plain form.</summary>
    public void Request(RequestCommand command, OrderedDictionary<string, string>? form, Action<string>? callback) =>
        Send(command, NetworkConnect.Instance.Url(command), form, callback);

    /// <summary>To where sealed forms go, whatever the form is.</summary>
    public void Request_AES(RequestCommand command, OrderedDictionary<string, string>? form, Action<string>? callback) =>
        Send(command, NetworkConnect.Instance.Url_AES(command), form, callback);

    public void Request_AES_GET(RequestCommand command, Action<string>? callback) =>
        GetRequest(NetworkConnect.Instance.Url_AES(command), callback);

    void Send(RequestCommand command, string url, OrderedDictionary<string, string>? form, Action<string>? callback)
    {
        if (command == RequestCommand.GetCountryCode)
            RequestCountryCode("", callback);
        else if (command is not (RequestCommand.UploadFile or RequestCommand.GetFileUrl))
            PostRequest(url, form ?? [], callback);
    }

    public void PostRequest(string url, OrderedDictionary<string, string> form, Action<string>? callback)
    {
        if (MayGo(url, callback))
            Web.Post(url, form.Select(static field => (field.Key, field.Value)), answer => Hand(answer, callback));
    }

    public void GetRequest(string url, Action<string>? callback)
    {
        if (MayGo(url, callback))
            Web.Get(url, answer => Hand(answer, callback));
    }

    /// <summary>Who fails here hears nothing.</summary>
    /// <param name="ip">Empty for the player's own.</param>
    public void RequestCountryCode(string ip, Action<string>? callback) =>
        GetRequest($"{Servers.Country}/json/{ip}", answer =>
        {
            if (answer != "")
                callback?.Invoke(answer);
        });

    /// <summary>The address under which the player's computer is seen from outside.</summary>
    public void RequestIpAddress(Action<string>? callback) => GetRequest(Servers.At("ip_server"), callback);

    static bool MayGo(string url, Action<string>? callback)
    {
        if (Servers.IsSafe(url))
            return true;
        World.Current.Log.Warn($"Only https leaves this computer, not {url}.");
        World.Current.Post(() => Hand(null, callback));
        return false;
    }

    static void Hand(string? answer, Action<string>? callback)
    {
        if (callback is null)
            return;
        if (answer is null)
            Tell(isReachable: false);
        callback(answer ?? "");
        if (answer is not null)
            Tell(isReachable: true);
    }

    static void Tell(bool isReachable)
    {
        if (GlobalInit.Found is { } start)
            start.internetReachability = isReachable;
    }
}
