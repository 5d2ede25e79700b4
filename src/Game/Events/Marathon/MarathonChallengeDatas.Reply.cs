using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

public sealed partial class MarathonChallengeDatas
{
    /// <summary>The day on which the server has answered.</summary>
    DateTime _campaignCommonFromServer;

    static DateTime Today => World.Current.Clock.UtcNow.Date;

    /// <summary>Asks which marathon there is, until the server has said it. A game that stands open asks anew each day.</summary>
    public void RequestCampaignCommon()
    {
        PayIfOver();
        if (_campaignCommonFromServer != Today)
            NetworkRequest.Instance.Request(
                NetworkConnect.RequestCommand.GetCampaignCommon, NetworkConnect.Instance.GetRequestGetCampaignInfoDict(),
                reply => Take(reply));
    }

    /// <summary>False when the reply says nothing whole; then nothing changes.</summary>
    public bool Take(string? reply)
    {
        if (Parse(reply) is not { } windows)
            return false;
        _campaignCommonFromServer = Today;
        // the last one holds
        if (windows is not [.., var window])
            return true;
        MarathonChallengeRemoteConfig = window;
        BeginIfNew(window.key);
        PayIfOver();
        return true;
    }

    static MarathonChallengeRemoteConfig[]? Parse(string? reply)
    {
        if (string.IsNullOrEmpty(reply))
            return null;
        try
        {
            return ForeignJson.Parse(reply) is JsonObject answer
                && (int?)answer["status"] is not (null or 0)
                && answer["data"] is JsonArray all
                ? [.. all.Select(static one => Read(one!))]
                : null;
        }
        catch (Exception fault)
            when (fault is JsonException or InvalidOperationException or FormatException or NullReferenceException or ArgumentException)
        {
            World.Current.Log.Warn($"The answer about the marathon cannot be read: {fault.Message}");
            return null;
        }
    }

    static MarathonChallengeRemoteConfig Read(JsonNode window) =>
        new((string)window["key"]!, FromServer.Date(window["start_time"]!), FromServer.Date(window["end_time"]!));
}
