using System.Net;
using System.Text;
using System.Text.Json.Nodes;

namespace Tests;

/// <summary>Knows the player as "me" and has a board of the week; it can be out of reach.</summary>
sealed class RankServer : HttpMessageHandler
{
    public bool IsOffline { get; set; }

    /// <summary>Names with their points, the best first.</summary>
    public List<(string Name, int Score)> Board { get; set; } = [];

    /// <summary>So many times somebody has asked for the board.</summary>
    public int Asked { get; private set; }

    /// <summary>So many times somebody has asked for his group.</summary>
    public int Groups { get; private set; }

    /// <summary>What the last request said, envelope included.</summary>
    public string Last { get; private set; } = "";

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
    {
        if (IsOffline)
            return new(HttpStatusCode.NotFound);
        var path = request.RequestUri!.AbsolutePath;
        var form = request.Content is null
            ? "" : WebUtility.UrlDecode(await request.Content.ReadAsStringAsync(cancel).ConfigureAwait(false));
        Last = form.Split("ciphertext=") is [_, var sealedText] ? Encoding.UTF8.GetString(Convert.FromBase64String(sealedText)) : form;
        return new() { Content = new StringContent(Answer(path).ToJsonString()) };
    }

    JsonObject Answer(string path)
    {
        if (path.EndsWith("myid"))
            return new() { ["status"] = 1, ["data"] = "me" };
        if (path.EndsWith("pullGroupCompeteData"))
            Groups++;
        if (path.EndsWith("withScore"))
            return new() { ["status"] = 1, ["data"] = new JsonObject { ["other"] = new JsonObject { ["level"] = "214" } } };
        if (!path.EndsWith("getRankList"))
            return new() { ["status"] = 1, ["data"] = false };
        Asked++;
        return new()
        {
            ["status"] = 1,
            ["data"] = new JsonObject(Board.Select(static runner => KeyValuePair.Create(
                runner.Name,
                (JsonNode?)new JsonObject
                {
                    ["playerName"] = runner.Name, ["country"] = "DE", ["playerLvl"] = "7", ["score"] = runner.Score,
                }))),
        };
    }
}
