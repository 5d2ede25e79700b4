using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>All that others see of the player, in one record: lists on the server are made of it.</summary>
public sealed class Medals : KeyJsonValue
{
    public string playerName = "";
    public string countryCode = "";
    public string playerLvl = "";
    public string subscription = "";
    public string picturlurl = "";
    public string facebookID = "";

    public Medals()
        : base("Toskel") => GetJsonData();

    protected override void Parse(JsonNode? record)
    {
        if (record is null)
            ServerManager.Instance.UpdateMedals();
    }

    public override string ToJson() =>
        new JsonObject
        {
            ["playerName"] = playerName,
            ["country"] = countryCode,
            ["playerLvl"] = playerLvl,
            ["subscription"] = subscription,
            ["picturlurl"] = picturlurl,
            ["facebookID"] = facebookID,
        }.ToText();
}
