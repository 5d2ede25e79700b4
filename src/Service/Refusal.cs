using System.Text.Json.Nodes;

namespace Service;

/// <summary>A request that does not get what it asks for.</summary>
sealed class Refusal(string reason, int status = 0) : Exception(reason)
{
    public string Reply => new JsonObject { ["status"] = status, ["msg"] = Message }.ToJsonString();
}
