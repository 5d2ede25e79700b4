using System.Globalization;
using System.Text.Json.Nodes;
using Form = System.Collections.Generic.OrderedDictionary<string, string>;

namespace Laneway;

/// <summary>Forms say who asks, then what the command needs. Fields without a value are left out.</summary>
public sealed partial class NetworkConnect
{
    const string expireTime = "25290000";
    const string debug = "1";
    const string v_api = "2";

    /// <summary>Adds what shows that the form comes from this player: else anybody who has read his number could send it.</summary>
    public Form Sign(Form form, string userId)
    {
        form["stamp"] = Stamp();
        form["token"] = Token(userId);
        return form;
    }

    /// <param name="expire">Stands behind the version.</param>
    Form Make(bool isSealed, string userId, IEnumerable<(string, string?)> fields, string? expire = null)
    {
        var version = Version();
        fields = [.. Head(userId), .. fields, ("version", version), ("expire", expire)];
        if (!isSealed)
            return Fill(new() { ["app_id"] = AppId() }, fields);
        // one encoded field holds all others; https keeps it secret
        var inner = Fill([], [.. fields, ("v_api", v_api)]);
        var text = new JsonObject(inner.Select(static field => KeyValuePair.Create(field.Key, (JsonNode?)field.Value))).ToJsonString();
        return Fill(
            new() { ["app_id"] = AppId(), ["debug"] = debug, ["version"] = version },
            [("user_id", userId == "" ? null : userId), ("ciphertext", VantuSdk.Instance.EncodeData(text))]
        );
    }

    /// <summary>Who asks: at the login only a device.</summary>
    IEnumerable<(string, string?)> Head(string userId) =>
        userId == "" ? [("uuid", Uid())] : [("user_id", userId), ("uuid", Uid()), ("stamp", Stamp()), ("token", Token(userId))];

    static Form Fill(Form form, IEnumerable<(string, string?)> fields)
    {
        foreach (var (name, value) in fields)
            if (value is not null)
                form[name] = value;
        return form;
    }

    static string Text(double number) => number.ToString(CultureInfo.InvariantCulture);
}
