/*
 * Fetches and uploads one record per player, while subclasses turn it into JSON and back. Both
 * ways need an initialised SecondManager, and answers mark in the rule whether a first value has
 * come.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>A record about the player that lies on the ranking server alone.</summary>
/// <param name="_key">Its name there.</param>
public abstract class KeyJsonValue(string _key)
{
    public SynchroniseRule rule { get; } = new(60);

    /// <summary>Asks the server.</summary>
    public void GetJsonData()
    {
        if (!SecondManager.Instance.hasInited || !ServeTimeUpdate.Instance.ServerTimeValid())
            return;
        KeyJsonValueRequest.Instance.GetAllJsonData(SecondManager.Instance.userId, _key, Take);
        rule.Request();
    }

    void Take(int code, JsonNode? data)
    {
        rule.Respond();
        // These codes leave the record and hasGotInitValue as they were.
        if (code is -1 or 0)
            return;
        rule.hasGotInitValue = true;
        // Data may hold records by user id or be the record itself. For user 42, {"42": false}
        // parses as null, while {} parses nothing.
        if ((data is JsonObject users ? users[SecondManager.Instance.userId] : data) is { } own)
            Parse(own.GetValueKind() == JsonValueKind.False ? null : own);
    }

    public void UploadJsonData()
    {
        if (SecondManager.Instance.hasInited)
            KeyJsonValueRequest.Instance.UploadJsonData(SecondManager.Instance.userId, _key, ToJson(), UploadCallback);
    }

    void UploadCallback(int code, JsonNode? data) => rule.hasGotInitValue |= code is not (-1 or 0);

    /// <param name="record">None when the server holds none.</param>
    protected abstract void Parse(JsonNode? record);

    public abstract string ToJson();
}
