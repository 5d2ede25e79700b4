using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>
/// Short texts that the ranking server keeps about players. Handlers hear 1 when it has worked, 0 when the server has refused, -1 when
/// nothing usable came.
/// </summary>
public sealed class StringKeyValueRequest : IService
{
    public void UploadStringData(string userId, string key, string value, Action<int, JsonNode?>? handle) =>
        NetworkRequest.Instance.Request_AES(
            NetworkConnect.RequestCommand.UploadStringData,
            NetworkConnect.Instance.GetUploadStringDataDict(userId, key, value),
            text => TakeUpload(text, handle)
        );

    /// <param name="userId">One, or several with commas between.</param>
    /// <param name="handle">Gets an object: for each user his text, or false.</param>
    public void GetStringData(string userId, string key, Action<int, JsonNode?>? handle) =>
        NetworkRequest.Instance.Request_AES(
            NetworkConnect.RequestCommand.GetStringData,
            NetworkConnect.Instance.GetRequestStringDataDict(userId, key),
            text => TakeData(text, "error message", handle)
        );

    internal static void TakeUpload(string text, Action<int, JsonNode?>? handle)
    {
        if (ServerReply.Read(text) is not { } reply)
            handle?.Invoke(-1, "error message");
        else if (reply.Status == 0)
            handle?.Invoke(0, reply.Message);
        else
            handle?.Invoke(1, null);
    }

    internal static void TakeData(string text, string without, Action<int, JsonNode?>? handle)
    {
        if (ServerReply.Read(text) is not { } reply)
            handle?.Invoke(-1, "error message");
        else if (reply.Status == 0)
            handle?.Invoke(0, reply.Message);
        else if (reply.Data is { } data)
            handle?.Invoke(1, data);
        else
            handle?.Invoke(-1, without);
    }
}
