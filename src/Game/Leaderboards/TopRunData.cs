/*
 * Holds the player's name, country, week and medal counts, and turns them into JSON and back.
 * Parse writes into the existing object, field by field through Take, so defaults survive wherever
 * the text has nothing usable. The keys in ToJson and Parse must stay the same, or a value is lost
 * on reading.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>The player as leaderboards know him.</summary>
public sealed class TopRunData
{
    public string playerName = $"Player{World.Current.Random.Next(1000, 9999)}{World.Current.Random.Next(10, 99)}";
    public string country = "NOTSET";
    public string weekstring = Constants.StartWeekString;
    public int hasGoldMedal;
    public int hasSliverMedal;
    public int hasBronzeMedal;

    public string ToJson() =>
        new JsonObject
        {
            ["playerName"] = playerName,
            ["country"] = country,
            ["weekstring"] = weekstring,
            ["hasGoldMedal"] = hasGoldMedal,
            ["hasSliverMedal"] = hasSliverMedal,
            ["hasBronzeMedal"] = hasBronzeMedal,
        }.ToJsonString();

    /// <summary>Takes over what the text holds and keeps the rest.</summary>
    public TopRunData Parse(string json)
    {
        if (json == "")
            return this;
        try
        {
            // JSON that is no object, such as a list, becomes null here, and each Take then leaves
            // its field alone.
            var fields = ForeignJson.Parse(json) as JsonObject;
            Take(fields, "playerName", ref playerName);
            Take(fields, "country", ref country);
            Take(fields, "weekstring", ref weekstring);
            Take(fields, "hasGoldMedal", ref hasGoldMedal);
            Take(fields, "hasSliverMedal", ref hasSliverMedal);
            Take(fields, "hasBronzeMedal", ref hasBronzeMedal);
        }
        catch (Exception fault) when (fault is JsonException or ArgumentException)
        {
            World.Current.Log.Warn("Leaderboard data left out: " + fault.Message);
        }
        return this;
    }

    static void Take<T>(JsonObject? fields, string name, ref T value)
    {
        // A missing key, a null or a value of another type changes nothing: "3" in quotes is not
        // taken as a medal count.
        if (fields?[name] is JsonValue node && node.TryGetValue<T>(out var found))
            value = found;
    }
}
