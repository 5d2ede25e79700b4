using System.Text.Json;
using System.Text.Json.Nodes;

namespace Service;

public sealed partial class InGameService
{
    /// <summary>None for an address that nobody knows.</summary>
    string? Reply(Form form)
    {
        form.Open(terms.DataKey);
        return form.Path switch
        {
            "/index/gettime" => Time(),
            "/json/" => Country(),
            "/Gameuser/myid" => LogIn(form),
            "/Gameappdata/commit" => SetValue(form),
            "/Gameappdata/get" => GetValue(form),
            "/Gameappdata/hcommit" => SetRecord(form),
            "/Gameappdata/hgetall" => GetRecord(form),
            "/Gameappdata/setFixedLenRank" or "/Gameappdata/setRankList" => PushBoard(form),
            "/Gameappdata/getRankList" => PullBoard(form),
            "/Gameappdata/getRankList_withScore" => PullPlace(form),
            "/Gameappdata/getScore" => PullOwn(form, isPlace: false),
            "/Gameappdata/getLevel" => PullOwn(form, isPlace: true),
            "/api/campaign/getCampaignInfo" => Campaigns(),
            "/api/campaign/getCampaignCommon" => Marathon(),
            "/api/Groupcompete/pullGroupCompeteData" => PullHonour(form),
            "/api/Groupcompete/pushGroupCompeteData" => PushHonour(form),
            "/api/battlepass/getInfo" => SeasonInfo(),
            "/api/Challengecompete/pullData" => PullScoring(form),
            "/api/Challengecompete/pushData" => PushScoring(form),
            "/api/Redcode/authRedCode" => Redeem(form),
            "/api/Response/addResponse" => Done(),
            "/api/Email/getEmailInfo" => Letters(form),
            // prizes come with the other letters
            "/api/Email/getMultiEmailInfo" => Done(new JsonObject()),
            "/api/Email/delEmailInfo" or "/api/Email/delMultiEmailInfo" => Delete(form),
            _ => null,
        };
    }

    /// <summary>Where the player's system says that it is; empty when it does not.</summary>
    static string Country() =>
        new JsonObject { ["countryCode"] = Device.Language.Name.Split('-') is [_, .., var region] ? region : "" }.ToJsonString();

    /// <summary>The season that runs.</summary>
    static string SeasonInfo()
    {
        var season = SeasonDates.At(Now);
        var data = new JsonObject
        {
            ["season"] = season,
            ["start_time"] = Seconds(SeasonDates.Start(season)),
            ["end_time"] = Seconds(SeasonDates.Start(season + 1)),
        };
        return new JsonObject { ["msg"] = "success", ["data"] = data }.ToJsonString();
    }

    static string Done(JsonNode? data = null) => new JsonObject { ["status"] = 1, ["data"] = data }.ToJsonString();

    /// <summary>Who knows the device is the player: there are no accounts.</summary>
    string LogIn(Form form)
    {
        if (form["app_id"] != terms.AppId)
            throw new Refusal("another game");
        return Done(Player.IdOf(Greet(Welcome(form["uuid"])).Device));
    }

    Player Welcome(string device)
    {
        if (device == "")
            throw new Refusal("no device");
        var id = Player.IdOf(device);
        if (store.Players.TryGetValue(id, out var known))
            return known;
        store.Keep();
        return store.Players[id] = new() { Device = device, Born = terms.Born() };
    }

    string SetValue(Form form)
    {
        Writer(form).Values[form["rk"]] = form["rv"];
        store.Keep();
        return Done();
    }

    string SetRecord(Form form)
    {
        Show(Writer(form), form["json"]);
        store.Keep();
        return Done();
    }

    /// <summary>Takes over what others shall see from now on.</summary>
    static void Show(Player player, string json)
    {
        try
        {
            using var record = JsonDocument.Parse(json);
            foreach (var field in record.RootElement.EnumerateObject())
                player.Record[field.Name] = field.Value.ToString();
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            throw new Refusal("the record cannot be read");
        }
    }

    string GetValue(Form form) =>
        Found(form, player => player.Values.TryGetValue(form["rk"], out var value) ? JsonValue.Create(value) : null);

    string GetRecord(Form form) =>
        Found(form, static player => player.Record.Count == 0 ? null : ToJson(player.Record));

    static JsonObject ToJson(Dictionary<string, string> texts) =>
        new(texts.Select(static pair => KeyValuePair.Create(pair.Key, (JsonNode?)JsonValue.Create(pair.Value))));

    /// <summary>What is stored of everybody in question, by id; false when there is nothing at all.</summary>
    string Found(Form form, Func<Player, JsonNode?> find)
    {
        CheckSealed(form);
        var data = new JsonObject();
        foreach (var id in form["user_id"].Split(','))
            if (store.Players.TryGetValue(id, out var player) && find(player) is { } value)
                data[id] = value;
        return Done(data.Count > 0 ? data : JsonValue.Create(false));
    }
}
