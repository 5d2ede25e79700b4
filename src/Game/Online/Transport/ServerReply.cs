using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>An answer of a server: {"status": 1, "data": ...}, or a refusal with a "msg".</summary>
public sealed class ServerReply
{
    readonly JsonObject members;

    ServerReply(JsonObject members, int status)
    {
        this.members = members;
        Status = status;
    }

    public int Status { get; }
    public JsonNode? Data => members["data"];

    /// <summary>Records by the ids of their owners; null for other data. Where there are none a server may send an empty list instead.</summary>
    public JsonObject? Records => Data switch { JsonObject records => records, JsonArray { Count: 0 } => [], _ => null };

    public JsonNode? Message => members["msg"];
    public JsonNode? this[string member] => members[member];

    /// <summary>A member that holds null counts as there.</summary>
    public bool Has(string member) => members.ContainsKey(member);

    /// <summary>None for what is no such answer, a page of some proxy for instance.</summary>
    public static ServerReply? Read(string text)
    {
        try
        {
            return text.Contains("\"status\"", StringComparison.Ordinal)
                && ForeignJson.Parse(text) is JsonObject members
                && int.TryParse(members["status"]?.ToString(), CultureInfo.InvariantCulture, out var status)
                ? new(members, status)
                : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
