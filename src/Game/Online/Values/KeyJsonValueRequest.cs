using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>Loads and saves whole records of a player at the server.</summary>
public sealed class KeyJsonValueRequest : IService
{
    public void UploadJsonData(string userId, string key, string json, Action<int, JsonNode?>? handle) =>
        NetworkRequest.Instance.Request_AES(
            NetworkConnect.RequestCommand.UploadJsonData,
            NetworkConnect.Instance.GetUploadJsonDataDict(userId, key, json),
            text => StringKeyValueRequest.TakeUpload(text, handle)
        );

    public void GetAllJsonData(string userId, string key, Action<int, JsonNode?>? handle) =>
        NetworkRequest.Instance.Request_AES(
            NetworkConnect.RequestCommand.GetAllInnerJsonData,
            NetworkConnect.Instance.GetRequestAllJsonDataDict(userId, key),
            text => StringKeyValueRequest.TakeData(text, "Is not contains data!", handle)
        );
}
